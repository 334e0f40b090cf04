/*
 * Keeps the state of the class schedule, its filters, the open class page and the page for paying
 * with a value card. A schedule load sends its query first, then stores the classes chunk by
 * chunk, and finally marks the list as complete. Opening a class stores its id, and later
 * responses about loading, booking or cancelling are checked against that id before they change
 * the class details. The groups of initial values serve both as the starting state and as reset
 * values, so a field added to a group is also reset with it.
 */
import { createReducer, isAnyOf, original } from '@reduxjs/toolkit';
import type {
  GroupActivity,
  GroupActivityBooking,
  GroupActivityProduct,
  PaymentLink,
} from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { DaySection } from '@/foundation/util/daySections';
import type { ErrorMessage, ErrorOptions } from '@/foundation/util/errors';
import * as actions from './actions';

/** The class on the details page, with the member's booking and the state of the latest booking and cancellation. */
const initialClassDetails = {
  selectedGroupActivity: null as GroupActivity | null,
  selectedGroupActivityProduct: null as GroupActivityProduct | null,
  selectedGroupActivityError: null as string | null,
  selectedGroupActivityErrorOptions: {} as ErrorOptions,
  currentBooking: null as GroupActivityBooking | null,
  isBookingInProgress: false,
  bookingStatus: null as 'success' | 'failed' | null,
  currentBookingError: null as string | null,
  currentBookingErrorOptions: {} as ErrorOptions,
  isCancellingBooking: false,
  cancellingStatus: null as `${'cancelling' | 'dropping'}_${'success' | 'failed'}` | null,
  cancellingError: null as string | null,
  cancellingErrorOptions: {} as ErrorOptions,
};
/** The class on the page where the member pays for it with a value card. */
const initialClassToPay = {
  isGroupActivityForDetailPageLoading: null as boolean | null,
  groupActivityForDetailPage: null as GroupActivity | null,
  groupActivityProductForDetailPage: null as GroupActivityProduct | null,
  bookingForDetailPage: null as GroupActivityBooking | null,
  groupActivityForDetailPageError: null as ErrorMessage | null,
};
/**
 * Separate from `initialClassToPay`, so that the outcome of a payment can be cleared while the
 * class and its booking stay on the page.
 */
const initialValueCardBooking = {
  isBookingGroupActivityWithValueCard: null as boolean | null,
  bookGroupActivityWithValueCardError: null as ErrorMessage | null,
  paymentLink: null as PaymentLink | null,
};

/**
 * The casts give fields that start as null or empty their full type, because `State` is derived
 * from this object. In the loading flags that start as null, null means that nothing has been
 * requested yet, or that the page has been cleared.
 */
export const groupActivityListInitialState = {
  /** All classes of the schedule, unsorted and unfiltered. */
  groupActivityList: [] as GroupActivity[],
  /** The latest query for `groupActivityList`. */
  scheduleQuery: null as actions.ScheduleQuery | null,
  /** Summaries of all classes ever loaded, by class id. Classes that have left the schedule stay here. */
  groupActivities: null as actions.GroupActivitySummaries | null,
  /** True before the first load, and during each load until its first classes are in the list. */
  groupActivityLoading: true,
  /** True once all classes of the schedule have loaded. `getGroupActivityListSuccess` is true once the first ones
   * have. */
  getAllGroupActivitiesSuccess: false,
  getGroupActivityListSuccess: false,
  groupActivitiesError: null as string | null,
  isLoading: null as boolean | null,
  groupActivityProductsList: null as Record<number, GroupActivityProduct> | null,
  groupActivityProductsListError: null as string | null,

  groupClassFilter: [] as string[],
  groupFacilityFilter: [] as string[],
  groupInstructorFilter: [] as string[],
  groupDateRangeFilter: null as actions.DateRange | null,
  filteredGroupActivityList: [] as DaySection<GroupActivity>[],
  isFiltered: false,
  /** No screen reads this flag or the `…Reset` flags. */
  isClassTabTriggered: false,
  isGroupClassReset: false,
  isGroupFacilityReset: false,
  isGroupInstructorReset: false,
  isReset: false,

  /** The class whose details page is open. */
  selectedGroupActivityId: null as number | null,
  isSelectedLoading: null as boolean | null,
  refundedOnCancellation: false,
  ...initialClassDetails,
  ...initialClassToPay,
  ...initialValueCardBooking,
};
type State = typeof groupActivityListInitialState;

