import type { Club } from '../core/club';
import type { ClassBooking, ClubClass } from '../records';

const startBooking = ({ records }: Club, { id, name, businessUnit, duration, price }: ClubClass, owner: number) => ({
  id: records.classBookings.nextId(),
  owner,
  groupActivity: { id, name },
  businessUnit,
  duration,
  isDebited: false,
  ...(price && { price }),
});

type Payment = { order?: number; isDebited?: boolean };

/** Notes who comes to a class; the place is taken already. `order` is that of a priced class. */
export function addToClass(club: Club, clubClass: ClubClass, owner: number, payment: Payment = {}): ClassBooking {
  const { order, isDebited = false } = payment;
  const booking = startBooking(club, clubClass, owner);
  return club.records.classBookings.add({
    ...booking,
    type: 'groupActivityBooking',
    isDebited,
    groupActivityBooking: { id: booking.id, ...(order && { order: { id: order } }) },
  });
}

export function addToWaitingList(club: Club, clubClass: ClubClass, owner: number): ClassBooking {
  const booking = startBooking(club, clubClass, owner);
  const waitingListPosition = clubClass.slots.inWaitingList + 1;
  clubClass.slots = { ...clubClass.slots, inWaitingList: waitingListPosition };
  return club.records.classBookings.add({
    ...booking,
    type: 'waitingListBooking',
    waitingListBooking: { id: booking.id, waitingListPosition },
  });
}

/** Everybody behind `position` moves up. Behind position 0 the first in the list gets the class itself. */
export function moveUpWaitingList({ records }: Club, clubClass: ClubClass, position = 0) {
  clubClass.slots = { ...clubClass.slots, inWaitingList: clubClass.slots.inWaitingList - 1 };
  for (const booking of records.classBookings.where(({ groupActivity }) => groupActivity.id === clubClass.id)) {
    const waiting = booking.waitingListBooking;
    if (!waiting || waiting.waitingListPosition <= position) continue;
    if (waiting.waitingListPosition > 1) {
      booking.waitingListBooking = { ...waiting, waitingListPosition: waiting.waitingListPosition - 1 };
    } else {
      booking.type = 'groupActivityBooking';
      booking.groupActivityBooking = { id: booking.id };
      delete booking.waitingListBooking;
    }
  }
}

/** The bookings for which an order holds a class, made before it is paid. */
export const bookingsIn = ({ records }: Club, order: number, classId: number) =>
  records.classBookings.where(
    ({ groupActivity, groupActivityBooking }) =>
      groupActivity.id === classId && groupActivityBooking?.order?.id === order,
  );
