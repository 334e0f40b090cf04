import { ApiError } from '@/foundation/api/ApiError';
import { isInconclusive, recoverLostResponse, reloadIfResponseLost } from '@/foundation/api/lostResponses';
import { OrdersService } from '@/foundation/api/OrdersService';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import { CustomerTypes } from '@/foundation/config/enums';
import type { EventParticipant, Instant, Order } from '@/foundation/models/records';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import {
  createSessionCheck,
  createSessionDispatch,
  createSessionGuard,
  type Outcome,
  type operation,
} from '@/foundation/store/operation';
import type { AppThunk, RootState } from '@/foundation/store/types';
import { CustomError, type ErrorOptions, getErrorMessage } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import { waitForMS } from '@/foundation/util/waitForMS';
import * as actions from './actions';
import { findOrder } from './findOrder';
import { keepLatestCartResponse } from './keepLatestCartResponse';
import { selectLoadingOrderForCart } from './selectors';

type OptionalId = number | null | undefined;
type Purchase = { businessUnit: number; customer: OptionalId; customerType: OptionalId };
type AddItem = (orderId: number) => Promise<Order>;
/** The recipient and the sender of a value card, and its value if the buyer can choose one. */
export type ValueCardDetails = {
  receiverDetails?: { name: string; target: string };
  senderDetails?: { name: string; greeting: string };
  amount?: number;
  extraMessage?: string;
};
/** Returned instead of the order when an event could not be added to the cart. */
export type AddError = { type: 'error'; createdOrderError: string; createdOrderErrorOption: ErrorOptions };

/** Returns whether the order is neither paid nor confirmed, and contains items that the cart page shows. */
const isOpenCart = (order: Order) => {
  const cart = new VyrOrder(order);
  return cart.isPreliminary() && !cart.isItemsForCartEmpty();
};

/** Loads an order and makes it the cart. The order is either the current cart, which is updated, or another unpaid
 * order with items in it. Returns null if the order can't be the cart, or if the request fails. */
export const getCartDetails =
  (orderId: number): AppThunk<Promise<Order | null>> =>
  async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const getCartId = () => getState().orders.cartDetails?.id;
    const cartIdBefore = getCartId();
    const { result } = await dispatch(
      actions.GET_CART_DETAILS.run(async () => {
        const order = await dispatch(keepLatestCartResponse(() => OrdersService.getOrder(orderId)));
        // The cart may have been paid or replaced while the order was loading. Then it must not come back.
        const hasCartIdChanged = getCartId() !== cartIdBefore;
        const canBeCart = order?.preliminary && (orderId === cartIdBefore || isOpenCart(order));
        if (hasCartIdChanged || !canBeCart) throw new Error('The order is not the current cart');
        return order;
      }),
    );
    if (!result) return null;
    // Sets `isGroupActivityAdded`, as after adding an item. Not dispatched while an item is being added, because the
    // action would end the item's loading state.
    const isAddingItem = selectLoadingOrderForCart(getState());
    if (!isAddingItem) dispatchIfSameSession(actions.CREATE_A_NEW_ORDER_FOR_CART.succeeded(result));
    return result;
  };

/** Changes the cart by sending a request. If the response is lost, reloads the cart, because the server may have made
 * the change all the same. */
export const changeCart =
  (
    orderId: number,
    sendChange: (throwIfSessionChanged: () => void) => Promise<Order>,
  ): AppThunk<Promise<Order | null>> =>
  (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    const reloadCart = async () => {
      // Waits for the change to dispatch its `failed` action. If that came after the reload had started, it would clear
      // the loading flag of the reload.
      await waitForMS(0);
      if (isSameSession()) await dispatch(getCartDetails(orderId));
    };
    const change = dispatch(keepLatestCartResponse(sendChange));
    return reloadIfResponseLost(change, reloadCart);
  };

const countItems = (order: Order) => new VyrOrder(order).getItemCountForCart();

/** Returns whether the cart whose id is stored on the phone can be restored for this member. The id stays there after a
 * logout, so the cart might belong to another member. A guest's cart has no owner yet, so it goes to the first member
 * who logs in. */
