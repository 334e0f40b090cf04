import { AppsService } from '@/foundation/api/AppsService';
import { BookingsService } from '@/foundation/api/BookingsService';
import { eventsService } from '@/foundation/api/eventsService';
import type { EventBooking } from '@/foundation/models/records';
import type { operation } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getErrorMessage, type SayError } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import { getDaySections } from '../../rules/schedule';
import * as actions from './actions';

export const getGroupActivityBookings = (customerId: number) =>
  actions.GET_GROUP_ACTIVITY_BOOKINGS.runLatest(() => BookingsService.getGroupActivityBookings(customerId));

export const getServiceBookings = (customerId: number) =>
  actions.GET_SERVICES_BOOKINGS.runLatest(() => BookingsService.getServiceBookings(customerId));

export const getEventsBookings = (customerId: number) =>
  actions.GET_EVENTS_BOOKINGS.runLatest(() => BookingsService.getEventsBookings(customerId));

/** The times still to come of every booked event: its booking names only the event. */
const getOccasions = async (bookings: EventBooking[]): Promise<actions.EventBookingOccasion[]> => {
  const booked = bookings.filter(({ event }) => event?.id);
  const events = await Promise.all(
    booked.map(({ businessUnit, event }) => eventsService.getSpecificEventDetails(businessUnit.id, event.id)),
  );
  const now = Date.now();
  return booked.flatMap((booking) => {
    const { id, price, quantity, businessUnit, event, participants } = booking;
    const times = events.find((details) => details.id === event.id)?.occasions?.times ?? [];
    return times
      .filter(({ start }) => Date.parse(start) >= now)
      .map((duration) => ({ id, price, quantity, businessUnit, event, participants, booking, duration }));
  });
};

/** Whatever goes wrong with the events, classes and services are still listed, and the events as they were known. */
const getEventOccasions =
  (customerId: number, sayMissing?: SayError): AppThunk<Promise<actions.EventBookingOccasion[]>> =>
  (_, getState) =>
    BookingsService.getEventsBookings(customerId)
      .then(getOccasions)
      .catch((error: unknown) => {
        logProblem('The booked events could not be listed:', error);
        sayMissing?.(getErrorMessage(error));
        return getState().bookings.bookings.flatMap(({ data }) => data.filter((booking) => 'event' in booking));
      });

type BookingsLoad<Booking> = ReturnType<typeof operation<Booking[]>>;

/** Whoever reads bookings renews their number on the tab bar, too. */
const readAndCount =
  <Booking>({ runLatest }: BookingsLoad<Booking>, bookings: Promise<Booking[]>): AppThunk<Promise<Booking[]>> =>
  (dispatch) => {
    void dispatch(runLatest(() => bookings));
    return bookings;
  };

export const readClassBookings = (customerId: number) =>
  readAndCount(actions.GET_GROUP_ACTIVITY_BOOKINGS, BookingsService.getGroupActivityBookings(customerId));

export const getBookings = (customerId: number, sayMissing?: SayError) =>
  actions.GET_BOOKINGS.runLatest(async (dispatch) => {
    const [classes, services, occasions] = await Promise.all([
      dispatch(readClassBookings(customerId)),
      dispatch(readAndCount(actions.GET_SERVICES_BOOKINGS, BookingsService.getServiceBookings(customerId))),
      dispatch(getEventOccasions(customerId, sayMissing)),
    ]);
    return getDaySections<actions.UpcomingBooking>([...classes, ...services, ...occasions]);
  });

export const getBookingResources = (api3Url: string, appId: number) =>
  actions.GET_BOOKINGS_RESOURCES.runLatest(() => AppsService.getAppResources(api3Url, appId));
