import { CustomersService } from '@/foundation/api/CustomersService';
import { orReadAgain } from '@/foundation/api/lostResponses';
import { MessagesService } from '@/foundation/api/MessagesService';
import { OrdersService } from '@/foundation/api/OrdersService';
import type { EventParticipant, Instant, Order } from '@/foundation/models/records';
import { keepToSession, type Outcome, tellWithinSession, watchSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import * as actions from './actions';
import { changeCart } from './cartOperations';
import { askAboutCart } from './keepLatestCartResponse';

type EventToRegister = { eventId: number; participants: EventParticipant[]; minAge?: number | null };
export type EventItemUpdate = {
  /** The item's id, not the event's. */
  eventId: number;
  participants: EventParticipant[];
  acceptedRegistrationTerms: Instant | null;
  haveParentalConsent: boolean;
};

export const applyCouponOnOrder = (orderId: number, couponName: string, forCart = false) => {
  const apply = () => OrdersService.applyCouponOnOrder(orderId, couponName);
  if (forCart) return actions.APPLY_COUPON_ON_ORDER_FOR_CART.run(changeCart(orderId, apply));
  return actions.APPLY_COUPON_ON_ORDER.run((dispatch, getState) => {
    const isSameSession = watchSession(getState);
    return orReadAgain(apply(), () => isSameSession() && dispatch(getOrder(orderId)));
  });
};

export const getReservationsForOrder = (orderId: number) =>
  actions.GET_RESERVATIONS_FOR_ORDER.runLatest(() => OrdersService.getReservationsForOrder(orderId));

/** Once it is over, the list is read again: answers to two changes overtake each other, and a reservation may have been
 * made, or taken back, without one. */
const changeReservations =
  <Result>(orderId: number, change: (checkSession: () => void) => Promise<Result>): AppThunk<Promise<Result>> =>
  async (dispatch, getState) => {
    const isSameSession = watchSession(getState);
    try {
      return await change(keepToSession(getState));
    } finally {
      if (isSameSession()) void dispatch(getReservationsForOrder(orderId));
    }
  };

const changeReservedOrder =
  (
    orderId: number,
    isSubscriptionFlow: boolean,
    change: () => Promise<unknown>,
  ): AppThunk<Promise<actions.ReservedOrder>> =>
  (dispatch) => {
    const readOrder = () => OrdersService.getOrder(orderId);
    return dispatch(
      changeReservations(orderId, async (checkSession) => {
        await change();
        checkSession();
        const reservations = await OrdersService.getReservationsForOrder(orderId);
        checkSession();
        const order = await (isSubscriptionFlow ? readOrder() : dispatch(askAboutCart(readOrder)));
        return { reservations, order, isSubscriptionFlow };
      }),
    );
  };

export const reserveValueCardForOrder = (orderId: number, valueCardNumber: string, isSubscriptionFlow = false) =>
  actions.RESERVE_VALUE_CARD_FOR_ORDER.run(
    changeReservedOrder(orderId, isSubscriptionFlow, () =>
      OrdersService.reserveValueCardForOrder(orderId, valueCardNumber),
    ),
  );

export const removeReservationForOrder = (orderId: number, reservationId: number, isSubscriptionFlow = false) =>
  actions.REMOVE_RESERVATION_FOR_ORDER.run(
    changeReservedOrder(orderId, isSubscriptionFlow, () =>
      OrdersService.removeReservationForOrder(orderId, reservationId),
    ),
  );

/** Reserves a card whose number the member has typed. */
export const searchValueCard = (orderId: number, valueCardNumber: string) =>
  actions.SEARCH_VALUE_CARD.run(
    changeReservations(orderId, async (checkSession) => {
      const answered = await OrdersService.reserveValueCardForOrder(orderId, valueCardNumber);
      checkSession();
      const reservations = await OrdersService.getReservationsForOrder(orderId);
      const reservation = answered ?? reservations.find(({ valueCard }) => valueCard.number === valueCardNumber);
      if (!reservation) throw new Error('The card is not reserved');
      return { reservation, reservations };
    }),
  );

export const addEventsParticipantsToOrder = (orderId: number, events: EventToRegister[]) =>
  actions.ADD_EVENTS_PARTICIPANTS_TO_ORDER.runLatest(() =>
    Promise.all(
      events.map(async ({ eventId, participants, minAge }) => ({
        eventId,
        terms: await OrdersService.addEventsParticipantsForOrder(orderId, participants, minAge),
      })),
    ),
  );

/** One refused item does not keep the others from being saved, but the member hears of it. */
export const updateEventItemOnOrder = (order: Order, updates: EventItemUpdate[]) =>
  actions.UPDATE_EVENT_ITEM_ON_ORDER.run(
    askAboutCart(async (checkSession) => {
      let updated = order;
      const failures: unknown[] = [];
      for (const { eventId, participants, acceptedRegistrationTerms, haveParentalConsent } of updates) {
        checkSession();
        try {
          updated = await OrdersService.updateEventItemOnOrder(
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
      return updated;
    }),
  );

export const getSignatureCasesUrlForReceipt = (customerId: number, orderId: number) =>
  actions.GET_SIGNATURE_CASES_URL_FOR_RECEIPT.runLatest(async () => {
    const cases = await CustomersService.getSignatureCasesForCustomer(customerId);
    const toSign = cases?.find(({ order, signed, documentUrl }) => order?.id === orderId && !signed && documentUrl);
    return toSign?.documentUrl ?? null;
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

/** Reads an order that the last step of a sign-up shows, too: that does not load anew at each look, and keeps what it has
 * heard of a newer state meanwhile. */
export const lookAtOrder =
  (orderId: number): AppThunk<Promise<Outcome<Order | null>>> =>
  async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const shown = getState().orders.order;
    const outcome = await dispatch(getOrderDetails(orderId));
    if (outcome.result && getState().orders.order === shown) tell(actions.GET_ORDER.succeeded(outcome.result));
    return outcome;
  };

export const getCreatedOrder = (customer: number) =>
  actions.GET_ORDER_DETAILS.runLatest(async () => (await OrdersService.getOrderForCustomer(customer))?.[0] ?? null);

export const deleteOrder = (orderId: number) =>
  actions.DELETE_ORDER.run(async () => {
    await OrdersService.deleteOrder(orderId);
  });
