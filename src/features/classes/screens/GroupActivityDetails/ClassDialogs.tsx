/*
 * Draws the dialogs of the class page, which all follow one `dialog` value from `actions`, so no
 * two are open together. Pressing a button or a failed request sets that value, and `closeDialog`
 * sets it back to null. The confirm buttons call back into `actions`, which sends the requests and
 * decides what opens next. The dialogs stay rendered while closed, so their texts are worked out
 * even when there is nothing to confirm.
 */
import { VyrGroupActivityBooking } from '@/foundation/models/VyrGroupActivityBooking';
import { useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { MGroupActivityAddedSuccessModal } from '@/ui-kit/dialogs/MGroupActivityAddedSuccessModal/MGroupActivityAddedSuccessModal';
import { NoShowFeePrompt } from '../../components/NoShowFeePrompt/NoShowFeePrompt';
import type { ClassActions } from './useClassActions';
import type { ClassDetails } from './useClassDetails';

type Props = { actions: ClassActions };

/** The dialogs that the buttons of a class open. */
export function ClassDialogs({ actions, businessUnitId }: Props & Pick<ClassDetails, 'businessUnitId'>) {
  const { t } = useTranslation();
  const bookingTerms = useAppSelector((state) => state.app.bookingTerms);
  const { dialog, closeDialog, pendingAction } = actions;
  // The terms dialog stays open while the acceptance is being sent, so both of its buttons are
  // disabled until the answer arrives.
  const isBusy = pendingAction !== null;
  return (
    <>
      <GuestPrompt isOpen={dialog === 'GUEST'} onClose={closeDialog} />
      <MConfirmationModal
        isOpenModal={dialog === 'TERMS'}
        title={t('groupActivityDetailsPage:agreement')}
        description={bookingTerms ?? t('groupActivityDetailsPage:pleaseAcceptBookingTerms')}
        html={Boolean(bookingTerms)}
        confirmText={t('groupActivityDetailsPage:iAgree')}
        confirmDisabled={isBusy}
        cancelDisabled={isBusy}
        onConfirm={actions.acceptTermsAndContinue}
        onCancel={closeDialog}
      />
      <CancellationDialog actions={actions} />
      <NoShowFeePrompt isOpen={dialog === 'NO_SHOW_FEE'} onClose={closeDialog} businessUnitId={businessUnitId} />
      <MGroupActivityAddedSuccessModal
        openSuccessModal={dialog === 'IN_CART'}
        setOpenCardAddedSuccessModal={closeDialog}
        itemCount={actions.countItemsInCart()}
        goToCart={actions.goToCart}
        bookMore={actions.bookMore}
      />
    </>
  );
}

/** Asks whether to cancel the booking. If the member has paid, also says how much they get back. */
function CancellationDialog({
  actions: { dialog, closeDialog, bookingToCancel, cancelBooking, pendingAction },
}: Props) {
  const { t } = useTranslation('groupActivityDetailsPage');
  const { getFormattedPrice } = useCurrencyFormatter();
  // `bookingToCancel` is null until the member presses a cancel button, and this line runs then
  // too. The two methods are taken off the instance and called on their own, so they must not
  // depend on being called as `booking.method()`.
  const { isWaitingList, getFormattedRefundablePrice } = new VyrGroupActivityBooking(bookingToCancel);
  const price = getFormattedRefundablePrice(getFormattedPrice);
  // A price selects the refund texts, even for a place on the waiting list. Without one, the
  // question depends on whether the member drops out of the waiting list or cancels a booked
  // place.
  const texts = price
    ? {
        title: t('refundableClassCancellationModalTitle'),
        description: t('refundableClassCancellationModalDescription', { price }),
        confirmText: t('iAgree'),
      }
    : {
        title: t('confirmCancellationModalTitle'),
        description: t(isWaitingList() ? 'dropOutConfirmation' : 'cancelConfirmation'),
        confirmText: t('yes'),
        addQuestionMarkToDescription: true,
      };
  // `closeDialog` leaves `bookingToCancel` as it is, so the texts don't change when the dialog
  // closes.
  return (
    <MConfirmationModal
      {...texts}
      isOpenModal={dialog === 'CANCELLATION'}
      confirmDisabled={pendingAction !== null}
      cancelDisabled={pendingAction !== null}
      onConfirm={cancelBooking}
      onCancel={closeDialog}
    />
  );
}
