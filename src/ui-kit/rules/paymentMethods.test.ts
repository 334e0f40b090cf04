import type { PaymentMethodType } from '@/foundation/models/records';
import { checkIfAllPaymentMethodsRequireInput, findAPaymentMethodWhichDoesNotRequireInput } from './paymentMethods';

it.each<{ offered: PaymentMethodType[]; needPhone: boolean; withoutPhone?: PaymentMethodType }>([
  { offered: [], needPhone: false },
  { offered: ['SWISH', 'VIPPS'], needPhone: true },
  { offered: ['SWISH', 'CARD_DEBIT', 'BANK'], needPhone: false, withoutPhone: 'CARD_DEBIT' },
])('knows which of $offered needs the payer’s number', ({ offered, needPhone, withoutPhone }) => {
  const methods = offered.map((type) => ({ type }));
  expect(checkIfAllPaymentMethodsRequireInput(methods)).toBe(needPhone);
  expect(findAPaymentMethodWhichDoesNotRequireInput(methods)?.type).toBe(withoutPhone);
});
