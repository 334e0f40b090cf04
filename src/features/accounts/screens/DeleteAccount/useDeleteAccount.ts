import { useEffect, useState } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector, useFields } from '@/foundation/store/hooks';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { resetDeleteCustomer } from '../../store/customer/actions';
import { deleteCustomerWithGivenId } from '../../store/customer/operations';

export function useDeleteAccount() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { t } = useTranslation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const { isDeletingCustomer, isDeletedCustomer, deleteCustomerError, deleteCustomerErrorOptions } = useFields(
    'customer',
    'isDeletingCustomer',
    'isDeletedCustomer',
    'deleteCustomerError',
    'deleteCustomerErrorOptions',
  );
  const [isResultOpen, setIsResultOpen] = useState(false);
  /** Stays when the dialog closes, because it fades out with its text. */
  const [result, setResult] = useState({ title: '', description: '' });

  useEffect(() => {
    const reason = getMainErrorMessage(deleteCustomerError, deleteCustomerErrorOptions, t);
    if (!isDeletedCustomer && !reason) return;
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
    setIsResultOpen(true);
  }, [isDeletedCustomer, deleteCustomerError, deleteCustomerErrorOptions, t]);

  return {
    isDeleting: isDeletingCustomer,
    isResultOpen,
    result,
    closeResult: () => {
      setIsResultOpen(false);
      dispatch(resetDeleteCustomer());
    },
    deleteAccount: () => {
      if (customerId) void dispatch(deleteCustomerWithGivenId(customerId));
    },
    goBack,
  };
}
