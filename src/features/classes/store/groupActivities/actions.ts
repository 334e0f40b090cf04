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

/** Two date texts: instants, or bare days as a calendar gives them. */
export type DateRange = { start: string; end: string };
/** What the class list was loaded for. */
export type AskedSchedule = { facilityIds: number[]; period: DateRange; webCategoryId?: number };
/** What a card needs of a class that is no longer in the list. */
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
/** Without a link the place is paid already. */
export type ValueCardBooking = { paymentLink: PaymentLink | null; booking: GroupActivityBooking };
/** `booking` is one that may still hold. */
type ValueCardBookingFailure = { error: ErrorMessage; booking: GroupActivityBooking | null };

export const GET_ALL_GROUP_ACTIVITIES = operation<void, AskedSchedule>('GET_ALL_GROUP_ACTIVITIES');
/** The classes so far. What is not to be shown, because the load was overtaken or the old list still stands, brings only
 * what cards look up. */
export const GETTING_GROUP_ACTIVITIES_SUCCESS = createAction<{
  combinedData?: GroupActivity[];
  summarizedData: GroupActivitySummaries;
}>('GETTING_GROUP_ACTIVITIES_SUCCESS');
export const emptyGroupActivities = createAction('EMPTY_GROUP_ACTIVITIES');
export const clearGroupActivities = createAction('CLEAR_GROUP_ACTIVITIES');
export const GET_ALL_GROUP_ACTIVITY_PRODUCTS = operation<GroupActivityProduct[]>('GET_ALL_GROUP_ACTIVITY_PRODUCTS');

export const setGroupClassFilter = createAction<string[]>('SET_GROUP_ACTIVITY_CLASS');
export const setGroupFacilityFilter = createAction<string[]>('SET_GROUP_ACTIVITY_FACILITY');
export const setGroupInstructorFilter = createAction<string[]>('SET_GROUP_ACTIVITY_INSTRUCTOR');
export const setDateRangeFilter = createAction<DateRange>('SET_GROUP_ACTIVITY_DATE_RANGE');
export const SET_FILTERED_GROUP_ACTIVITIES = createAction<DaySection<GroupActivity>[]>('SET_FILTERED_GROUP_ACTIVITIES');
export const resetGroupClassFilters = createAction('RESET_GROUP_CLASS_FILTERS');
export const resetFilter = createAction('RESET_FILTER');
export const triggerClassTab = createAction('TRIGGER_CLASS_TAB');
export const resetFalse = createAction('RESET_FALSE');

/** These say by its id which class they are about. */
export const GET_GROUP_ACTIVITY = operation<MemberClassDetails, number>('GET_GROUP_ACTIVITY');
export const GET_GROUP_ACTIVITY_FOR_GUEST = operation<ClassDetails, number>(
  'GET_GROUP_ACTIVITY_FOR_GUEST',
  'GET_GROUP_ACTIVITY_SUCCESS_FOR_GUEST',
  'GET_GROUP_ACTIVITY_FAILED_FOR_GUEST',
);
export const BOOK_GROUP_ACTIVITY = operation<GroupActivityBooking, number>('BOOK_GROUP_ACTIVITY');
/** Ends with whether the money was asked back. */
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
