import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';

type Props = {
  isOpen: boolean;
  hasPurchaseFailed: boolean;
  /** True if the member has only confirmed the order, and pays later. */
  isPaidLater: boolean;
  onClose: () => void;
  /** Called by a second button, which only a successful reservation has. */
  onExplore: () => void;
  onRetryPayment: () => void;
  onLeaveAfterFailure: () => void;
};

/** Tells the member whether the payment succeeded or, with `isPaidLater`, the reservation. */
export function BookingResultDialog({
  isOpen,
  hasPurchaseFailed,
  isPaidLater,
  onClose,
  onExplore,
  onRetryPayment,
  onLeaveAfterFailure,
}: Props) {
  const { t } = useTranslation('subscription');
  if (hasPurchaseFailed) {
    return (
      <MConfirmationModal
        isOpenModal={isOpen}
        title={t(isPaidLater ? 'reservationError' : 'paymentError')}
        description={t(isPaidLater ? 'reservationUnsuccessful' : 'thePaymentWasUnsuccessful')}
        descriptionTextType="secondaryMdRegular"
        confirmText={t('retry')}
        cancelText={t('cancel')}
        onConfirm={onRetryPayment}
        onCancel={onLeaveAfterFailure}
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
