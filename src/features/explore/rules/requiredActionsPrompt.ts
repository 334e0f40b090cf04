import { type RequiredAction, RequiredActionsForMyPages } from '@/features/sign-up/store/payment/requiredActions';
import type { Translate } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';

const messageKeys: Record<RequiredActionsForMyPages, TranslationKey> = {
  [RequiredActionsForMyPages.SIGN_SUBSCRIPTION]: 'explorePage:requireSignSubscriptionPrompt',
  [RequiredActionsForMyPages.CREATE_AVTALEGIRO_CONSENT]: 'explorePage:requireSetupAvtalegiroPrompt',
  [RequiredActionsForMyPages.SIGN_AUTOGIRO_CONSENT]: 'explorePage:requireSignAutogiroConsentPrompt',
};

export const getMessageForRequiredActionsPrompt = (actions: RequiredAction[] | null | undefined, t: Translate) => {
  const [first, ...others] = actions ?? [];
  if (!first) return null;
  if (others.length > 0) return t('explorePage:requireSeveralActionsPrompt');
  return messageKeys[first.action] ? t(messageKeys[first.action]) : null;
};

/** Returns the screen on which the member can complete the actions. Autogiro consents are signed in the payment
 * details, everything else in the list of subscriptions. */
export const getScreenForRequiredActions = (actions: RequiredAction[]) =>
  actions.every(({ action }) => action === RequiredActionsForMyPages.SIGN_AUTOGIRO_CONSENT)
    ? 'PaymentDetails'
    : 'MySubscriptions';
