import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';

type Props = {
  isOpen: boolean;
  isRefused: boolean;
  isPaidLater: boolean;
  onClose: () => void;
  onExplore: () => void;
  onPayAgain: () => void;
  onGiveUp: () => void;
};

export function BookingResultDialog({
  isOpen,
  isRefused,
  isPaidLater,
  onClose,
  onExplore,
  onPayAgain,
  onGiveUp,
}: Props) {
  const { t } = useTranslation('subscription');
  if (isRefused) {
    return (
      <MConfirmationModal
        isOpenModal={isOpen}
        title={t(isPaidLater ? 'reservationError' : 'paymentError')}
        description={t(isPaidLater ? 'reservationUnsuccessful' : 'thePaymentWasUnsuccessful')}
        descriptionTextType="secondaryMdRegular"
        confirmText={t('retry')}
        cancelText={t('cancel')}
        onConfirm={onPayAgain}
        onCancel={onGiveUp}
      />
    );
  }
  return (
    <MConfirmationModal
      isOpenModal={isOpen}
      title={t(isPaidLater ? 'reservationIsSuccessful' : 'paymentSucceeded')}
      description={t(isPaidLater ? 'thankYouForReservation' : 'thankYouForYourPurchase')}
      descriptionTextType="secondaryMdRegular"
      confirmText={t('services:next')}
      cancelText={t('exploreMore')}
      hideCancelButton={!isPaidLater}
      onConfirm={onClose}
      onCancel={onExplore}
      onRequestClose={onClose}
    />
  );
}
