import type { Period } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { Member, StoredEventBooking } from '../records';

type Dated = { duration: Period };

export const byStart = (one: Dated, other: Dated) => one.duration.start.localeCompare(other.duration.start);

/** The member's own in their order, without those that have ended. */
export const upcoming = <Booking extends Dated & { owner: number }>({ clock }: Club, member: Member, all: Booking[]) =>
  all.filter(({ owner, duration }) => owner === member.id && duration.end > clock.instant()).sort(byStart);

/** A booking of an event takes as long as the event. */
export const datedEventBookings = ({ records }: Club): (StoredEventBooking & Dated)[] =>
  records.eventBookings.all().flatMap((booking) => {
    const event = records.events.find(booking.event.id);
    return event ? { ...booking, duration: event.duration } : [];
  });
