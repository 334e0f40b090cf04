import { GLOBAL_ACCEPT_BOOKING_TERMS_SUCCESS } from '@/features/accounts/store/customer/actions';
import { BusinessUnitsService } from '@/foundation/api/BusinessUnitsService';
import { CustomersService } from '@/foundation/api/CustomersService';
import { GroupActivityListService } from '@/foundation/api/GroupActivityListService';
import { isInconclusive, recoverLostResponse } from '@/foundation/api/lostResponses';
import { OrdersService } from '@/foundation/api/OrdersService';
import { ProductsService } from '@/foundation/api/ProductsService';
import { ServicesService } from '@/foundation/api/ServicesService';
import { BOOKING_TYPES } from '@/foundation/config/constants';
import type { BusinessUnit, GroupActivity, GroupActivityBooking } from '@/foundation/models/records';
import { VyrGroupActivityBooking } from '@/foundation/models/VyrGroupActivityBooking';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { getProfileAfterSave } from '@/foundation/store/auth/operations';
import { createSessionDispatch, createSessionGuard, type Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { trackEvent } from '@/foundation/util/analytics';
import { getEndOfDay, getEndOfDayByDate, getStartOfDay } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';
import { createErrorMessage, getErrorMessage, type ShowError, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import { reuseIfEqual } from '@/foundation/util/reuseIfEqual';
import { filterClasses } from '../../rules/classFilters';
import { getDaySections } from '../../rules/schedule';
import { loadClassBookings } from '../bookings/operations';
import * as actions from './actions';

const DAYS_IN_FIRST_CHUNK = 4;
const FACILITIES_AT_ONCE = 4;

/** Returns the first four days of a period and, if it is longer, the remaining days. This way, the first days can be
 * shown while the others are still loading. A shorter period is extended to four days. */
const splitPeriod = ({ start, end }: actions.DateRange): actions.DateRange[] => {
  const firstChunk = { start: dayjs(start).toISOString(), end: getEndOfDay(DAYS_IN_FIRST_CHUNK, start) };
  const endOfLastDay = getEndOfDayByDate(end);
  return endOfLastDay > firstChunk.end
    ? [firstChunk, { start: getStartOfDay(DAYS_IN_FIRST_CHUNK, start), end: endOfLastDay }]
    : [firstChunk];
};

/** Picks the details that the cards of the member's bookings show. */
const summarizeClass = ({ instructors, groupActivityProduct, locations, slots, cancelled }: GroupActivity) => ({
  instructors: instructors ?? [],
  productId: groupActivityProduct?.id,
  location: locations?.[0]?.name,
  slots,
  cancelled,
});

type LoadedClasses = { classes: GroupActivity[]; summarizedData: actions.GroupActivitySummaries; isComplete: boolean };

/** Fetches the classes of all facilities, a chunk of days at a time. After each chunk, `onChunkLoaded` gets all classes
 * fetched so far, and the summaries of the new ones. */
const loadClasses = async (
  { facilityIds, period, webCategoryId, noCache = false }: actions.ScheduleQuery & { noCache?: boolean },
  onChunkLoaded: (loaded: LoadedClasses) => void,
) => {
  const classes = new Map<number, GroupActivity>();
  const chunks = splitPeriod(period);
  for (const chunk of chunks) {
    const { start, end } = chunk;
    const summarizedData: actions.GroupActivitySummaries = {};
    for (let batchStart = 0; batchStart < facilityIds.length; batchStart += FACILITIES_AT_ONCE) {
      const batch = facilityIds.slice(batchStart, batchStart + FACILITIES_AT_ONCE);
      const responses = await Promise.all(
        batch.map((id) => GroupActivityListService.getGroupActivityList(start, end, id, webCategoryId, noCache)),
      );
      for (const groupActivity of responses.flat()) {
        // Several facilities can list the same class.
        if (!classes.has(groupActivity.id)) classes.set(groupActivity.id, groupActivity);
        summarizedData[groupActivity.id] = summarizeClass(groupActivity);
      }
    }
    onChunkLoaded({ classes: [...classes.values()], summarizedData, isComplete: chunk === chunks.at(-1) });
  }
};

/** Keeps the current object of each class that hasn't changed, so that its row is not rendered again. */
const reuseUnchangedClasses = (currentClasses: GroupActivity[], loadedClasses: GroupActivity[]) => {
  if (currentClasses.length === 0) return loadedClasses;
  const currentById = new Map(currentClasses.map((groupActivity) => [groupActivity.id, groupActivity]));
  return loadedClasses.map((loadedClass) => reuseIfEqual(currentById.get(loadedClass.id) ?? loadedClass, loadedClass));
};

type Facilities = Pick<BusinessUnit, 'id'>[] | null | undefined;
const getFacilityIds = (facilities: Facilities) => (facilities ?? []).map(({ id }) => id);

/** Loads the classes of the schedule. During a reload, the current classes stay until all new ones have loaded. If the
 * reload fails, `showReloadError` is called, because the classes on screen may be out of date. */
export const getAllGroupActivities = (
  facilities: Facilities,
  period: actions.DateRange,
  webCategoryId?: number,
  noCache = false,
  showReloadError?: ShowError,
) => {
  const query: actions.ScheduleQuery = { facilityIds: getFacilityIds(facilities), period, webCategoryId };
  return actions.GET_ALL_GROUP_ACTIVITIES.runLatest(async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const currentClasses = getState().groupActivities.groupActivityList;
    const isReload = currentClasses.length > 0; // for a new query, the reducer has just emptied the list
    /** Needed because `runLatest` drops only the final result of an outdated query, not the chunks before it. */
    const isLatestQuery = () => getState().groupActivities.scheduleQuery === query;
    const storeChunk = ({ classes, summarizedData, isComplete }: LoadedClasses) => {
      const shouldUpdateList = isLatestQuery() && (isComplete || !isReload);
      const combinedData = shouldUpdateList ? reuseUnchangedClasses(currentClasses, classes) : undefined;
      // Always stores the summaries, because the cards of the member's bookings show them.
      dispatchIfSameSession(actions.GETTING_GROUP_ACTIVITIES_SUCCESS({ combinedData, summarizedData }));
    };
    try {
      await loadClasses({ ...query, noCache }, storeChunk);
    } catch (error) {
      if (isLatestQuery() && isReload) showReloadError?.(getErrorMessage(error));
      throw error;
    }
  }, query);
};

/** Loads the class details that the cards of the member's bookings show, without changing the schedule. If the classes
 * of a facility fail to load, the cards of its bookings show fewer details.
 *
 * `showLoadError` isn't called if the server refuses a request, because the error would then appear at each visit. */
export const getGroupActivitySummaries =
  (facilityIds: number[], period: actions.DateRange, showLoadError: ShowError): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const loadSummaries = (facilityId: number) =>
      loadClasses({ facilityIds: [facilityId], period }, ({ summarizedData }) =>
        dispatchIfSameSession(actions.GETTING_GROUP_ACTIVITIES_SUCCESS({ summarizedData })),
      ).catch((error: unknown) => {
        logProblem('The details of booked classes could not be loaded:', error);
        if (isInconclusive(error)) showLoadError(getErrorMessage(error));
      });
    await Promise.all(facilityIds.map(loadSummaries));
  };

