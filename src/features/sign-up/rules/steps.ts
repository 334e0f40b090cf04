import { Feature, feature } from '@/foundation/config/features';
import type { SubscriptionProduct } from '@/foundation/models/records';
import { isAutogiroEnabled, isPBSEnabled } from '@/ui-kit/rules/debitMethod';

/** The pages on the way to a membership, in their order. */
export enum SubscriptionFlowStep {
  FACILITY,
  SUBSCRIPTION,
  PERSONAL_DATA,
  BANK_DETAILS,
  ADDITIONS,
  CONFIRM,
}
const { SUBSCRIPTION, PERSONAL_DATA, BANK_DETAILS, ADDITIONS, CONFIRM } = SubscriptionFlowStep;

/** What every page of the way is given: where it stands, and how it moves on. */
export type StepProps = { activeTabIndex: number; setActiveTabIndex: (index: number) => void };

type Chosen = Pick<SubscriptionProduct, 'debitMethod'> | null;

/** Danish direct debit, in a build that has it. */
export const isPaidByPbs = (subscription: Chosen) => isPBSEnabled(subscription) && feature(Feature.PBS).enabled;

export const isPaidByDirectDebit = (subscription: Chosen) =>
  isAutogiroEnabled(subscription) || isPaidByPbs(subscription);

/** The bank is asked for only where direct debit needs a new account. */
export const getNextStep = (step: SubscriptionFlowStep, subscription: Chosen, hasPbsConsent = false) => {
  if (step !== PERSONAL_DATA) return step + 1;
  const needsBank = isPaidByDirectDebit(subscription) && !(isPaidByPbs(subscription) && hasPbsConsent);
  return needsBank ? BANK_DETAILS : ADDITIONS;
};

/** Null leads out. Nobody goes back to additions that were never offered: that page moves on by itself. */
export const getPreviousStep = (step: SubscriptionFlowStep, subscription: Chosen, areAdditionsOffered: boolean) => {
  if (step < SUBSCRIPTION) return null;
  if (step < ADDITIONS) return step - 1;
  if (step === CONFIRM && areAdditionsOffered) return ADDITIONS;
  return isAutogiroEnabled(subscription) ? BANK_DETAILS : PERSONAL_DATA;
};
