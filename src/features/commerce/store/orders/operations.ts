import { CustomersService } from '@/foundation/api/CustomersService';
import { reloadIfResponseLost } from '@/foundation/api/lostResponses';
import { MessagesService } from '@/foundation/api/MessagesService';
import { OrdersService } from '@/foundation/api/OrdersService';
import type { EventParticipant, Instant, Order } from '@/foundation/models/records';
import {
  createSessionCheck,
  createSessionDispatch,
  createSessionGuard,
  type Outcome,
} from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import * as actions from './actions';
import { changeCart } from './cartOperations';
import { keepLatestCartResponse } from './keepLatestCartResponse';

/** `eventId` is the id of the order item, not of the event. */
type EventToRegister = { eventId: number; participants: EventParticipant[]; minAge?: number | null };
export type EventItemUpdate = {
  /** The id of the order item, not of the event. */
  eventId: number;
  participants: EventParticipant[];
  acceptedRegistrationTerms: Instant | null;
  haveParentalConsent: boolean;
};

/** Applies a coupon to the cart or to the order of a sign-up. If the response is lost, reloads the order, because the
 * coupon may have been applied. */
export const applyCouponOnOrder = (orderId: number, couponName: string, forCart = false) => {
  const apply = () => OrdersService.applyCouponOnOrder(orderId, couponName);
  if (forCart) return actions.APPLY_COUPON_ON_ORDER_FOR_CART.run(changeCart(orderId, apply));
  return actions.APPLY_COUPON_ON_ORDER.run((dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    return reloadIfResponseLost(apply(), () => isSameSession() && dispatch(getOrder(orderId)));
  });
};

export const getReservationsForOrder = (orderId: number) =>
  actions.GET_RESERVATIONS_FOR_ORDER.runLatest(() => OrdersService.getReservationsForOrder(orderId));

/** Runs `changeAndFetch`, which reserves or releases a value card and fetches the result. Then reloads the list of
 * reservations in any case, because the responses to two changes can arrive out of order, and because a change that
 * seems to have failed may have been made. */
const changeReservations =
  <Result>(
    orderId: number,
    changeAndFetch: (throwIfSessionChanged: () => void) => Promise<Result>,
  ): AppThunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const isSameSession = createSessionCheck(getState);
    const throwIfSessionChanged = createSessionGuard(getState);
    try {
      return await changeAndFetch(throwIfSessionChanged);
    } finally {
      if (isSameSession()) void dispatch(getReservationsForOrder(orderId));
    }
  };

/** Reserves or releases a value card, and returns the order with its new reservations. The order is the cart or, with
 * `isSubscriptionFlow`, the order of a sign-up. */
const changeReservationsAndReloadOrder =
  (
    orderId: number,
    isSubscriptionFlow: boolean,
    sendChange: () => Promise<unknown>,
  ): AppThunk<Promise<actions.ReservedOrder>> =>
  (dispatch) => {
    const reloadOrder = () => OrdersService.getOrder(orderId);
    return dispatch(
      changeReservations(orderId, async (throwIfSessionChanged) => {
        await sendChange();
        throwIfSessionChanged();
        const reservations = await OrdersService.getReservationsForOrder(orderId);
        throwIfSessionChanged();
        // Responses about the cart can arrive out of order, so an outdated one must not win.
        const order = await (isSubscriptionFlow ? reloadOrder() : dispatch(keepLatestCartResponse(reloadOrder)));
        return { reservations, order, isSubscriptionFlow };
      }),
    );
  };

export const reserveValueCardForOrder = (orderId: number, valueCardNumber: string, isSubscriptionFlow = false) =>
  actions.RESERVE_VALUE_CARD_FOR_ORDER.run(
    changeReservationsAndReloadOrder(orderId, isSubscriptionFlow, () =>
      OrdersService.reserveValueCardForOrder(orderId, valueCardNumber),
    ),
  );

export const removeReservationForOrder = (orderId: number, reservationId: number, isSubscriptionFlow = false) =>
  actions.REMOVE_RESERVATION_FOR_ORDER.run(
    changeReservationsAndReloadOrder(orderId, isSubscriptionFlow, () =>
      OrdersService.removeReservationForOrder(orderId, reservationId),
    ),
  );

