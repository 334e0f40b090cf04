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

/** Fills in what the server may leave out of an order, for example empty lists and amounts of zero. */
export const withOrderDefaults = (order: Partial<Order> & Id): Order => {
  const listsByName = Object.fromEntries(itemListNames.map((name) => [name, withItemDefaults<OrderItem>(order[name])]));
  const prices = Object.values(listsByName).flatMap((items) => items.map(({ price }): Money | undefined => price));
  const zeroAmount = { amount: 0, currency: prices.find(Boolean)?.currency ?? '' };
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
