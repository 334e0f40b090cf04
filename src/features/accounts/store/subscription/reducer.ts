/*
 * Holds the state of a sign-up for a subscription: the check of a personal number, the applicant's
 * data, the created customer, the chosen filters and product, and the contracts to sign. Requests
 * arrive as started, succeeded and failed actions; a start usually resets its group of fields, and
 * the outcome then fills them. For the two checks of a number, the state remembers which number
 * was asked for last, and outcomes for others are dropped. Cases run before matchers, and matchers
 * in the order in which they are added, which the handling of the loading flags relies on.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type {
  BusinessUnit,
  ConsentType,
  CustomerProfile,
  CustomerRegistrationData,
  Named,
  PersonLookupResult,
  SignatureCase,
  SsnValidationResult,
  SubscriptionProduct,
} from '@/foundation/models/records';
import { GLOBAL_LOGIN } from '@/foundation/store/auth/actions';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions, FieldError } from '@/foundation/util/errors';
import { getPersonalIdStatus } from '../../rules/personalId';
import * as actions from './actions';

// Each `no…` object contains the initial values of fields that are reset together.

/** The result of the latest check of a personal number. Despite its name, `subscriptionStatus` has nothing to do with
 * subscriptions. */
const noStatus = {
  subscriptionStatus: null as PersonLookupResult['status'] | null,
  ssnFieldErrors: [] as FieldError[] | undefined,
};
/**
 * Spreading this also sets `lookupSsn` to null, so a response still on its way no longer matches
 * and is ignored.
 */
const noLookup = {
  isFetchingLookupCustomer: false,
  /** The personal number of the latest lookup. Responses for other numbers are outdated and ignored. */
  lookupSsn: null as string | null,
  lookupCustomer: null as Partial<CustomerProfile> | null,
  errorOnFetchingLookupCustomer: null as string | null,
  errorOptionsOnFetchingLookupCustomer: {} as ErrorOptions,
};
const noSsnValidation = {
  isValidatingSSN: false,
  /** The personal number of the latest validation, used like `lookupSsn`. */
  validatingSsn: null as string | null,
  ssnValidationResult: null as SsnValidationResult | null,
  errorOnValidatingSSN: null as string | null,
  errorOptionsOnValidatingSSN: {} as ErrorOptions,
};
/**
 * `isValidatingCustomer` isn't part of this group, so clearing the outcome of a validation doesn't
 * stop a running one from storing its data.
 */
const noCustomerValidation = {
  customerValidated: false,
  errorOnValidatingCustomer: null as string | null,
  errorOptionsOnValidatingCustomer: {} as ErrorOptions,
  fieldErrorsOnValidatingCustomer: [] as FieldError[] | undefined,
};
/**
 * Includes the loading flag, unlike the group above, so a reset during a request also ends the
 * loading state.
 */
const noCreatedCustomer = {
  isCreatingCustomer: false,
  createCustomerFor: null as actions.CreatedFor | null,
  createCustomer: null as CustomerProfile | null,
  errorOnCreatingCustomer: null as string | null,
  errorOptionsOnCreatingCustomer: {} as ErrorOptions,
};
const noFilters = {
  selectedCustomerType: null as Named | null,
  selectedSubscriptionCategory: null as Named | null,
  selectedPaymentPlan: null as actions.PaymentPlan | null,
};
/**
 * Null means that nothing has been requested yet. After a response, `loadingSignatureSignUrl` is
 * false, even if the request started without showing that it loads.
 */
const noSignatureCases = {
  loadingSignatureSignUrl: null as boolean | null,
  signatureSignUrl: null as string | null,
  signatureCaseStatus: null as actions.SignatureCaseStatus | null,
};
const noSignLink = {
  isGeneratingSubscriptionSignLinkForMySubscriptions: null as boolean | null,
  subscriptionSignCaseForMySubscriptions: null as SignatureCase | null,
};

/**
 * What is known about the person signing up. `forgetApplicant` spreads it in one go, so a new
 * field with personal data has to be added here to be forgotten too; chosen products and the
 * created customer stay.
 */
const noApplicant = {
  ...noStatus,
  ...noLookup,
  ...noSsnValidation,
  iDontHaveSSN: false,
  ...noCustomerValidation,
  personalData: null as CustomerRegistrationData | null,
  personalDataFilledValues: null as actions.PersonalDataFilledValues | null,
};

/**
 * The casts widen the initial nulls and empty arrays, as the type of the whole state is inferred
 * from this object.
 */
export const subscriptionInitialState = {
  ...noApplicant,
  /** Whether the check box for "no personal number" is ticked on the profile page. The sign-up uses `iDontHaveSSN`. */
  iDontHaveSSNNumber: true,
  /** True at first, although no validation is running yet. */
  isValidatingCustomer: true,
  ...noCreatedCustomer,
  requestedAccount: null as actions.RequestedAccount | null,
  consentTypes: [] as ConsentType[],
  selectedBusinessUnit: null as BusinessUnit | null,
  ...noFilters,
  selectedSubscription: null as SubscriptionProduct | null,
  ...noSignatureCases,
  ...noSignLink,
};

