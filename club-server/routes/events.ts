/*
 * Answers requests for events, event bookings and event offers from the club's records. The
 * facility's list and the member's bookings pass through the same overlap check, so a period means
 * the same in both. Routes under a customer require a login and work with the `member` that the
 * handler receives.
 */
import type { Period } from '@/foundation/models/records';
import { loginRequired, noLogin } from '../core/access';
import { instant, number, optional, parseFields, parsePeriod } from '../core/parseFields';
import { get, type Route } from '../core/router';
import { isInWebCategory } from '../rules/onSale';
import { getOwnRecords } from '../rules/ownership';
import { byStart, getTimedEventBookings, getUpcomingBookings } from '../rules/upcomingBookings';

/** Returns whether any part of an event lies within the period. The period may have no start or no end. */
const overlaps = (period: Partial<Period>, { start, end }: Period) =>
  (!period.start || end >= period.start) && (!period.end || start <= period.end);

export const eventsRoutes: Route[] = [
  get('/businessunits/{facility}/events', noLogin, ({ club, params, query }) => {
    const period = parsePeriod(query);
    const { webCategory } = parseFields(query, { webCategory: optional(number) });
    // Both ends of the period count: an event that ends exactly at its start, or starts exactly at
    // its end, is still listed.
    return club.records.events
      .where(({ businessUnit, duration }) => businessUnit.id === params.facility && overlaps(period, duration))
      .filter(({ eventProduct }) => isInWebCategory(club, webCategory, eventProduct.id))
      .sort(byStart);
  }),
  get('/businessunits/{facility}/events/{event}', noLogin, ({ club, params }) => club.records.events.get(params.event)),

  get('/customers/{customer}/bookings/events', loginRequired, ({ club, member, query }) => {
    // Either end may be missing here. Without both, `overlaps` accepts every upcoming booking.
    const parsedQuery = parseFields(query, { 'period.start': optional(instant), 'period.end': optional(instant) });
    const period = { start: parsedQuery['period.start'], end: parsedQuery['period.end'] };
    // The bookings carry a `duration` for the overlap check, which is removed again before they
    // are returned.
    return getUpcomingBookings(club, member, getTimedEventBookings(club))
      .filter(({ duration }) => overlaps(period, duration))
      .map(({ duration, ...booking }) => booking);
  }),
  get('/customers/{customer}/offers/events', loginRequired, ({ club, member }) =>
    getOwnRecords(member, club.records.offers),
  ),
];
