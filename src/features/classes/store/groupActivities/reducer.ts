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

const noClassDetails = {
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
const noClassToPay = {
  isGroupActivityForDetailPageLoading: null as boolean | null,
  groupActivityForDetailPage: null as GroupActivity | null,
  groupActivityProductForDetailPage: null as GroupActivityProduct | null,
  bookingForDetailPage: null as GroupActivityBooking | null,
  groupActivityForDetailPageError: null as ErrorMessage | null,
};
const noValueCardBooking = {
  isBookingGroupActivityWithValueCard: null as boolean | null,
  bookGroupActivityWithValueCardError: null as ErrorMessage | null,
  paymentLink: null as PaymentLink | null,
};

export const groupActivityListInitialState = {
  /** In the order in which they came. */
  groupActivityList: [] as GroupActivity[],
  askedSchedule: null as actions.AskedSchedule | null,
  /** By class id, of every class that was ever loaded. */
  groupActivities: null as actions.GroupActivitySummaries | null,
  /** True until the first classes are there. */
  groupActivityLoading: true,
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
  isClassTabTriggered: false,
  isGroupClassReset: false,
  isGroupFacilityReset: false,
  isGroupInstructorReset: false,
  isReset: false,

  /** The class whose details are open. */
  selectedGroupActivityId: null as number | null,
  isSelectedLoading: null as boolean | null,
  refundedOnCancellation: false,
  ...noClassDetails,
  ...noClassToPay,
  ...noValueCardBooking,
};
type State = typeof groupActivityListInitialState;

const noCurrentBooking = {
  currentBooking: null,
  bookingStatus: null,
  currentBookingError: null,
  currentBookingErrorOptions: {},
};

const getCancellation = ({ currentBooking }: State) =>
  currentBooking?.type === 'waitingListBooking' ? 'dropping' : 'cancelling';

export const groupActivityListReducer = createReducer(groupActivityListInitialState, (builder) => {
  /** A late answer about a class that is no longer open must not touch the one that is. */
  const whileOpen =
    <Ended extends { meta: number | GroupActivityBooking }>(change: (state: State, ended: Ended) => void) =>
    (state: State, ended: Ended) => {
      const classId = typeof ended.meta === 'object' ? ended.meta.groupActivity?.id : ended.meta;
      if (classId === state.selectedGroupActivityId) change(state, ended);
    };

  builder
    .addCase(actions.GET_ALL_GROUP_ACTIVITIES.started, (state, { payload }) => {
      // The same classes again: the list stays, and with it the member's place in it.
      const isReload = JSON.stringify(state.askedSchedule) === JSON.stringify(payload);
      if (!isReload) state.groupActivityList = [];
      state.askedSchedule = payload;
      state.groupActivityLoading = true;
    })
    .addCase(actions.GETTING_GROUP_ACTIVITIES_SUCCESS, (state, { payload: { combinedData, summarizedData } }) => {
      // What is frozen is taken as it is: nobody looks through thousands of records for changes.
      state.groupActivities = Object.freeze({ ...original(state)?.groupActivities, ...summarizedData });
      if (!combinedData) return;
      Object.freeze(combinedData);
      state.groupActivityList = combinedData;
      state.isLoading = false;
      state.groupActivityLoading = false;
      state.getGroupActivityListSuccess = true;
      state.getAllGroupActivitiesSuccess = false;
    })
    .addCase(actions.GET_ALL_GROUP_ACTIVITIES.succeeded, (state) => {
      state.getAllGroupActivitiesSuccess = true;
    })
    .addCase(actions.GET_ALL_GROUP_ACTIVITIES.failed, (state) => {
      state.groupActivityLoading = false;
    })
    .addCase(actions.emptyGroupActivities, (state) => {
      state.groupActivityLoading = true;
    })
    .addCase(actions.clearGroupActivities, (state) => {
      state.groupActivityList = [];
    })
    .addCase(actions.GET_ALL_GROUP_ACTIVITY_PRODUCTS.succeeded, (state, { payload }) => {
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
      state.filteredGroupActivityList = payload;
      state.isFiltered = true;
    })
    .addCase(actions.resetGroupClassFilters, (state) => {
      state.isGroupClassReset = false;
      state.isGroupFacilityReset = false;
      state.isGroupInstructorReset = false;
    })
    .addCase(actions.resetFilter, (state) => {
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
      Object.assign(state, noClassDetails, { selectedGroupActivityId: null });
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY.started, (state, { payload }) => {
      // Who accepts the terms and goes on to another class still gets his place, but sees that class.
      if (payload !== state.selectedGroupActivityId) return;
      Object.assign(state, noCurrentBooking, { isBookingInProgress: true, refundedOnCancellation: false });
    })
    .addCase(
      actions.BOOK_GROUP_ACTIVITY.succeeded,
      whileOpen((state, { payload }) => {
        state.isBookingInProgress = false;
        state.currentBooking = payload;
        state.bookingStatus = 'success';
      }),
    )
    .addCase(
      actions.BOOK_GROUP_ACTIVITY.failed,
      whileOpen((state, { payload }) => {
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
      whileOpen((state, { payload }) => {
        state.isCancellingBooking = false;
        state.cancellingStatus = `${getCancellation(state)}_success`;
        state.refundedOnCancellation = payload;
        Object.assign(state, noCurrentBooking);
      }),
    )
    .addCase(
      actions.CANCEL_GROUP_ACTIVITY_BOOKING.failed,
      whileOpen((state, { payload }) => {
        state.isCancellingBooking = false;
        state.cancellingStatus = `${getCancellation(state)}_failed`;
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
      state.bookingForDetailPage = payload.booking;
    })
    .addCase(actions.GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE.failed, (state, { payload }) => {
      state.isGroupActivityForDetailPageLoading = false;
      state.groupActivityForDetailPageError = payload;
    })
    .addCase(actions.clearGroupActivityForDetailPage, (state) => {
      Object.assign(state, noClassToPay);
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD, (state) => {
      state.isBookingGroupActivityWithValueCard = true;
      state.bookGroupActivityWithValueCardError = null;
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS, (state, { payload }) => {
      state.isBookingGroupActivityWithValueCard = false;
      state.paymentLink = payload.paymentLink;
      state.bookingForDetailPage = payload.booking;
    })
    .addCase(actions.BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED, (state, { payload }) => {
      state.isBookingGroupActivityWithValueCard = false;
      state.bookGroupActivityWithValueCardError = payload.error;
      state.paymentLink = null;
      if (payload.booking) state.bookingForDetailPage = payload.booking;
    })
    .addCase(actions.clearBookGroupActivityWithValueCardData, (state) => {
      Object.assign(state, noValueCardBooking);
    })

    .addMatcher(
      isAnyOf(actions.GET_GROUP_ACTIVITY.started, actions.GET_GROUP_ACTIVITY_FOR_GUEST.started),
      (state, { payload }) => {
        if (payload !== state.selectedGroupActivityId) Object.assign(state, noClassDetails);
        state.selectedGroupActivityId = payload;
      },
    )
    .addMatcher(
      isAnyOf(actions.GET_GROUP_ACTIVITY.succeeded, actions.GET_GROUP_ACTIVITY_FOR_GUEST.succeeded),
      whileOpen((state, { payload }) => {
        state.selectedGroupActivity = payload.groupActivity;
        state.selectedGroupActivityProduct = payload.product;
        if ('booking' in payload) state.currentBooking = payload.booking;
      }),
    );
  const classLoad = {
    loading: 'isSelectedLoading',
    error: 'selectedGroupActivityError',
    errorOptions: 'selectedGroupActivityErrorOptions',
  } as const;
  addOperation(builder, actions.GET_ALL_GROUP_ACTIVITIES, { loading: 'isLoading', error: 'groupActivitiesError' });
  addOperation(builder, actions.GET_ALL_GROUP_ACTIVITY_PRODUCTS, {
    loading: 'isLoading',
    error: 'groupActivityProductsListError',
  });
  addOperation(builder, actions.GET_GROUP_ACTIVITY, classLoad);
  addOperation(builder, actions.GET_GROUP_ACTIVITY_FOR_GUEST, classLoad);
});
