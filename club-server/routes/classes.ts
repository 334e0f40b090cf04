/*
 * Answers the app's requests to list classes and to read, make and cancel a member's class
 * bookings. The handlers parse the input, fetch records from `club.records`, and leave the
 * decisions about booking and cancelling to functions in `rules`. Classes can be read without
 * login, whereas the booking routes work on the logged-in `member`. Bookings pass through
 * `removeRecordId` before they are returned.
 */
import { loginRequired, noLogin } from '../core/access';
import { throwHttpError } from '../core/httpErrors';
import { flag, number, optional, parseFields, parsePeriod, text } from '../core/parseFields';
import { del, get, post, type Route } from '../core/router';
import { isWithin } from '../core/time';
import type { ClassBooking } from '../records';
import { bookClass } from '../rules/bookClass';
import { cancelClassBooking, requireOwnBooking } from '../rules/cancelBooking';
import { isInWebCategory } from '../rules/onSale';
import { requireOwnRecord } from '../rules/ownership';
import { byStart, getUpcomingBookings } from '../rules/upcomingBookings';

/** Removes the id that only the demo club uses. The app finds the same id in `groupActivityBooking` or
 * `waitingListBooking`. */
const removeRecordId = ({ id, ...booking }: ClassBooking) => booking;

export const classesRoutes: Route[] = [
  get('/businessunits/{facility}/groupactivities', noLogin, ({ club, params, query }) => {
    const period = parsePeriod(query);
    // Without a `webCategory` in the query the value is undefined, and the list then isn't
    // narrowed by category.
    const { webCategory } = parseFields(query, { webCategory: optional(number) });
    return club.records.classes
      .where(({ businessUnit, duration }) => businessUnit.id === params.facility && isWithin(period, duration.start))
      .filter(({ groupActivityProduct }) => isInWebCategory(club, webCategory, groupActivityProduct.id))
      .sort(byStart);
  }),
  get('/businessunits/{facility}/groupactivities/{class}', noLogin, ({ club, params }) =>
    club.records.classes.get(params.class),
  ),

  get('/customers/{customer}/bookings/groupactivities', loginRequired, ({ club, member }) =>
    getUpcomingBookings(club, member, club.records.classBookings.all()).map(removeRecordId),
  ),
  get('/customers/{customer}/bookings/groupactivities/{booking}', loginRequired, ({ club, member, params }) =>
    removeRecordId(requireOwnRecord(member, club.records.classBookings.get(params.booking))),
  ),
  post('/customers/{customer}/bookings/groupactivities', loginRequired, ({ club, member, body }) => {
    const requested = parseFields(body, { groupActivity: number, allowWaitingList: optional(flag) });
    const clubClass = club.records.classes.get(requested.groupActivity);
    // A request that doesn't mention the waiting list counts as a refusal of it, so a full class
    // leads to an error.
    return removeRecordId(bookClass(club, clubClass, member, requested.allowWaitingList ?? false));
  }),
  del('/customers/{customer}/bookings/groupactivities/{booking}', loginRequired, ({ club, member, params, query }) => {
    // `bookingType` is required, as the check below depends on it. A refund must be requested
    // explicitly: without `tryToRefund`, a value card that paid for the class doesn't get its unit
    // back.
    const { bookingType, tryToRefund = false } = parseFields(query, { bookingType: text, tryToRefund: optional(flag) });
    // Ownership is checked before the type, so a member who sends somebody else's booking id gets
    // CANNOT_CANCEL_OTHERS whatever type the query names.
    const booking = requireOwnBooking(member, club.records.classBookings.get(params.booking));
    // A member who wants to leave the waiting list may have got a place in the class meanwhile, and must not lose it.
    if (booking.type !== bookingType) throwHttpError(404, 'ID_NOT_FOUND');
    cancelClassBooking(club, booking, tryToRefund);
  }),
];
