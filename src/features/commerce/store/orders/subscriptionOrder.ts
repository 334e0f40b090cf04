import { OrdersService } from '@/foundation/api/OrdersService';
import type { Order, OrderItem, ProductAddition } from '@/foundation/models/records';
import { createSessionGuard } from '@/foundation/store/operation';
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
  /** True if the server adds the addition to the order by itself. */
  isMandatory?: boolean;
};
/** The person who gets the value cards in the order. `target` is an email address. */
type Receiver = { name: string; target: string };
type OrderOptions = { orderId?: number | null; businessUnit: number; customerId?: number; customerType: number };
type OrderContents = { subscriptionId: number; birthDate: string; additions: Addition[]; receiver?: Receiver };

/** Returns whether the order can be changed, so that no new one is needed. An order with a coupon can't be changed,
 * because the discount was meant for the items that the order contains now. */
const canReuseOrder = ({ preliminary, customer, couponDiscount }: Order, customerId?: number) =>
  preliminary && (!customerId || customer?.id === customerId) && !couponDiscount?.amount;

const getOrCreateOrder = async (
  throwIfSessionChanged: () => void,
  { orderId, businessUnit, customerId, customerType }: OrderOptions,
) => {
  const existingOrder = orderId ? await findOrder(orderId) : null;
  throwIfSessionChanged();
  return existingOrder && canReuseOrder(existingOrder, customerId)
    ? existingOrder
    : OrdersService.createANewOrder(businessUnit, customerId, customerType);
};

const groupByProduct = (items: OrderItem[] = []) => groupItemsByIdAndConcatBookingIds(getSummarizedBookingItems(items));

/** Sends a request for each item that must be added, removed or updated, and returns the promises. They needn't be
 * awaited one by one, because `OrdersService` queues the requests. */
const sendItemChanges = (
  { id: orderId, subscriptionItems, articleItems, valueCardItems }: Order,
  { subscriptionId, birthDate, additions, receiver }: OrderContents,
) => {
  const getAdditionsOfType = (type: Addition['productType']) =>
    additions.filter(({ productType }) => productType === type).map(({ id }) => ({ id, quantity: 1 }));
  // The server adds mandatory additions by itself.
  const isAddedByApp = ({ id }: ItemCount) => !additions.some((addition) => addition.id === id && addition.isMandatory);

  // Subscriptions and value cards must be replaced, because only the quantity of articles can be updated.
  const mustReplace = true;
  const selectedSubscriptions = groupItemsById([
    { id: subscriptionId, quantity: 1 },
    ...getAdditionsOfType('SUBSCRIPTION'),
  ]);
  const subscriptions = calculateItemDiff(selectedSubscriptions, groupByProduct(subscriptionItems), mustReplace);
  const articles = calculateItemDiff(groupItemsById(getAdditionsOfType('ARTICLE')), groupByProduct(articleItems));
  const valueCards = calculateItemDiff(
    groupItemsById(getAdditionsOfType('VALUE_CARD')),
    groupByProduct(valueCardItems),
    mustReplace,
  );
  return [
    ...subscriptions.toAdd
      .filter(isAddedByApp)
      .map(({ id }) => OrdersService.addSubscriptionItemToOrder(orderId, id, birthDate)),
    ...subscriptions.toRemove.map((itemId) => OrdersService.deleteSubscriptionFromOrder(orderId, itemId)),
    ...articles.toAdd
      .filter(isAddedByApp)
      .map(({ id, quantity }) => OrdersService.addArticleToOrder(orderId, id, quantity)),
    ...articles.toRemove.map((itemId) => OrdersService.deleteArticleFromOrder(orderId, itemId)),
    ...articles.toUpdate.map(({ id, quantity }) => OrdersService.updateArticleQuantityInOrder(orderId, id, quantity)),
    ...valueCards.toAdd.filter(isAddedByApp).map(({ id }) => OrdersService.addValueCardToOrder(orderId, id, receiver)),
    ...valueCards.toRemove.map((itemId) => OrdersService.deleteValueCardFromOrder(orderId, itemId)),
  ];
};

/** Releases the value cards that were reserved for the order, because the reserved amounts no longer fit after a
 * change. */
const removeReservations = async (throwIfSessionChanged: () => void, orderId: number) => {
  const reservations = await OrdersService.getReservationsForOrder(orderId);
  for (const { id } of reservations ?? []) {
    throwIfSessionChanged();
    await OrdersService.removeReservationForOrder(orderId, id);
  }
};

/** Creates the order of a sign-up, or changes the one with the id `orderId`, so that it contains the subscription and
 * the additions. To order several units of an article, list it several times in `additions`. */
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
    const throwIfSessionChanged = createSessionGuard(getState);
    const order = await getOrCreateOrder(throwIfSessionChanged, { orderId, businessUnit, customerId, customerType });
    throwIfSessionChanged();
    const changes = sendItemChanges(order, { subscriptionId, birthDate, additions, receiver });
    if (changes.length === 0) return order;
    // Collects failures as well, so that none goes unhandled while the reservations are being removed.
    const outcomes = Promise.allSettled(changes);
    await removeReservations(throwIfSessionChanged, order.id);
    let latestOrder: Order | undefined;
    for (const outcome of await outcomes) {
      if (outcome.status === 'rejected') throw outcome.reason;
      latestOrder = outcome.value;
    }
    // The response to a removal may be empty. Then the order has to be fetched.
    return latestOrder ?? OrdersService.getOrder(order.id);
  });
