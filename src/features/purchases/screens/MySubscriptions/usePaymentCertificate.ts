import { useEffect, useState } from 'react';
import { resetPaymentCertificate } from '@/features/commerce/store/services/actions';
import { generateAPaymentCertificate } from '@/features/commerce/store/services/operations';
import type { Id } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';

/** Sends the member a certificate of what was paid in a period, and says whether it is on its way. */
export function usePaymentCertificate() {
  const { t } = useTranslation('subscription');
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const email = useAppSelector((state) => state.customer.customerProfile?.email);
  const isSent = useAppSelector((state) => state.services.isGeneratedAPaymentCertificate);
  const hasFailed = useAppSelector((state) => state.services.errorOnGeneratingAPaymentCertificate !== null);

  // Kept apart from the state that it tells of, which is gone before the message has faded away.
  const [message, setMessage] = useState({ isOpen: false, isGood: true });
  useEffect(() => {
    if (isSent || hasFailed) setMessage({ isOpen: true, isGood: !hasFailed });
  }, [isSent, hasFailed]);
  const closeMessage = () => {
    setMessage({ ...message, isOpen: false });
    dispatch(resetPaymentCertificate());
  };

  const askForPeriod = ({ id }: Id) =>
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
    askForPeriod,
    isSent,
    message: {
      isOpenModal: message.isOpen,
      title: message.isGood ? t('paymentCertificateSuccessfullySent') : `${t('somethingWentWrong')}!`,
      description: message.isGood
        ? email && `${t('yourPaymentCertificateHasBeenSentTo')} ${email}`
        : t('pleaseTryAgainLater'),
      onCancel: closeMessage,
    },
  };
}
