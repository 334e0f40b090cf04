/*
 * Answers with the logged-in member's own class and service bookings, selected by `owner` and then
 * passed through `upcoming`.
 */
import { own } from '../core/access';
import { get, type Route } from '../core/routes';
import type { ClassBooking } from '../records';
import { upcoming } from '../rules/upcoming';

/** The app knows a booking by the ids inside it. */
const shownBooking = ({ id, ...booking }: ClassBooking) => booking;

/**
 * Only class bookings lose their `id` here. `owner` is still present and is removed through
 * `privateFields`.
 */
export const classesRoutes: Route[] = [
  get('/customers/{customer}/bookings/groupactivities', own, ({ club, member }) =>
    upcoming(
      club,
      club.records.classBookings.where(({ owner }) => owner === member.id),
    ).map(shownBooking),
  ),
  get('/customers/{customer}/bookings/services', own, ({ club, member }) =>
    upcoming(
      club,
      club.records.serviceBookings.where(({ owner }) => owner === member.id),
    ),
  ),
];
