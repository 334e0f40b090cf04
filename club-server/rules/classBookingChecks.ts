import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { minutesBetween } from '../core/time';
import type { ClubClass, Member } from '../records';

const maxNoShows = 2;
const minMinutesBeforeStart = 10;

/** Throws if the member has missed too many bookings or has an invoice in debt collection. */
export function throwIfMemberBlocked({ records }: Club, member: Member) {
  const isInDebtCollection = ({ customer, state }: { customer: { id: number }; state: string }) =>
    customer.id === member.id && state === 'STATE_DEBT_COLLECTION';
  if (member.noShows > maxNoShows) throwHttpError(409, 'TOO_MANY_NOSHOWS');
  if (records.invoices.where(isInDebtCollection).length) throwHttpError(409, 'UNPAID_INVOICES_EXIST');
}

/** Throws if a class can't be booked for any reason other than being full. `member` is undefined for a guest. */
export function throwIfClassNotBookable({ records, clock }: Club, clubClass: ClubClass, member?: Member) {
  const { id, cancelled, bookableFrom, duration } = clubClass;
  const [existingBooking] = records.classBookings.where(
    ({ owner, groupActivity }) => owner === member?.id && groupActivity.id === id,
  );
  if (cancelled) throwHttpError(409, 'CANNOT_BOOK_CANCELLED_ACTIVITY');
  if (existingBooking)
    throwHttpError(409, existingBooking.waitingListBooking ? 'ALREADY_ON_WAITING_LIST' : 'ALREADY_BOOKED');
  if (bookableFrom && bookableFrom > clock.instant()) {
    throwHttpError(409, 'TOO_EARLY_TO_BOOK', { earliestTimepoint: bookableFrom });
  }
  if (minutesBetween(clock.now(), duration.start) < minMinutesBeforeStart)
    throwHttpError(409, 'TOO_LATE_TO_BOOK', { minutesBefore: minMinutesBeforeStart });
}
