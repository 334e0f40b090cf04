import { useEffect, useState } from 'react';
import { resetPaymentCertificate } from '@/features/commerce/store/services/actions';
import { generateAPaymentCertificate } from '@/features/commerce/store/services/operations';
import type { Id } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';

/** Lets the member request a certificate of what they paid in a period. `openPeriodPage` opens the page where they
 * select the period, and `message` says whether the certificate was sent. */
export function usePaymentCertificate() {
  const { t } = useTranslation('subscription');
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const email = useAppSelector((state) => state.customer.customerProfile?.email);
  const isSent = useAppSelector((state) => state.services.isGeneratedAPaymentCertificate);
  const hasFailed = useAppSelector((state) => state.services.errorOnGeneratingAPaymentCertificate !== null);

  // A copy of the store's result, because the store is reset while the message is still fading out.
  const [message, setMessage] = useState({ isOpen: false, isSuccess: true });
  useEffect(() => {
    if (isSent || hasFailed) setMessage({ isOpen: true, isSuccess: !hasFailed });
  }, [isSent, hasFailed]);
  const closeMessage = () => {
    setMessage({ ...message, isOpen: false });
    dispatch(resetPaymentCertificate());
  };

  const openPeriodPage = ({ id }: Id) =>
    navigate('DateRangeSelector', {
      title: t('paymentCertificate'),
      description: t('createPaymentCertificateDescription'),
      proceedButtonTitle: t('requestCertificate'),
      cancelButtonTitle: t('cancel'),
      onProceed: (start, end) => {
        if (customerId) void dispatch(generateAPaymentCertificate(customerId, id, { start, end }));
      },
    });

  return {
    openPeriodPage,
    isSent,
    message: {
      isOpenModal: message.isOpen,
      title: message.isSuccess ? t('paymentCertificateSuccessfullySent') : `${t('somethingWentWrong')}!`,
      description: message.isSuccess
        ? email && `${t('yourPaymentCertificateHasBeenSentTo')} ${email}`
        : t('pleaseTryAgainLater'),
      onCancel: closeMessage,
    },
  };
}
