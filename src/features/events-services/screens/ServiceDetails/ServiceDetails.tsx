import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { FreeTimeDetails } from './BookableTimeDetails';
import { OwnBookingDetails } from './OwnBookingDetails';

/** One time of a service: a free one to book, or one that the member has booked. */
export function ServiceDetails() {
  const { item, bookingData } = useRouteParams('ServiceDetails');
  if (item) return <FreeTimeDetails item={item} />;
  return bookingData ? <OwnBookingDetails booking={bookingData} /> : null;
}