const canResumeCart = (order: Order, customerId: number) =>
  isOpenCart(order) && (new VyrOrder(order).isAnonymous() || order.customer?.id === customerId);

/** The sessions in which the latest request for the stored cart got no usable response. If the next request times out,
 * `tryToResumeCart` gives the cart up. */
const sessionsWithoutCartResponse = new WeakSet<object>();

/** Fetches the cart whose id is stored on the phone, and assigns a guest's cart to the member.
 *
 * Returns null if nobody is logged in, or if there is no cart. If the cart can't be restored, for example because it
 * has been paid, returns null and deletes the id. Throws if the server fails or doesn't respond, because the cart may
 * still exist. */
const resumeCart = async (getState: () => RootState) => {
  const isSameSession = createSessionCheck(getState);
  const { auth, session, orders } = getState();
  const { customerId } = auth;
  if (!customerId) return null;
  // If the phone was too full to store the id of a guest's cart, the cart is still in the store after the login.
  const orderId = (await vyrOrderDataManager.getOrderId()) ?? orders.cartDetails?.id;
  if (!orderId) return null;
  try {
    const order = await OrdersService.getOrder(orderId);
    sessionsWithoutCartResponse.delete(session);
    if (isSameSession() && canResumeCart(order, customerId)) {
      if (new VyrOrder(order).isAnonymous()) await OrdersService.updateOrderCustomer(orderId, customerId);
      return order;
    }
  } catch (error) {
    if (isInconclusive(error)) {
      sessionsWithoutCartResponse.add(session); // `tryToResumeCart` gives the cart up after another timeout
      throw error;
    }
    logProblem('The cart could not be resumed:', error);
  }
  // The cart can't be restored, so its id is deleted. After a logout, the id is kept, because the server then refuses
  // even the member's own cart.
  if (isSameSession()) await vyrOrderDataManager.clear();
  return null;
};

/** Like `resumeCart`, but gives up on a stored cart that the server can't deliver, and returns null so that the member
 * can start a new one. Gives up after one server error, or after a timeout if the previous attempt (usually the one at
 * the start of the app) failed as well. */
const tryToResumeCart = async (getState: () => RootState) => {
  const hadNoResponse = sessionsWithoutCartResponse.has(getState().session);
  try {
    return await resumeCart(getState);
  } catch (error) {
    if (error instanceof ApiError && (error.response || (error.hasTimedOut && hadNoResponse))) return null;
    throw error;
  }
};

/** Returns the current cart or the one that is stored on the phone. If there is none, or if it is empty or paid,
 * creates a new cart. */
const resolveCartOrder = async (getState: () => RootState, { businessUnit, customer, customerType }: Purchase) => {
  const throwIfSessionChanged = createSessionGuard(getState);
  const { cartDetails } = getState().orders;
  const currentOrder = await (cartDetails ? findOrder(cartDetails.id) : tryToResumeCart(getState));
  throwIfSessionChanged();
  if (currentOrder && isOpenCart(currentOrder)) return currentOrder;
  const newCart = await OrdersService.createANewOrder(
    businessUnit,
    customer || undefined,
    customerType || CustomerTypes.REGULAR,
  );
  // After a switch to another club, the id must not be stored, because there it would belong to somebody else's order.
  throwIfSessionChanged();
  await vyrOrderDataManager.setOrderId(newCart.id).catch((error: unknown) => {
    logProblem("The cart's id could not be stored:", error);
    return vyrOrderDataManager.clear(); // so that the previous cart doesn't come back at the next start
  });
  return newCart;
};

/** Returns false for a new cart, because it is still empty, and if the server has left out the cart's facility. */
const hasItemsOfOtherFacility = (cart: Order, facilityId: number) =>
  isOpenCart(cart) && Boolean(cart.businessUnit.id) && cart.businessUnit.id !== facilityId;

/** Adds an item to the cart, or to a new one if there is none. `hadCart` is false if the member saw no cart when they
 * chose the item. */
