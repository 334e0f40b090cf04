import { MConfirmTotal } from '@/ui-kit/papers/MConfirmTotal/MConfirmTotal';
import type { Samples } from '../types';

export const samples: Samples = {
  MConfirmTotal: [
    { title: 'an amount', Draw: () => <MConfirmTotal label="Total" total="1 299.5 kr" /> },
    { title: 'still reckoned', Draw: () => <MConfirmTotal label="price" total="" loading /> },
    {
      title: 'in two currencies',
      Draw: () => (
        <MConfirmTotal label="Total" total="75.35 HRK" totalInAlternativePrice="(10 EUR)" defaultCurrencyCode="HRK" />
      ),
    },
  ],
};
