/*
 * Turns memberships and Autogiro consents into one flat list of things to do, each with the id
 * needed to act on it. Memberships come first, in the given order, followed by the unsigned
 * consents.
 */
import type { AutogiroConsent, CustomerSubscription, SubscriptionAction } from '@/foundation/models/records';

/** What the member still has to do in the app. */
export enum RequiredActionsForMyPages {
  /**
   * The members are numbered from 0, so this one is falsy. Compare with undefined to find out
   * whether there is an action.
   */
  SIGN_SUBSCRIPTION,
  CREATE_AVTALEGIRO_CONSENT,
  SIGN_AUTOGIRO_CONSENT,
}
const { SIGN_SUBSCRIPTION, CREATE_AVTALEGIRO_CONSENT, SIGN_AUTOGIRO_CONSENT } = RequiredActionsForMyPages;

export type RequiredAction =
  | {
      action: RequiredActionsForMyPages.SIGN_SUBSCRIPTION | RequiredActionsForMyPages.CREATE_AVTALEGIRO_CONSENT;
      data: { subscriptionId: number };
    }
  | { action: RequiredActionsForMyPages.SIGN_AUTOGIRO_CONSENT; data: { consentId: number } };

type Subscription = Pick<CustomerSubscription, 'id'> & { actions?: SubscriptionAction[] };
type Consent = Pick<AutogiroConsent, 'id'> & Partial<AutogiroConsent>;

const getSubscriptionActions = ({ id, actions = [] }: Subscription) => {
  const required: RequiredAction[] = [];
  // Both actions of a membership share this object, so it mustn't be changed afterwards.
  const data = { subscriptionId: id };
  // The order of these two checks sets the order of the result, whatever the order in `actions`.
  if (actions.includes('SIGN_CONTRACT')) required.push({ action: SIGN_SUBSCRIPTION, data });
  if (actions.includes('CREATE_DIRECTDEBITCONSENT_NO')) required.push({ action: CREATE_AVTALEGIRO_CONSENT, data });
  return required;
};

/**
 * A consent without customerHasSignedContract counts as unsigned, just like one where it is false.
 */
export const getRequiredActions = (subscriptions: Subscription[], consents: Consent[]): RequiredAction[] => [
  ...subscriptions.flatMap(getSubscriptionActions),
  ...consents
    .filter(({ customerHasSignedContract }) => !customerHasSignedContract)
    .map(({ id }) => ({ action: SIGN_AUTOGIRO_CONSENT, data: { consentId: id } }) as const),
];
