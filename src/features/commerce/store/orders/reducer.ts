/*
 * Holds the `orders` state: the cart, the order of a sign-up, orders loaded for a receipt, and the
 * progress and errors of the requests about them. Operations report through `started`, `succeeded`
 * and `failed` actions. `addOperation` connects an operation to the state fields named in its
 * options, and the handlers before it add effects beyond that mapping, such as checking that an
 * order is still the cart. One action can be handled in both places, so look for it in the cases,
 * the matchers and the `addOperation` calls before changing how its payload is stored.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { InstallationMessage, Order, ValueCardReservation } from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions, FieldError } from '@/foundation/util/errors';
import * as actions from './actions';

/**
 * Spread into the initial state and again when `clarNoShowFeeOrderDetails` is dispatched, so a
 * field added here is also reset by that action.
 */
const initialNoShowFee = {
  noShowFeeOrderDetails: null as Order | null,
  createNoShowFeeOrderSucess: false,
  createNoShowFeeOrderFailed: false,
};
const noItemAdded = { isValueCardAdded: false, isGroupActivityAdded: false, isEventAdded: false };

/**
 * Many loading flags start as null, which means that nothing has been requested yet, whereas a
 * finished request leaves false. The field names are passed to `addOperation` as strings, so a
 * renamed field has to be renamed there, too.
 */
export const ordersInitialState = {
  /** The cart: a preliminary order on the server. */
  cartDetails: null as Order | null,
  isCartDetailsLoading: null as boolean | null,
  cartDetailsError: null as string | null,
  cartDetailsErrorOptions: {} as ErrorOptions,
  /** Not read by any screen: the current cart is `cartDetails`. This is a copy from when a class was last added to the
   * cart, or the cart's reserved value cards last changed. */
  orderForCart: null as Order | null,
  /** True while an event, a service or a value card is being added to the cart. */
  isCreatedOrderForCartLoading: false,
  /** True while a class is being added to the cart. */
  isItemAddingToCart: false,
  ...noItemAdded,
  ...initialNoShowFee,

  isApplyCouponLoading: null as boolean | null,
  isSuccessApplyCoupon: false,
  applyCouponError: null as string | null,
  applyCouponErrorOptions: {} as ErrorOptions,
  applyCouponFieldErrors: [] as FieldError[],
  isReservationsForOrderLoading: null as boolean | null,
  /** The value cards reserved for the order whose reservations were loaded most recently. */
  reservationsForOrder: [] as ValueCardReservation[],
  reservationsForOrderError: null as string | null,
  reservationsForOrderErrorOptions: {} as ErrorOptions,
  isReserveValueCardLoading: null as boolean | null,
  isSuccessReserveValueCard: false,
  reserveValueCardError: null as string | null,
  reserveValueCardErrorOptions: {} as ErrorOptions,
  isSearchValueCardLoading: null as boolean | null,
  /** The reservations of value cards that the member found by typing their numbers. */
  valueCardSearchResults: [] as ValueCardReservation[],
  searchValueCardError: null as string | null,
  searchValueCardErrorOptions: {} as ErrorOptions,
  searchValueCardFieldErrors: [] as FieldError[],
  isRemoveReservationLoading: null as boolean | null,
  removeReservationError: null as string | null,
  removeReservationErrorOptions: {} as ErrorOptions,
  removeReservationFieldErrors: [] as FieldError[],

  /** What the participants have to agree to, not what they have agreed to. */
  eventsParticipantsConsents: [] as actions.EventParticipantTerms[],
  eventsParticipantsConsentsLoading: false as boolean | null,

  /** The order of a sign-up, as last created or updated. `isCreatedOrderLoading` and `createdOrderError` are also used
   * when an item is added to the cart. */
  createdOrder: null as Order | null,
  isCreatedOrderLoading: null as boolean | null,
  createdOrderError: null as string | null,
  createdOrderErrorOptions: {} as ErrorOptions,
  orderUpdateStatus: 'initial' as 'initial' | 'success' | 'error',
  /** The order of a sign-up, as loaded for the last step, where it is paid. */
  order: null as Order | null,
  isOrderLoading: null as boolean | null,
  orderError: null as string | null,
  orderErrorOptions: {} as ErrorOptions,
  isUpdateOrderLoading: null as boolean | null,
  orderUpdateError: null as string | null,
  orderUpdateErrorOptions: {} as ErrorOptions,

  /** An order that was loaded to check its payment or to show its receipt. */
  orderDetails: null as Order | null,
  isOrderDetailsLoading: null as boolean | null,
  orderDetailsError: null as string | null,
  orderDetailsErrorOptions: {} as ErrorOptions,
  orderDeleted: false,
  loadingSignatureCasesForReceipt: null as boolean | null,
  signatureCaseUrlForReceipt: null as string | null,
  orderConfirmationMessage: null as InstallationMessage | null,
};

