import { open, own } from '../core/access';
import { refuse } from '../core/httpErrors';
import { flag, number, optional, read, readPeriod, text } from '../core/parseFields';
import { get, post, type Route, remove } from '../core/router';
import { isWithin } from '../core/time';
import type { ClassBooking } from '../records';
import { bookClass } from '../rules/bookClass';
import { cancelClass, cancellableBy } from '../rules/cancelBooking';
import { isShownIn } from '../rules/onSale';
import { ownedBy } from '../rules/ownership';
import { byStart, upcoming } from '../rules/upcomingBookings';

/** The app knows a booking by the ids inside it. */
const shownBooking = ({ id, ...booking }: ClassBooking) => booking;

export const classesRoutes: Route[] = [
  get('/businessunits/{facility}/groupactivities', open, ({ club, params, query }) => {
    const period = readPeriod(query);
    const { webCategory } = read(query, { webCategory: optional(number) });
    return club.records.classes
      .where(({ businessUnit, duration }) => businessUnit.id === params.facility && isWithin(period, duration.start))
      .filter(({ groupActivityProduct }) => isShownIn(club, webCategory, groupActivityProduct.id))
      .sort(byStart);
  }),
  get('/businessunits/{facility}/groupactivities/{class}', open, ({ club, params }) =>
    club.records.classes.get(params.class),
  ),

  get('/customers/{customer}/bookings/groupactivities', own, ({ club, member }) =>
    upcoming(club, member, club.records.classBookings.all()).map(shownBooking),
  ),
  get('/customers/{customer}/bookings/groupactivities/{booking}', own, ({ club, member, params }) =>
    shownBooking(ownedBy(member, club.records.classBookings.get(params.booking))),
  ),
  post('/customers/{customer}/bookings/groupactivities', own, ({ club, member, body }) => {
    const sent = read(body, { groupActivity: number, allowWaitingList: optional(flag) });
    const clubClass = club.records.classes.get(sent.groupActivity);
    return shownBooking(bookClass(club, clubClass, member, sent.allowWaitingList ?? false));
  }),
  remove('/customers/{customer}/bookings/groupactivities/{booking}', own, ({ club, member, params, query }) => {
    const { bookingType, tryToRefund = false } = read(query, { bookingType: text, tryToRefund: optional(flag) });
    const booking = cancellableBy(member, club.records.classBookings.get(params.booking));
    // Whoever leaves the waiting list must not lose the place that came free meanwhile.
    if (booking.type !== bookingType) refuse(404, 'ID_NOT_FOUND');
    cancelClass(club, booking, tryToRefund);
  }),
];
