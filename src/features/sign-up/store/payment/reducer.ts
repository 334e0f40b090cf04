/*
 * Keeps the state for looking up banks, validating and adding bank accounts, and setting up
 * consents and links for signing or registering them. Simple request cycles are described to
 * addOperation by field names, while the cases and matchers handle what doesn't fit that pattern,
 * such as a payload that fills two fields or a result that arrives too late. Flags in the `no…`
 * groups start as null, and the clear actions put a whole group back to those values. Late results
 * are recognised by comparing them with what the group holds at that moment.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS } from '@/features/accounts/store/customer/actions';
import type { AutogiroConsent, BankLookupResult, SignatureCase } from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorMessage, ErrorOptions, FieldError } from '@/foundation/util/errors';
import * as actions from './actions';
import type { RequiredAction } from './requiredActions';

// Each `no…` object contains the initial values of fields that are reset together.
const noValidation = { validatedAccountNumber: null as string | null, accountValidationId: null as number | null };
/**
 * The loading flag has three values: null before a lookup and after clearing, true while one runs,
 * and false once the latest one has succeeded or failed. The casts give the fields their full
 * types; without them, each would be typed as null alone and couldn't take a result.
 */
const noBankLookup = {
  loadingBankDetailsForMyPages: null as boolean | null,
  /** The clearing number of the latest lookup. Responses about other numbers are ignored. */
  clearingNumberForLoadingBankDetails: null as string | null,
  bankDetailsForMyPages: null as BankLookupResult | null,
  errorLoadingBankDetailsForMyPages: null as ErrorMessage | null,
};
/**
 * Here null also tells the cases below that the form is closed, so a result that arrives then is
 * dropped.
 */
const noAutogiroUpdate = {
  updatingAutogiroConsentInMyPages: null as boolean | null,
  errorUpdatingAutogiroConsentInMyPages: null as ErrorMessage | null,
};
/**
 * This group and the three below serve twice: as `resetTo` for an operation and as the values that
 * the matching clear action restores. A field added to a group is therefore covered in both places
 * and in the initial state.
 */
const noAvtalegiroLink = {
  isGeneratingAvtalegiroLinkForMyPaymentDetails: null as boolean | null,
  avtalegiroLinkForMyPaymentDetails: null as string | null,
};
const noCardConsentLink = {
  isGeneratingCardConsentLinkForMyPaymentDetails: null as boolean | null,
  cardConsentLinkForMyPaymentDetails: null as string | null,
};
/**
 * Separate from avtalegiroConsentStatus, which belongs to the receipt flow, so clearing one leaves
 * the other as it is.
 */
const noAvtalegiroConsent = {
  isCreatingAvtalegiroConsentForMySubscriptions: null as boolean | null,
  avtalegiroConsentStatusForMySubscriptions: null as actions.AvtalegiroSetup | null,
};
const noAutogiroSignLink = {
  isGeneratingAutogiroSignLinkForMyPaymentDetails: null as boolean | null,
  autogiroSignCaseForMyPaymentDetails: null as SignatureCase | null,
};

/** This slice contains bank account numbers, so it must never be stored on the phone. */
export const paymentInitialState = {
  isFetchingLookupBank: false,
  lookupBank: null as BankLookupResult | null,
  errorOnFetchingLookupBank: null as string | null,
  errorOptionsOnFetchingLookupBank: {} as ErrorOptions,
  fieldErrorsOnFetchingLookupBank: [] as FieldError[],
  isAddingDirectDebit: false,
  isAddedDirectDebit: false,
  errorOnAddingDirectDebit: null as string | null,
  errorOnOptionsAddingDirectDebit: {} as ErrorOptions,
  isValidatingDirectDebit: false,
  ...noValidation,
  errorOnValidatingDirectDebit: null as string | null,
  errorOptionsOnValidatingDirectDebit: {} as ErrorOptions,
  fieldErrorsOnValidatingDirectDebit: [] as FieldError[],
  isFetchingDirectDebits: false,
  directDebits: null as AutogiroConsent[] | null,
  errorOnFetchingDirectDebits: null as string | null,
  errorOptionsOnFetchingDirectDebits: {} as ErrorOptions,
  directDebitDetails: null as actions.DirectDebitDetails | null,
  avtalegiroConsentStatus: null as actions.AvtalegiroConsentOutcome | null,
  ...noBankLookup,
  ...noAutogiroUpdate,
  ...noAvtalegiroLink,
  ...noCardConsentLink,
  ...noAvtalegiroConsent,
  ...noAutogiroSignLink,
  requiredActionsForMyPages: [] as RequiredAction[],
};