/** Ignores an order that is no longer the cart, because a late response must not bring back a closed cart. */
const updateCart = (state: typeof ordersInitialState, order: Order | null) => {
  // Without a cart, `state.cartDetails?.id` is undefined and no order matches, so this can update
  // the cart but not create one. For example, while the cart is 12, a response about 12 replaces
  // it and one about 11 is dropped. A null order leaves the cart as it is.
  if (order && order.id === state.cartDetails?.id) state.cartDetails = order;
};

/**
 * Redux Toolkit requires the `addCase` calls to come before the first `addMatcher`, and allows one
 * case per action type. A further reaction to the same action therefore goes into a matcher. For
 * one action, the case runs first, then the matching matchers in the order they were added.
 */
export const ordersReducer = createReducer(ordersInitialState, (builder) => {
  builder
    .addCase(actions.VALIDATE_CART_ORDER.succeeded, (state, { meta: orderId }) => {
      // The cart may have been replaced while the order was being validated: if 12 was validated
      // but the cart is now 14, the cart stays.
      if (state.cartDetails?.id === orderId) state.cartDetails = null;
    })
    .addCase(actions.resetCart, (state) => {
      state.cartDetails = null;
    })
    .addCase(actions.CREATE_A_NEW_ORDER_FOR_CART.started, (state) => {
      Object.assign(state, noItemAdded, { isCreatedOrderForCartLoading: true });
    })
    .addCase(actions.CREATE_A_NEW_ORDER_FOR_CART.succeeded, (state) => {
      state.isCreatedOrderForCartLoading = false;
      state.isGroupActivityAdded = true; // despite the name, true after other items, too
    })
    .addCase(actions.CREATE_A_NEW_ORDER_FOR_CART.failed, (state) => {
      Object.assign(state, noItemAdded, { isCreatedOrderForCartLoading: false });
    })
    .addCase(actions.VALUE_CARD_ADD_SUCCESS, (state) => {
      state.isValueCardAdded = true;
    })
    .addCase(actions.EVENT_ADD_SUCCESS, (state) => {
      state.isEventAdded = true;
    })
    .addCase(actions.CREATE_NEW_ORDER_WITH_GROUP_ACTIVITY.succeeded, (state, { payload }) => {
      // Stored without `updateCart`, which would drop an order with a new id, as when there was no
      // cart yet. `addOperation` below puts the same payload into `orderForCart`.
      state.cartDetails = payload;
      state.isGroupActivityAdded = true;
    })
    .addCase(actions.clearCreateOrderErrors, (state) => {
      // Three operations share these fields: the two that add an item to the cart, and the one
      // that creates or updates the order of a sign-up. This clears the error of whichever failed
      // last.
      state.createdOrderError = null;
      state.createdOrderErrorOptions = {};
    })
    .addCase(actions.REMOVE_EVENT_ITEM_FROM_ORDER.started, (state) => {
      // Turned off when the removal starts, so a failed removal doesn't turn it on again. For a
      // class, the flag waits for success.
      state.isEventAdded = false;
    })
    .addCase(actions.REMOVE_GROUP_ACTIVITY_ITEM_FROM_ORDER.succeeded, (state) => {
      state.orderForCart = null;
      state.isGroupActivityAdded = false;
    })
    .addCase(actions.clarNoShowFeeOrderDetails, (state) => ({ ...state, ...initialNoShowFee }))
    .addCase(actions.CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE.succeeded, (state, { payload }) => {
      state.noShowFeeOrderDetails = payload;
      state.createNoShowFeeOrderSucess = true;
    })
    .addCase(actions.CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE.failed, (state) => {
      state.createNoShowFeeOrderFailed = true;
    })
    .addCase(actions.SEARCH_VALUE_CARD.succeeded, (state, { payload }) => {
      // The search results grow by one with each successful search, whereas the reservations are
      // replaced by the full list of the order.
      state.valueCardSearchResults.push(payload.reservation);
      state.reservationsForOrder = payload.reservations;
    })
    .addCase(actions.resetReservationForOrder, (state) => {
      state.valueCardSearchResults = [];
    })
    .addCase(actions.clearOrdersErrorMessages, (state) => ({
      ...state,
      isSuccessApplyCoupon: false,
      isSuccessReserveValueCard: false,
      orderError: null,
      orderErrorOptions: {},
      applyCouponError: null,
      applyCouponErrorOptions: {},
      reserveValueCardError: null,
      reserveValueCardErrorOptions: {},
      searchValueCardError: null,
      searchValueCardErrorOptions: {},
      removeReservationError: null,
      removeReservationErrorOptions: {},
    }))
    .addCase(actions.ADD_EVENTS_PARTICIPANTS_TO_ORDER.started, (state) => {
      // Terms of an earlier selection must not be shown for the new one. If a request fails, the
      // list stays empty.
      state.eventsParticipantsConsents = [];
    })
    .addCase(actions.clearEventsParticipantsConditions, (state) => {
      state.eventsParticipantsConsents = [];
      state.eventsParticipantsConsentsLoading = null;
    })
    .addCase(actions.CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER.succeeded, (state) => {
      state.orderUpdateStatus = 'success';
    })
    .addCase(actions.CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER.failed, (state) => {
      state.orderUpdateStatus = 'error';
    })
    .addCase(actions.resetCreatedOrder, (state) => {
      state.createdOrder = null;
    })
    .addCase(actions.clearOrderForSubscription, (state) => {
      state.isOrderLoading = null;
      // If an order was stored, this also stops a running `refreshSignUpOrder` from bringing it
      // back, because the stored order is no longer the one it remembered.
      state.order = null;
      state.orderError = null;
      state.orderErrorOptions = {};
    })
    .addCase(actions.DELETE_ORDER.succeeded, (state) => {
      state.orderDeleted = true;
    })
    .addCase(actions.clearSignatureCaseInfoForReceipt, (state) => {
      state.loadingSignatureCasesForReceipt = null;
      state.signatureCaseUrlForReceipt = null;
    })
    .addMatcher(
      isAnyOf(
        actions.REMOVE_VALUECARD_FROM_ORDER.succeeded,
        actions.REMOVE_SERVICE_ITEM_FROM_ORDER.succeeded,
        actions.REMOVE_EVENT_ITEM_FROM_ORDER.succeeded,
        actions.REMOVE_GROUP_ACTIVITY_ITEM_FROM_ORDER.succeeded,
        actions.APPLY_COUPON_ON_ORDER_FOR_CART.succeeded,
        actions.UPDATE_EVENT_ITEM_ON_ORDER.succeeded,
      ),
      (state, { payload }) => updateCart(state, payload),
    )
    .addMatcher(isAnyOf(actions.REMOVE_VALUECARD_FROM_ORDER.started, actions.resetValueCardModals), (state) => {
      state.isValueCardAdded = false;
    })
    .addMatcher(
      isAnyOf(actions.APPLY_COUPON_ON_ORDER.succeeded, actions.APPLY_COUPON_ON_ORDER_FOR_CART.succeeded),
      (state) => {
        state.isSuccessApplyCoupon = true;
      },
    )
    .addMatcher(
      isAnyOf(actions.RESERVE_VALUE_CARD_FOR_ORDER.succeeded, actions.REMOVE_RESERVATION_FOR_ORDER.succeeded),
      (state, { payload: { reservations, order, isSubscriptionFlow } }) => {
        state.reservationsForOrder = reservations;
        // The order of a sign-up is replaced without comparing ids. Otherwise the copy in
        // `orderForCart` is stored in any case, but `cartDetails` changes only if the order is
        // still the cart: if cart 12 has been closed meanwhile, a late response about 12 changes
        // the copy alone.
        if (isSubscriptionFlow) {
          state.order = order;
        } else {
          state.orderForCart = order;
          updateCart(state, order);
        }
      },
    )
    .addMatcher(
      isAnyOf(actions.RESERVE_VALUE_CARD_FOR_ORDER.succeeded, actions.SEARCH_VALUE_CARD.succeeded),
      (state) => {
        // Searching also reserves the card, so it shares the success flag.
        state.isSuccessReserveValueCard = true;
      },
    )
    .addMatcher(
      isAnyOf(
        actions.RESERVE_VALUE_CARD_FOR_ORDER.started,
        actions.RESERVE_VALUE_CARD_FOR_ORDER.failed,
        actions.SEARCH_VALUE_CARD.started,
        actions.SEARCH_VALUE_CARD.failed,
      ),
      (state) => {
        state.isSuccessReserveValueCard = false;
      },
    )
    .addMatcher(
      isAnyOf(actions.CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER.started, actions.resetSubscriptionsOrderUpdateStatus),
      (state) => {
        // Going back to 'initial' makes two successes in a row visible as separate changes of the
        // status.
        state.orderUpdateStatus = 'initial';
      },
    );

  addOperation(builder, actions.LOAD_ORDER_FOR_SHOPPING_CART, { result: 'cartDetails' });
  addOperation(builder, actions.GET_CART_DETAILS, { loading: 'isCartDetailsLoading', result: 'cartDetails' });
  addOperation(builder, actions.CREATE_A_NEW_ORDER_FOR_CART, {
    loading: 'isCreatedOrderLoading',
    result: 'cartDetails',
    error: 'createdOrderError',
    errorOptions: 'createdOrderErrorOptions',
  });
  addOperation(builder, actions.CREATE_NEW_ORDER_WITH_GROUP_ACTIVITY, {
    resetTo: { isGroupActivityAdded: false, orderForCart: null },
    loading: 'isItemAddingToCart',
    result: 'orderForCart',
    error: 'createdOrderError',
    errorOptions: 'createdOrderErrorOptions',
  });
  for (const removal of [
    actions.REMOVE_SERVICE_ITEM_FROM_ORDER,
    actions.REMOVE_EVENT_ITEM_FROM_ORDER,
    actions.REMOVE_GROUP_ACTIVITY_ITEM_FROM_ORDER,
  ]) {
    // Names no `result`, which would store the order without comparing ids. The payloads reach the
    // cart through the matcher that calls `updateCart`.
    addOperation(builder, removal, {
      loading: 'isCartDetailsLoading',
      error: 'cartDetailsError',
      errorOptions: 'cartDetailsErrorOptions',
    });
  }
  // `as const` keeps the field names as literal types. Without it they would widen to string and
  // no longer be known as names of state fields.
  const couponFields = {
    loading: 'isApplyCouponLoading',
    error: 'applyCouponError',
    errorOptions: 'applyCouponErrorOptions',
    fieldErrors: 'applyCouponFieldErrors',
  } as const;
  addOperation(builder, actions.APPLY_COUPON_ON_ORDER, {
    resetTo: { isSuccessApplyCoupon: false },
    ...couponFields,
    result: 'order',
  });
  // Unlike the variant for a sign-up, this names no `result`, because the matcher that calls
  // `updateCart` stores the cart.
  addOperation(builder, actions.APPLY_COUPON_ON_ORDER_FOR_CART, couponFields);
  // `changeReservations` also starts this in the background after a change, so an error of that
  // reload lands in these fields, not in those of the change that caused it.
  addOperation(builder, actions.GET_RESERVATIONS_FOR_ORDER, {
    loading: 'isReservationsForOrderLoading',
    result: 'reservationsForOrder',
    error: 'reservationsForOrderError',
    errorOptions: 'reservationsForOrderErrorOptions',
  });
  addOperation(builder, actions.RESERVE_VALUE_CARD_FOR_ORDER, {
    loading: 'isReserveValueCardLoading',
    error: 'reserveValueCardError',
    errorOptions: 'reserveValueCardErrorOptions',
  });
  // `result` is left out because the payload has two parts, one of which is appended to a list.
  // The case above stores both.
  addOperation(builder, actions.SEARCH_VALUE_CARD, {
    loading: 'isSearchValueCardLoading',
    error: 'searchValueCardError',
    errorOptions: 'searchValueCardErrorOptions',
    fieldErrors: 'searchValueCardFieldErrors',
  });
  addOperation(builder, actions.REMOVE_RESERVATION_FOR_ORDER, {
    loading: 'isRemoveReservationLoading',
    error: 'removeReservationError',
    errorOptions: 'removeReservationErrorOptions',
    fieldErrors: 'removeReservationFieldErrors',
  });
  // No error field is named here. The caller gets the error from the outcome of the dispatch.
  addOperation(builder, actions.ADD_EVENTS_PARTICIPANTS_TO_ORDER, {
    loading: 'eventsParticipantsConsentsLoading',
    result: 'eventsParticipantsConsents',
  });
  addOperation(builder, actions.CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER, {
    loading: 'isCreatedOrderLoading',
    result: 'createdOrder',
    error: 'createdOrderError',
    errorOptions: 'createdOrderErrorOptions',
  });
  addOperation(builder, actions.GET_ORDER, {
    loading: 'isOrderLoading',
    result: 'order',
    error: 'orderError',
    errorOptions: 'orderErrorOptions',
  });
  addOperation(builder, actions.UPDATE_ORDER, {
    loading: 'isUpdateOrderLoading',
    result: 'order',
    error: 'orderUpdateError',
    errorOptions: 'orderUpdateErrorOptions',
  });
  // `getOrderDetails`, `getCreatedOrder` and `refreshSignUpOrder` all use this action, so
  // refreshing the order of a sign-up also replaces `orderDetails`.
  addOperation(builder, actions.GET_ORDER_DETAILS, {
    loading: 'isOrderDetailsLoading',
    result: 'orderDetails',
    error: 'orderDetailsError',
    errorOptions: 'orderDetailsErrorOptions',
  });
  // Null can mean that nothing has been loaded or that the order has no document to sign, so the
  // loading flag is needed to tell them apart.
  addOperation(builder, actions.GET_SIGNATURE_CASES_URL_FOR_RECEIPT, {
    resetTo: { signatureCaseUrlForReceipt: null },
    loading: 'loadingSignatureCasesForReceipt',
    result: 'signatureCaseUrlForReceipt',
  });
  addOperation(builder, actions.GET_ORDER_CONFIRMATION_MESSAGE, {
    resetTo: { orderConfirmationMessage: null },
    result: 'orderConfirmationMessage',
  });
});
