/*
 * Defines the Redux actions for a member's data, together with the types of their payloads.
 * `operation` creates a group of actions for one task, among them `succeeded`, whose payload has
 * the first type parameter as its type. Single events use `createAction`. The payload types
 * describe what ends up in the customer state, so a change here also affects the pages that read
 * it.
 */
import { createAction } from '@reduxjs/toolkit';
import type {
  AutogiroConsent,
  AvtalegiroConsent,
  CardConsent,
  CustomerDevice,
  CustomerProfile,
  CustomerSubscription,
  CustomerValueCard,
  EventOffer,
  Invoice,
  Named,
  OwnDefinedParameterValue,
  PbsDirectDebitConsent,
  ReceiptData,
} from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';
import type { getFormatedWeeklyGraphData, getFormatedWorkoutSummary } from '@/foundation/util/statistics';

/** `imageUrl` contains the access token, so it must not be logged or stored on the phone. */
export type MemberProfile = CustomerProfile & { profileImage: { imageUrl?: string } | null };
/**
 * The filter also sets the period of the request. For a member who joined in 2025, 'years' asks in
 * 2026 for 2025 to 2026, while 'months' asks for 2026 only.
 */
export type StatisticsFilter = 'weeks' | 'months' | 'years';
/**
 * Taken from the return type of the formatter, so the payload can't drift away from what the
 * formatter produces. The same holds for `WorkoutSummary`.
 */
export type StatisticsData = ReturnType<typeof getFormatedWeeklyGraphData>;
export type WorkoutSummary = ReturnType<typeof getFormatedWorkoutSummary>;
/**
 * The four kinds of consent travel in one payload, so they change together. A kind that the club
 * doesn't use is an empty list.
 */
export type PaymentDetails = {
  autogiroConsents: AutogiroConsent[];
  avtalegiroConsents: AvtalegiroConsent[];
  pbsConsents: PbsDirectDebitConsent[];
  cardConsents: CardConsent[];
};

export const GET_CUSTOMER_PROFILE = operation<MemberProfile>('GET_CUSTOMER_PROFILE');
/**
 * The second type parameter adds the filter to the operation. The profile page reads the current
 * one as `statisticsFilter`, next to the data.
 */
export const GET_CUSTOMER_WORKOUTS = operation<StatisticsData, StatisticsFilter>('GET_CUSTOMER_WORKOUTS');
export const GET_CUSTOMER_WORKOUTS_SUMMARY = operation<WorkoutSummary>('GET_CUSTOMER_WORKOUTS_SUMMARY');
export const GET_CUSTOMER_VALUE_CARDS = operation<CustomerValueCard[]>('GET_CUSTOMER_VALUE_CARDS');
export const GET_CUSTOMER_SUBSCRIPTIONS = operation<CustomerSubscription[]>('GET_CUSTOMER_SUBSCRIPTIONS');
export const GET_CUSTOMER_TYPES = operation<Named[]>('GET_CUSTOMER_TYPES');
export const GET_PAYMENT_DETAILS_FOR_CUSTOMER = operation<PaymentDetails>('GET_PAYMENT_DETAILS_FOR_CUSTOMER');
/**
 * An empty list means that the member has no invoices, while the state holds null after a failed
 * load. Devices follow the same rule.
 */
export const GET_CUSTOMER_INVOICES = operation<Invoice[]>('GET_CUSTOMER_INVOICES');
export const GET_CUSTOMER_RECEIPTS = operation<ReceiptData[]>('GET_CUSTOMER_RECEIPTS');
export const GET_CUSTOMER_DEVICES = operation<CustomerDevice[]>('GET_CUSTOMER_DEVICES');
export const setCustomerDevice = createAction<CustomerDevice>('SET_CUSTOMER_DEVICE');
export const GET_CUSTOMER_EVENT_OFFERS = operation<EventOffer[]>('GET_CUSTOMER_EVENT_OFFERS');
export const DELETE_CUSTOMER_WITH_GIVEN_ID = operation('DELETE_CUSTOMER_WITH_GIVEN_ID');
export const resetDeleteCustomer = createAction('RESET_DELETE_CUSTOMER');

/**
 * The payload is the whole list of answers, and the profile page compares its length with the
 * number of questions. The two operations below carry only the one answer that was created or
 * changed.
 */
export const GET_OWN_DEFINED_PARAMETER_VALUES = operation<OwnDefinedParameterValue[]>(
  'GET_OWN_DEFINED_PARAMETER_VALUES',
);
export const CREATE_A_NEW_OWN_DEFINED_PARAMETER_VALUE = operation<OwnDefinedParameterValue>(
  'CREATE_A_NEW_OWN_DEFINED_PARAMETER_VALUE',
);
export const UPDATE_OWN_DEFINED_PARAMETER_VALUE = operation<OwnDefinedParameterValue>(
  'UPDATE_OWN_DEFINED_PARAMETER_VALUE',
);

/** Dispatched when the member accepts the booking terms while booking a class. */
export const GLOBAL_ACCEPT_BOOKING_TERMS_SUCCESS = createAction<CustomerProfile | null>(
  'GLOBAL_ACCEPT_BOOKING_TERMS_SUCCESS',
);
/** Dispatched when the member changes the bank account for Swedish direct debit on the page for payment details. */
export const UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS = operation<AutogiroConsent>(
  'UPDATE_EXISTING_DIRECT_DEBIT_CONSENT_SE_IN_MY_PAYMENT_DETAILS',
);
