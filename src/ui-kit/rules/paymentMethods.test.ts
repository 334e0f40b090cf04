import type { PaymentMethodType } from '@/foundation/models/records';
import { checkIfAllPaymentMethodsRequireInput, findAPaymentMethodWhichDoesNotRequireInput } from './paymentMethods';

type Case = { found: string; offered: PaymentMethodType[]; allNeedPhone: boolean; withoutPhone?: PaymentMethodType };

it.each<Case>([
  { found: 'no payment method', offered: [], allNeedPhone: false },
  { found: 'no payment method', offered: ['SWISH', 'VIPPS'], allNeedPhone: true },
  {
    found: 'the first payment method',
    offered: ['SWISH', 'CARD_DEBIT', 'BANK'],
    allNeedPhone: false,
    withoutPhone: 'CARD_DEBIT',
  },
])('finds $found that needs no phone number among $offered', ({ offered, allNeedPhone, withoutPhone }) => {
  const methods = offered.map((type) => ({ type }));
  expect(checkIfAllPaymentMethodsRequireInput(methods)).toBe(allNeedPhone);
  expect(findAPaymentMethodWhichDoesNotRequireInput(methods)?.type).toBe(withoutPhone);
});
