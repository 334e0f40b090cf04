/*
 * Holds the member's data in the store: profile, visits, cards, subscriptions, payment consents,
 * invoices, devices and the progress of an account deletion. Requests start in the operations of
 * this slice, and `addOperation` ties each of their actions to the fields for its loading flag,
 * result and error. The cases before that do what such a mapping of names can't, like emptying a
 * list at the start or replacing one consent. The profile can come from the initial load, from its
 * own fetch or from the response to another request, and the last of these goes through
 * `keepImageUrl`.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type {
  CustomerDevice,
  CustomerProfile,
  CustomerSubscription,
  CustomerValueCard,
  EventOffer,
  Invoice,
  Named,
  OwnDefinedParameterValue,
  ReceiptData,
} from '@/foundation/models/records';
import { GLOBAL_LOAD_INITIAL_DATA } from '@/foundation/store/app/actions';
import { LOGOUT_SUCCESS, UPDATE_CUSTOMER } from '@/foundation/store/auth/actions';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions } from '@/foundation/util/errors';
import * as actions from './actions';

/**
 * Shared by the initial state and the `resetTo` of `GET_CUSTOMER_WORKOUTS`, so that both mean the
 * same empty chart.
 */
const noStatistics: actions.StatisticsData = { graphData: [], totalCounts: 0, currentPeriodCounts: 0 };
/**
 * Both periods exist from the start, but their contents are `Partial`. Components can read
 * `thisMonth` without a null check, but must expect each value inside it to be undefined.
 */
const noSummary: { [Period in keyof actions.WorkoutSummary]: Partial<actions.WorkoutSummary[Period]> } = {
  thisMonth: {},
  thisYear: {},
};
/**
 * Spread into the state, so these keys are top-level fields there. They must match the keys that
 * `getPaymentDetailsForCustomer` returns, because the reducer copies its result over them by name.
 */
const noPaymentDetails: actions.PaymentDetails = {
  autogiroConsents: [],
  avtalegiroConsents: [],
  pbsConsents: [],
  cardConsents: [],
};

/**
 * The type of the slice follows from this object, so the casts are needed: without them, a field
 * that starts as null could never take another value. Most loading flags start as null, but
 * `isDeletingCustomer` and `isEventOffersLoading` start as false, which matters to code that
 * compares with `=== false`. The `addOperation` calls below refer to these fields by name.
 */
export const customerInitialState = {
  isFetchingProfile: null as boolean | null,
  /** Null before the first load, and an empty object if the server returned no profile. */
  customerProfile: null as Partial<actions.MemberProfile> | null,
  errorOnCustomerProfile: null as string | null,
  errorOnCustomerProfileOptions: {} as ErrorOptions,
  isFetchingCustomerWorkouts: null as boolean | null,
  /** Whether `statisticsData` counts the visits by week, month or year. */
  statisticsFilter: 'weeks' as actions.StatisticsFilter,
  statisticsData: noStatistics,
  errorOnCustomerWorkouts: null as string | null,
  errorOnCustomerWorkoutsOptions: {} as ErrorOptions,
  isFetchingCustomerWorkoutSummary: null as boolean | null,
  customerWorkoutSummary: noSummary,
  errorOnCustomerWorkoutSummary: null as string | null,
  errorOnCustomerWorkoutSummaryOptions: {} as ErrorOptions,
  isValueCardsLoading: null as boolean | null,
  valueCards: [] as CustomerValueCard[],
  valueCardsError: null as string | null,
  valueCardsErrorOptions: {} as ErrorOptions,
  isSubscriptionsLoading: null as boolean | null,
  subscriptions: [] as CustomerSubscription[],
  subscriptionsError: null as string | null,
  subscriptionsErrorOptions: {} as ErrorOptions,
  isCustomerTypesLoading: null as boolean | null,
  customerTypes: [] as Named[],
  customerTypesError: null as string | null,
  customerTypesErrorOptions: {} as ErrorOptions,
  isOwnDefinedParameterValuesLoading: null as boolean | null,
  ownDefinedParameterValues: [] as OwnDefinedParameterValue[],
  ownDefinedParameterValuesError: null as string | null,
  ownDefinedParameterValuesErrorOptions: {} as ErrorOptions,
  isCreatedOwnDefinedParameterValueLoading: null as boolean | null,
  createdOwnDefinedParameterValue: null as OwnDefinedParameterValue | null,
  createdOwnDefinedParameterValueError: null as string | null,
  createdOwnDefinedParameterValueErrorOptions: {} as ErrorOptions,
  isUpdatedOwnDefinedParameterValueLoading: null as boolean | null,
  updatedOwnDefinedParameterValue: null as OwnDefinedParameterValue | null,
  updatedOwnDefinedParameterValueError: null as string | null,
  updatedOwnDefinedParameterValueErrorOptions: {} as ErrorOptions,
  isLoadingDirectDebitConsents: null as boolean | null,
  ...noPaymentDetails,
  isInvoicesLoading: null as boolean | null,
  /** Null while loading and after a failure. So are `receipts` and `devices`. */
  invoices: [] as Invoice[] | null,
  invoicesError: null as string | null,
  invoicesErrorOptions: {} as ErrorOptions,
  isDeletingCustomer: false,
  isDeletedCustomer: false,
  deleteCustomerError: null as string | null,
  deleteCustomerErrorOptions: {} as ErrorOptions,
  isReceiptsLoading: null as boolean | null,
  receipts: [] as ReceiptData[] | null,
  receiptsError: null as string | null,
  receiptsErrorOptions: {} as ErrorOptions,
  isDevicesFetchedSuccess: false,
  devices: [] as CustomerDevice[] | null,
  devicesError: null as string | null,
  devicesErrorOptions: {} as ErrorOptions,
  /** The phone on which the app is running, as the server knows it. */
  customerDevice: null as CustomerDevice | null,
  eventsOfferList: [] as EventOffer[],
  eventsOffersError: null as string | null,
  eventsOffersErrorOptions: {} as ErrorOptions,
  isEventOffersLoading: false,
};

