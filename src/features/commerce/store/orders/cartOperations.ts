import { ApiError } from '@/foundation/api/ApiError';
import { isUnsure, orFindMade, orReadAgain } from '@/foundation/api/lostResponses';
import { OrdersService } from '@/foundation/api/OrdersService';
import { vyrOrderDataManager } from '@/foundation/api/storedRecords';
import { CustomerTypes } from '@/foundation/config/enums';
import type { EventParticipant, Instant, Order } from '@/foundation/models/records';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import {
  keepToSession,
  type Outcome,
  type operation,
  tellWithinSession,
  watchSession,
} from '@/foundation/store/operation';
import type { AppThunk, RootState } from '@/foundation/store/types';
import { CustomError, type ErrorOptions, getErrorMessage } from '@/foundation/util/errors';
import { logProblem } from '@/foundation/util/log';
import { waitForMS } from '@/foundation/util/waitForMS';
import * as actions from './actions';
import { findOrder } from './findOrder';
import { askAboutCart } from './keepLatestCartResponse';
import { selectLoadingOrderForCart } from './selectors';

type OptionalId = number | null | undefined;
type Purchase = { businessUnit: number; customer: OptionalId; customerType: OptionalId };
type AddItem = (orderId: number) => Promise<Order>;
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

/** Reads the cart again after something that may or may not have changed it. Only an order that still has to be paid is a
 * cart. */
export const getCartDetails =
  (orderId: number): AppThunk<Promise<Order | null>> =>
  async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const getCartId = () => getState().orders.cartDetails?.id;
    const held = getCartId();
    const { result } = await dispatch(
      actions.GET_CART_DETAILS.run(async () => {
        const order = await dispatch(askAboutCart(() => OrdersService.getOrder(orderId)));
        // Meanwhile the cart may have been paid, or another one filled.
        const isCart = getCartId() === held && order?.preliminary && (held === orderId || isOpenCart(order));
        if (!isCart) throw new Error('The order is no cart, or not the one that is there');
        return order;
      }),
    );
    if (!result) return null;
    // It also says that nothing is on its way into the cart any more.
    if (!selectLoadingOrderForCart(getState())) tell(actions.CREATE_A_NEW_ORDER_FOR_CART.succeeded(result));
    return result;
  };

/** One whose answer is lost may have been made all the same. */
export const changeCart =
  (orderId: number, change: (checkSession: () => void) => Promise<Order>): AppThunk<Promise<Order | null>> =>
  (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const readAgain = async () => {
      // The failure is told first: that of a removal says that nothing is being read.
      await waitForMS(0);
      if (isSameSession()) await dispatch(getCartDetails(orderId));
    };
    return orReadAgain(dispatch(askAboutCart(change)), readAgain);
  };

const countItems = (order: Order) => new VyrOrder(order).getItemCountForCart();

/** The stored cart outlives a logout, so the next member may not be the one who filled it. */
const mayResume = (order: Order, customerId: number) =>
  isOpenCart(order) && (new VyrOrder(order).isAnonymous() || order.customer?.id === customerId);

/** Sessions whose stored cart got no answer when it was last asked for. */
const unansweredCarts = new WeakSet<object>();

/** The cart as a member left it at an earlier start. It stays stored as long as the club has not said that it is over. */
const resumeCart = async (getState: () => RootState) => {
  const isSameSession = watchSession(getState);
  const { auth, session, orders } = getState();
  const { customerId } = auth;
  // That of a guest may not be stored, as the phone was full.
  const orderId = customerId && ((await vyrOrderDataManager.getOrderId()) ?? orders.cartDetails?.id);
  if (!orderId) return null;
  try {
    const order = await OrdersService.getOrder(orderId);
    unansweredCarts.delete(session);
    if (isSameSession() && mayResume(order, customerId)) {
      if (new VyrOrder(order).isAnonymous()) await OrdersService.updateOrderCustomer(orderId, customerId);
      return order;
    }
  } catch (error) {
    if (isUnsure(error)) {
      unansweredCarts.add(session);
      throw error;
    }
    logProblem('The cart could not be resumed:', error);
  }
  // Whoever has logged out meanwhile is refused his own cart.
  if (isSameSession()) await vyrOrderDataManager.clear();
  return null;
};

