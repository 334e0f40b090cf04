import type { PaymentMethodType } from '@/foundation/models/records';
import { checkIfAllPaymentMethodsRequireInput, findAPaymentMethodWhichDoesNotRequireInput } from './paymentMethods';

it.each<{ offered: PaymentMethodType[]; allNeedPhone: boolean; withoutPhone?: PaymentMethodType }>([
  { offered: [], allNeedPhone: false },
  { offered: ['SWISH', 'VIPPS'], allNeedPhone: true },
  { offered: ['SWISH', 'CARD_DEBIT', 'BANK'], allNeedPhone: false, withoutPhone: 'CARD_DEBIT' },
])(
  'finds $withoutPhone among $offered as a payment method that needs no phone number',
  ({ offered, allNeedPhone, withoutPhone }) => {
    const methods = offered.map((type) => ({ type }));
    expect(checkIfAllPaymentMethodsRequireInput(methods)).toBe(allNeedPhone);
    expect(findAPaymentMethodWhichDoesNotRequireInput(methods)?.type).toBe(withoutPhone);
  },
);
