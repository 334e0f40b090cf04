import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import { minutesBetween } from '../core/time';
import type { ClubClass, Member } from '../records';

const noShowsAllowed = 2;
const minutesBefore = 10;

/** Members who stayed away too often, or owe too long, book nothing. */
export function refuseUnsettled({ records }: Club, member: Member) {
  const isLost = ({ customer, state }: { customer: { id: number }; state: string }) =>
    customer.id === member.id && state === 'STATE_DEBT_COLLECTION';
  if (member.noShows > noShowsAllowed) refuse(409, 'TOO_MANY_NOSHOWS');
  if (records.invoices.where(isLost).length) refuse(409, 'UNPAID_INVOICES_EXIST');
}

/** Why a class cannot be booked, however many places are left. A guest has no bookings that stand in the way. */
export function refuseClosedClass({ records, clock }: Club, clubClass: ClubClass, member?: Member) {
  const { id, cancelled, bookableFrom, duration } = clubClass;
  const [booking] = records.classBookings.where(
    ({ owner, groupActivity }) => owner === member?.id && groupActivity.id === id,
  );
  if (cancelled) refuse(409, 'CANNOT_BOOK_CANCELLED_ACTIVITY');
  if (booking) refuse(409, booking.waitingListBooking ? 'ALREADY_ON_WAITING_LIST' : 'ALREADY_BOOKED');
  if (bookableFrom && bookableFrom > clock.instant()) {
    refuse(409, 'TOO_EARLY_TO_BOOK', { earliestTimepoint: bookableFrom });
  }
  if (minutesBetween(clock.now(), duration.start) < minutesBefore) refuse(409, 'TOO_LATE_TO_BOOK', { minutesBefore });
}
