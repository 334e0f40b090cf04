import type { Period } from '@/foundation/models/records';
import { open, own } from '../core/access';
import { instant, number, optional, read, readPeriod } from '../core/parseFields';
import { get, type Route } from '../core/router';
import { isShownIn } from '../rules/onSale';
import { recordsOf } from '../rules/ownership';
import { byStart, datedEventBookings, upcoming } from '../rules/upcomingBookings';

/** An event may have begun before the period, and go on in it. */
const touches = (period: Partial<Period>, { start, end }: Period) =>
  (!period.start || end >= period.start) && (!period.end || start <= period.end);

export const eventsRoutes: Route[] = [
  get('/businessunits/{facility}/events', open, ({ club, params, query }) => {
    const period = readPeriod(query);
    const { webCategory } = read(query, { webCategory: optional(number) });
    return club.records.events
      .where(({ businessUnit, duration }) => businessUnit.id === params.facility && touches(period, duration))
      .filter(({ eventProduct }) => isShownIn(club, webCategory, eventProduct.id))
      .sort(byStart);
  }),
  get('/businessunits/{facility}/events/{event}', open, ({ club, params }) => club.records.events.get(params.event)),

  get('/customers/{customer}/bookings/events', own, ({ club, member, query }) => {
    const asked = read(query, { 'period.start': optional(instant), 'period.end': optional(instant) });
    const period = { start: asked['period.start'], end: asked['period.end'] };
    return upcoming(club, member, datedEventBookings(club))
      .filter(({ duration }) => touches(period, duration))
      .map(({ duration, ...booking }) => booking);
  }),
  get('/customers/{customer}/offers/events', own, ({ club, member }) => recordsOf(member, club.records.offers)),
];