/** Loads the products of the classes. Each product contains the images and the price of its classes. With a
 * `customerId`, the prices are the member's own. */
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

/** Shows the loaded classes that match the stored filters and the given class names. The stored class names aren't
 * used, because they may include classes that the selected facilities don't offer. */
export const showFilteredClasses =
  (classNames: string[]): AppThunk =>
  (dispatch, getState) => {
    const { groupActivityList, groupFacilityFilter, groupInstructorFilter, groupDateRangeFilter } =
      getState().groupActivities;
    const filters = {
      classes: classNames,
      facilities: groupFacilityFilter,
      instructors: groupInstructorFilter,
      dates: groupDateRangeFilter,
    };
    dispatch(setFilteredGroupActivities(filterClasses(groupActivityList, filters)));
  };

type ProductOptions = { customerId?: number; businessUnitId?: number; noCache?: boolean };
const fetchProduct = (groupActivity: GroupActivity, { customerId, businessUnitId, noCache }: ProductOptions) => {
  const productId = groupActivity?.groupActivityProduct?.id;
  if (!productId) throw new Error('The class has no product');
  return ProductsService.getGroupActivityProduct(productId, customerId, businessUnitId, noCache);
};

const findBooking = (bookings: GroupActivityBooking[], groupActivityId: number) =>
  bookings.find(({ groupActivity }) => groupActivity?.id === groupActivityId) ?? null;

/** Loads the class of the details page, with its product and the member's booking. */
export const getGroupActivity = (
  customerId: number,
  businessUnitId: number,
  groupActivityId: number,
  noCache = false,
) =>
  actions.GET_GROUP_ACTIVITY.runLatest(async (dispatch, getState) => {
    const { currentBooking: bookingBefore } = getState().groupActivities;
    const [groupActivity, bookings] = await Promise.all([
      BusinessUnitsService.getGroupActivity(businessUnitId, groupActivityId, noCache),
      dispatch(loadClassBookings(customerId)),
    ]);
    const product = await fetchProduct(groupActivity, { noCache });
    const { currentBooking } = getState().groupActivities;
    const fetchedBooking = findBooking(bookings, groupActivityId);
    // If the member has booked or cancelled the class during the requests, the response is out of date. But a booking
    // in the response still replaces one in the store, because the member may have moved up from the waiting list.
    const isOutOfDate = currentBooking !== bookingBefore && !(currentBooking && fetchedBooking);
    return { groupActivity, product, booking: isOutOfDate ? currentBooking : fetchedBooking };
  }, groupActivityId);

