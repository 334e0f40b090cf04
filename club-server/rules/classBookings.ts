import type { Club } from '../core/club';
import type { ClassBooking, ClubClass } from '../records';

/** Returns the fields that bookings and places on the waiting list have in common. */
const createBookingFields = (
  { records }: Club,
  { id, name, businessUnit, duration, price }: ClubClass,
  owner: number,
) => ({
  id: records.classBookings.nextId(),
  owner,
  groupActivity: { id, name },
  businessUnit,
  duration,
  isDebited: false,
  ...(price && { price }),
});

/** `order` is the id of the order with which the member pays. Free classes have none. */
type Payment = { order?: number; isDebited?: boolean };

/** Adds a booking for a place that the caller has already reserved. */
export function addClassBooking(club: Club, clubClass: ClubClass, owner: number, payment: Payment = {}): ClassBooking {
  const { order, isDebited = false } = payment;
  const booking = createBookingFields(club, clubClass, owner);
  return club.records.classBookings.add({
    ...booking,
    type: 'groupActivityBooking',
    isDebited,
    groupActivityBooking: { id: booking.id, ...(order && { order: { id: order } }) },
  });
}

/** Puts a member at the end of a class's waiting list. The caller has already checked that the member can book. */
export function addToWaitingList(club: Club, clubClass: ClubClass, owner: number): ClassBooking {
  const booking = createBookingFields(club, clubClass, owner);
  const waitingListPosition = clubClass.slots.inWaitingList + 1;
  clubClass.slots = { ...clubClass.slots, inWaitingList: waitingListPosition };
  return club.records.classBookings.add({
    ...booking,
    type: 'waitingListBooking',
    waitingListBooking: { id: booking.id, waitingListPosition },
  });
}

/** Moves everybody behind `vacatedPosition` up by one place. Position 0 stands for a place in the class itself, which
 * goes to the first member on the waiting list. */
export function moveUpWaitingList({ records }: Club, clubClass: ClubClass, vacatedPosition = 0) {
  clubClass.slots = { ...clubClass.slots, inWaitingList: clubClass.slots.inWaitingList - 1 };
  for (const booking of records.classBookings.where(({ groupActivity }) => groupActivity.id === clubClass.id)) {
    const { waitingListBooking } = booking;
    if (!waitingListBooking || waitingListBooking.waitingListPosition <= vacatedPosition) continue;
    const newPosition = waitingListBooking.waitingListPosition - 1;
    if (newPosition > 0) {
      booking.waitingListBooking = { ...waitingListBooking, waitingListPosition: newPosition };
    } else {
      // The member was first on the waiting list, and gets the place in the class.
      booking.type = 'groupActivityBooking';
      booking.groupActivityBooking = { id: booking.id };
      delete booking.waitingListBooking;
    }
  }
}

/** Returns the bookings of a class that belong to an order. Before the order is paid, there are only bookings that
 * members have made directly, without the cart. */
export const getOrderBookings = ({ records }: Club, orderId: number, classId: number) =>
  records.classBookings.where(
    ({ groupActivity, groupActivityBooking }) =>
      groupActivity.id === classId && groupActivityBooking?.order?.id === orderId,
  );
