import type { OrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { priceAt } from './prices';

type Buyer = { customer?: number; customerType?: number };

/** An empty one. Its items count on from the same numbers as orders, so that an item's id says all. */
export function openOrder(club: Club, facility: number, { customer, customerType }: Buyer = {}): StoredOrder {
  const { facilities, orders } = club.records;
  const { id: businessUnit, name } = facilities.get(facility);
  const id = orders.nextId();
  return orders.add({
    id,
    number: id,
    created: club.clock.instant(),
    ...(customer && { customer: { id: customer } }),
    businessUnit: { id: businessUnit, name },
    preliminary: true,
    leftToPay: priceAt(club, facility, null),
    couponDiscount: priceAt(club, facility, null),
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

export const listsOf = (order: StoredOrder): OrderItem[][] => [
  order.subscriptionItems,
  order.articleItems,
  order.valueCardItems,
  order.serviceItems,
  order.groupActivityItems,
  order.eventItems,
  order.entryItems,
];

export const itemsOf = (order: StoredOrder): OrderItem[] => listsOf(order).flat();
