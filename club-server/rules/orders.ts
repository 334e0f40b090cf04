import type { OrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { getPriceAtFacility } from './prices';

type Buyer = { customer?: number; customerType?: number };

/** Creates an empty order. Its items later get their ids from `orders.nextId()`, too, because a refund finds an item by
 * its id alone. */
export function createOrder(club: Club, facilityId: number, { customer, customerType }: Buyer = {}): StoredOrder {
  const { facilities, orders } = club.records;
  const { id: businessUnit, name } = facilities.get(facilityId);
  const id = orders.nextId();
  return orders.add({
    id,
    number: id,
    created: club.clock.instant(),
    ...(customer && { customer: { id: customer } }),
    businessUnit: { id: businessUnit, name },
    preliminary: true,
    leftToPay: getPriceAtFacility(club, facilityId, null), // 0 in the facility's currency
    couponDiscount: getPriceAtFacility(club, facilityId, null),
    articleItems: [],
    entryItems: [],
    valueCardItems: [],
    serviceItems: [],
    groupActivityItems: [],
    eventItems: [],
    subscriptionItems: [],
    reservations: [],
    buyerType: customerType,
  });
}

/** Returns the lists themselves, so that callers can remove items from them. */
export const getItemLists = (order: StoredOrder): OrderItem[][] => [
  order.subscriptionItems,
  order.articleItems,
  order.valueCardItems,
  order.serviceItems,
  order.groupActivityItems,
  order.eventItems,
  order.entryItems,
];

export const getOrderItems = (order: StoredOrder): OrderItem[] => getItemLists(order).flat();
