import type { DebitMethod } from '@/foundation/models/records';
import { getNextStep, getPreviousStep, SubscriptionFlowStep } from './steps';

const { FACILITY, SUBSCRIPTION, PERSONAL_DATA, BANK_DETAILS, ADDITIONS, CONFIRM } = SubscriptionFlowStep;
const paidBy = (debitMethod: DebitMethod) => ({ debitMethod });

it.each([
  { from: FACILITY, subscription: null, to: SUBSCRIPTION },
  { from: PERSONAL_DATA, subscription: paidBy('DIRECT_DEBIT_SE'), to: BANK_DETAILS },
  { from: PERSONAL_DATA, subscription: paidBy('DIRECT_DEBIT_SE'), hasPbsConsent: true, to: BANK_DETAILS },
  { from: PERSONAL_DATA, subscription: paidBy('DIRECT_DEBIT_DK'), to: BANK_DETAILS },
  { from: PERSONAL_DATA, subscription: paidBy('DIRECT_DEBIT_DK'), hasPbsConsent: true, to: ADDITIONS },
  { from: PERSONAL_DATA, subscription: paidBy('DIRECT_DEBIT_NO'), to: ADDITIONS },
  { from: PERSONAL_DATA, subscription: paidBy('MANUAL_DEBIT'), to: ADDITIONS },
  { from: ADDITIONS, subscription: paidBy('MANUAL_DEBIT'), to: CONFIRM },
])(
  'opens step $to after step $from, and skips bank details that $subscription does not need',
  ({ from, subscription, hasPbsConsent, to }) => {
    expect(getNextStep(from, subscription, hasPbsConsent)).toBe(to);
  },
);

it.each([
  { from: FACILITY, debitMethod: 'MANUAL_DEBIT' as const, offered: true, to: null },
  { from: PERSONAL_DATA, debitMethod: 'DIRECT_DEBIT_SE' as const, offered: true, to: SUBSCRIPTION },
  { from: BANK_DETAILS, debitMethod: 'DIRECT_DEBIT_SE' as const, offered: true, to: PERSONAL_DATA },
  { from: ADDITIONS, debitMethod: 'DIRECT_DEBIT_SE' as const, offered: true, to: BANK_DETAILS },
  { from: ADDITIONS, debitMethod: 'DIRECT_DEBIT_DK' as const, offered: true, to: PERSONAL_DATA },
  { from: CONFIRM, debitMethod: 'DIRECT_DEBIT_SE' as const, offered: true, to: ADDITIONS },
  { from: CONFIRM, debitMethod: 'DIRECT_DEBIT_SE' as const, offered: false, to: BANK_DETAILS },
  { from: CONFIRM, debitMethod: 'DIRECT_DEBIT_DK' as const, offered: false, to: PERSONAL_DATA },
  { from: CONFIRM, debitMethod: 'MANUAL_DEBIT' as const, offered: false, to: PERSONAL_DATA },
])('goes back from step $from to $to, and skips steps that do not apply to $debitMethod', (row) => {
  expect(getPreviousStep(row.from, { debitMethod: row.debitMethod }, row.offered)).toBe(row.to);
});
