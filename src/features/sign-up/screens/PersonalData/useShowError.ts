import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { type ErrorMessage, getFieldErrorMessage, getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

const termsFormFields = ['email', 'password', 'termsAndConditions', 'legalGuardian'];

/** Returns a function that shows an error from the server in a toast, unless one of the `visibleFields` already shows
 * it. */
export function useShowError(visibleFields = termsFormFields) {
  const { t } = useTranslation();
  const showToast = useShowToast();
  return ({ code, options, fieldErrors = [] }: ErrorMessage) => {
    const hiddenFieldError = fieldErrors.find(({ field }) => !visibleFields.includes(field));
    const areAllErrorsVisible = fieldErrors.length > 0 && !hiddenFieldError;
    if (areAllErrorsVisible) return;
    const text = hiddenFieldError
      ? getFieldErrorMessage(hiddenFieldError.field, fieldErrors, t)
      : getMainErrorMessage(code, options, t);
    if (text) showToast(text, 'error');
  };
}
