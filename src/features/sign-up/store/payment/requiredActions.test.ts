/*
 * Checks getRequiredActions with plain records, covering which actions are picked, their order and
 * how missing fields are treated.
 */
import { getRequiredActions, RequiredActionsForMyPages } from './requiredActions';

const { SIGN_SUBSCRIPTION, CREATE_AVTALEGIRO_CONSENT, SIGN_AUTOGIRO_CONSENT } = RequiredActionsForMyPages;

it('lists the required actions for memberships first, then the Autogiro consents that must be signed', () => {
  // Membership 2 lists the consent before the contract, yet signing must come first in the result.
  // Membership 1 has no actions, and the one of membership 3 isn't handled in the app.
  const subscriptions = [
    { id: 1 },
    { id: 2, actions: ['CREATE_DIRECTDEBITCONSENT_NO' as const, 'SIGN_CONTRACT' as const] },
    { id: 3, actions: ['CREATE_PAYMENT_CERTIFICATE' as const] },
  ];
  const consents = [{ id: 7, customerHasSignedContract: true }, { id: 8, customerHasSignedContract: false }, { id: 9 }];
  expect(getRequiredActions(subscriptions, consents)).toEqual([
    { action: SIGN_SUBSCRIPTION, data: { subscriptionId: 2 } },
    { action: CREATE_AVTALEGIRO_CONSENT, data: { subscriptionId: 2 } },
    { action: SIGN_AUTOGIRO_CONSENT, data: { consentId: 8 } },
    { action: SIGN_AUTOGIRO_CONSENT, data: { consentId: 9 } },
  ]);
});
