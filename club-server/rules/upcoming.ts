import type { Period } from '@/foundation/models/records';
import type { Club } from '../core/club';

export const byStart = (one: { duration: Period }, other: { duration: Period }) =>
  one.duration.start.localeCompare(other.duration.start);

/** Bookings in their order, without those that have ended. */
export const upcoming = <Booking extends { duration: Period }>({ clock }: Club, bookings: Booking[]) =>
  bookings.filter(({ duration }) => duration.end > clock.instant()).sort(byStart);
