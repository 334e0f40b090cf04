import type { ClubEvent } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { ClubClass } from '../records';
import { moveUpWaitingList } from './classBookings';

function addPlaces(clubClass: ClubClass, count: number) {
  const { leftToBook, leftToBookIncDropin } = clubClass.slots;
  clubClass.slots = {
    ...clubClass.slots,
    leftToBook: leftToBook + count,
    leftToBookIncDropin: leftToBookIncDropin + count,
  };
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