/** Finds the value card whose number the member has typed, and reserves it for the order. */
export const searchValueCard = (orderId: number, valueCardNumber: string) =>
  actions.SEARCH_VALUE_CARD.run(
    changeReservations(orderId, async (throwIfSessionChanged) => {
      // This response may be empty. The reservation is then taken from the list.
      const newReservation = await OrdersService.reserveValueCardForOrder(orderId, valueCardNumber);
      throwIfSessionChanged();
      const reservations = await OrdersService.getReservationsForOrder(orderId);
      const reservation = newReservation ?? reservations.find(({ valueCard }) => valueCard.number === valueCardNumber);
      if (!reservation) throw new Error('The card is not reserved');
      return { reservation, reservations };
    }),
  );

/** Sends the participants of each event to the server, which returns whether they need to accept terms and whether they
 * need parental consent. */
export const addEventsParticipantsToOrder = (orderId: number, events: EventToRegister[]) =>
  actions.ADD_EVENTS_PARTICIPANTS_TO_ORDER.runLatest(() =>
    Promise.all(
      events.map(async ({ eventId, participants, minAge }) => ({
        eventId,
        terms: await OrdersService.addEventsParticipantsForOrder(orderId, participants, minAge),
      })),
    ),
  );

/** Saves what the participants of each event have agreed to. If the request for one event fails, the others are still
 * sent, but the operation fails with the first error. */
export const updateEventItemOnOrder = (order: Order, updates: EventItemUpdate[]) =>
  actions.UPDATE_EVENT_ITEM_ON_ORDER.run(
    keepLatestCartResponse(async (throwIfSessionChanged) => {
      let latestOrder = order;
      const failures: unknown[] = [];
      for (const { eventId, participants, acceptedRegistrationTerms, haveParentalConsent } of updates) {
        throwIfSessionChanged();
        try {
          latestOrder = await OrdersService.updateEventItemOnOrder(
            order.id,
            eventId,
            participants,
            acceptedRegistrationTerms,
            haveParentalConsent,
          );
        } catch (error) {
          failures.push(error);
        }
      }
      if (failures.length > 0) throw failures[0];
      return latestOrder;
    }),
  );

export const getSignatureCasesUrlForReceipt = (customerId: number, orderId: number) =>
  actions.GET_SIGNATURE_CASES_URL_FOR_RECEIPT.runLatest(async () => {
    const cases = await CustomersService.getSignatureCasesForCustomer(customerId);
    const unsignedCase = cases?.find(
      ({ order, signed, documentUrl }) => order?.id === orderId && !signed && documentUrl,
    );
    return unsignedCase?.documentUrl ?? null;
  });

export const getOrderConfirmationMessage = (businessUnit: number) =>
  actions.GET_ORDER_CONFIRMATION_MESSAGE.runLatest(async () => {
    const messages = await MessagesService.getMessage('orderConfirmation', businessUnit);
    return messages?.[0] ?? null;
  });

export const getOrder = (orderId: number) => actions.GET_ORDER.runLatest(() => OrdersService.getOrder(orderId));

export const updateOrder = (orderId: number, customer: number) =>
  actions.UPDATE_ORDER.run(() => OrdersService.updateOrder(orderId, customer));

export const getOrderDetails = (orderId: number) =>
  actions.GET_ORDER_DETAILS.runLatest(() => OrdersService.getOrder(orderId));

/** Fetches the order of a sign-up and updates it in the store, unless the stored order has changed meanwhile. Unlike
 * `getOrder`, this doesn't set the order's loading flag. */
export const refreshSignUpOrder =
  (orderId: number): AppThunk<Promise<Outcome<Order | null>>> =>
  async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const orderBefore = getState().orders.order;
    const outcome = await dispatch(getOrderDetails(orderId));
    if (outcome.result && getState().orders.order === orderBefore)
      dispatchIfSameSession(actions.GET_ORDER.succeeded(outcome.result));
    return outcome;
  };

/** Loads the first order in the member's list, or null if they have none. */
export const getCreatedOrder = (customer: number) =>
  actions.GET_ORDER_DETAILS.runLatest(async () => (await OrdersService.getOrderForCustomer(customer))?.[0] ?? null);

export const deleteOrder = (orderId: number) =>
  actions.DELETE_ORDER.run(async () => {
    await OrdersService.deleteOrder(orderId);
  });
