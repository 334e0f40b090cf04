import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { BookableTimeDetails } from './BookableTimeDetails';
import { OwnBookingDetails } from './OwnBookingDetails';

/** Shows the details of a bookable time or, if the route has `bookingData` instead, of the member's booking. */
export function ServiceDetails() {
  const { item, bookingData } = useRouteParams('ServiceDetails');
  if (item) return <BookableTimeDetails item={item} />;
  return bookingData ? <OwnBookingDetails booking={bookingData} /> : null;
}