/**
 * Clears the booking together with the outcome of the latest attempt to book. The progress flag
 * isn't included, so a caller that starts a booking has to set it as well.
 */
const noCurrentBooking = {
  currentBooking: null,
  bookingStatus: null,
  currentBookingError: null,
  currentBookingErrorOptions: {},
};

/**
 * Tells leaving a waiting list from cancelling a booked place: a `waitingListBooking` leads to
 * `dropping_success`, any other booking to `cancelling_success`. It reads the type from the stored
 * booking, so it must run before that booking is cleared. Without a booking, the result is
 * `cancelling`.
 */
const getCancellationKind = ({ currentBooking }: State) =>
  currentBooking?.type === 'waitingListBooking' ? 'dropping' : 'cancelling';

export const groupActivityListReducer = createReducer(groupActivityListInitialState, (builder) => {
  /** Wraps a reducer so that it only handles actions about the class whose page is open. Otherwise a late response
   * about another class would change that page. */
  const forSelectedClass =
    <ClassAction extends { meta: number | GroupActivityBooking }>(
      update: (state: State, action: ClassAction) => void,
    ) =>
    (state: State, action: ClassAction) => {
      // Loading and booking actions carry the class id as `meta`, cancellations the whole booking.
      // After the page has been closed, the selected id is null, which equals neither a class id
      // nor undefined, so late responses are dropped.
      const classId = typeof action.meta === 'object' ? action.meta.groupActivity?.id : action.meta;
      if (classId === state.selectedGroupActivityId) update(state, action);
    };

  builder
    .addCase(actions.GET_ALL_GROUP_ACTIVITIES.started, (state, { payload }) => {
      // A reload keeps the list, so that the member doesn't lose their scroll position.
      const isReload = JSON.stringify(state.scheduleQuery) === JSON.stringify(payload);
      // The queries are compared by content, because each load creates a new query object. The
      // order of the facilities counts too: ids [1, 2] followed by [2, 1] are a new query and
      // empty the list.
      if (!isReload) state.groupActivityList = [];
      // Also replaced on a reload with equal content. `getAllGroupActivities` recognizes the
      // latest query by object identity, so keeping the old object or storing a copy would make it
      // withhold the new classes from the list.
      state.scheduleQuery = payload;
      state.groupActivityLoading = true;
    })
    .addCase(actions.GETTING_GROUP_ACTIVITIES_SUCCESS, (state, { payload: { combinedData, summarizedData } }) => {
      // Frozen, so that Immer doesn't search thousands of records for changes.
      state.groupActivities = Object.freeze({ ...original(state)?.groupActivities, ...summarizedData });
      // There is no list if the chunk belongs to an outdated query, if a reload isn't complete
      // yet, or if only summaries were requested. The schedule and its loading flags must then
      // stay as they are.
      if (!combinedData) return;
      // This freezes the array that was dispatched, not a copy. `loadClasses` can still continue,
      // because it builds a new array for each chunk.
      Object.freeze(combinedData);
      state.groupActivityList = combinedData;
      state.isLoading = false;
      state.groupActivityLoading = false;
      state.getGroupActivityListSuccess = true;
      // Reset with each stored list, because more days may follow. When a period of seven days is
      // first loaded, this runs after days 1–4 and again after days 5–7, and only then does the
      // `succeeded` action set the flag to true.
      state.getAllGroupActivitiesSuccess = false;
    })
    .addCase(actions.GET_ALL_GROUP_ACTIVITIES.succeeded, (state) => {
      state.getAllGroupActivitiesSuccess = true;
    })
    .addCase(actions.GET_ALL_GROUP_ACTIVITIES.failed, (state) => {
      // A load can fail before any chunk has reached the list, so the flag has to be cleared here
      // too. Classes from earlier chunks stay in the list.
      state.groupActivityLoading = false;
    })
    .addCase(actions.emptyGroupActivities, (state) => {
      // Despite the action's name, the classes stay in the list and only the loading flag changes.
      // `clearGroupActivities` is the action that removes them.
      state.groupActivityLoading = true;
    })
    .addCase(actions.clearGroupActivities, (state) => {
      // The query is kept. If the same query is loaded next, `getAllGroupActivities` finds an
      // empty list and therefore shows the first chunk at once instead of waiting for all of them.
      state.groupActivityList = [];
    })
    .addCase(actions.GET_ALL_GROUP_ACTIVITY_PRODUCTS.succeeded, (state, { payload }) => {
      // Indexed by id for direct lookup. If an id occurs twice, the later product wins.
      state.groupActivityProductsList = Object.fromEntries(payload.map((product) => [product.id, product]));
    })

    .addCase(actions.setGroupClassFilter, (state, { payload }) => {
      state.groupClassFilter = payload;
      state.isGroupClassReset = true;
    })
    .addCase(actions.setGroupFacilityFilter, (state, { payload }) => {
      state.groupFacilityFilter = payload;
      state.isGroupFacilityReset = true;
    })
    .addCase(actions.setGroupInstructorFilter, (state, { payload }) => {
      state.groupInstructorFilter = payload;
      state.isGroupInstructorReset = true;
    })
    .addCase(actions.setDateRangeFilter, (state, { payload }) => {
      state.groupDateRangeFilter = payload;
    })
    .addCase(actions.SET_FILTERED_GROUP_ACTIVITIES, (state, { payload }) => {
      // A snapshot that is already divided into days. New classes or changed filters don't affect
      // it until the filtered classes are dispatched again.
      state.filteredGroupActivityList = payload;
      state.isFiltered = true;
    })
    .addCase(actions.resetGroupClassFilters, (state) => {
      // Only the three flags change here. The chosen classes, facilities and instructors stay
      // selected.
      state.isGroupClassReset = false;
      state.isGroupFacilityReset = false;
      state.isGroupInstructorReset = false;
    })
    .addCase(actions.resetFilter, (state) => {
      // Neither the filters nor the filtered list are emptied, only the mark that filtering is
      // active.
      state.isFiltered = false;
      state.isClassTabTriggered = false;
    })
    .addCase(actions.triggerClassTab, (state) => {
      state.isClassTabTriggered = true;
      state.isFiltered = false;
    })
    .addCase(actions.resetFalse, (state) => {
      state.isReset = false;
    })

    .addCase(actions.clearSelectedGroupActivity, (state) => {
      // The id has to be reset separately, because it isn't one of the class details.
      // `refundedOnCancellation` isn't one either, so it keeps its value.
      Object.assign(state, initialClassDetails, { selectedGroupActivityId: null });
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY.started, (state, { payload }) => {
      // If the member has already opened another class, the booking continues, but must not change that class's page.
      if (payload !== state.selectedGroupActivityId) return;
      // Also removes the error and status of an earlier attempt, so that a retry doesn't start out
      // as failed.
      Object.assign(state, noCurrentBooking, { isBookingInProgress: true, refundedOnCancellation: false });
    })
    .addCase(
      actions.BOOK_GROUP_ACTIVITY.succeeded,
      forSelectedClass((state, { payload }) => {
        state.isBookingInProgress = false;
        // `getGroupActivity` compares this object with the one from before its requests. If it was
        // null then and the response contains no booking, the booking stored here is kept.
        state.currentBooking = payload;
        state.bookingStatus = 'success';
      }),
    )
    .addCase(
      actions.BOOK_GROUP_ACTIVITY.failed,
      forSelectedClass((state, { payload }) => {
        state.isBookingInProgress = false;
        state.bookingStatus = 'failed';
        state.currentBookingError = payload.code;
        state.currentBookingErrorOptions = payload.options;
      }),
    )
    .addCase(actions.CANCEL_GROUP_ACTIVITY_BOOKING.started, (state) => {
      state.isCancellingBooking = true;
      state.cancellingStatus = null;
      state.cancellingError = null;
      state.cancellingErrorOptions = {};
      state.refundedOnCancellation = false;
    })
    .addCase(
      actions.CANCEL_GROUP_ACTIVITY_BOOKING.succeeded,
      forSelectedClass((state, { payload }) => {
        state.isCancellingBooking = false;
        state.cancellingStatus = `${getCancellationKind(state)}_success`;
        // The payload tells whether a refund was requested. As a failed refund ends in the
        // `failed` action, true means here that the refund succeeded.
        state.refundedOnCancellation = payload;
        // Must come after the status has been set, because the kind of cancellation is read from
        // the booking that is removed here.
        Object.assign(state, noCurrentBooking);
      }),
    )
    .addCase(
      actions.CANCEL_GROUP_ACTIVITY_BOOKING.failed,
      forSelectedClass((state, { payload }) => {
        state.isCancellingBooking = false;
        state.cancellingStatus = `${getCancellationKind(state)}_failed`;
        state.cancellingError = payload.code;
        state.cancellingErrorOptions = payload.options;
      }),
    )

    .addCase(actions.GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE.started, (state) => {
      state.isGroupActivityForDetailPageLoading = true;
    })
    .addCase(actions.GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE.succeeded, (state, { payload }) => {
      state.isGroupActivityForDetailPageLoading = false;
      state.groupActivityForDetailPage = payload.groupActivity;
      state.groupActivityProductForDetailPage = payload.product;
      // Null if the member has no booking of this class, or if the class was loaded without a
      // customer id.
      state.bookingForDetailPage = payload.booking;
    })
    .addCase(actions.GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE.failed, (state, { payload }) => {
      state.isGroupActivityForDetailPageLoading = false;
      state.groupActivityForDetailPageError = payload;
    })
    .addCase(actions.clearGroupActivityForDetailPage, (state) => {
      Object.assign(state, initialClassToPay);
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD, (state) => {
      state.isBookingGroupActivityWithValueCard = true;
      state.bookGroupActivityWithValueCardError = null;
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS, (state, { payload }) => {
      state.isBookingGroupActivityWithValueCard = false;
      // Null if the order turned out to be paid already, so success doesn't imply that there is a
      // link to open.
      state.paymentLink = payload.paymentLink;
      state.bookingForDetailPage = payload.booking;
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED, (state, { payload }) => {
      state.isBookingGroupActivityWithValueCard = false;
      state.bookGroupActivityWithValueCardError = payload.error;
      state.paymentLink = null;
      // Null means that the attempt left no booking behind, because booking failed or was undone.
      // A booking that the page had loaded before then stays. Otherwise the member may still have
      // the new booking, so it is stored despite the error.
      if (payload.booking) state.bookingForDetailPage = payload.booking;
    })
    .addCase(actions.clearBookGroupActivityWithValueCardData, (state) => {
      // `bookingForDetailPage` isn't part of this group, so a booking that was just made remains
      // visible to the page.
      Object.assign(state, initialValueCardBooking);
    })

    .addMatcher(
      isAnyOf(actions.GET_GROUP_ACTIVITY.started, actions.GET_GROUP_ACTIVITY_FOR_GUEST.started),
      (state, { payload }) => {
        // Must run before the new id is stored. If class 5 is open, loading class 5 again keeps
        // its details on screen, while loading class 7 clears them, including the booking and its
        // errors.
        if (payload !== state.selectedGroupActivityId) Object.assign(state, initialClassDetails);
        state.selectedGroupActivityId = payload;
      },
    )
    .addMatcher(
      isAnyOf(actions.GET_GROUP_ACTIVITY.succeeded, actions.GET_GROUP_ACTIVITY_FOR_GUEST.succeeded),
      forSelectedClass((state, { payload }) => {
        state.selectedGroupActivity = payload.groupActivity;
        state.selectedGroupActivityProduct = payload.product;
        // Checks for the key, not for a value: a member's result may contain null, which has to
        // remove a booking that no longer exists. A guest's result has no such key and leaves the
        // field alone.
        if ('booking' in payload) state.currentBooking = payload.booking;
      }),
    );
  // Members and guests share these fields, so the page reads the same state for both. `as const`
  // keeps the exact field names as types instead of widening them to string.
  const selectedClassFields = {
    loading: 'isSelectedLoading',
    error: 'selectedGroupActivityError',
    errorOptions: 'selectedGroupActivityErrorOptions',
  } as const;
  // Shares `isLoading` with the products below, so the flag doesn't tell which of the two is
  // loading. The errors are stored separately.
  addOperation(builder, actions.GET_ALL_GROUP_ACTIVITIES, { loading: 'isLoading', error: 'groupActivitiesError' });
  addOperation(builder, actions.GET_ALL_GROUP_ACTIVITY_PRODUCTS, {
    loading: 'isLoading',
    error: 'groupActivityProductsListError',
  });
  addOperation(builder, actions.GET_GROUP_ACTIVITY, selectedClassFields);
  addOperation(builder, actions.GET_GROUP_ACTIVITY_FOR_GUEST, selectedClassFields);
});
