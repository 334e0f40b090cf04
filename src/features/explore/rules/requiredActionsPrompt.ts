import { type RequiredAction, RequiredActionsForMyPages } from '@/features/sign-up/store/payment/requiredActions';
import type { Translate } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';

const texts: Record<RequiredActionsForMyPages, TranslationKey> = {
  [RequiredActionsForMyPages.SIGN_SUBSCRIPTION]: 'explorePage:requireSignSubscriptionPrompt',
  [RequiredActionsForMyPages.CREATE_AVTALEGIRO_CONSENT]: 'explorePage:requireSetupAvtalegiroPrompt',
  [RequiredActionsForMyPages.SIGN_AUTOGIRO_CONSENT]: 'explorePage:requireSignAutogiroConsentPrompt',
};

export const getMessageForRequiredActionsPrompt = (actions: RequiredAction[] | null | undefined, t: Translate) => {
  const [first, ...others] = actions ?? [];
  if (!first) return null;
  if (others.length > 0) return t('explorePage:requireSeveralActionsPrompt');
  return texts[first.action] ? t(texts[first.action]) : null;
};

/** Consents for Autogiro are signed among the payment details, everything else among the subscriptions. */
export const getScreenForRequiredActions = (actions: RequiredAction[]) =>
  actions.every(({ action }) => action === RequiredActionsForMyPages.SIGN_AUTOGIRO_CONSENT)
    ? 'PaymentDetails'
    : 'MySubscriptions';
