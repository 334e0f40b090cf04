import { GLOBAL_ACCEPT_BOOKING_TERMS_SUCCESS } from '@/features/accounts/store/customer/actions';
import { BusinessUnitsService } from '@/foundation/api/BusinessUnitsService';
import { CustomersService } from '@/foundation/api/CustomersService';
import { GroupActivityListService } from '@/foundation/api/GroupActivityListService';
import { isUnsure, orFindMade } from '@/foundation/api/lostResponses';
import { OrdersService } from '@/foundation/api/OrdersService';
import { ProductsService } from '@/foundation/api/ProductsService';
import { ServicesService } from '@/foundation/api/ServicesService';
import { BOOKING_TYPES } from '@/foundation/config/constants';
import type { BusinessUnit, GroupActivity, GroupActivityBooking } from '@/foundation/models/records';
import { VyrGroupActivityBooking } from '@/foundation/models/VyrGroupActivityBooking';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { readSaved } from '@/foundation/store/auth/operations';
import { keepToSession, type Outcome, tellWithinSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { trackEvent } from '@/foundation/util/analytics';
import { getEndOfDay, getEndOfDayByDate, getStartOfDay } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';
import { getErrorMessage, ownError, type SayError, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import { keepEqual } from '@/foundation/util/reuseIfEqual';
import { filterClasses } from '../../rules/classFilters';
import { getDaySections } from '../../rules/schedule';
import { readClassBookings } from '../bookings/operations';
import * as actions from './actions';

const DAYS_IN_FIRST_CHUNK = 4;
const FACILITIES_AT_ONCE = 4;

/** The first days are shown while the rest still loads. */
const getChunks = ({ start, end }: actions.DateRange): actions.DateRange[] => {
  const first = { start: dayjs(start).toISOString(), end: getEndOfDay(DAYS_IN_FIRST_CHUNK, start) };
  const last = getEndOfDayByDate(end);
  return last > first.end ? [first, { start: getStartOfDay(DAYS_IN_FIRST_CHUNK, start), end: last }] : [first];
};

const summarize = ({ instructors, groupActivityProduct, locations, slots, cancelled }: GroupActivity) => ({
  instructors: instructors ?? [],
  productId: groupActivityProduct?.id,
  location: locations?.[0]?.name,
  slots,
  cancelled,
});

type Loaded = { classes: GroupActivity[]; summarizedData: actions.GroupActivitySummaries; isLast: boolean };

/** Hands over all classes so far after each chunk of days, and the summaries of those just come. */
const loadClasses = async (
  { facilityIds, period, webCategoryId }: actions.AskedSchedule,
  noCache: boolean,
  onLoaded: (loaded: Loaded) => void,
) => {
  const classes = new Map<number, GroupActivity>();
  const chunks = getChunks(period);
  for (const chunk of chunks) {
    const { start, end } = chunk;
    const summarizedData: actions.GroupActivitySummaries = {};
    for (let first = 0; first < facilityIds.length; first += FACILITIES_AT_ONCE) {
      const group = facilityIds.slice(first, first + FACILITIES_AT_ONCE);
      const answers = await Promise.all(
        group.map((id) => GroupActivityListService.getGroupActivityList(start, end, id, webCategoryId, noCache)),
      );
      for (const groupActivity of answers.flat()) {
        if (!classes.has(groupActivity.id)) classes.set(groupActivity.id, groupActivity);
        summarizedData[groupActivity.id] = summarize(groupActivity);
      }
    }
    onLoaded({ classes: [...classes.values()], summarizedData, isLast: chunk === chunks.at(-1) });
  }
};

/** The records that say the same stay the same, and so do their rows. */
const keepUnchanged = (shown: GroupActivity[], classes: GroupActivity[]) => {
  if (shown.length === 0) return classes;
  const known = new Map(shown.map((groupActivity) => [groupActivity.id, groupActivity]));
  return classes.map((next) => keepEqual(known.get(next.id) ?? next, next));
};

type Facilities = Pick<BusinessUnit, 'id'>[] | null | undefined;
const getIds = (facilities: Facilities) => (facilities ?? []).map(({ id }) => id);

/** `sayOld` hears when the classes that are shown could not be renewed, and stay. */
export const getAllGroupActivities = (
  facilities: Facilities,
  period: actions.DateRange,
  webCategoryId?: number,
  noCache = false,
  sayOld?: SayError,
) => {
  const asked: actions.AskedSchedule = { facilityIds: getIds(facilities), period, webCategoryId };
  return actions.GET_ALL_GROUP_ACTIVITIES.runLatest(async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const shown = getState().groupActivities.groupActivityList;
    const isStillAsked = () => getState().groupActivities.askedSchedule === asked;
    await loadClasses(asked, noCache, ({ classes, summarizedData, isLast }) => {
      const isShown = isStillAsked() && (isLast || shown.length === 0);
      const combinedData = isShown ? keepUnchanged(shown, classes) : undefined;
      tell(actions.GETTING_GROUP_ACTIVITIES_SUCCESS({ combinedData, summarizedData }));
    }).catch((error: unknown) => {
      if (isStillAsked() && shown.length > 0) sayOld?.(getErrorMessage(error));
      throw error;
    });
  }, asked);
};

/** What the cards of own bookings look up. The schedule keeps its list; without an answer the cards of that facility say
 * less. One that refuses will do so at every visit, and nobody needs to hear it. */
export const getGroupActivitySummaries =
  (facilityIds: number[], period: actions.DateRange, sayMissing: SayError): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const loadFrom = (facilityId: number) =>
      loadClasses({ facilityIds: [facilityId], period }, false, ({ summarizedData }) =>
        tell(actions.GETTING_GROUP_ACTIVITIES_SUCCESS({ summarizedData })),
      ).catch((error: unknown) => {
        logProblem('The classes of own bookings were not found:', error);
        if (isUnsure(error)) sayMissing(getErrorMessage(error));
      });
    await Promise.all(facilityIds.map(loadFrom));
  };

