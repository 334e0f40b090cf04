import type { ServiceCancellation } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { minutesBetween } from '../core/time';
import type { ClassBooking, Member, StoredServiceBooking } from '../records';
import { moveUpWaitingList } from './classBookings';
import { releaseClassPlace } from './places';
import { refundValueCards } from './refundValueCards';
import { removeItem } from './removeItem';

const minMinutesBeforeStart = 60;

export const requireOwnBooking = <Booking extends { owner: number }>({ id }: Member, booking: Booking): Booking =>
  booking.owner === id ? booking : throwHttpError(409, 'CANNOT_CANCEL_OTHERS');

function throwIfTooLate({ clock }: Club, { duration }: ClassBooking | StoredServiceBooking) {
  if (minutesBetween(clock.now(), duration.start) < minMinutesBeforeStart)
    throwHttpError(409, 'TOO_LATE_TO_CANCEL', { minutesBefore: minMinutesBeforeStart });
}

/** Cancels the booking of a member who has a place in the class. If the order is still unpaid, removes the class from
 * it. If the class has been paid for, refunds it on request. */
function cancelBookedPlace(club: Club, booking: ClassBooking, tryToRefund: boolean) {
  const { classes, classBookings, orders } = club.records;
  const clubClass = classes.get(booking.groupActivity.id);
  const order = orders.find(booking.groupActivityBooking?.order?.id);
  const item = order?.groupActivityItems.find(({ groupActivityItemId }) => groupActivityItemId === clubClass.id);
  throwIfTooLate(club, booking);
  if (order?.preliminary && item) {
    removeItem(club, order, item.id); // also removes the booking
    return;
  }
  classBookings.remove(booking.id);
  releaseClassPlace(club, clubClass);
  if (!tryToRefund || !booking.isDebited) return;
  if (booking.refundFails) throwHttpError(409, 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED'); // the booking stays cancelled
  if (item) refundValueCards(club, item.id);
}

/** Cancels a booking of a class, or removes the member from its waiting list. The waiting list has no cancellation
 * deadline. */
export function cancelClassBooking(club: Club, booking: ClassBooking, tryToRefund: boolean) {
  const { classes, classBookings } = club.records;
  const { id, groupActivity, waitingListBooking } = booking;
  if (!waitingListBooking) return cancelBookedPlace(club, booking, tryToRefund);
  moveUpWaitingList(club, classes.get(groupActivity.id), waitingListBooking.waitingListPosition);
  classBookings.remove(id);
}

/** Cancels a booking of a service. Returns the refunded price, or an empty object if nothing was refunded. */
export function cancelServiceBooking(
  club: Club,
  booking: StoredServiceBooking,
  tryToRefund: boolean,
): ServiceCancellation {
  const { id, orderItem, isDebited, refundFails, price } = booking;
  throwIfTooLate(club, booking);
  club.records.serviceBookings.remove(id);
  if (!tryToRefund || !isDebited || refundFails) return {};
  if (orderItem !== undefined) refundValueCards(club, orderItem);
  return { refundResult: price };
}