/** A club in trouble is asked again at the next start; an order that it never gets out must not keep anybody from buying.
 * Silence says so only if the last try got no answer, either: at first that is the take-up at the start. */
const takeUpCart = async (getState: () => RootState) => {
  const wasUnanswered = unansweredCarts.has(getState().session);
  try {
    return await resumeCart(getState);
  } catch (error) {
    if (error instanceof ApiError && (error.response || (error.hasTimedOut && wasUnanswered))) return null;
    throw error;
  }
};

/** The cart that is there, else a new one: an emptied or finished cart is left behind. */
const resolveCartOrder = async (getState: () => RootState, { businessUnit, customer, customerType }: Purchase) => {
  const checkSession = keepToSession(getState);
  const { cartDetails } = getState().orders;
  const held = await (cartDetails ? findOrder(cartDetails.id) : takeUpCart(getState));
  checkSession();
  if (held && isOpenCart(held)) return held;
  const created = await OrdersService.createANewOrder(
    businessUnit,
    customer || undefined,
    customerType || CustomerTypes.REGULAR,
  );
  // At another club the same number is a stranger's order.
  checkSession();
  await vyrOrderDataManager.setOrderId(created.id).catch((error: unknown) => {
    logProblem('The next start will not know of the cart:', error);
    return vyrOrderDataManager.clear(); // or the one before it would come back
  });
  return created;
};

const addToCart =
  (hadCart: boolean, purchase: Purchase, addItem: AddItem): AppThunk<Promise<Order>> =>
  async (dispatch, getState) => {
    const held = await resolveCartOrder(getState, purchase);
    // The screens let nobody choose from two facilities, but they know only of a cart that is there already.
    const wasFoundMeanwhile = !hadCart && isOpenCart(held);
    if (wasFoundMeanwhile && held.businessUnit.id && held.businessUnit.id !== purchase.businessUnit) {
      if (!getState().orders.cartDetails) dispatch(actions.GET_CART_DETAILS.succeeded(held));
      throw new CustomError('CUSTOM_CART_OF_OTHER_FACILITY');
    }
    const order = await orFindMade(dispatch(askAboutCart(() => addItem(held.id))), async () => {
      const read = await dispatch(getCartDetails(held.id));
      return read && countItems(read) > countItems(held) ? read : null;
    });
    if (order?.id !== held.id) throw new Error('The cart has ended meanwhile');
    return order;
  };

/** By session: after a logout nobody waits for what the last member had asked for. */
const lastTurns = new WeakMap<object, Promise<unknown>>();

/** Whatever finds or makes the cart waits for what did so before: two that find none would make one each, and the first
 * would be lost. */
const runInTurn =
  <Result>(
    { run }: Pick<ReturnType<typeof operation<Result>>, 'run'>,
    work: (hadCart: boolean) => AppThunk<Promise<Result>>,
  ): AppThunk<Promise<Outcome<Awaited<Result>>>> =>
  (dispatch, getState) => {
    const checkSession = keepToSession(getState);
    const { session, orders } = getState();
    const hadCart = orders.cartDetails !== null;
    const earlier = lastTurns.get(session);
    const turn = dispatch(
      run(async () => {
        await earlier;
        checkSession();
        return dispatch(work(hadCart));
      }),
    );
    lastTurns.set(session, turn);
    return turn;
  };

