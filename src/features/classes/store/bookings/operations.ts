import { AppsService } from '@/foundation/api/AppsService';
import { BookingsService } from '@/foundation/api/BookingsService';
import { eventsService } from '@/foundation/api/eventsService';
import type { EventBooking } from '@/foundation/models/records';
import type { operation } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getErrorMessage, type ShowError } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import { getDaySections } from '../../rules/schedule';
import * as actions from './actions';

export const getGroupActivityBookings = (customerId: number) =>
  actions.GET_GROUP_ACTIVITY_BOOKINGS.runLatest(() => BookingsService.getGroupActivityBookings(customerId));

export const getServiceBookings = (customerId: number) =>
  actions.GET_SERVICES_BOOKINGS.runLatest(() => BookingsService.getServiceBookings(customerId));

export const getEventsBookings = (customerId: number) =>
  actions.GET_EVENTS_BOOKINGS.runLatest(() => BookingsService.getEventsBookings(customerId));

/** Fetches the upcoming times of all booked events, because the bookings themselves don't contain them. */
const fetchUpcomingOccasions = async (bookings: EventBooking[]): Promise<actions.EventBookingOccasion[]> => {
  const bookingsWithEvent = bookings.filter(({ event }) => event?.id);
  const events = await Promise.all(
    bookingsWithEvent.map(({ businessUnit, event }) =>
      eventsService.getSpecificEventDetails(businessUnit.id, event.id),
    ),
  );
  const now = Date.now();
  return bookingsWithEvent.flatMap((booking) => {
    const { id, price, quantity, businessUnit, event, participants } = booking;
    const times = events.find((details) => details.id === event.id)?.occasions?.times ?? [];
    return times
      .filter(({ start }) => Date.parse(start) >= now)
      .map((duration) => ({ id, price, quantity, businessUnit, event, participants, booking, duration }));
  });
};

/** Returns the upcoming times of the booked events. If they fail to load, returns the ones in the store, so that the
 * list of bookings doesn't fail as a whole. */
const loadEventOccasions =
  (customerId: number, showEventsError?: ShowError): AppThunk<Promise<actions.EventBookingOccasion[]>> =>
  (_, getState) =>
    BookingsService.getEventsBookings(customerId)
      .then(fetchUpcomingOccasions)
      .catch((error: unknown) => {
        logProblem('The booked events could not be listed:', error);
        showEventsError?.(getErrorMessage(error));
        return getState().bookings.bookings.flatMap(({ data }) => data.filter((booking) => 'event' in booking));
      });

type BookingsOperation<Booking> = ReturnType<typeof operation<Booking[]>>;

/** Returns the requested bookings. Also saves them in the Redux store through the given operation, because the tab bar
 * counts the bookings there. */
const storeOnceLoaded =
  <Booking>({ runLatest }: BookingsOperation<Booking>, request: Promise<Booking[]>): AppThunk<Promise<Booking[]>> =>
  (dispatch) => {
    void dispatch(runLatest(() => request));
    return request;
  };

export const loadClassBookings = (customerId: number) =>
  storeOnceLoaded(actions.GET_GROUP_ACTIVITY_BOOKINGS, BookingsService.getGroupActivityBookings(customerId));

/** Loads the member's upcoming classes, services and events, grouped by day. If only the events fail to load, the
 * others are still listed, and `showEventsError` is called. */
export const getBookings = (customerId: number, showEventsError?: ShowError) =>
  actions.GET_BOOKINGS.runLatest(async (dispatch) => {
    const [classes, services, occasions] = await Promise.all([
      dispatch(loadClassBookings(customerId)),
      dispatch(storeOnceLoaded(actions.GET_SERVICES_BOOKINGS, BookingsService.getServiceBookings(customerId))),
      dispatch(loadEventOccasions(customerId, showEventsError)),
    ]);
    return getDaySections<actions.UpcomingBooking>([...classes, ...services, ...occasions]);
  });

export const getBookingResources = (api3Url: string, appId: number) =>
  actions.GET_BOOKINGS_RESOURCES.runLatest(() => AppsService.getAppResources(api3Url, appId));
