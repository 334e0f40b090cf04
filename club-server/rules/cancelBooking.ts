import type { ServiceCancellation } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import { minutesBetween } from '../core/time';
import type { ClassBooking, Member, StoredServiceBooking } from '../records';
import { moveUpWaitingList } from './classBookings';
import { giveBackClassPlace } from './places';
import { refund } from './refundValueCards';
import { removeItem } from './removeItem';

const minutesBefore = 60;

/** Hands on a booking that is the member's to cancel. */
export const cancellableBy = <Booking extends { owner: number }>({ id }: Member, booking: Booking): Booking =>
  booking.owner === id ? booking : refuse(409, 'CANNOT_CANCEL_OTHERS');

function refuseLate({ clock }: Club, { duration }: ClassBooking | StoredServiceBooking) {
  if (minutesBetween(clock.now(), duration.start) < minutesBefore) refuse(409, 'TOO_LATE_TO_CANCEL', { minutesBefore });
}

function cancelPlace(club: Club, booking: ClassBooking, tryToRefund: boolean) {
  const { classes, classBookings, orders } = club.records;
  const clubClass = classes.get(booking.groupActivity.id);
  const order = orders.find(booking.groupActivityBooking?.order?.id);
  const item = order?.groupActivityItems.find(({ groupActivityItemId }) => groupActivityItemId === clubClass.id);
  refuseLate(club, booking);
  if (order?.preliminary && item) {
    removeItem(club, order, item.id); // and with it the booking
    return;
  }
  classBookings.remove(booking.id);
  giveBackClassPlace(club, clubClass);
  if (!tryToRefund || !booking.isDebited) return;
  if (booking.refundFails) refuse(409, 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED');
  if (item) refund(club, item.id);
}

/** A place on the waiting list can be given up until the last minute. */
export function cancelClass(club: Club, booking: ClassBooking, tryToRefund: boolean) {
  const { classes, classBookings } = club.records;
  const { id, groupActivity, waitingListBooking } = booking;
  if (!waitingListBooking) return cancelPlace(club, booking, tryToRefund);
  moveUpWaitingList(club, classes.get(groupActivity.id), waitingListBooking.waitingListPosition);
  classBookings.remove(id);
}

/** Says what went back, if anything did. The places are free at once, because the booking held them. */
export function cancelService(club: Club, booking: StoredServiceBooking, tryToRefund: boolean): ServiceCancellation {
  const { id, orderItem, isDebited, refundFails, price } = booking;
  refuseLate(club, booking);
  club.records.serviceBookings.remove(id);
  if (!tryToRefund || !isDebited || refundFails) return {};
  if (orderItem !== undefined) refund(club, orderItem);
  return { refundResult: price };
}