/**
 * Redux Toolkit doesn't accept addCase after addMatcher, so new cases belong in the first part of
 * the chain. For one action, the matching case runs first and then the matchers, in the order they
 * were added.
 */
export const paymentReducer = createReducer(paymentInitialState, (builder) => {
  builder
    .addCase(actions.ADD_DIRECT_DEBIT.succeeded, (state) => {
      // Only records the success. The loading flag and the errors of the same action are named in
      // its addOperation call below.
      state.isAddedDirectDebit = true;
    })
    .addCase(actions.VALIDATE_DIRECT_DEBIT.succeeded, (state, { payload }) => {
      // The account number and the validation id come from the same response and are reset
      // together through noValidation, so they should be set together too.
      state.validatedAccountNumber = payload.bankAccountNumber;
      state.accountValidationId = payload.validationId;
    })
    .addCase(actions.updateDirectDebitDetails, (state, { payload }) => {
      state.directDebitDetails = payload;
    })
    .addCase(actions.clearDirectDebitDetails, (state) => {
      state.directDebitDetails = null;
    })
    .addCase(actions.HANDLE_DIRECT_DEBIT_NO_FOR_RECEIPT.failed, (state) => {
      // The failure becomes an outcome of its own, so whoever reads the status can tell it from
      // null, which means that there is no outcome yet.
      state.avtalegiroConsentStatus = { status: 'failed' };
    })
    .addCase(actions.BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS.started, (state, { payload }) => ({
      ...state,
      ...noBankLookup,
      loadingBankDetailsForMyPages: true,
      clearingNumberForLoadingBankDetails: payload,
    }))
    .addCase(actions.BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS.succeeded, (state, { payload, meta }) => {
      // Example: after lookups for 8327 and then 5001, the state holds 5001, so a response about
      // 8327 changes nothing and loading stays true until 5001 is answered. After clearing, the
      // state holds null and no clearing number matches.
      if (meta !== state.clearingNumberForLoadingBankDetails) return;
      state.loadingBankDetailsForMyPages = false;
      state.bankDetailsForMyPages = payload;
    })
    .addCase(actions.BANK_LOOKUP_FOR_MY_PAYMENT_DETAILS.failed, (state, { payload, meta }) => {
      // Failures need the same check, otherwise an error about an earlier number would end the
      // loading of the current one.
      if (meta !== state.clearingNumberForLoadingBankDetails) return;
      state.loadingBankDetailsForMyPages = false;
      state.errorLoadingBankDetailsForMyPages = payload;
    })
    .addCase(actions.clearBankLookupDetailsForMyPaymentDetails, (state) => ({ ...state, ...noBankLookup }))
    .addCase(UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS.started, (state) => {
      // True marks the form as waiting for a result. Both outcomes below depend on it, so a result
      // without a preceding start is ignored.
      state.updatingAutogiroConsentInMyPages = true;
      state.errorUpdatingAutogiroConsentInMyPages = null;
    })
    .addCase(UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS.succeeded, (state) => {
      // Null if the form has been closed in the meantime.
      if (state.updatingAutogiroConsentInMyPages) state.updatingAutogiroConsentInMyPages = false;
    })
    .addCase(UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS.failed, (state, { payload }) => {
      // Without this, a failure after closing would leave an error behind for the next time the
      // form opens.
      if (!state.updatingAutogiroConsentInMyPages) return;
      state.updatingAutogiroConsentInMyPages = false;
      state.errorUpdatingAutogiroConsentInMyPages = payload;
    })
    .addCase(actions.clearUpdatingSwedishDirectDebitInfoInPaymentDetails, (state) => ({
      ...state,
      ...noAutogiroUpdate,
    }))
    .addCase(actions.clearAvtalegiroLinkInMyPaymentDetails, (state) => ({ ...state, ...noAvtalegiroLink }))
    .addCase(actions.clearCardConsentLinkInMyPaymentDetails, (state) => ({ ...state, ...noCardConsentLink }))
    .addCase(actions.clearAvtalegiroConsentInMySubscriptions, (state) => ({ ...state, ...noAvtalegiroConsent }))
    .addCase(actions.clearAutogiroSignLinkInMyPaymentDetails, (state) => ({ ...state, ...noAutogiroSignLink }))
    .addMatcher(
      isAnyOf(actions.HANDLE_DIRECT_DEBIT_NO_FOR_RECEIPT.started, actions.clearAvtalegiroDataForReceiptAction),
      (state) => {
        // Runs both when handling of a receipt starts and when its data is cleared, so the outcome
        // for an earlier receipt can't be taken for that of the current one.
        state.avtalegiroConsentStatus = null;
      },
    )
    .addMatcher(
      isAnyOf(actions.CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES.failed, actions.clearRequiredActionsForMyPages),
      (state) => {
        // After a failed check the list is empty, not left over from an earlier check, so an empty
        // list doesn't prove that nothing is required.
        state.requiredActionsForMyPages = [];
      },
    );
  // This lookup has its own fields and shares nothing with the one for My Pages, which compares
  // clearing numbers in the cases above.
  addOperation(builder, actions.BANK_LOOKUP, {
    resetTo: { lookupBank: null },
    loading: 'isFetchingLookupBank',
    result: 'lookupBank',
    error: 'errorOnFetchingLookupBank',
    errorOptions: 'errorOptionsOnFetchingLookupBank',
    fieldErrors: 'fieldErrorsOnFetchingLookupBank',
  });
  // Names no result field, because the payload has to be split over two fields. The case for the
  // succeeded action does that.
  addOperation(builder, actions.VALIDATE_DIRECT_DEBIT, {
    resetTo: noValidation,
    loading: 'isValidatingDirectDebit',
    error: 'errorOnValidatingDirectDebit',
    errorOptions: 'errorOptionsOnValidatingDirectDebit',
    fieldErrors: 'fieldErrorsOnValidatingDirectDebit',
  });
  addOperation(builder, actions.FETCH_DIRECT_DEBITS, {
    resetTo: { directDebits: null },
    loading: 'isFetchingDirectDebits',
    result: 'directDebits',
    error: 'errorOnFetchingDirectDebits',
    errorOptions: 'errorOptionsOnFetchingDirectDebits',
  });
  // The payload of a successful addition isn't kept; the case above sets isAddedDirectDebit
  // instead.
  addOperation(builder, actions.ADD_DIRECT_DEBIT, {
    resetTo: { isAddedDirectDebit: false },
    loading: 'isAddingDirectDebit',
    error: 'errorOnAddingDirectDebit',
    errorOptions: 'errorOnOptionsAddingDirectDebit',
  });
  // Names only the result. Clearing at the start and the failed status are handled by the matcher
  // and the case above.
  addOperation(builder, actions.HANDLE_DIRECT_DEBIT_NO_FOR_RECEIPT, { result: 'avtalegiroConsentStatus' });
  // The links have a loading flag and a result but no error field, so the state can't tell why one
  // is absent. The same goes for the three operations below that reset a group.
  addOperation(builder, actions.GENERATE_AVTALEGIRO_LINK_FOR_MY_PAYMENT_DETAILS, {
    resetTo: noAvtalegiroLink,
    loading: 'isGeneratingAvtalegiroLinkForMyPaymentDetails',
    result: 'avtalegiroLinkForMyPaymentDetails',
  });
  addOperation(builder, actions.GENERATE_CARD_CONSENT_LINK_FOR_MY_PAYMENT_DETAILS, {
    resetTo: noCardConsentLink,
    loading: 'isGeneratingCardConsentLinkForMyPaymentDetails',
    result: 'cardConsentLinkForMyPaymentDetails',
  });
  addOperation(builder, actions.GENERATE_AUTOGIRO_SIGN_LINK_FOR_MY_PAYMENT_DETAILS, {
    resetTo: noAutogiroSignLink,
    loading: 'isGeneratingAutogiroSignLinkForMyPaymentDetails',
    result: 'autogiroSignCaseForMyPaymentDetails',
  });
  addOperation(builder, actions.CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS, {
    resetTo: noAvtalegiroConsent,
    loading: 'isCreatingAvtalegiroConsentForMySubscriptions',
    result: 'avtalegiroConsentStatusForMySubscriptions',
  });
  // The failed action is handled by the matcher above, which empties the list.
  addOperation(builder, actions.CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES, { result: 'requiredActionsForMyPages' });
});
