/*
 * Checks the text of the prompt and the screen that it opens, using the same list of actions for
 * both. The number of actions decides between a specific text and the general one, while their
 * kinds decide the screen. Two Autogiro consents therefore get the general text but still open the
 * payment details, and a single contract among them is enough to switch to the subscriptions.
 */
import { type RequiredAction, RequiredActionsForMyPages } from '@/features/sign-up/store/payment/requiredActions';
import { getMessageForRequiredActionsPrompt, getScreenForRequiredActions } from './requiredActionsPrompt';

const contract: RequiredAction = { action: RequiredActionsForMyPages.SIGN_SUBSCRIPTION, data: { subscriptionId: 1 } };
const avtalegiro: RequiredAction = { ...contract, action: RequiredActionsForMyPages.CREATE_AVTALEGIRO_CONSENT };
const autogiro: RequiredAction = { action: RequiredActionsForMyPages.SIGN_AUTOGIRO_CONSENT, data: { consentId: 1 } };

it.each([
  { documents: 'a contract', actions: [contract], text: 'requireSignSubscriptionPrompt', screen: 'MySubscriptions' },
  {
    documents: 'an Avtalegiro consent',
    actions: [avtalegiro],
    text: 'requireSetupAvtalegiroPrompt',
    screen: 'MySubscriptions',
  },
  {
    documents: 'an Autogiro consent',
    actions: [autogiro],
    text: 'requireSignAutogiroConsentPrompt',
    screen: 'PaymentDetails',
  },
  {
    documents: 'two Autogiro consents',
    actions: [autogiro, autogiro],
    text: 'requireSeveralActionsPrompt',
    screen: 'PaymentDetails',
  },
  {
    documents: 'a contract and an Autogiro consent',
    actions: [contract, autogiro],
    text: 'requireSeveralActionsPrompt',
    screen: 'MySubscriptions',
  },
])('shows the text $text and opens $screen if the member still has to sign $documents', ({ actions, text, screen }) => {
  // The translator returns its key, so the test compares keys and doesn't depend on any translated
  // wording.
  expect(getMessageForRequiredActionsPrompt(actions, (key: string) => key)).toBe(`explorePage:${text}`);
  expect(getScreenForRequiredActions(actions)).toBe(screen);
});
