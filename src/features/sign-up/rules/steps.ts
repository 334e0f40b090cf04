import { Feature, feature } from '@/foundation/config/features';
import type { SubscriptionProduct } from '@/foundation/models/records';
import { isAutogiroEnabled, isPBSEnabled } from '@/ui-kit/rules/debitMethod';

/** The steps of buying a membership, in the sequence in which they open: Next and Back usually add or subtract 1. */
export enum SubscriptionFlowStep {
  FACILITY,
  SUBSCRIPTION,
  PERSONAL_DATA,
  BANK_DETAILS,
  ADDITIONS,
  CONFIRM,
}
const { FACILITY, PERSONAL_DATA, BANK_DETAILS, ADDITIONS, CONFIRM } = SubscriptionFlowStep;

/** The current step, and the function that opens another one. */
export type StepProps = { activeTabIndex: number; setActiveTabIndex: (index: number) => void };

type ChosenSubscription = Pick<SubscriptionProduct, 'debitMethod'> | null;

/** Whether the fees are paid by Danish direct debit (PBS), and this build of the app supports it. */
export const isPaidByPbs = (subscription: ChosenSubscription) =>
  isPBSEnabled(subscription) && feature(Feature.PBS).enabled;

/** Whether the fees are paid by Swedish or Danish direct debit. False for Norwegian direct debit, because its bank
 * account is only registered after the purchase. */
export const isPaidByDirectDebit = (subscription: ChosenSubscription) =>
  isAutogiroEnabled(subscription) || isPaidByPbs(subscription);

/** Returns the step that Next opens. The bank details are needed only for Swedish direct debit, and for Danish direct
 * debit (PBS) if the member has no consent yet. */
export const getNextStep = (step: SubscriptionFlowStep, subscription: ChosenSubscription, hasPbsConsent = false) => {
  if (step !== PERSONAL_DATA) return step + 1;
  const hasBankAccount = isPaidByPbs(subscription) && hasPbsConsent;
  return isPaidByDirectDebit(subscription) && !hasBankAccount ? BANK_DETAILS : ADDITIONS;
};

/** Returns the step that Back opens, or null if Back leaves the sign-up. */
export const getPreviousStep = (
  step: SubscriptionFlowStep,
  subscription: ChosenSubscription,
  areAdditionsOffered: boolean,
) => {
  if (step === FACILITY) return null;
  if (step < ADDITIONS) return step - 1;
  // For Danish direct debit, Back deliberately skips the bank details. Next opens them again.
  const stepBeforeAdditions = isAutogiroEnabled(subscription) ? BANK_DETAILS : PERSONAL_DATA;
  // If there is nothing to offer, Back skips the additions, because their step would open CONFIRM again at once.
  return step === CONFIRM && areAdditionsOffered ? ADDITIONS : stepBeforeAdditions;
};
