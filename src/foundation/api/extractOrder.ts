import type { Id, Money, Order, OrderItem } from '../models/records';
import type { ApiResponse } from './ApiError';
import { extractRecord } from './BaseApiService';
import { unnamedRecord, withDefaults } from './withDefaults';

const itemListNames = [
  'articleItems',
  'entryItems',
  'valueCardItems',
  'serviceItems',
  'groupActivityItems',
  'eventItems',
  'subscriptionItems',
] as const;

const withItemDefaults = <Item extends OrderItem>(items: Item[] = []) =>
  items.map((item) => withDefaults<OrderItem>(item, { product: unnamedRecord, quantity: 1 }));

/** Fills in what the server may leave out of an order, for example empty lists and amounts of zero. The amounts get the
 * currency of the order's items. */
export const withOrderDefaults = (order: Partial<Order> & Id): Order => {
  const listsByName = Object.fromEntries(itemListNames.map((name) => [name, withItemDefaults<OrderItem>(order[name])]));
  const itemPrices = Object.values(listsByName).flatMap((items) => items.map(({ price }): Money | undefined => price));
  const currency = itemPrices.find(Boolean)?.currency ?? '';
  const zeroAmount = { amount: 0, currency };
  return withDefaults({ ...order, ...listsByName } as Order, {
    number: order.id,
    created: '',
    businessUnit: { id: 0, name: '' },
    preliminary: false,
    leftToPay: zeroAmount,
    couponDiscount: zeroAmount,
  });
};

export const extractOrder = async (request: Promise<ApiResponse<Order>>) =>
  withOrderDefaults(await extractRecord(request));
