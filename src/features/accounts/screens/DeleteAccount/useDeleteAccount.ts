/*
 * Starts the deletion and turns its outcome in the store into a dialog. The request isn't awaited
 * here: an effect watches the customer slice, sets the texts and opens the dialog, and closing it
 * resets the slice.
 */
import { useEffect, useState } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector, useSliceFields } from '@/foundation/store/hooks';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { resetDeleteCustomer } from '../../store/customer/actions';
import { deleteCustomerWithGivenId } from '../../store/customer/operations';

/** Lets the member delete their account, and shows in a dialog whether that worked. */
export function useDeleteAccount() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { t } = useTranslation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const { isDeletingCustomer, isDeletedCustomer, deleteCustomerError, deleteCustomerErrorOptions } = useSliceFields(
    'customer',
    'isDeletingCustomer',
    'isDeletedCustomer',
    'deleteCustomerError',
    'deleteCustomerErrorOptions',
  );
  const [isResultDialogOpen, setIsResultDialogOpen] = useState(false);
  /** The texts of the dialog. They stay when it closes, because they are still visible while it fades out. */
  const [result, setResult] = useState({ title: '', description: '' });

  useEffect(() => {
    // Empty as long as there is no error to show.
    const reason = getMainErrorMessage(deleteCustomerError, deleteCustomerErrorOptions, t);
    // Neither success nor failure: the request hasn't started or is still running.
    if (!isDeletedCustomer && !reason) return;
    // A reason takes precedence, so the failure text is shown even if the deleted flag is set as
    // well.
    setResult(
      reason
        ? {
            title: t('common:yourAccountCouldNotBeDeleted'),
            description: `${t('common:deleteAccountFailedDescription')} \n\n ${t('common:reason')}: ${reason}`,
          }
        : {
            title: t('common:successfullyDeletedYourAccount'),
            description: t('common:deleteAccountSuccessDescription'),
          },
    );
    setIsResultDialogOpen(true);
  }, [isDeletedCustomer, deleteCustomerError, deleteCustomerErrorOptions, t]);

  return {
    isDeleting: isDeletingCustomer,
    isResultDialogOpen,
    result,
    closeResultDialog: () => {
      setIsResultDialogOpen(false);
      // An outcome left in the store would make the effect open the dialog again the next time
      // this page is mounted.
      dispatch(resetDeleteCustomer());
    },
    deleteAccount: () => {
      // Without a customer id nothing is sent, and so no dialog opens.
      if (customerId) void dispatch(deleteCustomerWithGivenId(customerId));
    },
    goBack,
  };
}
