import { OrdersService } from '@/foundation/api/OrdersService';
import { orFindMade, orReadAgain } from '@/foundation/api/orReadAgain';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import { CustomerTypes } from '@/foundation/config/enums';
import type { EventParticipant, Instant, Order } from '@/foundation/models/records';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { type Outcome, watchSession } from '@/foundation/store/operation';
import type { AppThunk, RootState } from '@/foundation/store/types';
import { type ErrorOptions, getErrorMessage } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import * as actions from './actions';

type OptionalId = number | null | undefined;
/** Who gets a value card, from whom, and what it is worth when the buyer may choose. */
export type ValueCardDetails = {
  receiverDetails?: { name: string; target: string };
  senderDetails?: { name: string; greeting: string };
  amount?: number;
  extraMessage?: string;
};
/** Told to who waits for an event to go into the cart. */
export type AddError = { type: 'error'; createdOrderError: string; createdOrderErrorOption: ErrorOptions };

const isOpenCart = (order: Order) => {
  const cart = new VyrOrder(order);
  return cart.isPreliminary() && !cart.isItemsForCartEmpty();
};

/** For a change that may or may not have been made. Gives the order as it is. */
export const readCartAgain =
  (orderId: number): AppThunk<Promise<Order | null>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const order = await OrdersService.getOrder(orderId).catch(() => null);
    if (!order?.preliminary || !isSameSession()) return null;
    if (isOpenCart(order) || getState().orders.cartDetails?.id === orderId) {
      dispatch(actions.GET_CART_DETAILS.succeeded(order));
    }
    return order;
  };

const countItems = (order: Order) => new VyrOrder(order).getItemCountForCart();

/** The cart that is there, else a new one: an emptied or finished cart is left behind. */
const resolveCartOrder = async (
  getState: () => RootState,
  businessUnit: number,
  customer: OptionalId,
  customerType: OptionalId,
) => {
  const { cartDetails } = getState().orders;
  if (cartDetails) {
    const held = await OrdersService.getOrder(cartDetails.id);
    if (isOpenCart(held)) return held;
  }
  const created = await OrdersService.createANewOrder(
    businessUnit,
    customer || undefined,
    customerType || CustomerTypes.REGULAR,
  );
  await vyrOrderDataManager.setOrderId(created.id);
  return created;
};

const addToCart =
  (
    businessUnit: number,
    customer: OptionalId,
    customerType: OptionalId,
    addItem: (orderId: number) => Promise<Order>,
  ): AppThunk<Promise<Order>> =>
  async (dispatch, getState) => {
    const held = await resolveCartOrder(getState, businessUnit, customer, customerType);
    return orFindMade(addItem(held.id), async () => {
      const order = await dispatch(readCartAgain(held.id));
      return order && countItems(order) > countItems(held) ? order : null;
    });
  };

let lastAddition: Promise<unknown> = Promise.resolve();

/** Additions wait for each other: two that find no cart would make one each, and the first would be lost. */
const addInTurn =
  (
    operation: typeof actions.CREATE_A_NEW_ORDER_FOR_CART,
    add: AppThunk<Promise<Order>>,
  ): AppThunk<Promise<Outcome<Order>>> =>
  (dispatch) => {
    const earlier = lastAddition;
    const addition = dispatch(
      operation.run(async () => {
        await earlier;
        return dispatch(add);
      }),
    );
    lastAddition = addition;
    return addition;
  };

export const createANewOrderWithGroupActivityForCart = (businessUnit: number, groupActivityId: number) =>
  addInTurn(actions.CREATE_NEW_ORDER_WITH_GROUP_ACTIVITY, async (dispatch, getState) => {
    const profile = getState().customer.customerProfile;
    return dispatch(
      addToCart(businessUnit, profile?.id, profile?.customerType?.id, (orderId) =>
        OrdersService.addGroupActivityItem(orderId, groupActivityId),
      ),
    );
  });

const addAndTell =
  (
    added: typeof actions.VALUE_CARD_ADD_SUCCESS | typeof actions.EVENT_ADD_SUCCESS,
    add: AppThunk<Promise<Order>>,
  ): AppThunk<Promise<Outcome<Order>>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const outcome = await dispatch(addInTurn(actions.CREATE_A_NEW_ORDER_FOR_CART, add));
    if (outcome.result && isSameSession()) dispatch(added(outcome.result));
    return outcome;
  };

export const createANewOrderWithValueCardsForCart = (
  businessUnit: number,
  valueCardProduct: number,
  customer: OptionalId,
  customerType: OptionalId,
  { receiverDetails, senderDetails, amount, extraMessage }: ValueCardDetails,
) =>
  addAndTell(
    actions.VALUE_CARD_ADD_SUCCESS,
    addToCart(businessUnit, customer, customerType, (orderId) =>
      OrdersService.addValueCardToOrder(
        orderId,
        valueCardProduct,
        receiverDetails,
        senderDetails,
        amount,
        extraMessage,
      ),
    ),
  );

export const createANewOrderWithServicesForCart = (
  customer: OptionalId,
  customerType: OptionalId,
  businessUnit: number,
  serviceProduct: number,
  start: Instant,
  resource?: number,
  quantity?: number,
) =>
  addAndTell(
    actions.VALUE_CARD_ADD_SUCCESS,
    addToCart(businessUnit, customer, customerType, (orderId) =>
      OrdersService.addServiceItemToOrder(orderId, serviceProduct, start, resource, quantity),
    ),
  );