export const getGroupActivityForGuest = (businessUnitId: number, groupActivityId: number, noCache = false) =>
  actions.GET_GROUP_ACTIVITY_FOR_GUEST.runLatest(async () => {
    const groupActivity = await BusinessUnitsService.getGroupActivity(businessUnitId, groupActivityId, noCache);
    const product = await fetchProduct(groupActivity, { noCache });
    return { groupActivity, product };
  }, groupActivityId);

/** Finds the member's booking of a class on the server, in case only the response to the booking request was lost. */
const findBookingOnServer = async (throwIfSessionChanged: () => void, customerId: number, groupActivityId: number) => {
  throwIfSessionChanged();
  return findBooking(await CustomersService.getGroupActivityBookings(customerId), groupActivityId);
};

/** Books a place in the class, or on its waiting list if the class is full. If only the response is lost, the booking
 * still counts as successful. */
export const bookGroupActivity = (customerId: number, groupActivityId: number) =>
  actions.BOOK_GROUP_ACTIVITY.run(async (_, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const booking = await recoverLostResponse(
      CustomersService.bookGroupActivity(customerId, groupActivityId, true), // true allows a place on the waiting list
      () => findBookingOnServer(throwIfSessionChanged, customerId, groupActivityId),
    );
    await trackEvent('Booked a group activity', 'Classes', 'Click', booking.groupActivity?.name);
    return booking;
  }, groupActivityId);

export const acceptBookingTerms = (customerId: number) =>
  actions.ACCEPT_BOOKING_TERMS.run(async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const save = CustomersService.updateAcceptBookingTerms(customerId, true);
    dispatchIfSameSession(GLOBAL_ACCEPT_BOOKING_TERMS_SUCCESS(await dispatch(getProfileAfterSave(save, customerId))));
  });

/** Cancels a booked class or a place on a waiting list. With `tryToRefund`, a failed refund is an error, although the
 * booking has been cancelled. */
export const cancelGroupActivityBooking = (customerId: number, booking: GroupActivityBooking, tryToRefund = false) =>
  actions.CANCEL_GROUP_ACTIVITY_BOOKING.run(async () => {
    const { getId, getType } = new VyrGroupActivityBooking(booking);
    await CustomersService.cancelGroupActivityBooking(customerId, getId(), getType(), tryToRefund);
    await trackEvent('Cancelled a group activity', 'MyBookings', 'Click', booking.groupActivity.name);
    return tryToRefund;
  }, booking);

/** Loads a class for the page where the member pays for it with a value card. Despite its name, this isn't for the
 * details page, which uses `getGroupActivity`. */
export const getGroupActivityForDetailsPage = (businessUnitId: number, groupActivityId: number, customerId?: number) =>
  actions.GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE.runLatest(async (_, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const [groupActivity, bookings] = await Promise.all([
      BusinessUnitsService.getGroupActivity(businessUnitId, groupActivityId),
      customerId ? CustomersService.getGroupActivityBookings(customerId) : [],
    ]);
    throwIfSessionChanged();
    const product = await fetchProduct(groupActivity, { customerId, businessUnitId });
    return { groupActivity, product, booking: findBooking(bookings, groupActivityId) };
  });

/** Reserves the value card for the order of a booking, unless nothing is left to pay. Returns the order's id. */
const reserveValueCardForBooking = async (
  throwIfSessionChanged: () => void,
  booking: GroupActivityBooking,
  valueCardNumber: string,
) => {
  const orderId = booking.groupActivityBooking?.order?.id;
  if (!orderId) throw new Error('The booking has no order to pay');
  throwIfSessionChanged();
  const order = new VyrOrder(await OrdersService.getOrder(orderId));
  throwIfSessionChanged();
  if (order.getLeftToPayAmount() > 0) await OrdersService.reserveValueCardForOrder(orderId, valueCardNumber);
  return orderId;
};

/** Tries to cancel a booking. Returns null on success, otherwise the booking, because the member probably still has
 * it. */
const tryToCancelBooking = async (
  throwIfSessionChanged: () => void,
  customerId: number,
  booking: GroupActivityBooking,
) => {
  const bookingId = booking.groupActivityBooking?.id;
  if (!bookingId) return booking;
  try {
    throwIfSessionChanged(); // caught below: after a logout, the booking is kept
    await CustomersService.cancelGroupActivityBooking(customerId, bookingId, BOOKING_TYPES.groupActivityBooking);
    return null;
  } catch {
    return booking;
  }
};

