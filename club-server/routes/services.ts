import { open, own } from '../core/access';
import { flag, number, optional, read, readPeriod } from '../core/parseFields';
import { get, type Route, remove } from '../core/router';
import { cancellableBy, cancelService } from '../rules/cancelBooking';
import { productOf } from '../rules/productKinds';
import { freeTimes } from '../rules/serviceTimes';
import { upcoming } from '../rules/upcomingBookings';

export const servicesRoutes: Route[] = [
  get('/products/services/{product}/resources', open, ({ club, params }) => {
    const { id, schedule } = productOf(club, 'SERVICE', params.product);
    if (!schedule.requirement) return [];
    const resources = schedule.resources.map((resource) => club.records.resources.get(resource.id));
    return [{ resourceRequirement: { id, label: schedule.requirement }, resources }];
  }),
  get('/products/services/{product}/suggestions', open, ({ club, params, query }) => {
    const { businessUnit } = read(query, { businessUnit: number });
    return freeTimes(club, productOf(club, 'SERVICE', params.product), businessUnit, readPeriod(query));
  }),

  get('/customers/{customer}/bookings/services', own, ({ club, member }) =>
    upcoming(club, member, club.records.serviceBookings.all()),
  ),
  remove('/customers/{customer}/bookings/services/{booking}', own, ({ club, member, params, query }) => {
    const { tryToRefund = false } = read(query, { tryToRefund: optional(flag) });
    const booking = cancellableBy(member, club.records.serviceBookings.get(params.booking));
    return cancelService(club, booking, tryToRefund);
  }),
];