export const createANewOrderWidthEventForCart =
  (
    customer: OptionalId,
    customerType: OptionalId,
    businessUnit: number,
    participants: EventParticipant[],
    eventId: number,
  ): AppThunk<Promise<Order | AddError>> =>
  async (dispatch) => {
    const { result, error } = await dispatch(
      addAndTell(
        actions.EVENT_ADD_SUCCESS,
        addToCart(businessUnit, customer, customerType, (orderId) =>
          OrdersService.addEventToOrder(orderId, eventId, participants),
        ),
      ),
    );
    return error ? { type: 'error', createdOrderError: error.code, createdOrderErrorOption: error.options } : result;
  };

const removeItem = (
  removal: typeof actions.REMOVE_SERVICE_ITEM_FROM_ORDER,
  orderId: number,
  remove: () => Promise<unknown>,
) =>
  removal.run((dispatch) => {
    const removeAndRead = async () => {
      await remove();
      return OrdersService.getOrder(orderId);
    };
    return orReadAgain(removeAndRead(), () => dispatch(readCartAgain(orderId)));
  });

export const removeValueCardsFromOrder = (orderId: number, itemId: number) =>
  removeItem(actions.REMOVE_VALUECARD_FROM_ORDER, orderId, () =>
    OrdersService.deleteValueCardFromOrder(orderId, itemId),
  );

export const removeServiceItemFromOrder = (orderId: number, itemId: number) =>
  removeItem(actions.REMOVE_SERVICE_ITEM_FROM_ORDER, orderId, () =>
    OrdersService.deleteServiceItemFromOrder(orderId, itemId),
  );

export const removeEventItemFromOrder = (orderId: number, itemId: number) =>
  removeItem(actions.REMOVE_EVENT_ITEM_FROM_ORDER, orderId, () =>
    OrdersService.deleteEventItemFromOrder(orderId, itemId),
  );

export const removeGroupActivityItemFromOrder = (orderId: number, itemId: number) =>
  removeItem(actions.REMOVE_GROUP_ACTIVITY_ITEM_FROM_ORDER, orderId, () =>
    OrdersService.deleteGroupActivityItemFromOrder(orderId, itemId),
  );

/** The stored cart outlives a logout, so the next member may not be the one who filled it. */
const mayResume = (order: Order, customerId: number | null) =>
  isOpenCart(order) && (new VyrOrder(order).isAnonymous() || order.customer?.id === customerId);

const resumeCart = async (orderId: number, customerId: number | null) => {
  try {
    const order = await OrdersService.getOrder(orderId);
    if (mayResume(order, customerId)) {
      if (customerId && new VyrOrder(order).isAnonymous()) await OrdersService.updateOrderCustomer(orderId, customerId);
      return order;
    }
  } catch (error) {
    logProblem('The cart could not be resumed:', error);
  }
  await vyrOrderDataManager.clear();
  return null;
};

export const loadOrderForShoppingCart = () =>
  actions.LOAD_ORDER_FOR_SHOPPING_CART.run(async (_, getState) => {
    const { customerId } = getState().auth;
    const orderId = await vyrOrderDataManager.getOrderId();
    return orderId ? resumeCart(orderId, customerId) : null;
  });

/** A cart that has been paid or confirmed, perhaps elsewhere, is no cart any more. */
export const validateCartOrder =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.VALIDATE_CART_ORDER.started(orderId));
    try {
      const order = await OrdersService.getOrder(orderId);
      if (new VyrOrder(order).isPreliminary()) return;
      dispatch(actions.VALIDATE_CART_ORDER.succeeded(null, orderId));
      // By now the member may have filled another cart.
      if ((await vyrOrderDataManager.getOrderId()) === orderId) await vyrOrderDataManager.clear();
    } catch (error) {
      dispatch(actions.VALIDATE_CART_ORDER.failed(getErrorMessage(error), orderId));
    }
  };

/** Puts an order into the cart as it is now, also one that was just paid: the periodic check ends it. */
export const getCartDetails =
  (orderId: number): AppThunk<Promise<Outcome<Order>>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(actions.GET_CART_DETAILS.runLatest(() => OrdersService.getOrder(orderId)));
    const isInCart = outcome.result && outcome.result === getState().orders.cartDetails;
    if (isInCart) dispatch(actions.CREATE_A_NEW_ORDER_FOR_CART.succeeded(outcome.result));
    return outcome;
  };

/** The cart is on its way to being paid, and is not resumed unless the payment fails. */
export const removeOrderIdFromAsyncStorage = (): AppThunk<Promise<void>> => async () => {
  await vyrOrderDataManager.clear();
};

/** The fee that lets a suspended member book again has an order of its own, beside the cart. */
export const createANewOrderWithNoShowFeeProduct =
  (customer: number, businessUnit: number, releaseSuspensionProductId: number): AppThunk<Promise<Outcome<Order>>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      actions.CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE.runLatest(async () => {
        const { id } = await OrdersService.createANewOrder(businessUnit, customer);
        return OrdersService.addNoShowFeeProductToOrder(id, releaseSuspensionProductId);
      }),
    );
    if (outcome.error) logProblem(`The order of a no-show fee could not be made: ${outcome.error.code}`);
    return outcome;
  };
