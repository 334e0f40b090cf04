import { CustomersService } from '@/foundation/api/CustomersService';
import { MessagesService } from '@/foundation/api/MessagesService';
import { OrdersService } from '@/foundation/api/OrdersService';
import { orReadAgain } from '@/foundation/api/orReadAgain';
import type { EventParticipant, Instant, Order } from '@/foundation/models/records';
import type { AppThunk } from '@/foundation/store/types';
import * as actions from './actions';
import { getCartDetails } from './cartOperations';

type EventToRegister = { eventId: number; participants: EventParticipant[]; minAge?: number | null };
export type EventItemUpdate = {
  /** The item's id, not the event's. */
  eventId: number;
  participants: EventParticipant[];
  acceptedRegistrationTerms: Instant | null;
  haveParentalConsent: boolean;
};

export const applyCouponOnOrder = (orderId: number, couponName: string, forCart = false) => {
  const operation = forCart ? actions.APPLY_COUPON_ON_ORDER_FOR_CART : actions.APPLY_COUPON_ON_ORDER;
  return operation.run((dispatch) =>
    orReadAgain(OrdersService.applyCouponOnOrder(orderId, couponName), () =>
      forCart ? dispatch(getCartDetails(orderId)) : dispatch(getOrder(orderId)),
    ),
  );
};

export const getReservationsForOrder = (orderId: number) =>
  actions.GET_RESERVATIONS_FOR_ORDER.runLatest(() => OrdersService.getReservationsForOrder(orderId));

/** Also those that may have been made, or taken back, without an answer. */
const changeReservations =
  <Result>(orderId: number, change: () => Promise<Result>): AppThunk<Promise<Result>> =>
  (dispatch) =>
    orReadAgain(change(), () => dispatch(getReservationsForOrder(orderId)));

const readReservedOrder = async (orderId: number, isSubscriptionFlow: boolean): Promise<actions.ReservedOrder> => ({
  reservations: await OrdersService.getReservationsForOrder(orderId),
  order: await OrdersService.getOrder(orderId),
  isSubscriptionFlow,
});

export const reserveValueCardForOrder = (orderId: number, valueCardNumber: string, isSubscriptionFlow = false) =>
  actions.RESERVE_VALUE_CARD_FOR_ORDER.run(
    changeReservations(orderId, async () => {
      await OrdersService.reserveValueCardForOrder(orderId, valueCardNumber);
      return readReservedOrder(orderId, isSubscriptionFlow);
    }),
  );

export const removeReservationForOrder = (orderId: number, reservationId: number, isSubscriptionFlow = false) =>
  actions.REMOVE_RESERVATION_FOR_ORDER.run(
    changeReservations(orderId, async () => {
      await OrdersService.removeReservationForOrder(orderId, reservationId);
      return readReservedOrder(orderId, isSubscriptionFlow);
    }),
  );

/** Reserves a card whose number the member has typed. */
export const searchValueCard = (orderId: number, valueCardNumber: string) =>
  actions.SEARCH_VALUE_CARD.run(
    changeReservations(orderId, async () => {
      const answered = await OrdersService.reserveValueCardForOrder(orderId, valueCardNumber);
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
  actions.UPDATE_EVENT_ITEM_ON_ORDER.run(async () => {
    let updated = order;
    const failures: unknown[] = [];
    for (const { eventId, participants, acceptedRegistrationTerms, haveParentalConsent } of updates) {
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
  });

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

export const getCreatedOrder = (customer: number) =>
  actions.GET_ORDER_DETAILS.runLatest(async () => (await OrdersService.getOrderForCustomer(customer))?.[0] ?? null);

export const deleteOrder = (orderId: number) =>
  actions.DELETE_ORDER.run(async () => {
    await OrdersService.deleteOrder(orderId);
  });
