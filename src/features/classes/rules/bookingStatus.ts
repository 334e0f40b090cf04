import type { GroupActivity, GroupActivityBooking } from '@/foundation/models/records';
import type { UpcomingBooking } from '../store/bookings/actions';
import type { GroupActivitySummaries } from '../store/groupActivities/actions';

/** The status on the card of a class or booking. "In queue": the member is on the waiting list. "Queue": the class is
 * full, but has a waiting list. "Drop in": all places left are for members who come without a booking. */
export type BookingStatus = 'Cancelled' | 'Booked' | 'In queue' | 'Queue' | 'Drop in';

const statusByBookingType: Record<string, BookingStatus> = {
  groupActivityBooking: 'Booked',
  waitingListBooking: 'In queue',
};

/** Returns the status shown on a class in the schedule. Cancelled and booked classes always have a status. Others only
 * have one if they are full, with a waiting list or drop-in places. */
export const getBookingStatus = (
  { cancelled, slots }: GroupActivity,
  booking?: GroupActivityBooking | null,
): BookingStatus | undefined => {
  if (cancelled) return 'Cancelled';
  if (booking) return statusByBookingType[booking.type];
  if (slots?.leftToBook !== 0) return undefined;
  // If `hasWaitingList` is missing, we can't tell "Queue" from "Drop in", so no status is shown.
  if (slots.hasWaitingList === true) return 'Queue';
  return slots.hasWaitingList === false && slots.leftToBookIncDropin > 0 ? 'Drop in' : undefined;
};

/** Looks the class up, because the booking doesn't say whether its class is cancelled. */
const isCancelled = (booking: UpcomingBooking, summaries?: GroupActivitySummaries | null) =>
  'groupActivity' in booking && Boolean(summaries?.[booking.groupActivity.id]?.cancelled);

/** Returns the status shown on one of the member's bookings. */
export const getBookingType = (
  booking: UpcomingBooking,
  summaries?: GroupActivitySummaries | null,
): BookingStatus | undefined => {
  if (isCancelled(booking, summaries)) return 'Cancelled';
  return 'type' in booking ? statusByBookingType[booking.type] : undefined;
};

/** True if a booking failed because the member has missed too many classes. They may have to pay a fee before they can
 * book again. */
export const isNoShowFeeError = (status: string | null, errorCode: string | null) =>
  status === 'failed' && errorCode === 'TOO_MANY_NOSHOWS';
