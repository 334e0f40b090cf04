import { type RequiredAction, RequiredActionsForMyPages } from '@/features/sign-up/store/payment/requiredActions';
import { getMessageForRequiredActionsPrompt, getScreenForRequiredActions } from './requiredActionsPrompt';

const contract: RequiredAction = { action: RequiredActionsForMyPages.SIGN_SUBSCRIPTION, data: { subscriptionId: 1 } };
const avtalegiro: RequiredAction = { ...contract, action: RequiredActionsForMyPages.CREATE_AVTALEGIRO_CONSENT };
const autogiro: RequiredAction = { action: RequiredActionsForMyPages.SIGN_AUTOGIRO_CONSENT, data: { consentId: 1 } };

it.each([
  { waits: 'a contract', actions: [contract], text: 'requireSignSubscriptionPrompt', screen: 'MySubscriptions' },
  { waits: 'an Avtalegiro', actions: [avtalegiro], text: 'requireSetupAvtalegiroPrompt', screen: 'MySubscriptions' },
  { waits: 'an Autogiro', actions: [autogiro], text: 'requireSignAutogiroConsentPrompt', screen: 'PaymentDetails' },
  {
    waits: 'two Autogiros',
    actions: [autogiro, autogiro],
    text: 'requireSeveralActionsPrompt',
    screen: 'PaymentDetails',
  },
  { waits: 'both', actions: [contract, autogiro], text: 'requireSeveralActionsPrompt', screen: 'MySubscriptions' },
])('$waits to sign is announced and leads to $screen', ({ actions, text, screen }) => {
  expect(getMessageForRequiredActionsPrompt(actions, (key: string) => key)).toBe(`explorePage:${text}`);
  expect(getScreenForRequiredActions(actions)).toBe(screen);
});
