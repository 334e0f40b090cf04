import { createAction } from '@reduxjs/toolkit';
import type { InstallationMessage, Order, ParticipantTerms, ValueCardReservation } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

/** What the participants of one event in the order must agree to. `eventId` is the id of the order item, not of the
 * event. */
export type EventParticipantTerms = { eventId: number; terms: ParticipantTerms };
/** An order and its reserved value cards, loaded after a reservation was added or removed. `isSubscriptionFlow` tells
 * the order of a sign-up from the cart, because the slice keeps them in different fields. */
export type ReservedOrder = { reservations: ValueCardReservation[]; order: Order | null; isSubscriptionFlow?: boolean };
type FoundValueCard = { reservation: ValueCardReservation; reservations: ValueCardReservation[] };

export const LOAD_ORDER_FOR_SHOPPING_CART = operation<Order | null>('LOAD_ORDER_FOR_SHOPPING_CART');
/** Succeeds only if the cart is closed: its order has been paid or confirmed, or no longer exists. If the server
 * reports the cart as still open, neither the succeeded nor the failed action is dispatched. */
export const VALIDATE_CART_ORDER = operation<null, number>('VALIDATE_CART_ORDER');
export const GET_CART_DETAILS = operation<Order>('GET_CART_DETAILS');
export const resetCart = createAction('RESET_CART');

export const CREATE_A_NEW_ORDER_FOR_CART = operation<Order>('CREATE_A_NEW_ORDER_FOR_CART');
/** Dispatched after a value card or, despite the name, a service has been added to the cart. */
export const VALUE_CARD_ADD_SUCCESS = createAction<Order>('VALUE_CARD_ADD_SUCCESS');
export const EVENT_ADD_SUCCESS = createAction<Order>('EVENT_ADD_SUCCESS');
export const CREATE_NEW_ORDER_WITH_GROUP_ACTIVITY = operation<Order>('CREATE_NEW_ORDER_WITH_GROUP_ACTIVITY');
export const clearCreateOrderErrors = createAction('CLEAR_CREATE_ORDER_ERRORS');
/** Resets the flag `isValueCardAdded`. Despite the name, no dialog depends on it. */
export const resetValueCardModals = createAction('RESET_VALUE_CARD_MODALS');

/** The result of each removal is the updated cart, or null if there is no cart any more. */
export const REMOVE_VALUECARD_FROM_ORDER = operation<Order | null>('REMOVE_VALUECARD_FROM_ORDER');
export const REMOVE_SERVICE_ITEM_FROM_ORDER = operation<Order | null>('REMOVE_SERVICE_ITEM_FROM_ORDER');
export const REMOVE_EVENT_ITEM_FROM_ORDER = operation<Order | null>('REMOVE_EVENT_ITEM_FROM_ORDER');
export const REMOVE_GROUP_ACTIVITY_ITEM_FROM_ORDER = operation<Order | null>('REMOVE_GROUP_ACTIVITY_ITEM_FROM_ORDER');

export const clarNoShowFeeOrderDetails = createAction('CLEAR_NO_SHOW_FEE_ORDER_DETAILS');
/** The action that starts this operation also clears the order of the previous fee, so that the member can't pay that
 * fee again. */
export const CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE = operation<Order>(
  clarNoShowFeeOrderDetails.type,
  'CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE_SUCCESS',
  'CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE_FAILED',
);

export const APPLY_COUPON_ON_ORDER = operation<Order>('APPLY_COUPON_ON_ORDER');
export const APPLY_COUPON_ON_ORDER_FOR_CART = operation<Order | null>(
  'APPLY_COUPON_ON_ORDER',
  'APPLY_COUPON_ON_ORDER_FOR_CART_SUCCESS',
  'APPLY_COUPON_ON_ORDER_FAILED',
);
export const GET_RESERVATIONS_FOR_ORDER = operation<ValueCardReservation[]>('GET_RESERVATIONS_FOR_ORDER');
export const RESERVE_VALUE_CARD_FOR_ORDER = operation<ReservedOrder>('RESERVE_VALUE_CARD_FOR_ORDER');
export const REMOVE_RESERVATION_FOR_ORDER = operation<ReservedOrder>('REMOVE_RESERVATION_FOR_ORDER');
export const SEARCH_VALUE_CARD = operation<FoundValueCard>('SEARCH_VALUE_CARD');
export const resetReservationForOrder = createAction('RESET_RESERVATION_FOR_ORDER');
export const clearOrdersErrorMessages = createAction('CLEAR_ORDERS_ERRORS');

export const ADD_EVENTS_PARTICIPANTS_TO_ORDER = operation<EventParticipantTerms[]>('ADD_EVENTS_PARTICIPANTS_TO_ORDER');
export const clearEventsParticipantsConditions = createAction('CLEAR_EVENTS_PARTICIPANTS_CONDITIONS');
export const UPDATE_EVENT_ITEM_ON_ORDER = operation<Order | null>('UPDATE_EVENT_ITEM_ON_ORDER');

export const CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER = operation<Order>('CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER');
export const resetCreatedOrder = createAction('RESET_SUBSCRIPTIONS_ORDER');
export const resetSubscriptionsOrderUpdateStatus = createAction('RESET_SUBSCRIPTIONS_ORDER_UPDATE_STATUS');
export const GET_ORDER = operation<Order>('GET_ORDER');
export const clearOrderForSubscription = createAction('CLEAR_ORDER_FOR_SUBSCRIPTION');
export const UPDATE_ORDER = operation<Order>('UPDATE_ORDER');

/** The result is null if the member has no order. */
export const GET_ORDER_DETAILS = operation<Order | null>('GET_ORDER_DETAILS');
export const DELETE_ORDER = operation('DELETE_ORDER');
/** The result is the URL of the document that the member has to sign, or null if there is none. */
export const GET_SIGNATURE_CASES_URL_FOR_RECEIPT = operation<string | null>('GET_SIGNATURE_CASES_URL_FOR_RECEIPT');
export const clearSignatureCaseInfoForReceipt = createAction('CLEAR_SIGNATURE_CASE_INFO_IN_RECEIPT');
export const GET_ORDER_CONFIRMATION_MESSAGE = operation<InstallationMessage | null>('GET_ORDER_CONFIRMATION_MESSAGE');
