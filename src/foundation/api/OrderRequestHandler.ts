/*
 * Turns operations on an existing order into HTTP requests: reading, changing and deleting it, and
 * handling its items, coupons and value card reservations. Most item methods only name a kind,
 * such as `articles`, and leave the path to `addItem`, `updateItem` or `deleteItem`. Adding or
 * updating an item gives the caller the order through `extractOrder`, while deleting one gives the
 * response's data. The requests are arrow functions in fields, so they keep their `this` when
 * `OrdersService` takes them off the instance.
 */
import type {
  EventParticipant,
  Instant,
  Money,
  Order,
  ParticipantTerms,
  Period,
  ValueCardReservation,
} from '../models/records';
import { extractDataFromResponse, extractList, extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { extractOrder, withOrderDefaults } from './extractOrder';
import { path } from './urls';
import { withListDefaults } from './withDefaults';

type ReceiverDetails = { name: string; target: string };
type SenderDetails = { name: string; greeting: string };

/** All requests for existing orders. Call them through `OrdersService`, which sends them one at a time. */
class OrderRequests extends MemberApiService {
  GET_ORDER_REQUEST = (orderId: number) => extractOrder(this.getWithAuth<Order>(path`/orders/${orderId}`));

  /**
   * Gives a list, despite the singular name. The orders don't pass through `extractOrder` here, so
   * `withOrderDefaults` is applied to each one. An empty list stays empty.
   */
  GET_ORDER_FOR_CUSTOMER_REQUEST = async (customer: number) =>
    (await extractList(this.getWithAuth<Order[]>('/orders', { customer }))).map(withOrderDefaults);

  APPLY_COUPON_ON_ORDER_REQUEST = (orderId: number, couponName: string) =>
    extractOrder(this.postWithAuth<Order>(path`/orders/${orderId}/coupons`, undefined, { couponName }));

  /**
   * The defaults include the nested fields of `amountUsed` and `valueCard`. A card id of 0 can
   * therefore stand for a card that the server left out.
   */
  GET_RESERVATIONS_FOR_ORDER_REQUEST = (orderId: number) =>
    withListDefaults(
      extractList(this.getWithAuth<ValueCardReservation[]>(path`/orders/${orderId}/valuecardreservations`)),
      {
        amountUsed: { amount: 0 },
        valueCard: { id: 0, number: '' },
      },
    );

  /**
   * The card is given by its number, a string, and not by its id. The result is the response's
   * data, not the updated order.
   */
  RESERVE_VALUE_CARD_FOR_ORDER_REQUEST = (orderId: number, valueCardNumber: string) =>
    extractDataFromResponse(
      this.postWithAuth<ValueCardReservation>(path`/orders/${orderId}/valuecardreservations`, undefined, {
        valueCardNumber,
      }),
    );

  /**
   * Needs the id of the reservation, not the number of the card that was used to create it.
   */
  REMOVE_RESERVATION_FOR_ORDER_REQUEST = (orderId: number, valueCardReservationID: number) =>
    extractDataFromResponse(
      this.deleteWithAuth(path`/orders/${orderId}/valuecardreservations/${valueCardReservationID}`),
    );

  /**
   * `order` goes into the path and the other arguments into the item. Optional arguments that are
   * left out are passed on as undefined.
   */
  ADD_EVENT_TO_ORDER_REQUEST = (
    order: number,
    event: number,
    participants: EventParticipant[],
    acceptedRegistrationTerms?: Instant | null,
    haveParentalConsent?: boolean,
    externalMessage?: string,
  ) =>
    this.addItem(order, 'events', {
      event,
      participants,
      acceptedRegistrationTerms,
      haveParentalConsent,
      externalMessage,
    });

  ADD_SUBSCRIPTION_ITEM_TO_ORDER_REQUEST = (
    order: number,
    subscriptionProduct: number,
    birthDate: string,
    startDate?: string,
    externalMessage?: string,
  ) => this.addItem(order, 'subscriptions', { subscriptionProduct, birthDate, startDate, externalMessage });

  /**
   * Only the product is required. `ADD_NO_SHOW_FEE_PRODUCT_TO_ORDER_REQUEST` relies on that.
   */
  ADD_ARTICLE_TO_ORDER_REQUEST = (
    order: number,
    articleProduct: number,
    quantity?: number,
    priceIncVat?: Money,
    externalMessage?: string,
  ) => this.addItem(order, 'articles', { articleProduct, quantity, priceIncVat, externalMessage });

  ADD_VALUE_CARD_TO_ORDER_REQUEST = (
    order: number,
    valueCardProduct: number,
    receiverDetails?: ReceiverDetails,
    senderDetails?: SenderDetails,
    amount?: number,
    externalMessage?: string,
  ) =>
    this.addItem(order, 'valuecards', {
      valueCardProduct,
      receiverDetails,
      senderDetails,
      amount,
      externalMessage,
    });

  /**
   * `subscriptionId` goes into the path as the item's id, directly after the kind. The other
   * delete methods follow the same pattern with their own kinds.
   */
  DELETE_SUBSCRIPTION_FROM_ORDER_REQUEST = (orderId: number, subscriptionId: number) =>
    this.deleteItem(orderId, 'subscriptions', subscriptionId);

  DELETE_ARTICLE_FROM_ORDER_REQUEST = (orderId: number, articleId: number) =>
    this.deleteItem(orderId, 'articles', articleId);

  DELETE_VALUE_CARD_FROM_ORDER_REQUEST = (orderId: number, valueCardId: number) =>
    this.deleteItem(orderId, 'valuecards', valueCardId);

  DELETE_SERVICE_ITEM_FROM_ORDER_REQUEST = (orderId: number, serviceId: number) =>
    this.deleteItem(orderId, 'services', serviceId);

  DELETE_EVENT_ITEM_FROM_ORDER_REQUEST = (orderId: number, eventId: number) =>
    this.deleteItem(orderId, 'events', eventId);

  DELETE_GROUP_ACTIVITY_ITEM_FROM_ORDER_REQUEST = (orderId: number, groupActivityId: number) =>
    this.deleteItem(orderId, 'groupactivities', groupActivityId);

  /**
   * Sends the new quantity itself, not a difference: to go from 2 to 3, pass 3.
   */
  UPDATE_ARTICLE_QUANTITY_IN_ORDER_REQUEST = (orderId: number, articleId: number, quantity: number) =>
    this.updateItem(orderId, 'articles', articleId, { quantity });

  ADD_ENTRY_TO_ORDER_REQUEST = (
    order: number,
    entryProduct: number,
    period?: Period,
    quantity?: number,
    resource?: number,
    externalMessage?: string,
  ) => this.addItem(order, 'entries', { entryProduct, period, quantity, resource, externalMessage });

  /**
   * A second name for the same function. Field initializers run from top to bottom, so this line
   * must stay below `ADD_EVENT_TO_ORDER_REQUEST`, or it would store undefined.
   */
  ADD_EVENT_ITEM_TO_ORDER_REQUEST = this.ADD_EVENT_TO_ORDER_REQUEST;

  ADD_SERVICE_ITEM_TO_ORDER_REQUEST = (
    order: number,
    serviceProduct: number,
    start: Instant,
    resource?: number,
    quantity?: number,
    externalMessage?: string,
  ) => this.addItem(order, 'services', { serviceProduct, start, resource, quantity, externalMessage });

  /**
   * Passes the customer as the second argument and repeats the order's id in the third.
   * `UPDATE_ORDER_CUSTOMER_REQUEST` uses the same path but passes the customer as the third, and
   * its result doesn't go through `extractOrder`.
   */
  UPDATE_ORDER_REQUEST = (orderId: number, customer: number) =>
    extractOrder(this.putWithAuth<Order>(path`/orders/${orderId}`, { customer }, { id: orderId }));

  DELETE_ORDER_REQUEST = (orderId: number) => extractDataFromResponse(this.deleteWithAuth(path`/orders/${orderId}`));

  UPDATE_ORDER_CUSTOMER_REQUEST = (orderId: number, customer: number) =>
    extractDataFromResponse(this.putWithAuth<Order>(path`/orders/${orderId}`, undefined, { customer }));

  /**
   * The fee is an ordinary article. Quantity, price and message are left undefined.
   */
  ADD_NO_SHOW_FEE_PRODUCT_TO_ORDER_REQUEST = (order: number, releaseSuspensionProductId: number) =>
    this.ADD_ARTICLE_TO_ORDER_REQUEST(order, releaseSuspensionProductId);

  /**
   * Doesn't use `addItem`, because the item goes into the second argument here and not into the
   * third.
   */
  ADD_GROUP_ACTIVITY_ITEM_REQUEST = (order: number, groupActivityItem: number) =>
    extractOrder(this.postWithAuth<Order>(path`/orders/${order}/items/groupactivities`, { groupActivityItem }));

  /**
   * Unlike when an event is added, the terms and the consent must be stated here. Null is allowed
   * for the terms, but they can't be left out.
   */
  UPDATE_EVENT_ITEM_ON_ORDER_REQUEST = (
    orderId: number,
    eventId: number,
    participants: EventParticipant[],
    acceptedRegistrationTerms: Instant | null,
    haveParentalConsent: boolean,
  ) => this.updateItem(orderId, 'events', eventId, { participants, acceptedRegistrationTerms, haveParentalConsent });

  /**
   * The path names no event item, so the request concerns the order as a whole. It returns
   * `ParticipantTerms` and not the order, which is why it can't use `addItem`.
   */
  ADD_EVENTS_PARTICIPANTS_FOR_ORDER_REQUEST = (
    orderId: number,
    participants: EventParticipant[],
    minimumAge?: number | null,
  ) =>
    extractRecord(
      this.postWithAuth<ParticipantTerms>(path`/orders/${orderId}/items/events/participants`, undefined, {
        minimumAge,
        participants,
      }),
    );

  /**
   * `kind` becomes a part of the path: order 12 and `articles` give `/orders/12/items/articles`.
   * It is a plain string, so the compiler doesn't notice a misspelled kind.
   */
  private addItem(orderId: number, kind: string, item: object) {
    return extractOrder(this.postWithAuth<Order>(path`/orders/${orderId}/items/${kind}`, undefined, item));
  }

  private updateItem(orderId: number, kind: string, itemId: number, changes: object) {
    return extractOrder(this.putWithAuth<Order>(path`/orders/${orderId}/items/${kind}/${itemId}`, undefined, changes));
  }

  /**
   * The result doesn't go through `extractOrder`, so a caller that needs the order without the
   * item has to fetch it again.
   */
  private deleteItem(orderId: number, kind: string, itemId: number) {
    return extractDataFromResponse(this.deleteWithAuth<Order>(path`/orders/${orderId}/items/${kind}/${itemId}`));
  }
}

export const OrderRequestHandler = new OrderRequests();
