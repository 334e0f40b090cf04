/*
 * Keeps the state behind payment links, payment certificates, invoice documents, the filter of the
 * service list, bookable times and cancelled bookings. Plain actions and the steps peculiar to one
 * operation have their own cases, while the `addOperation` calls at the end name the fields for an
 * operation's loading flag, result and errors. Both write to the same slice: the start of a search
 * stores its parameters and clears the times, and its result then lands in `serviceTimeSlots`.
 * `searchServicesAgain` reads both fields to repeat a search and to decide whether an error must
 * be shown.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { TimeOfDayOption } from '@/features/events-services/rules/timesOfDay';
import type { PaymentLink, ServiceCancellation, ServiceProduct } from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions, FieldError } from '@/foundation/util/errors';
import * as actions from './actions';

/**
 * Kept apart from the other fields because it is used twice: as part of the initial state, and to
 * put just these four fields back when the certificate is reset.
 */
const initialCertificate = {
  isGeneratingAPaymentCertificate: false,
  isGeneratedAPaymentCertificate: false,
  errorOnGeneratingAPaymentCertificate: null as string | null,
  errorOptionsOnGeneratingAPaymentCertificate: {} as ErrorOptions,
};

/**
 * The two loading flags that start as null can tell "not requested yet" from "finished", which is
 * false. A check for `=== false` therefore doesn't hold before the first request.
 */
export const servicesInitialState = {
  isPaymentLinkLoading: null as boolean | null,
  paymentLink: null as PaymentLink | null,
  paymentLinkError: null as string | null,
  paymentLinkErrorOptions: {} as ErrorOptions,
  ...initialCertificate,
  invoiceReportLoading: false,
  /** A data URL, or an empty string if there is no document. */
  invoiceReport: '',
  invoiceReportError: null as string | null,

  /** The services of one web category at one facility. */
  serviceProducts: [] as ServiceProduct[],
  isServiceProductsLoading: null as boolean | null,
  serviceOptionsForFilter: [] as string[],
  facilityOptionsForFilter: [] as string[],
  timeOptionsForFilter: [] as TimeOfDayOption[],

  lastServiceSearch: null as actions.ServiceSearch | null,
  serviceTimeSlotsLoading: false,
  getServiceSuccess: false,
  serviceTimeSlots: [] as actions.BookableTime[],
  serviceItemSuggestionsFieldErrors: [] as FieldError[],

  isServiceCancelling: false,
  serviceCancellationSuccess: false,
  serviceRefundStatus: null as ServiceCancellation | null,
  serviceCancellationFailedCode: null as string | null,
  cancellingError: null as string | null,
  cancellingErrorOptions: {} as ErrorOptions,
};

/** Removes the entry at the given index. An index that doesn't exist, such as -1, removes nothing. */
const withoutEntry = <Entry>(entries: Entry[], position: number) => entries.filter((_, index) => index !== position);

/**
 * Cases may assign to `state` or push to its arrays, because Redux Toolkit passes them an Immer
 * draft and derives the new immutable state from it.
 */
