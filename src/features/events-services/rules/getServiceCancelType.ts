import type { ServiceBooking } from '@/foundation/models/records';

/** How a booked service is cancelled. "CANCEL" is for unpaid bookings, where there is nothing to refund. */
export type ServiceCancelType = 'CANCEL' | 'CANCEL_WITHOUT_REFUND' | 'CANCEL_WITH_REFUND';

export const getServiceCancelType = ({
  isDebited,
  shouldAutoRefundOnCancel,
}: Partial<Pick<ServiceBooking, 'isDebited' | 'shouldAutoRefundOnCancel'>>): ServiceCancelType => {
  if (!isDebited) return 'CANCEL';
  return shouldAutoRefundOnCancel ? 'CANCEL_WITH_REFUND' : 'CANCEL_WITHOUT_REFUND';
};
