import type { ServiceBooking, ServiceOrderItem } from '@/foundation/models/records';

/** Returns where a booked service takes place: the name of the facility, followed by the name of the coach or court if
 * the booking has one. Finds the booking by its service and start, because the order doesn't contain the coach or
 * court. */
export const getBookingLocation = (
  { product, duration }: Pick<ServiceOrderItem, 'product' | 'duration'>,
  facilityName = '',
  bookings: ServiceBooking[] = [],
) => {
  const start = Date.parse(duration?.start);
  const booking = bookings.find(
    (candidate) => candidate.serviceProduct?.id === product?.id && Date.parse(candidate.duration?.start) === start,
  );
  const resourceName = booking?.selectedResource?.name;
  return facilityName && resourceName ? `${facilityName} - ${resourceName}` : facilityName;
};