export const servicesReducer = createReducer(servicesInitialState, (builder) => {
  // Redux Toolkit throws an error if an action type gets two cases, or if a case is added after a
  // matcher. Extend the existing case of an action instead of adding another, and keep this chain
  // ahead of the `addOperation` calls.
  builder
    .addCase(actions.setPaymentLink, (state, { payload }) => {
      state.paymentLink = payload || null;
    })
    .addCase(actions.resetPaymentLink, (state) => {
      state.paymentLink = null;
    })
    .addCase(actions.GENERATE_A_PAYMENT_CERTIFICATE.succeeded, (state) => {
      // `addOperation` isn't given this field, so it is set here. It stays true until
      // `resetPaymentCertificate` restores the initial values.
      state.isGeneratedAPaymentCertificate = true;
    })
    .addCase(actions.resetPaymentCertificate, (state) => ({ ...state, ...initialCertificate }))
    .addCase(actions.GET_INVOICE_REPORT.failed, (state) => {
      // Without this, the document of the previously requested invoice would remain after a
      // failure and could be taken for the requested one.
      state.invoiceReport = '';
    })
    .addCase(actions.setServiceOptions, (state, { payload }) => {
      // Appends without looking for duplicates, so adding "Yoga" twice lists it twice.
      state.serviceOptionsForFilter.push(...payload);
    })
    .addCase(actions.setAllServiceOptions, (state, { payload }) => {
      state.serviceOptionsForFilter = payload;
    })
    .addCase(actions.removeServiceOption, (state, { payload }) => {
      // Goes by position rather than by text, so only one of two equal options is removed. The
      // options after it move up by one, which makes indexes obtained earlier out of date.
      state.serviceOptionsForFilter = withoutEntry(state.serviceOptionsForFilter, payload);
    })
    .addCase(actions.removeAllServiceOptions, (state) => {
      state.serviceOptionsForFilter = [];
    })
    .addCase(actions.setFacilityOptions, (state, { payload }) => {
      state.facilityOptionsForFilter = payload;
    })
    .addCase(actions.removeFacilityOption, (state, { payload }) => {
      state.facilityOptionsForFilter = withoutEntry(state.facilityOptionsForFilter, payload);
    })
    .addCase(actions.setTimeOptions, (state, { payload }) => {
      state.timeOptionsForFilter.push(...payload);
    })
    .addCase(actions.setAllTimeOptions, (state, { payload }) => {
      state.timeOptionsForFilter = payload;
    })
    .addCase(actions.removeTimeOption, (state, { payload }) => {
      state.timeOptionsForFilter = withoutEntry(state.timeOptionsForFilter, payload);
    })
    .addCase(actions.removeAllTimeOptions, (state) => {
      state.timeOptionsForFilter = [];
    })
    .addCase(actions.GET_PRODUCTS_OF_SERVICE_CATEGORY.started, (state) => {
      // The list belongs to one category and facility, so the old services must not show while
      // those of another are loading.
      state.serviceProducts = [];
    })
    .addCase(actions.GET_SERVICE_ITEM_SUGGESTIONS.started, (state, { payload: search }) => {
      // Stored at the start rather than on success, so that a search that failed can be repeated
      // too.
      state.lastServiceSearch = search;
      if (!search.keepsOldTimes) state.serviceTimeSlots = [];
      // Reset even if the old times stay visible. After a failure it remains false, which
      // distinguishes a failed search from one that found nothing.
      state.getServiceSuccess = false;
    })
    .addCase(actions.GET_SERVICE_ITEM_SUGGESTIONS.succeeded, (state) => {
      state.getServiceSuccess = true;
    })
    .addCase(actions.updateServiceAvailableSlots, (state, { payload: { index, slots } }) => {
      const slot = state.serviceTimeSlots[index];
      // Calculates from the number in the action, not from the stored one, so dispatching the same
      // action twice still takes off one place: with `slots` 2, the result is 1 both times. An
      // index without a time is ignored.
      if (slot) slot.availableSlots = slots - 1;
    })
    .addCase(actions.CANCEL_SERVICE_BOOKING.started, (state) => {
      state.serviceCancellationSuccess = false;
    })
    .addCase(actions.CANCEL_SERVICE_BOOKING.succeeded, (state) => {
      state.serviceCancellationSuccess = true;
    })
    .addCase(actions.CANCEL_SERVICE_BOOKING.failed, (state, { payload }) => {
      state.serviceCancellationFailedCode = payload.code;
    })
    .addCase(actions.resetServiceCancellationState, (state) => {
      // Only the outcome is cleared here. The refund status and the error message keep their
      // values.
      state.serviceCancellationSuccess = false;
      state.serviceCancellationFailedCode = null;
    });
  addOperation(builder, actions.GENERATE_PAYMENT_LINK, {
    loading: 'isPaymentLinkLoading',
    result: 'paymentLink',
    error: 'paymentLinkError',
    errorOptions: 'paymentLinkErrorOptions',
  });
  // There is no `result` field, because the operation returns nothing. Success shows in
  // `isGeneratedAPaymentCertificate`.
  addOperation(builder, actions.GENERATE_A_PAYMENT_CERTIFICATE, {
    loading: 'isGeneratingAPaymentCertificate',
    error: 'errorOnGeneratingAPaymentCertificate',
    errorOptions: 'errorOptionsOnGeneratingAPaymentCertificate',
  });
  addOperation(builder, actions.GET_INVOICE_REPORT, {
    loading: 'invoiceReportLoading',
    result: 'invoiceReport',
    error: 'invoiceReportError',
  });
  // No error field is named, so after a failure the slice shows only the list that was emptied at
  // the start.
  addOperation(builder, actions.GET_PRODUCTS_OF_SERVICE_CATEGORY, {
    loading: 'isServiceProductsLoading',
    result: 'serviceProducts',
  });
  // Only field errors are stored. `searchServicesAgain` takes the general error from the outcome
  // of the dispatched operation instead.
  addOperation(builder, actions.GET_SERVICE_ITEM_SUGGESTIONS, {
    loading: 'serviceTimeSlotsLoading',
    result: 'serviceTimeSlots',
    fieldErrors: 'serviceItemSuggestionsFieldErrors',
  });
  addOperation(builder, actions.CANCEL_SERVICE_BOOKING, {
    loading: 'isServiceCancelling',
    result: 'serviceRefundStatus',
    error: 'cancellingError',
    errorOptions: 'cancellingErrorOptions',
  });
});
