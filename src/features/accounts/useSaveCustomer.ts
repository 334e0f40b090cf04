import { updateCustomer } from '@/foundation/store/auth/operations';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

/** Saves something about a member on the way to something else: says only that it failed. Answers whether it was saved. */
export function useSaveCustomerQuietly() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  return async (...update: Parameters<typeof updateCustomer>) => {
    const { error } = await dispatch(updateCustomer(...update));
    const failure = getMainErrorMessage(error?.code, error?.options, t);
    if (failure) showToast(failure, 'error');
    return !error;
  };
}

/** Saves what a member changed, and tells how that ended. Answers whether it was saved. */
export function useSaveCustomer() {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const save = useSaveCustomerQuietly();
  return async (...update: Parameters<typeof updateCustomer>) => {
    const isSaved = await save(...update);
    if (isSaved) showToast(t('profilePage:successfullyUpdatedTheDetails'), 'success');
    return isSaved;
  };
}
