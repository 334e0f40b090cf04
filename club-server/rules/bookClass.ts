import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { ClassBooking, ClubClass, Member } from '../records';
import { throwIfClassNotBookable, throwIfMemberBlocked } from './classBookingChecks';
import { addClassBooking, addToWaitingList } from './classBookings';
import { createClassOrder } from './classItems';
import { reserveClassPlace } from './places';

/** Books a place in a class. If the class has a price, also creates the order with which the member can pay. If the
 * class is full, puts the member on the waiting list instead, or throws if `allowWaitingList` is false or there is no
 * such list. */
export function bookClass(club: Club, clubClass: ClubClass, member: Member, allowWaitingList: boolean): ClassBooking {
  const { leftToBook, hasWaitingList } = clubClass.slots;
  throwIfMemberBlocked(club, member);
  if (!member.acceptedBookingTerms) throwHttpError(409, 'BOOKING_TERMS_NOT_ACCEPTED');
  throwIfClassNotBookable(club, clubClass, member);
  if (leftToBook < 1) {
    if (!hasWaitingList || !allowWaitingList) throwHttpError(409, 'NO_FREE_SLOTS_AVAILABLE');
    return addToWaitingList(club, clubClass, member.id);
  }
  if (clubClass.price) {
    const order = createClassOrder(club, clubClass, member.id); // also reserves the place
    return addClassBooking(club, clubClass, member.id, { order: order.id });
  }
  reserveClassPlace(clubClass);
  return addClassBooking(club, clubClass, member.id);
}