/** Fetches an order to find out whether it is paid. Returns 'UNKNOWN' if that fails or the member has logged out. */
const fetchPaymentState = async (throwIfSessionChanged: () => void, orderId: number) => {
  try {
    throwIfSessionChanged(); // caught below
    const order = new VyrOrder(await OrdersService.getOrder(orderId));
    return order.isPreliminary() ? 'UNPAID' : 'PAID';
  } catch {
    return 'UNKNOWN';
  }
};

type FailedPayment = {
  throwIfSessionChanged: () => void;
  customerId: number;
  booking: GroupActivityBooking;
  /** Set if the order may be paid in spite of the error. */
  maybePaidOrderId: number | undefined;
};

/** Cancels a booking whose payment failed, unless the order turns out to be paid. Returns the action to dispatch. */
const handleFailedPayment = async (
  paymentError: unknown,
  { throwIfSessionChanged, customerId, booking, maybePaidOrderId }: FailedPayment,
) => {
  const error = getErrorMessage(paymentError);
  const mayBeBookedError = createErrorMessage('CUSTOM_CLASS_MAY_BE_BOOKED');
  // The member may have paid if only the response was lost, or if the server says that the order is no longer open.
  const isPaymentUnclear = isInconclusive(paymentError) || error.code === 'ORDER_NOT_PRELIMINARY';
  const paymentState =
    maybePaidOrderId && isPaymentUnclear ? await fetchPaymentState(throwIfSessionChanged, maybePaidOrderId) : 'UNPAID';
  if (paymentState === 'PAID')
    return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS({ paymentLink: null, booking });
  // Keeps the booking, because the member may have paid for it.
  if (paymentState === 'UNKNOWN')
    return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED({ error: mayBeBookedError, booking });

  const remainingBooking = await tryToCancelBooking(throwIfSessionChanged, customerId, booking);
  // The member may still have the booking. "Something went wrong" wouldn't tell them to check.
  const needsBookingHint = remainingBooking && error.code === SOMETHING_WENT_WRONG;
  return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED({
    error: needsBookingHint ? mayBeBookedError : error,
    booking: remainingBooking,
  });
};

type ValueCardPurchase = { groupActivityId: number; customerId: number; valueCardNumber: string; returnUrl: string };

/** Books a place in the class, then pays for it with a value card. Returns the action to dispatch. */
const bookAndPay = async (
  throwIfSessionChanged: () => void,
  { groupActivityId, customerId, valueCardNumber, returnUrl }: ValueCardPurchase,
) => {
  let booking: GroupActivityBooking;
  /** The order to check if the payment fails, because it may be paid in spite of the error. Undefined as long as
   * nothing can have been paid. */
  let maybePaidOrderId: number | undefined;
  /** Runs if the response to the booking request is lost. Stores the order's id, because the booking that it finds
   * might be an older one, which may already be paid. */
  const findLostBooking = async () => {
    const foundBooking = await findBookingOnServer(throwIfSessionChanged, customerId, groupActivityId);
    maybePaidOrderId = foundBooking?.groupActivityBooking?.order?.id;
    return maybePaidOrderId ? foundBooking : null; // a new booking always has an order
  };
  try {
    booking = await recoverLostResponse(
      CustomersService.bookGroupActivity(customerId, groupActivityId, false), // false excludes the waiting list
      findLostBooking,
    );
  } catch (error) {
    return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED({ error: getErrorMessage(error), booking: null });
  }
  try {
    maybePaidOrderId = await reserveValueCardForBooking(throwIfSessionChanged, booking, valueCardNumber);
    throwIfSessionChanged();
    // If the value card covers the whole price, the server already pays the order when it creates the link.
    const paymentLink = await ServicesService.generatePaymentLinkForOrder(maybePaidOrderId, returnUrl);
    return actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS({ paymentLink, booking });
  } catch (error) {
    return handleFailedPayment(error, { throwIfSessionChanged, customerId, booking, maybePaidOrderId });
  }
};

/** Books a place in the class, but never on its waiting list, and pays for it with a value card. A member who logs out
 * in between keeps an unpaid booking, which they can cancel later. If the order turns out to be paid already, the
 * result has no payment link. */
export const bookGroupActivityWithValueCard =
  (
    groupActivityId: number,
    customerId: number,
    valueCardNumber: string,
    returnUrl: string,
  ): AppThunk<Promise<Outcome<actions.ValueCardBooking>>> =>
  async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const throwIfSessionChanged = createSessionGuard(getState);
    dispatch(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD());
    const purchase = { groupActivityId, customerId, valueCardNumber, returnUrl };
    const resultAction = await bookAndPay(throwIfSessionChanged, purchase);
    dispatchIfSameSession(resultAction);
    const { payload } = resultAction;
    return 'error' in payload ? { error: payload.error } : { result: payload };
  };