/** Keeps the URL of the profile image unless the image has changed. Only `fetchCustomerProfile` adds the URL, so the
 * responses to other requests lack it. */
const keepImageUrl = (previousProfile: Partial<actions.MemberProfile> | null, newProfile: CustomerProfile) =>
  newProfile.profileImage?.id === previousProfile?.profileImage?.id
    ? { ...newProfile, profileImage: previousProfile?.profileImage ?? null }
    : newProfile;

/**
 * Redux Toolkit runs the matching case first and then the matchers, in the order in which they
 * were added. It also requires all `addCase` calls to come before the first `addMatcher`, so new
 * cases belong in the chain below and not after it.
 */
export const customerReducer = createReducer(customerInitialState, (builder) => {
  builder
    .addCase(GLOBAL_LOAD_INITIAL_DATA.succeeded, (state, { payload }) => {
      // The empty object records that loading is done even without a profile.
      // `selectCustomerProfile` returns null for it, as it does before the load.
      state.customerProfile = payload.customer ?? {};
    })
    .addCase(actions.UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS.succeeded, (state, { payload }) => {
      // With the stored ids 4 and 9 and a payload with id 9, the index is 1, and the second
      // consent is replaced in its place.
      const index = state.autogiroConsents.findIndex(({ id }) => id === payload.id);
      // The index is -1 if the consents haven't been loaded or don't include this one. The list
      // then stays as it is, and the consent isn't appended.
      if (index >= 0) state.autogiroConsents[index] = payload;
    })
    .addCase(actions.GET_CUSTOMER_WORKOUTS.started, (state, { payload }) => {
      // The payload is the filter that `fetchCustomerWorkouts` passes along. It is stored at the
      // start, so the selection changes before the response arrives.
      state.statisticsFilter = payload;
    })
    .addCase(actions.GET_CUSTOMER_INVOICES.started, (state) => {
      state.invoices = null;
    })
    .addCase(actions.GET_CUSTOMER_RECEIPTS.started, (state) => {
      state.receipts = null;
    })
    .addCase(actions.GET_CUSTOMER_DEVICES.started, (state) => {
      state.devices = null;
      // Reset along with the list, so that a reload that fails doesn't leave the success of an
      // earlier one behind.
      state.isDevicesFetchedSuccess = false;
    })
    .addCase(actions.GET_CUSTOMER_DEVICES.succeeded, (state) => {
      state.isDevicesFetchedSuccess = true;
    })
    .addCase(actions.setCustomerDevice, (state, { payload }) => {
      // Set separately from `devices`, so reloading that list doesn't affect it.
      state.customerDevice = payload;
    })
    .addCase(LOGOUT_SUCCESS, (state) => {
      state.customerDevice = null;
    })
    .addCase(actions.DELETE_CUSTOMER_WITH_GIVEN_ID.succeeded, (state) => {
      // Stays true until `resetDeleteCustomer`, so a screen can still react to it after the
      // request has ended.
      state.isDeletedCustomer = true;
    })
    .addCase(actions.resetDeleteCustomer, (state) => {
      // Puts the four fields of the deletion back to their initial values. The profile isn't
      // touched.
      state.isDeletingCustomer = false;
      state.isDeletedCustomer = false;
      state.deleteCustomerError = null;
      state.deleteCustomerErrorOptions = {};
    })
    .addCase(actions.GET_PAYMENT_DETAILS_FOR_CUSTOMER.succeeded, (state, { payload }) => {
      // The payload has four lists, and `result` names a single field, so they are copied here.
      // Each key overwrites the state field of the same name.
      Object.assign(state, payload);
    })
    .addMatcher(
      isAnyOf(UPDATE_CUSTOMER.succeeded, actions.GLOBAL_ACCEPT_BOOKING_TERMS_SUCCESS),
      (state, { payload }) => {
        // Without a payload, the stored profile stays. If the stored image has id 7 and so does
        // the new one, the stored image with its URL is kept; with id 8, the URL is missing until
        // the next `fetchCustomerProfile`. The assignment also replaces the profile object, which
        // makes a `fetchCurrentProfile` that is under way fetch again.
        if (payload) state.customerProfile = keepImageUrl(state.customerProfile, payload);
      },
    );
  // This result replaces the whole profile without `keepImageUrl`, because `fetchCurrentProfile`
  // has already added the image URL.
  addOperation(builder, actions.GET_CUSTOMER_PROFILE, {
    loading: 'isFetchingProfile',
    result: 'customerProfile',
    error: 'errorOnCustomerProfile',
    errorOptions: 'errorOnCustomerProfileOptions',
  });
  addOperation(builder, actions.GET_CUSTOMER_WORKOUTS, {
    resetTo: { statisticsData: noStatistics },
    loading: 'isFetchingCustomerWorkouts',
    result: 'statisticsData',
    error: 'errorOnCustomerWorkouts',
    errorOptions: 'errorOnCustomerWorkoutsOptions',
  });
  // If the server has no summary for this year, `fetchCustomerWorkoutsSummary` throws, so that
  // case counts as a failure and not as an empty result.
  addOperation(builder, actions.GET_CUSTOMER_WORKOUTS_SUMMARY, {
    resetTo: { customerWorkoutSummary: noSummary },
    loading: 'isFetchingCustomerWorkoutSummary',
    result: 'customerWorkoutSummary',
    error: 'errorOnCustomerWorkoutSummary',
    errorOptions: 'errorOnCustomerWorkoutSummaryOptions',
  });
  addOperation(builder, actions.GET_CUSTOMER_VALUE_CARDS, {
    loading: 'isValueCardsLoading',
    result: 'valueCards',
    error: 'valueCardsError',
    errorOptions: 'valueCardsErrorOptions',
  });
  addOperation(builder, actions.GET_CUSTOMER_SUBSCRIPTIONS, {
    loading: 'isSubscriptionsLoading',
    result: 'subscriptions',
    error: 'subscriptionsError',
    errorOptions: 'subscriptionsErrorOptions',
  });
  addOperation(builder, actions.GET_CUSTOMER_TYPES, {
    loading: 'isCustomerTypesLoading',
    result: 'customerTypes',
    error: 'customerTypesError',
    errorOptions: 'customerTypesErrorOptions',
  });
  addOperation(builder, actions.GET_OWN_DEFINED_PARAMETER_VALUES, {
    loading: 'isOwnDefinedParameterValuesLoading',
    result: 'ownDefinedParameterValues',
    error: 'ownDefinedParameterValuesError',
    errorOptions: 'ownDefinedParameterValuesErrorOptions',
  });
  // The saved answer gets a field of its own, and so does a changed one below. Neither is merged
  // into `ownDefinedParameterValues`, which has to be loaded again to include it.
  addOperation(builder, actions.CREATE_A_NEW_OWN_DEFINED_PARAMETER_VALUE, {
    loading: 'isCreatedOwnDefinedParameterValueLoading',
    result: 'createdOwnDefinedParameterValue',
    error: 'createdOwnDefinedParameterValueError',
    errorOptions: 'createdOwnDefinedParameterValueErrorOptions',
  });
  addOperation(builder, actions.UPDATE_OWN_DEFINED_PARAMETER_VALUE, {
    loading: 'isUpdatedOwnDefinedParameterValueLoading',
    result: 'updatedOwnDefinedParameterValue',
    error: 'updatedOwnDefinedParameterValueError',
    errorOptions: 'updatedOwnDefinedParameterValueErrorOptions',
  });
  // Has no `result`, because the case above stores the four lists, and no error fields, because
  // the state has none for this request.
  addOperation(builder, actions.GET_PAYMENT_DETAILS_FOR_CUSTOMER, {
    resetTo: noPaymentDetails,
    loading: 'isLoadingDirectDebitConsents',
  });
  addOperation(builder, actions.GET_CUSTOMER_INVOICES, {
    loading: 'isInvoicesLoading',
    result: 'invoices',
    error: 'invoicesError',
    errorOptions: 'invoicesErrorOptions',
  });
  addOperation(builder, actions.GET_CUSTOMER_RECEIPTS, {
    loading: 'isReceiptsLoading',
    result: 'receipts',
    error: 'receiptsError',
    errorOptions: 'receiptsErrorOptions',
  });
  // Has no `loading` field. The cases above show the progress through `isDevicesFetchedSuccess`
  // instead.
  addOperation(builder, actions.GET_CUSTOMER_DEVICES, {
    result: 'devices',
    error: 'devicesError',
    errorOptions: 'devicesErrorOptions',
  });
  addOperation(builder, actions.GET_CUSTOMER_EVENT_OFFERS, {
    loading: 'isEventOffersLoading',
    result: 'eventsOfferList',
    error: 'eventsOffersError',
    errorOptions: 'eventsOffersErrorOptions',
  });
  // The operation returns nothing, so there is no `result`; `isDeletedCustomer` records the
  // success.
  addOperation(builder, actions.DELETE_CUSTOMER_WITH_GIVEN_ID, {
    loading: 'isDeletingCustomer',
    error: 'deleteCustomerError',
    errorOptions: 'deleteCustomerErrorOptions',
  });
});
