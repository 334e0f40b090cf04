import { createAction } from '@reduxjs/toolkit';
import type {
  GroupActivity,
  GroupActivityBooking,
  GroupActivityProduct,
  Named,
  PaymentLink,
} from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';
import type { DaySection } from '@/foundation/util/daySections';
import type { ErrorMessage } from '@/foundation/util/errors';

/** ISO dates. Dates that the member has selected in a calendar may have no time. */
export type DateRange = { start: string; end: string };
/** The classes to load for the schedule. Without a category, classes of all categories are loaded. */
export type ScheduleQuery = { facilityIds: number[]; period: DateRange; webCategoryId?: number };
/** What the card of a booking needs to know about its class. */
export type GroupActivitySummary = {
  instructors: Named[];
  productId?: number;
  location?: string;
  slots: GroupActivity['slots'];
  cancelled: boolean;
};
export type GroupActivitySummaries = Record<number, GroupActivitySummary>;
type ClassDetails = { groupActivity: GroupActivity; product: GroupActivityProduct };
export type MemberClassDetails = ClassDetails & { booking: GroupActivityBooking | null };
/** The link is null if the order turned out to be paid already. */
export type ValueCardBooking = { paymentLink: PaymentLink | null; booking: GroupActivityBooking };
/** `booking` is null if the class wasn't booked, or if the booking has been cancelled. Otherwise the member probably
 * still has it. */
type ValueCardBookingFailure = { error: ErrorMessage; booking: GroupActivityBooking | null };

export const GET_ALL_GROUP_ACTIVITIES = operation<void, ScheduleQuery>('GET_ALL_GROUP_ACTIVITIES');
/** Dispatched each time that more classes have loaded. `combinedData` contains all classes that have loaded so far, and
 * replaces the list of the schedule. Without `combinedData`, the list stays as it is. */
export const GETTING_GROUP_ACTIVITIES_SUCCESS = createAction<{
  combinedData?: GroupActivity[];
  summarizedData: GroupActivitySummaries;
}>('GETTING_GROUP_ACTIVITIES_SUCCESS');
/** Marks the schedule as loading. Despite its name, it doesn't empty the list: `clearGroupActivities` does. */
export const emptyGroupActivities = createAction('EMPTY_GROUP_ACTIVITIES');
export const clearGroupActivities = createAction('CLEAR_GROUP_ACTIVITIES');
export const GET_ALL_GROUP_ACTIVITY_PRODUCTS = operation<GroupActivityProduct[]>('GET_ALL_GROUP_ACTIVITY_PRODUCTS');

export const setGroupClassFilter = createAction<string[]>('SET_GROUP_ACTIVITY_CLASS');
export const setGroupFacilityFilter = createAction<string[]>('SET_GROUP_ACTIVITY_FACILITY');
export const setGroupInstructorFilter = createAction<string[]>('SET_GROUP_ACTIVITY_INSTRUCTOR');
export const setDateRangeFilter = createAction<DateRange>('SET_GROUP_ACTIVITY_DATE_RANGE');
export const SET_FILTERED_GROUP_ACTIVITIES = createAction<DaySection<GroupActivity>[]>('SET_FILTERED_GROUP_ACTIVITIES');
/** Resets only the `isGroup…Reset` flags. The filters stay as they are. */
export const resetGroupClassFilters = createAction('RESET_GROUP_CLASS_FILTERS');
/** Shows the whole schedule again instead of the filtered classes. The filters stay stored. */
export const resetFilter = createAction('RESET_FILTER');
/** Does the same as `resetFilter`, when the member presses the tab of the schedule while it is filtered. */
export const triggerClassTab = createAction('TRIGGER_CLASS_TAB');
/** Only resets the flag `isReset`, which no screen reads. */
export const resetFalse = createAction('RESET_FALSE');

/** The number is the id of the class. The reducer needs it to ignore late responses about another class. */
export const GET_GROUP_ACTIVITY = operation<MemberClassDetails, number>('GET_GROUP_ACTIVITY');
export const GET_GROUP_ACTIVITY_FOR_GUEST = operation<ClassDetails, number>(
  'GET_GROUP_ACTIVITY_FOR_GUEST',
  'GET_GROUP_ACTIVITY_SUCCESS_FOR_GUEST',
  'GET_GROUP_ACTIVITY_FAILED_FOR_GUEST',
);
export const BOOK_GROUP_ACTIVITY = operation<GroupActivityBooking, number>('BOOK_GROUP_ACTIVITY');
/** The result is true if the payment was refunded. */
export const CANCEL_GROUP_ACTIVITY_BOOKING = operation<boolean, GroupActivityBooking>('CANCEL_GROUP_ACTIVITY_BOOKING');
export const clearSelectedGroupActivity = createAction('CLEAR_SELECTED_GROUP_ACTIVITY');
export const ACCEPT_BOOKING_TERMS = operation('ACCEPT_BOOKING_TERMS');

export const GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE = operation<MemberClassDetails>('GET_GROUP_ACTIVITY_FOR_DETAIL_PAGE');
export const clearGroupActivityForDetailPage = createAction('CLEAR_GROUP_ACTIVITY_FOR_DETAIL_PAGE');
export const BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD = createAction('BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD');
export const BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS = createAction<ValueCardBooking>(
  'BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_SUCCESS',
);
export const BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED = createAction<ValueCardBookingFailure>(
  'BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_FAILED',
);
export const clearBookGroupActivityWithValueCardData = createAction('CLEAR_BOOK_GROUP_ACTIVITY_WITH_VALUE_CARD_DATA');
