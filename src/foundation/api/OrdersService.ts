/*
 * Offers the operations on orders to the rest of the program. Each call for an existing order
 * passes through one queue, which the whole module shares, and then reaches the function of the
 * same purpose in `OrderRequestHandler`. The queue doesn't tell orders apart, so a slow request
 * for one order also delays those for others. Creating an order is the exception and is sent
 * directly.
 */
import type { Order } from '../models/records';
import { MemberApiService } from './ClubApiService';
import { extractOrder } from './extractOrder';
import { OrderQueue } from './OrderQueue';
import { OrderRequestHandler as requests } from './OrderRequestHandler';

const queue = new OrderQueue();

/**
 * Wraps a request so that it is sent when its turn comes, with the arguments and result types
 * unchanged: `getOrder(7)` queues a function that calls `GET_ORDER_REQUEST(7)`. The caller's
 * promise settles as the request does. A wrapped request must not await another queued one, as
 * that would wait behind its own ticket until a 5-second limit ends the wait.
 */
const queued =
  <Params extends unknown[], Result>(request: (...params: Params) => Promise<Result>) =>
  (...params: Params) =>
    queue.handleOrderRequest(() => request(...params));

class OrdersApi extends MemberApiService {
  getOrder = queued(requests.GET_ORDER_REQUEST);
  /**
   * Resolves to a list of orders, not to a single one.
   */
  getOrderForCustomer = queued(requests.GET_ORDER_FOR_CUSTOMER_REQUEST);
  applyCouponOnOrder = queued(requests.APPLY_COUPON_ON_ORDER_REQUEST);
  getReservationsForOrder = queued(requests.GET_RESERVATIONS_FOR_ORDER_REQUEST);
  reserveValueCardForOrder = queued(requests.RESERVE_VALUE_CARD_FOR_ORDER_REQUEST);
  removeReservationForOrder = queued(requests.REMOVE_RESERVATION_FOR_ORDER_REQUEST);

  /** Not queued, so that a new order needn't wait for slow requests. */
  createANewOrder = (businessUnit: number, customer?: number, customerType?: number) =>
    extractOrder(this.postWithAuth<Order>('/orders', undefined, { businessUnit, customer, customerType }));

  addEventToOrder = queued(requests.ADD_EVENT_TO_ORDER_REQUEST);
  addSubscriptionItemToOrder = queued(requests.ADD_SUBSCRIPTION_ITEM_TO_ORDER_REQUEST);
  addArticleToOrder = queued(requests.ADD_ARTICLE_TO_ORDER_REQUEST);
  addValueCardToOrder = queued(requests.ADD_VALUE_CARD_TO_ORDER_REQUEST);
  deleteSubscriptionFromOrder = queued(requests.DELETE_SUBSCRIPTION_FROM_ORDER_REQUEST);
  deleteArticleFromOrder = queued(requests.DELETE_ARTICLE_FROM_ORDER_REQUEST);
  deleteValueCardFromOrder = queued(requests.DELETE_VALUE_CARD_FROM_ORDER_REQUEST);
  deleteServiceItemFromOrder = queued(requests.DELETE_SERVICE_ITEM_FROM_ORDER_REQUEST);
  deleteEventItemFromOrder = queued(requests.DELETE_EVENT_ITEM_FROM_ORDER_REQUEST);
  deleteGroupActivityItemFromOrder = queued(requests.DELETE_GROUP_ACTIVITY_ITEM_FROM_ORDER_REQUEST);
  updateArticleQuantityInOrder = queued(requests.UPDATE_ARTICLE_QUANTITY_IN_ORDER_REQUEST);
  addEntryToOrder = queued(requests.ADD_ENTRY_TO_ORDER_REQUEST);
  /**
   * Sends the same request as `addEventToOrder`.
   */
  addEventItemToOrder = queued(requests.ADD_EVENT_ITEM_TO_ORDER_REQUEST);
  addServiceItemToOrder = queued(requests.ADD_SERVICE_ITEM_TO_ORDER_REQUEST);
  /**
   * Gives the caller the order, whereas `updateOrderCustomer` gives the response's data.
   */
  updateOrder = queued(requests.UPDATE_ORDER_REQUEST);
  deleteOrder = queued(requests.DELETE_ORDER_REQUEST);
  updateOrderCustomer = queued(requests.UPDATE_ORDER_CUSTOMER_REQUEST);
  addNoShowFeeProductToOrder = queued(requests.ADD_NO_SHOW_FEE_PRODUCT_TO_ORDER_REQUEST);
  addGroupActivityItem = queued(requests.ADD_GROUP_ACTIVITY_ITEM_REQUEST);
  updateEventItemOnOrder = queued(requests.UPDATE_EVENT_ITEM_ON_ORDER_REQUEST);
  addEventsParticipantsForOrder = queued(requests.ADD_EVENTS_PARTICIPANTS_FOR_ORDER_REQUEST);
}

export const OrdersService = new OrdersApi();
