/*
 * Fills the shared service page with a booking that the member already has, and adds the cancel
 * button and its confirmation dialog. The button only opens the dialog. The request is sent by
 * `screen.cancel`, which the dialog gets as its `cancelService` handler.
 */
import type { ServiceBooking } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MServiceCancellationModal } from '../../components/MServiceCancellationModal/MServiceCancellationModal';
import { ServiceTimePage } from './ServiceTimePage';
import { useOwnBooking } from './useOwnBooking';

/** The page of a service that the member has booked. Shows a button to cancel the booking if the club allows that. */
export function OwnBookingDetails({ booking }: { booking: ServiceBooking }) {
  const { t } = useTranslation();
  const screen = useOwnBooking(booking);
  // The product and the facility may be absent from a booking, so their names fall back to an
  // empty text below.
  const { serviceProduct, businessUnit, duration } = booking;
  // Places left, choices and consent are not passed, since they matter only before booking. The
  // layout then leaves out the fields and the consent. While a cancellation runs, the button is
  // disabled, and the dialog is told through `isServiceCancelling`.
  return (
    <ServiceTimePage
      name={serviceProduct?.name ?? ''}
      duration={duration}
      facilityName={businessUnit?.name ?? ''}
      facilityId={businessUnit?.id}
      product={screen.product}
      hasFailed={screen.hasFailed}
      onTryAgain={screen.load}
      price={screen.price}
      footer={
        screen.canCancel ? (
          <MButton
            buttonType="outlined_error"
            title={t('services:cancelBooking')}
            accessibilityHint={t('accessibility:cancelBookingButtonHint')}
            disabled={screen.isCancelling}
            onPress={() => screen.setIsCancelDialogOpen(true)}
          />
        ) : null
      }
    >
      <MServiceCancellationModal
        cancellationModalOpen={screen.isCancelDialogOpen}
        setCancellationModalOpen={screen.setIsCancelDialogOpen}
        primaryText={t('services:cancelDebitedBooking')}
        secondaryText={screen.confirmationText}
        cancelService={screen.cancel}
        closeCancelModal={() => screen.setIsCancelDialogOpen(false)}
        cancelServiceType={screen.cancelType}
        isServiceCancelling={screen.isCancelling}
      />
    </ServiceTimePage>
  );
}
