import { OrdersService } from '@/foundation/api/OrdersService';
import type { Order, OrderItem, ProductAddition } from '@/foundation/models/records';
import { keepToSession } from '@/foundation/store/operation';
import {
  calculateItemDiff,
  getSummarizedBookingItems,
  groupItemsById,
  groupItemsByIdAndConcatBookingIds,
  type ItemCount,
} from '../../rules/orderDiff';
import { CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER } from './actions';
import { findOrder } from './findOrder';

type Addition = Pick<ProductAddition['addition'], 'id' | 'productType'> & {
  /** The club puts it into the order by itself. */
  isMandatory?: boolean;
};
type Receiver = { name: string; target: string };

/** An order with a coupon is left alone: its discount was meant for what it holds. */
const canReuse = ({ preliminary, customer, couponDiscount }: Order, customerId?: number) =>
  preliminary && (!customerId || customer?.id === customerId) && !couponDiscount?.amount;

const getOrder = async (
  checkSession: () => void,
  businessUnit: number,
  customerId: number | undefined,
  customerType: number,
  orderId?: number | null,
) => {
  const held = orderId ? await findOrder(orderId) : null;
  checkSession();
  return held && canReuse(held, customerId)
    ? held
    : OrdersService.createANewOrder(businessUnit, customerId, customerType);
};

const group = (items: OrderItem[] = []) => groupItemsByIdAndConcatBookingIds(getSummarizedBookingItems(items));

/** Sends only what differs, each request without waiting for the one before: the queue keeps their order. */
const changeItems = (
  { id: orderId, subscriptionItems, articleItems, valueCardItems }: Order,
  subscriptionId: number,
  birthDate: string,
  additions: Addition[],
  receiver?: Receiver,
) => {
  const getWanted = (type: Addition['productType']) =>
    additions.filter(({ productType }) => productType === type).map(({ id }) => ({ id, quantity: 1 }));
  const isAdded = ({ id }: ItemCount) => !additions.some((addition) => addition.id === id && addition.isMandatory);

  const wantedSubscriptions = groupItemsById([{ id: subscriptionId, quantity: 1 }, ...getWanted('SUBSCRIPTION')]);
  const subscriptions = calculateItemDiff(wantedSubscriptions, group(subscriptionItems), true);
  const articles = calculateItemDiff(groupItemsById(getWanted('ARTICLE')), group(articleItems));
  const valueCards = calculateItemDiff(groupItemsById(getWanted('VALUE_CARD')), group(valueCardItems), true);
  return [
    ...subscriptions.toAdd
      .filter(isAdded)
      .map(({ id }) => OrdersService.addSubscriptionItemToOrder(orderId, id, birthDate)),
    ...subscriptions.toRemove.map((itemId) => OrdersService.deleteSubscriptionFromOrder(orderId, itemId)),
    ...articles.toAdd.filter(isAdded).map(({ id, quantity }) => OrdersService.addArticleToOrder(orderId, id, quantity)),
    ...articles.toRemove.map((itemId) => OrdersService.deleteArticleFromOrder(orderId, itemId)),
    ...articles.toUpdate.map(({ id, quantity }) => OrdersService.updateArticleQuantityInOrder(orderId, id, quantity)),
    ...valueCards.toAdd.filter(isAdded).map(({ id }) => OrdersService.addValueCardToOrder(orderId, id, receiver)),
    ...valueCards.toRemove.map((itemId) => OrdersService.deleteValueCardFromOrder(orderId, itemId)),
  ];
};

/** What value cards were to pay no longer fits an order that has changed. */
const removeReservations = async (checkSession: () => void, orderId: number) => {
  const reservations = await OrdersService.getReservationsForOrder(orderId);
  for (const { id } of reservations ?? []) {
    checkSession();
    await OrdersService.removeReservationForOrder(orderId, id);
  }
};

/** Makes the order of a sign-up hold the subscription and the additions, each as often as it is listed. */
export const createOrUpdateSubscriptionOrder = (
  businessUnit: number,
  subscriptionId: number,
  birthDate: string,
  additions: Addition[],
  customerId: number | undefined,
  customerType: number,
  receiver?: Receiver,
  orderId?: number | null,
) =>
  CREATE_OR_UPDATE_SUBSCRIPTIONS_ORDER.runLatest(async (_, getState) => {
    const checkSession = keepToSession(getState);
    const order = await getOrder(checkSession, businessUnit, customerId, customerType, orderId);
    checkSession();
    const changes = changeItems(order, subscriptionId, birthDate, additions, receiver);
    if (changes.length === 0) return order;
    const outcomes = Promise.allSettled(changes);
    await removeReservations(checkSession, order.id);
    let changed: Order | undefined = order;
    for (const outcome of await outcomes) {
      if (outcome.status === 'rejected') throw outcome.reason;
      changed = outcome.value;
    }
    return changed ?? OrdersService.getOrder(order.id);
  });
