import { updateCustomer } from '@/foundation/store/auth/operations';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

/** Returns a function that saves changes to a member's profile, and returns whether that worked. It shows errors, but
 * no confirmation. */
export function useSaveCustomerQuietly() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  return async (...updateArgs: Parameters<typeof updateCustomer>) => {
    const { error } = await dispatch(updateCustomer(...updateArgs));
    const errorText = getMainErrorMessage(error?.code, error?.options, t);
    if (errorText) showToast(errorText, 'error');
    return !error;
  };
}

/** Like `useSaveCustomerQuietly`, but also shows a confirmation. */
export function useSaveCustomer() {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const saveQuietly = useSaveCustomerQuietly();
  return async (...updateArgs: Parameters<typeof updateCustomer>) => {
    const isSaved = await saveQuietly(...updateArgs);
    if (isSaved) showToast(t('profilePage:successfullyUpdatedTheDetails'), 'success');
    return isSaved;
  };
}