export const getAllGroupActivityProducts = (
  customerId?: number,
  webCategoryId?: number,
  businessUnitId?: number,
  noCache?: boolean,
) =>
  actions.GET_ALL_GROUP_ACTIVITY_PRODUCTS.runLatest(() =>
    ProductsService.getAllGroupActivityProducts(customerId, webCategoryId, businessUnitId, noCache),
  );

export const setFilteredGroupActivities = (classes: GroupActivity[]) =>
  actions.SET_FILTERED_GROUP_ACTIVITIES(getDaySections(classes));

/** Applies the stored filters to the loaded classes. Of the chosen classes only those count that are offered. */
export const showFilteredClasses =
  (classes: string[]): AppThunk =>
  (dispatch, getState) => {
    const { groupActivityList, groupFacilityFilter, groupInstructorFilter, groupDateRangeFilter } =
      getState().groupActivities;
    const filters = {
      classes,
      facilities: groupFacilityFilter,
      instructors: groupInstructorFilter,
      dates: groupDateRangeFilter,
    };
    dispatch(setFilteredGroupActivities(filterClasses(groupActivityList, filters)));
  };

type Asked = { customerId?: number; businessUnitId?: number; noCache?: boolean };
const readProduct = (groupActivity: GroupActivity, { customerId, businessUnitId, noCache }: Asked) => {
  const productId = groupActivity?.groupActivityProduct?.id;
  if (!productId) throw new Error('The class has no product');
  return ProductsService.getGroupActivityProduct(productId, customerId, businessUnitId, noCache);
};

const findBooking = (bookings: GroupActivityBooking[], groupActivityId: number) =>
  bookings.find(({ groupActivity }) => groupActivity?.id === groupActivityId) ?? null;

export const getGroupActivity = (
  customerId: number,
  businessUnitId: number,
  groupActivityId: number,
  noCache = false,
) =>
  actions.GET_GROUP_ACTIVITY.runLatest(async (dispatch, getState) => {
    const { currentBooking: before } = getState().groupActivities;
    const [groupActivity, bookings] = await Promise.all([
      BusinessUnitsService.getGroupActivity(businessUnitId, groupActivityId, noCache),
      dispatch(readClassBookings(customerId)),
    ]);
    const product = await readProduct(groupActivity, { noCache });
    const { currentBooking } = getState().groupActivities;
    const listed = findBooking(bookings, groupActivityId);
    // What was booked or given back while the club was asked is newer than its answer. Where both know a place, the club
    // may have moved it up from the waiting list.
    const isOvertaken = currentBooking !== before && !(currentBooking && listed);
    return { groupActivity, product, booking: isOvertaken ? currentBooking : listed };
  }, groupActivityId);

export const getGroupActivityForGuest = (businessUnitId: number, groupActivityId: number, noCache = false) =>
  actions.GET_GROUP_ACTIVITY_FOR_GUEST.runLatest(async () => {
    const groupActivity = await BusinessUnitsService.getGroupActivity(businessUnitId, groupActivityId, noCache);
    const product = await readProduct(groupActivity, { noCache });
    return { groupActivity, product };
  }, groupActivityId);

/** For a booking whose answer was lost. */
const findOwnBooking = async (checkSession: () => void, customerId: number, groupActivityId: number) => {
  checkSession();
  return findBooking(await CustomersService.getGroupActivityBookings(customerId), groupActivityId);
};

/** Takes a place, or one on the waiting list when the class is full. */
export const bookGroupActivity = (customerId: number, groupActivityId: number) =>
  actions.BOOK_GROUP_ACTIVITY.run(async (_, getState) => {
    const checkSession = keepToSession(getState);
    const booking = await orFindMade(CustomersService.bookGroupActivity(customerId, groupActivityId, true), () =>
      findOwnBooking(checkSession, customerId, groupActivityId),
    );
    await trackEvent('Booked a group activity', 'Classes', 'Click', booking.groupActivity?.name);
    return booking;
  }, groupActivityId);

export const acceptBookingTerms = (customerId: number) =>
  actions.ACCEPT_BOOKING_TERMS.run(async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const save = CustomersService.updateAcceptBookingTerms(customerId, true);
    tell(GLOBAL_ACCEPT_BOOKING_TERMS_SUCCESS(await dispatch(readSaved(save, customerId))));
  });

