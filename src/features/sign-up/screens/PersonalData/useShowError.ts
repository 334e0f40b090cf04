import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { type ErrorMessage, getFieldErrorMessage, getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

const fieldsOfTerms = ['email', 'password', 'termsAndConditions', 'legalGuardian'];

/** Says in a toast why the club refused what was sent, unless a field of the page does. */
export function useSayError(shownFields = fieldsOfTerms) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  return ({ code, options, fieldErrors = [] }: ErrorMessage) => {
    const unshown = fieldErrors.find(({ field }) => !shownFields.includes(field));
    if (fieldErrors.length > 0 && !unshown) return;
    const text = unshown ? getFieldErrorMessage(unshown.field, fieldErrors, t) : getMainErrorMessage(code, options, t);
    if (text) showToast(text, 'error');
  };
}
