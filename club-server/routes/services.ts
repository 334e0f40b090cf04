/*
 * Defines the routes for services that are booked at a time: their resources, the times that can
 * be booked, and a member's own bookings. Looking up resources and times needs no login, whereas
 * listing and cancelling bookings does. The handlers parse the request and find the records, while
 * the rules functions work out the times and carry out the cancellation.
 */
import { loginRequired, noLogin } from '../core/access';
import { flag, number, optional, parseFields, parsePeriod } from '../core/parseFields';
import { del, get, type Route } from '../core/router';
import { cancelServiceBooking, requireOwnBooking } from '../rules/cancelBooking';
import { getProductOfKind } from '../rules/productKinds';
import { getBookableSlots } from '../rules/serviceTimes';
import { getUpcomingBookings } from '../rules/upcomingBookings';

export const servicesRoutes: Route[] = [
  get('/products/services/{product}/resources', noLogin, ({ club, params }) => {
    const { id, schedule } = getProductOfKind(club, 'SERVICE', params.product);
    // A service without a requirement gives an empty list, even if its schedule names resources.
    if (!schedule.requirement) return [];
    // The schedule is used only for the ids of the resources. The full records are looked up, so
    // the response shows their current data.
    const resources = schedule.resources.map((resource) => club.records.resources.get(resource.id));
    return [{ resourceRequirement: { id, label: schedule.requirement }, resources }];
  }),
  get('/products/services/{product}/suggestions', noLogin, ({ club, params, query }) => {
    // The facility is mandatory. The period is read from the same query by `parsePeriod` on the
    // next line.
    const { businessUnit } = parseFields(query, { businessUnit: number });
    return getBookableSlots(club, getProductOfKind(club, 'SERVICE', params.product), businessUnit, parsePeriod(query));
  }),

  get('/customers/{customer}/bookings/services', loginRequired, ({ club, member }) =>
    getUpcomingBookings(club, member, club.records.serviceBookings.all()),
  ),
  del('/customers/{customer}/bookings/services/{booking}', loginRequired, ({ club, member, params, query }) => {
    // Without the parameter, nothing is refunded: a refund has to be requested with
    // `tryToRefund=true`.
    const { tryToRefund = false } = parseFields(query, { tryToRefund: optional(flag) });
    // Ownership is checked before the cancellation, so a member can't delete another member's
    // booking by its id.
    const booking = requireOwnBooking(member, club.records.serviceBookings.get(params.booking));
    return cancelServiceBooking(club, booking, tryToRefund);
  }),
];
