import type { ClubEvent } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { ClubClass } from '../records';

function addPlaces(clubClass: ClubClass, count: number) {
  const { leftToBook, leftToBookIncDropin } = clubClass.slots;
  clubClass.slots = {
    ...clubClass.slots,
    leftToBook: leftToBook + count,
    leftToBookIncDropin: leftToBookIncDropin + count,
  };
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

export const takeClassPlace = (clubClass: ClubClass) => addPlaces(clubClass, -1);

export function giveBackClassPlace(club: Club, clubClass: ClubClass) {
  if (clubClass.slots.inWaitingList > 0) moveUpWaitingList(club, clubClass);
  else addPlaces(clubClass, 1);
}

/** A negative count gives places back. */
export function takeEventPlaces(event: ClubEvent, count: number) {
  event.slots = { ...event.slots, leftToBook: event.slots.leftToBook - count };
}
