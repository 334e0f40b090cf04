/*
 * Checks the search for a payment method that needs no phone number, together with the check
 * whether all of them need one.
 */
import type { PaymentMethodType } from '@/foundation/models/records';
import { checkIfAllPaymentMethodsRequireInput, findAPaymentMethodWhichDoesNotRequireInput } from './paymentMethods';

/**
 * Without `withoutPhone`, no method is expected to be found.
 */
type Case = { found: string; offered: PaymentMethodType[]; allNeedPhone: boolean; withoutPhone?: PaymentMethodType };

// An empty list gives false for `allNeedPhone`, although `every` is true for it, because the
// length is checked first.
it.each<Case>([
  { found: 'undefined', offered: [], allNeedPhone: false },
  { found: 'undefined', offered: ['SWISH', 'VIPPS'], allNeedPhone: true },
  {
    found: 'CARD_DEBIT',
    offered: ['SWISH', 'CARD_DEBIT', 'BANK'],
    allNeedPhone: false,
    withoutPhone: 'CARD_DEBIT',
  },
])(
  'returns $found as the first of the payment methods $offered that needs no phone number',
  ({ offered, allNeedPhone, withoutPhone }) => {
    const methods = offered.map((type) => ({ type }));
    expect(checkIfAllPaymentMethodsRequireInput(methods)).toBe(allNeedPhone);
    expect(findAPaymentMethodWhichDoesNotRequireInput(methods)?.type).toBe(withoutPhone);
  },
);
