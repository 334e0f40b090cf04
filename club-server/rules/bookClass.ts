import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { ClassBooking, ClubClass, Member } from '../records';
import { refuseClosedClass, refuseUnsettled } from './classBookingChecks';
import { addToClass, addToWaitingList } from './classBookings';
import { openClassOrder } from './classItems';
import { takeClassPlace } from './places';

/** Gives the member a place, which a priced class holds in an order until it is paid, or one on the waiting list. */
export function bookClass(club: Club, clubClass: ClubClass, member: Member, allowWaitingList: boolean): ClassBooking {
  const { leftToBook, hasWaitingList } = clubClass.slots;
  refuseUnsettled(club, member);
  if (!member.acceptedBookingTerms) refuse(409, 'BOOKING_TERMS_NOT_ACCEPTED');
  refuseClosedClass(club, clubClass, member);
  if (leftToBook < 1) {
    if (!hasWaitingList || !allowWaitingList) refuse(409, 'NO_FREE_SLOTS_AVAILABLE');
    return addToWaitingList(club, clubClass, member.id);
  }
  if (clubClass.price) {
    return addToClass(club, clubClass, member.id, { order: openClassOrder(club, clubClass, member.id).id });
  }
  takeClassPlace(clubClass);
  return addToClass(club, clubClass, member.id);
}