/** Gives a place back, or leaves the waiting list. */
export const cancelGroupActivityBooking = (customerId: number, booking: GroupActivityBooking, tryToRefund = false) =>
  actions.CANCEL_GROUP_ACTIVITY_BOOKING.run(async () => {
    const { getId, getType } = new VyrGroupActivityBooking(booking);
    await CustomersService.cancelGroupActivityBooking(customerId, getId(), getType(), tryToRefund);
    await trackEvent('Cancelled a group activity', 'MyBookings', 'Click', booking.groupActivity.name);
    return tryToRefund;
  }, booking);

export const getGroupActivityForDetailsPage = (businessUnitId: number, groupActivityId: number, customerId?: number) =>
  actions.GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE.runLatest(async (_, getState) => {
    const checkSession = keepToSession(getState);
    const [groupActivity, bookings] = await Promise.all([
      BusinessUnitsService.getGroupActivity(businessUnitId, groupActivityId),
      customerId ? CustomersService.getGroupActivityBookings(customerId) : [],
    ]);
    checkSession();
    const product = await readProduct(groupActivity, { customerId, businessUnitId });
    return { groupActivity, product, booking: findBooking(bookings, groupActivityId) };
  });

const prepareOrder = async (checkSession: () => void, booking: GroupActivityBooking, valueCardNumber: string) => {
  const orderId = booking.groupActivityBooking?.order?.id;
  if (!orderId) throw new Error('The booking has no order to pay');
  checkSession();
  const order = new VyrOrder(await OrdersService.getOrder(orderId));
  checkSession();
  if (order.getLeftToPayAmount() > 0) await OrdersService.reserveValueCardForOrder(orderId, valueCardNumber);
  checkSession();
  return orderId;
};

/** Gives what is still booked afterwards. */
const undoBooking = async (checkSession: () => void, customerId: number, booking: GroupActivityBooking) => {
  const bookingId = booking.groupActivityBooking?.id;
  if (!bookingId) return booking;
  try {
    checkSession();
    await CustomersService.cancelGroupActivityBooking(customerId, bookingId, BOOKING_TYPES.groupActivityBooking);
    return null;
  } catch {
    return booking;
  }
};

const isStillOpen = async (checkSession: () => void, orderId: number) => {
  checkSession();
  return new VyrOrder(await OrdersService.getOrder(orderId)).isPreliminary();
};

/** When its payment did not begin, a place is given back. But asking for the link of an order that the card covers whole
 * has settled it: unless the club said no, only the order tells whether the unit is spent. */
const endFailedPayment = async (
  checkSession: () => void,
  customerId: number,
  booking: GroupActivityBooking,
  failure: unknown,
  maybePaidOrderId: number | undefined,
) => {
  const error = getErrorMessage(failure);
  const unknown = ownError('CUSTOM_CLASS_MAY_BE_BOOKED');
  if (maybePaidOrderId && (isUnsure(failure) || error.code === 'ORDER_NOT_PRELIMINARY')) {
    const isOpen = await isStillOpen(checkSession, maybePaidOrderId).catch(() => null);
    if (isOpen === null) return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED({ error: unknown, booking });
    if (!isOpen) return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS({ paymentLink: null, booking });
  }
  const left = await undoBooking(checkSession, customerId, booking);
  const hasReason = !left || error.code !== SOMETHING_WENT_WRONG;
  return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED({ error: hasReason ? error : unknown, booking: left });
};

/** The place is taken before it is paid. Who logs out in between leaves an unpaid one, which he can cancel later. */
export const bookGroupActivityWithValueCard =
  (
    groupActivityId: number,
    customerId: number,
    valueCardNumber: string,
    returnUrl: string,
  ): AppThunk<Promise<Outcome<actions.ValueCardBooking>>> =>
  async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const checkSession = keepToSession(getState);
    dispatch(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD());
    let booking: GroupActivityBooking | null = null;
    let maybePaidOrderId: number | undefined;
    const attempt = async () => {
      booking = await orFindMade(CustomersService.bookGroupActivity(customerId, groupActivityId, false), async () => {
        const found = await findOwnBooking(checkSession, customerId, groupActivityId);
        maybePaidOrderId = found?.groupActivityBooking?.order?.id;
        return maybePaidOrderId ? found : null; // any other was there before, and is not to be paid
      });
      maybePaidOrderId = await prepareOrder(checkSession, booking, valueCardNumber);
      const paymentLink = await ServicesService.generatePaymentLinkForOrder(maybePaidOrderId, returnUrl);
      return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS({ paymentLink, booking });
    };
    const outcome = await attempt().catch((error: unknown) =>
      booking
        ? endFailedPayment(checkSession, customerId, booking, error, maybePaidOrderId)
        : actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED({ error: getErrorMessage(error), booking }),
    );
    tell(outcome);
    return 'error' in outcome.payload ? { error: outcome.payload.error } : { result: outcome.payload };
  };
