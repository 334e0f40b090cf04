import type { GroupActivity, GroupActivityBooking } from '@/foundation/models/records';
import type { UpcomingBooking } from '../store/bookings/actions';
import type { GroupActivitySummaries } from '../store/groupActivities/actions';

export type BookingStatus = 'Cancelled' | 'Booked' | 'In queue' | 'Queue' | 'Drop in';

const ownStatuses: Record<string, BookingStatus> = { groupActivityBooking: 'Booked', waitingListBooking: 'In queue' };

/** The word on a class of the schedule; none when a place can be booked. */
export const getBookingStatus = (
  { cancelled, slots }: GroupActivity,
  booking?: GroupActivityBooking | null,
): BookingStatus | undefined => {
  if (cancelled) return 'Cancelled';
  if (booking) return ownStatuses[booking.type];
  if (slots?.leftToBook !== 0) return undefined;
  if (slots.hasWaitingList === true) return 'Queue';
  return slots.hasWaitingList === false && slots.leftToBookIncDropin > 0 ? 'Drop in' : undefined;
};

/** A booking does not say whether its class still takes place: the loaded classes do. */
const isCancelled = (booking: UpcomingBooking, classes?: GroupActivitySummaries | null) =>
  'groupActivity' in booking && Boolean(classes?.[booking.groupActivity.id]?.cancelled);

/** The word on one of the member's own bookings. */
export const getBookingType = (
  booking: UpcomingBooking,
  classes?: GroupActivitySummaries | null,
): BookingStatus | undefined => {
  if (isCancelled(booking, classes)) return 'Cancelled';
  return 'type' in booking ? ownStatuses[booking.type] : undefined;
};

/** Too many missed classes: the member may pay a fee to book again. */
export const isNoShowFeeError = (status: string | null, errorCode: string | null) =>
  status === 'failed' && errorCode === 'TOO_MANY_NOSHOWS';
