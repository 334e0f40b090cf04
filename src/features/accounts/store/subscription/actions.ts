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
/** Why the account was made: to confirm a purchase, or to have somebody who can sign. */
export type CreatedFor = 'confirm' | 'signature';
export type PaymentPlan = { key: string; value: string };
/** What a newcomer entered, kept between the steps of the sign-up. */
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

/** This and the next are about the number as it was entered, by which the slice knows it again. */
export const LOOKUP_CUSTOMER = operation<PersonLookupResult, string>('LOOKUP_CUSTOMER');
/** An event's participants are validated under the same types: they start as a list, and end without `meta`. */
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
/** For the beginning and the end of a sign-up: what was typed in it, and found out for it, is nobody else's business. */
export const forgetApplicant = createAction('FORGET_APPLICANT');
export const CREATE_CUSTOMER = operation<{ createdCustomer: CustomerProfile; createdFor: CreatedFor }>(
  'CREATE_CUSTOMER',
);
/** With what a newcomer's account was asked for, and for whom. Kept until somebody is logged in: the answer may have been
 * lost. */
export type SentAccount = Pick<CustomerRegistrationData, 'email' | 'ssn' | 'birthDate' | 'firstName'> & {
  password: string;
  isCreated: boolean;
};
export const keepSentAccount = createAction<SentAccount | null>('KEEP_SENT_ACCOUNT');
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

/** The start tells whether to show that the document is on its way; the result is its address, null with nothing to sign. */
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
