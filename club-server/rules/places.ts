import type { ClubEvent } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { ClubClass } from '../records';
import { moveUpWaitingList } from './classBookings';

function addFreePlaces(clubClass: ClubClass, count: number) {
  const { leftToBook, leftToBookIncDropin } = clubClass.slots;
  clubClass.slots = {
    ...clubClass.slots,
    leftToBook: leftToBook + count,
    leftToBookIncDropin: leftToBookIncDropin + count,
  };
}

export const reserveClassPlace = (clubClass: ClubClass) => addFreePlaces(clubClass, -1);

/** Frees a place in a class. If there is a waiting list, the place goes to the first member on it. */
export function releaseClassPlace(club: Club, clubClass: ClubClass) {
  if (clubClass.slots.inWaitingList > 0) moveUpWaitingList(club, clubClass);
  else addFreePlaces(clubClass, 1);
}

/** Reserves places in an event. A negative `count` releases them. */
export function reserveEventPlaces(event: ClubEvent, count: number) {
  event.slots = { ...event.slots, leftToBook: event.slots.leftToBook - count };
}