export const createANewOrderWithGroupActivityForCart = (businessUnit: number, groupActivityId: number) =>
  runInTurn(actions.CREATE_NEW_ORDER_WITH_GROUP_ACTIVITY, (hadCart) => (dispatch, getState) => {
    const profile = getState().customer.customerProfile;
    const purchase = { businessUnit, customer: profile?.id, customerType: profile?.customerType?.id };
    return dispatch(
      addToCart(hadCart, purchase, (orderId) => OrdersService.addGroupActivityItem(orderId, groupActivityId)),
    );
  });

const addAndTell =
  (
    added: typeof actions.VALUE_CARD_ADD_SUCCESS | typeof actions.EVENT_ADD_SUCCESS,
    purchase: Purchase,
    addItem: AddItem,
  ): AppThunk<Promise<Outcome<Order>>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    const outcome = await dispatch(
      runInTurn(actions.CREATE_A_NEW_ORDER_FOR_CART, (hadCart) => addToCart(hadCart, purchase, addItem)),
    );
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
  addAndTell(actions.VALUE_CARD_ADD_SUCCESS, { businessUnit, customer, customerType }, (orderId) =>
    OrdersService.addValueCardToOrder(orderId, valueCardProduct, receiverDetails, senderDetails, amount, extraMessage),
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
  addAndTell(actions.VALUE_CARD_ADD_SUCCESS, { businessUnit, customer, customerType }, (orderId) =>
    OrdersService.addServiceItemToOrder(orderId, serviceProduct, start, resource, quantity),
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
      addAndTell(actions.EVENT_ADD_SUCCESS, { businessUnit, customer, customerType }, (orderId) =>
        OrdersService.addEventToOrder(orderId, eventId, participants),
      ),
    );
    return error ? { type: 'error', createdOrderError: error.code, createdOrderErrorOption: error.options } : result;
  };

const removeItem = (
  removal: typeof actions.REMOVE_SERVICE_ITEM_FROM_ORDER,
  orderId: number,
  remove: () => Promise<unknown>,
) =>
  removal.run(
    changeCart(orderId, async (checkSession) => {
      await remove();
      checkSession();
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

export const loadOrderForShoppingCart = () =>
  runInTurn(
    actions.LOAD_ORDER_FOR_SHOPPING_CART,
    () => (dispatch, getState) => dispatch(askAboutCart(() => resumeCart(getState))),
  );

/** With a number only that of this order: by the time that a cart has ended, the member may have filled another one. */
export const removeOrderIdFromAsyncStorage =
  (orderId?: number): AppThunk<Promise<void>> =>
  async () => {
    if (!orderId || (await vyrOrderDataManager.getOrderId()) === orderId) await vyrOrderDataManager.clear();
  };

/** A cart that has been paid or confirmed, perhaps elsewhere, is no cart any more. Neither is one that the club no longer
 * knows. */
export const validateCartOrder =
  (orderId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(actions.VALIDATE_CART_ORDER.started(orderId));
    try {
      const order = await findOrder(orderId);
      if (order?.preliminary) return;
      dispatch(actions.VALIDATE_CART_ORDER.succeeded(null, orderId));
      await dispatch(removeOrderIdFromAsyncStorage(orderId));
    } catch (error) {
      dispatch(actions.VALIDATE_CART_ORDER.failed(getErrorMessage(error), orderId));
    }
  };

/** The fee that lets a suspended member book again has an order of its own, beside the cart. */
export const createANewOrderWithNoShowFeeProduct =
  (customer: number, businessUnit: number, releaseSuspensionProductId: number): AppThunk<Promise<Outcome<Order>>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      actions.CREATE_A_NEW_ORDER_FOR_SHOW_NO_FEE.runLatest(async (_, getState) => {
        const checkSession = keepToSession(getState);
        const { id } = await OrdersService.createANewOrder(businessUnit, customer);
        checkSession();
        return OrdersService.addNoShowFeeProductToOrder(id, releaseSuspensionProductId);
      }),
    );
    if (outcome.error) logProblem(`The order of a no-show fee could not be made: ${outcome.error.code}`);
    return outcome;
  };
