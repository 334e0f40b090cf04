import type { ServiceBooking, ServiceOrderItem } from '@/foundation/models/records';

/** Where a time that was just bought takes place: the club, and the coach or court if the member's booking names one. */
export const getBookedPlace = (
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
