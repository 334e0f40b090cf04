import { updateCustomer } from '@/foundation/store/auth/operations';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

/** Saves what a member changed, and tells how that ended. Answers whether it was saved. */
export function useSaveCustomer() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  return async (...update: Parameters<typeof updateCustomer>) => {
    const { error } = await dispatch(updateCustomer(...update));
    const failure = getMainErrorMessage(error?.code, error?.options, t);
    if (failure) showToast(failure, 'error');
    else showToast(t('profilePage:successfullyUpdatedTheDetails'), 'success');
    return !error;
  };
}
