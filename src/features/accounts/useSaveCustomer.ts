import { updateCustomer } from '@/foundation/store/auth/operations';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

/** Saves what a member changed, and tells why when that fails. Answers whether it was saved. */
export function useSaveCustomer() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  return async (...update: Parameters<typeof updateCustomer>) => {
    await dispatch(updateCustomer(...update));
    const outcome = dispatch((_, getState) => getState().auth);
    const error = getMainErrorMessage(outcome.customerUpdateError, outcome.customerUpdateErrorOptions, t);
    if (error) showToast(error, 'error');
    return outcome.isUpdateCustomerSuccess === true;
  };
}
