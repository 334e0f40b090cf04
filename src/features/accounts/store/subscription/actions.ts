import { createAction } from '@reduxjs/toolkit';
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
import { operation } from '@/foundation/store/operation';

export enum SignatureCaseStatus {
  SUCCESS,
  FAILED,
  UPDATED_ALREADY_SIGNED,
  UPDATED_NEED_TO_SIGN,
}
/** Why an account is created. The sign-up always uses `confirm`, even without a purchase. */
export type CreatedFor = 'confirm' | 'signature';
export type PaymentPlan = { key: string; value: string };
/** What the applicant has entered in the sign-up. Kept so that they can go back without losing it. */
export type PersonalDataFilledValues = {
  personalIdNumber: string | null;
  sex: string;
  birthDate: string;
  firstName: string;
  lastName: string;
  city: string;
  street: string;
  postalCode: string | null;
  country: string;
  careOf: string;
  phone: string;
  countryCode: number;
  email: string;
  password: string;
  termsAndConditions?: string;
  legalGuardian?: boolean;
  consentValues: Record<string, boolean>;
};

/** Looks up a personal number in the Swedish population register. Passes the number to the reducer as the member typed
 * it, so that the reducer can ignore late responses for an earlier number. */
export const LOOKUP_CUSTOMER = operation<PersonLookupResult, string>('LOOKUP_CUSTOMER');
/** Validates a personal number outside Sweden. Passes the number to the reducer like `LOOKUP_CUSTOMER`.
 *
 * The events feature uses the same action types for the participants of an event, but with a list of numbers and
 * without `meta`. */
export const VALIDATE_SSN = operation<SsnValidationResult, string | string[]>('VALIDATE_SSN');
export const clearSSNData = createAction('CLEAR_SSN_DATA');
export const setIDontHaveSSN = createAction('SET_I_DONT_HAVE_SSN');
export const clearIDontHaveSSN = createAction('CLEAR_I_DONT_HAVE_SSN');
export const setIDontHaveSSNInput = createAction('SET_I_DONT_HAVE_SSN_NUMBER');
export const clearIDontHaveSSNInput = createAction('CLEAR_I_DONT_HAVE_SSN_NUMBER');

export const VALIDATE_CUSTOMER = operation<CustomerRegistrationData>('VALIDATE_CUSTOMER');
export const clearValidation = createAction('CLEAR_VALIDATION');
export const setPersonalDataFilledValues = createAction<PersonalDataFilledValues>('SET_PERSONAL_DATA_FILLED_VALUES');
export const clearPersonalData = createAction('CLEAR_PERSONAL_DATA');
/** Deletes the data that was entered or looked up in the sign-up, so that the next person on this phone doesn't see it.
 * Dispatched when a sign-up starts or ends, and when the applicant selects another facility, membership or customer
 * type. */
export const forgetApplicant = createAction('FORGET_APPLICANT');
export const CREATE_CUSTOMER = operation<{ createdCustomer: CustomerProfile; createdFor: CreatedFor }>(
  'CREATE_CUSTOMER',
);
/** The data with which the app requested a new account. Kept until the login, because the account may exist even if the
 * response was lost. `isCreated` is true once the server has confirmed it. */
export type RequestedAccount = Pick<CustomerRegistrationData, 'email' | 'ssn' | 'birthDate' | 'firstName'> & {
  password: string;
  isCreated: boolean;
};
export const storeRequestedAccount = createAction<RequestedAccount | null>('KEEP_SENT_ACCOUNT');
export const clearCustomerForSubscriptionConfirmPage = createAction('CLEAR_CUSTOMER_FOR_SUBSCRIPTION_CONFIRM_PAGE');
export const GET_PERSONAL_DATA_CONSENT = operation<ConsentType[]>('GET_PERSONAL_DATA_CONSENT');

export const setSelectedBusinessUnit = createAction<BusinessUnit>('SET_SELECTED_BUSINESS_UNIT');
export const clearSelectedBusinessUnit = createAction('CLEAR_SELECTED_BUSINESS_UNIT');
export const setSelectedCustomerType = createAction<Named | null>('SET_SELECTED_CUSTOMER_TYPE');
export const setSelectedSubscriptionCategory = createAction<Named | null>('SET_SELECTED_SUBSCRIPTION_CATEGORY');
export const setSelectedPaymentPlan = createAction<PaymentPlan | null>('SET_SELECTED_PAYMENT_PLAN');
export const resetSubscriptionFilters = createAction('RESET_SUBSCRIPTION_FILTERS');
export const setSelectedSubscription = createAction<SubscriptionProduct>('SET_SELECTED_SUBSCRIPTION');
export const clearSelectedSubscription = createAction('CLEAR_SELECTED_SUBSCRIPTION');

/** Gets the URL of the contract that the member has to sign, or null if there is none. Passes a boolean to the reducer:
 * whether to remove the previous contract and show that the new one is loading. */
export const CREATE_SIGNATURE_CASES_FOR_ORDER = operation<string | null, boolean>('CREATE_SIGNATURE_CASES_FOR_ORDER');
export const UPDATE_SIGNATURE_CASES_STATUS_FOR_ORDER = operation<SignatureCaseStatus>(
  'UPDATE_SIGNATURE_CASES_STATUS_FOR_ORDER',
);
export const clearSignatureCasesInfo = createAction('CLEAR_SIGNATURE_CASES_INFO');
export const GENERATE_SUBSCRIPTION_SIGN_LINK_FOR_MY_SUBSCRIPTIONS = operation<SignatureCase | null>(
  'GENERATE_SUBSCRIPTION_SIGN_LINK_FOR_MY_SUBSCRIPTIONS',
);
export const clearSubscriptionSignLinkInMySubscriptions = createAction(
  'CLEAR_SUBSCRIPTION_SIGN_LINK_IN_MY_SUBSCRIPTIONS',
);
export const CHECK_FOR_EXISTING_PBS_CONSENT = operation('CHECK_FOR_EXISTING_PBS_CONSENT');
