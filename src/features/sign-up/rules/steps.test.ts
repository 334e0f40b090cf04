/*
 * Checks which steps Next and Back open for the various debit methods. The tables name the steps,
 * and the tests look up their numbers in the enum. The debit rules and the feature switch for PBS
 * aren't mocked here, so the cases in which PBS leads to the bank details need that feature to be
 * enabled.
 */
import type { DebitMethod } from '@/foundation/models/records';
import { getNextStep, getPreviousStep, SubscriptionFlowStep } from './steps';

type StepName = keyof typeof SubscriptionFlowStep;

// Only the step after PERSONAL_DATA depends on the membership; from the others, Next adds 1, as
// from ADDITIONS (4) to CONFIRM (5). A consent for PBS doesn't spare a buyer with Autogiro the
// bank details.
it.each<{ from: StepName; debit?: DebitMethod; hasPbsConsent?: true; buyer: string; to: StepName }>([
  { from: 'FACILITY', buyer: 'every buyer', to: 'SUBSCRIPTION' },
  { from: 'PERSONAL_DATA', debit: 'DIRECT_DEBIT_SE', buyer: 'a buyer who pays by Autogiro', to: 'BANK_DETAILS' },
  {
    from: 'PERSONAL_DATA',
    debit: 'DIRECT_DEBIT_SE',
    hasPbsConsent: true,
    buyer: 'a buyer who pays by Autogiro and has a consent for PBS',
    to: 'BANK_DETAILS',
  },
  { from: 'PERSONAL_DATA', debit: 'DIRECT_DEBIT_DK', buyer: 'a buyer who pays by PBS', to: 'BANK_DETAILS' },
  {
    from: 'PERSONAL_DATA',
    debit: 'DIRECT_DEBIT_DK',
    hasPbsConsent: true,
    buyer: 'a buyer who pays by PBS and has a consent for it',
    to: 'ADDITIONS',
  },
  { from: 'PERSONAL_DATA', debit: 'DIRECT_DEBIT_NO', buyer: 'a buyer who pays by Avtalegiro', to: 'ADDITIONS' },
  { from: 'PERSONAL_DATA', debit: 'MANUAL_DEBIT', buyer: 'a buyer without direct debit', to: 'ADDITIONS' },
  { from: 'ADDITIONS', debit: 'MANUAL_DEBIT', buyer: 'a buyer without direct debit', to: 'CONFIRM' },
])('opens $to after $from for $buyer', ({ from, debit, hasPbsConsent, to }) => {
  const subscription = debit ? { debitMethod: debit } : null;
  expect(getNextStep(SubscriptionFlowStep[from], subscription, hasPbsConsent)).toBe(SubscriptionFlowStep[to]);
});

// Without additions, Back from CONFIRM (5) opens BANK_DETAILS (3) for Autogiro, but PERSONAL_DATA
// (2) for the other debit methods.
it.each<{ from: StepName; debitMethod: DebitMethod; offer: 'additions' | 'no additions'; to: StepName | null }>([
  { from: 'FACILITY', debitMethod: 'MANUAL_DEBIT', offer: 'additions', to: null },
  { from: 'PERSONAL_DATA', debitMethod: 'DIRECT_DEBIT_SE', offer: 'additions', to: 'SUBSCRIPTION' },
  { from: 'BANK_DETAILS', debitMethod: 'DIRECT_DEBIT_SE', offer: 'additions', to: 'PERSONAL_DATA' },
  { from: 'ADDITIONS', debitMethod: 'DIRECT_DEBIT_SE', offer: 'additions', to: 'BANK_DETAILS' },
  { from: 'ADDITIONS', debitMethod: 'DIRECT_DEBIT_DK', offer: 'additions', to: 'PERSONAL_DATA' },
  { from: 'CONFIRM', debitMethod: 'DIRECT_DEBIT_SE', offer: 'additions', to: 'ADDITIONS' },
  { from: 'CONFIRM', debitMethod: 'DIRECT_DEBIT_SE', offer: 'no additions', to: 'BANK_DETAILS' },
  { from: 'CONFIRM', debitMethod: 'DIRECT_DEBIT_DK', offer: 'no additions', to: 'PERSONAL_DATA' },
  { from: 'CONFIRM', debitMethod: 'MANUAL_DEBIT', offer: 'no additions', to: 'PERSONAL_DATA' },
])(
  'goes back from $from to $to for a membership with the debit method $debitMethod and $offer',
  ({ from, debitMethod, offer, to }) => {
    const previousStep = getPreviousStep(SubscriptionFlowStep[from], { debitMethod }, offer === 'additions');
    // `to` is a name or null, so null stays null, while even FACILITY, whose number is 0, would be
    // looked up correctly.
    expect(previousStep).toBe(to && SubscriptionFlowStep[to]);
  },
);