/**
 * A case either changes the Immer draft or returns a new object, but must not do both, as Immer
 * throws then. Returning nothing without a change, or `state` itself, keeps the same object, so
 * selectors see no change.
 */
export const subscriptionReducer = createReducer(subscriptionInitialState, (builder) => {
  builder
    .addCase(actions.LOOKUP_CUSTOMER.started, (state, { payload: lookupSsn }) => ({
      ...state,
      ...noStatus,
      ...noLookup,
      isFetchingLookupCustomer: true,
      lookupSsn,
    }))
    .addCase(actions.LOOKUP_CUSTOMER.succeeded, (state, { payload, meta }) => {
      // Example: after lookups for '1' and then '12', `lookupSsn` is '12', and the response with
      // meta '1' ends here.
      if (meta !== state.lookupSsn) return;
      state.isFetchingLookupCustomer = false;
      state.lookupCustomer = payload.data ?? null;
      state.subscriptionStatus = payload.status;
    })
    .addCase(actions.LOOKUP_CUSTOMER.failed, (state, { payload: error, meta }) =>
      meta === state.lookupSsn
        ? {
            ...state,
            ...noStatus,
            ...noLookup,
            errorOnFetchingLookupCustomer: error.code,
            errorOptionsOnFetchingLookupCustomer: error.options,
            ssnFieldErrors: error.fieldErrors,
          }
        : state,
    )
    .addCase(actions.VALIDATE_SSN.started, (state, { payload: validatingSsn }) =>
      typeof validatingSsn === 'string'
        ? { ...state, ...noStatus, ...noSsnValidation, isValidatingSSN: true, validatingSsn }
        : state,
    )
    .addCase(actions.VALIDATE_SSN.succeeded, (state, { payload, meta }) => {
      // The comparison must be strict. Checks of several numbers at once are started with an array
      // and leave `validatingSsn` alone; their outcomes may have no meta, and undefined must not
      // count as equal to null.
      if (meta !== state.validatingSsn) return;
      state.isValidatingSSN = false;
      state.ssnValidationResult = payload;
      // Writes the same field as a lookup does, so whichever check succeeds last determines the
      // status.
      state.subscriptionStatus = getPersonalIdStatus(payload);
    })
    .addCase(actions.VALIDATE_SSN.failed, (state, { payload: error, meta }) =>
      meta === state.validatingSsn
        ? {
            ...state,
            ...noStatus,
            ...noSsnValidation,
            errorOnValidatingSSN: error.code,
            errorOptionsOnValidatingSSN: error.options,
            ssnFieldErrors: error.fieldErrors,
          }
        : state,
    )
    .addCase(actions.clearSSNData, (state) => ({ ...state, ...noStatus, ...noLookup, ...noSsnValidation }))
    .addCase(actions.setIDontHaveSSN, (state) => {
      // Toggles, so a second dispatch undoes the first. `clearIDontHaveSSN` gives a fixed result.
      state.iDontHaveSSN = !state.iDontHaveSSN;
    })
    .addCase(actions.clearIDontHaveSSN, (state) => {
      state.iDontHaveSSN = false;
    })
    .addCase(actions.setIDontHaveSSNInput, (state) => {
      state.iDontHaveSSNNumber = true;
    })
    .addCase(actions.clearIDontHaveSSNInput, (state) => {
      state.iDontHaveSSNNumber = false;
    })
    .addCase(actions.VALIDATE_CUSTOMER.started, (state) => ({ ...state, ...noCustomerValidation }))
    .addCase(actions.VALIDATE_CUSTOMER.succeeded, (state, { payload }) => {
      // After `forgetApplicant` this is false, so that a late response doesn't bring the applicant's data back.
      if (!state.isValidatingCustomer) return;
      // Runs before the matcher that `addOperation` adds for this action, so the guard above still
      // sees the flag as it was during the request.
      state.customerValidated = true;
      state.personalData = payload;
    })
    .addCase(actions.VALIDATE_CUSTOMER.failed, (state, { payload }) => {
      state.errorOnValidatingCustomer = payload.code;
      state.errorOptionsOnValidatingCustomer = payload.options;
      state.fieldErrorsOnValidatingCustomer = payload.fieldErrors;
    })
    .addCase(actions.clearValidation, (state) => ({ ...state, ...noCustomerValidation }))
    .addCase(actions.setPersonalDataFilledValues, (state, { payload }) => {
      state.personalDataFilledValues = payload;
    })
    .addCase(actions.clearPersonalData, (state) => {
      // `personalData`, the validated data, stays until `forgetApplicant` or the next successful
      // validation.
      state.personalDataFilledValues = null;
    })
    .addCase(actions.forgetApplicant, (state) => ({
      ...state,
      ...noApplicant,
      isValidatingCustomer: false,
    }))
    .addCase(actions.CREATE_CUSTOMER.succeeded, (state, { payload: { createdCustomer, createdFor } }) => {
      state.createCustomer = createdCustomer;
      state.createCustomerFor = createdFor;
    })
    .addCase(actions.CREATE_CUSTOMER.failed, (state, { payload }) => {
      state.errorOnCreatingCustomer = payload.code;
      state.errorOptionsOnCreatingCustomer = payload.options;
    })
    .addCase(actions.storeRequestedAccount, (state, { payload }) => {
      state.requestedAccount = payload;
    })
    .addCase(GLOBAL_LOGIN.succeeded, (state) => {
      state.requestedAccount = null;
    })
    .addCase(actions.setSelectedBusinessUnit, (state, { payload }) => {
      state.selectedBusinessUnit = payload;
    })
    .addCase(actions.clearSelectedBusinessUnit, (state) => {
      state.selectedBusinessUnit = null;
    })
    .addCase(actions.setSelectedCustomerType, (state, { payload }) => {
      state.selectedCustomerType = payload;
    })
    .addCase(actions.setSelectedSubscriptionCategory, (state, { payload }) => {
      state.selectedSubscriptionCategory = payload;
    })
    .addCase(actions.setSelectedPaymentPlan, (state, { payload }) => {
      state.selectedPaymentPlan = payload;
    })
    .addCase(actions.resetSubscriptionFilters, (state) => ({ ...state, ...noFilters }))
    .addCase(actions.setSelectedSubscription, (state, { payload }) => {
      state.selectedSubscription = payload;
    })
    .addCase(actions.clearSelectedSubscription, (state) => {
      state.selectedSubscription = null;
    })
    .addCase(actions.CREATE_SIGNATURE_CASES_FOR_ORDER.started, (state, { payload: showsLoading }) =>
      showsLoading ? { ...state, ...noSignatureCases, loadingSignatureSignUrl: true } : state,
    )
    .addCase(actions.CREATE_SIGNATURE_CASES_FOR_ORDER.succeeded, (state, { payload }) => {
      // A start with a false payload changes nothing, so in that case the previous URL and status
      // have stayed in place until here.
      state.loadingSignatureSignUrl = false;
      // Can be null despite the success: an order without subscriptions gets no contract.
      state.signatureSignUrl = payload;
      state.signatureCaseStatus = actions.SignatureCaseStatus.SUCCESS;
    })
    .addCase(actions.CREATE_SIGNATURE_CASES_FOR_ORDER.failed, (state) => {
      state.loadingSignatureSignUrl = false;
      state.signatureSignUrl = null;
      state.signatureCaseStatus = actions.SignatureCaseStatus.FAILED;
    })
    .addCase(actions.clearSignatureCasesInfo, (state) => ({ ...state, ...noSignatureCases }))
    .addCase(actions.clearSubscriptionSignLinkInMySubscriptions, (state) => ({ ...state, ...noSignLink }))
    .addMatcher(isAnyOf(actions.CREATE_CUSTOMER.started, actions.clearCustomerForSubscriptionConfirmPage), (state) => ({
      ...state,
      ...noCreatedCustomer,
    }))
    .addMatcher(actions.GENERATE_SUBSCRIPTION_SIGN_LINK_FOR_MY_SUBSCRIPTIONS.started.match, (state) => {
      state.subscriptionSignCaseForMySubscriptions = null;
    });
  // Redux Toolkit accepts no `addCase` once a matcher has been added, so new cases belong above
  // and these calls at the end.
  addOperation(builder, actions.VALIDATE_CUSTOMER, { loading: 'isValidatingCustomer' });
  // Has to follow the matcher that spreads `noCreatedCustomer`: that one sets `isCreatingCustomer`
  // to false on start, and would undo the loading flag if it ran later.
  addOperation(builder, actions.CREATE_CUSTOMER, { loading: 'isCreatingCustomer' });
  addOperation(builder, actions.GET_PERSONAL_DATA_CONSENT, {
    resetTo: { consentTypes: [] },
    result: 'consentTypes',
  });
  // Shares `signatureCaseStatus` with the creation of contracts, so its result, such as
  // UPDATED_ALREADY_SIGNED, replaces an earlier SUCCESS.
  addOperation(builder, actions.UPDATE_SIGNATURE_CASES_STATUS_FOR_ORDER, { result: 'signatureCaseStatus' });
  addOperation(builder, actions.GENERATE_SUBSCRIPTION_SIGN_LINK_FOR_MY_SUBSCRIPTIONS, {
    loading: 'isGeneratingSubscriptionSignLinkForMySubscriptions',
    result: 'subscriptionSignCaseForMySubscriptions',
  });
});