const addToCart =
  (hadCart: boolean, purchase: Purchase, addItem: AddItem): AppThunk<Promise<Order>> =>
  async (dispatch, getState) => {
    const cart = await resolveCartOrder(getState, purchase);
    // All items of a cart must belong to one facility. The screens make sure of that, except for a cart that has only
    // just been restored from the phone.
    if (!hadCart && hasItemsOfOtherFacility(cart, purchase.businessUnit)) {
      // Lets the member see the cart that is in the way.
      if (!getState().orders.cartDetails) dispatch(actions.GET_CART_DETAILS.succeeded(cart));
      throw new CustomError('CUSTOM_CART_OF_OTHER_FACILITY');
    }
    /** Called if the response is lost. Reloads the cart, and returns it if it contains more items than before. */
    const findCartWithNewItem = async () => {
      const reloadedCart = await dispatch(getCartDetails(cart.id));
      return reloadedCart && countItems(reloadedCart) > countItems(cart) ? reloadedCart : null;
    };
    const addition = dispatch(keepLatestCartResponse(() => addItem(cart.id)));
    const order = await recoverLostResponse(addition, findCartWithNewItem);
    if (order?.id !== cart.id) throw new Error('The cart was closed while an item was being added');
    return order;
  };

/** The latest queued operation of each session. A new login doesn't wait for the previous member's operations. */
const latestCartOperations = new WeakMap<object, Promise<unknown>>();

/** Queues an operation that might create or restore a cart. If two of them ran at the same time, each could create a
 * cart, and the first cart would be lost. `hadCart` says whether there was a cart when the operation was queued. */
const queueCartOperation =
  <Result>(
    { run }: Pick<ReturnType<typeof operation<Result>>, 'run'>,
    work: (hadCart: boolean) => AppThunk<Promise<Result>>,
  ): AppThunk<Promise<Outcome<Awaited<Result>>>> =>
  (dispatch, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const { session, orders } = getState();
    const hadCart = orders.cartDetails !== null;
    const previousOperation = latestCartOperations.get(session);
    const queuedOperation = dispatch(
      run(async () => {
        await previousOperation; // never rejects, because `run` returns errors instead of throwing them
        throwIfSessionChanged();
        return dispatch(work(hadCart));
      }),
    );
    latestCartOperations.set(session, queuedOperation);
    return queuedOperation;
  };

/** Adds a class to the cart. Despite the name, creates an order only if there is no open cart. */
export const createANewOrderWithGroupActivityForCart = (businessUnit: number, groupActivityId: number) =>
  queueCartOperation(actions.CREATE_NEW_ORDER_WITH_GROUP_ACTIVITY, (hadCart) => (dispatch, getState) => {
    const profile = getState().customer.customerProfile;
    const purchase = { businessUnit, customer: profile?.id, customerType: profile?.customerType?.id };
    return dispatch(
      addToCart(hadCart, purchase, (orderId) => OrdersService.addGroupActivityItem(orderId, groupActivityId)),
    );
  });

/** Adds an item to the cart after the operations that are already in the queue. If that succeeds, also dispatches
 * `successAction`, which sets the flag `isValueCardAdded` or `isEventAdded`. */
const queueAddToCart =
  (
    successAction: typeof actions.VALUE_CARD_ADD_SUCCESS | typeof actions.EVENT_ADD_SUCCESS,
    purchase: Purchase,
    addItem: AddItem,
  ): AppThunk<Promise<Outcome<Order>>> =>
  async (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    const outcome = await dispatch(
      queueCartOperation(actions.CREATE_A_NEW_ORDER_FOR_CART, (hadCart) => addToCart(hadCart, purchase, addItem)),
    );
    if (outcome.result && isSameSession()) dispatch(successAction(outcome.result));
    return outcome;
  };

/** Adds a value card to the cart. Despite the name, creates an order only if there is no open cart. */
export const createANewOrderWithValueCardsForCart = (
  businessUnit: number,
  valueCardProduct: number,
  customer: OptionalId,
  customerType: OptionalId,
  { receiverDetails, senderDetails, amount, extraMessage }: ValueCardDetails,
) =>
  queueAddToCart(actions.VALUE_CARD_ADD_SUCCESS, { businessUnit, customer, customerType }, (orderId) =>
    OrdersService.addValueCardToOrder(orderId, valueCardProduct, receiverDetails, senderDetails, amount, extraMessage),
  );

