import type { Period } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { Member, StoredEventBooking } from '../records';

type Timed = { duration: Period };

export const byStart = (one: Timed, other: Timed) => one.duration.start.localeCompare(other.duration.start);

/** Returns the member's own bookings that haven't ended yet, earliest first. */
export const getUpcomingBookings = <Booking extends Timed & { owner: number }>(
  { clock }: Club,
  member: Member,
  bookings: Booking[],
) => bookings.filter(({ owner, duration }) => owner === member.id && duration.end > clock.instant()).sort(byStart);

/** Returns all event bookings with the period of their event, because they are stored without it. */
export const getTimedEventBookings = ({ records }: Club): (StoredEventBooking & Timed)[] =>
  records.eventBookings.all().flatMap((booking) => {
    const event = records.events.find(booking.event.id);
    return event ? { ...booking, duration: event.duration } : [];
  });