/** Adds a service to the cart. Despite the name, creates an order only if there is no open cart. The success action is
 * the same as for a value card. */
export const createANewOrderWithServicesForCart = (
  customer: OptionalId,
  customerType: OptionalId,
  businessUnit: number,
  serviceProduct: number,
  start: Instant,
  resource?: number,
  quantity?: number,
) =>
  queueAddToCart(actions.VALUE_CARD_ADD_SUCCESS, { businessUnit, customer, customerType }, (orderId) =>
    OrdersService.addServiceItemToOrder(orderId, serviceProduct, start, resource, quantity),
  );

/** Adds an event to the cart. Despite the name, creates an order only if there is no open cart. Unlike the functions
 * for other items, returns the cart or an `AddError` instead of an `Outcome`. */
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
      queueAddToCart(actions.EVENT_ADD_SUCCESS, { businessUnit, customer, customerType }, (orderId) =>
        OrdersService.addEventToOrder(orderId, eventId, participants),
      ),
    );
    return error ? { type: 'error', createdOrderError: error.code, createdOrderErrorOption: error.options } : result;
  };

/** Removes an item from the cart. Then fetches the cart, because the response to a removal may be empty. */
const removeItem = (
  removeOperation: typeof actions.REMOVE_SERVICE_ITEM_FROM_ORDER,
  orderId: number,
  sendRemoval: () => Promise<unknown>,
) =>
  removeOperation.run(
    changeCart(orderId, async (throwIfSessionChanged) => {
      await sendRemoval();
      throwIfSessionChanged();
      return OrdersService.getOrder(orderId);
    }),
  );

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

/** Restores the cart that is stored on the phone, if the member has one. */
export const loadOrderForShoppingCart = () =>
  queueCartOperation(
    actions.LOAD_ORDER_FOR_SHOPPING_CART,
    () => (dispatch, getState) => dispatch(keepLatestCartResponse(() => resumeCart(getState))),
  );

/** Deletes the cart id that is stored on the phone. If `orderId` is given, deletes only that id, because the member may
 * have started a new cart meanwhile. */
export const removeOrderIdFromAsyncStorage =
  (orderId?: number): AppThunk<Promise<void>> =>
  async () => {
    if (!orderId || (await vyrOrderDataManager.getOrderId()) === orderId) await vyrOrderDataManager.clear();
  };

/** Checks the order of the cart. Removes the cart from the app if the order no longer exists or has been paid or
 * confirmed, perhaps on another device. */
export const validateCartOrder =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.VALIDATE_CART_ORDER.started(orderId));
    try {
      const order = await findOrder(orderId);
      // The cart is still open, so it stays. `succeeded` isn't dispatched, because it would remove the cart from the
      // store. Nothing waits for the end of this operation.
      if (order?.preliminary) return;
      dispatch(actions.VALIDATE_CART_ORDER.succeeded(null, orderId));
      await dispatch(removeOrderIdFromAsyncStorage(orderId));
    } catch (error) {
      dispatch(actions.VALIDATE_CART_ORDER.failed(getErrorMessage(error), orderId));
    }
  };

/** Creates the order for the no-show fee, which lets a suspended member book again. It is separate from the cart. */
export const createANewOrderWithNoShowFeeProduct =
  (customer: number, businessUnit: number, releaseSuspensionProductId: number): AppThunk<Promise<Outcome<Order>>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      actions.CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE.runLatest(async (_, getState) => {
        const throwIfSessionChanged = createSessionGuard(getState);
        const { id } = await OrdersService.createANewOrder(businessUnit, customer);
        throwIfSessionChanged();
        return OrdersService.addNoShowFeeProductToOrder(id, releaseSuspensionProductId);
      }),
    );
    if (outcome.error) logProblem(`The order for a no-show fee could not be created: ${outcome.error.code}`);
    return outcome;
  };
