import type { Id, Money, Order, OrderItem } from '../models/records';
import type { ApiResponse } from './ApiError';
import { extractRecord } from './BaseApiService';
import { fillGaps, nameless } from './withDefaults';

const itemLists = [
  'articleItems',
  'entryItems',
  'valueCardItems',
  'serviceItems',
  'groupActivityItems',
  'eventItems',
  'subscriptionItems',
] as const;

const fillItems = <Item extends OrderItem>(items: Item[] = []) =>
  items.map((item) => fillGaps<OrderItem>(item, { product: nameless, quantity: 1 }));

/** The club may leave out what is empty: a list without items, an amount of nothing. */
export const fillOrder = (answer: Partial<Order> & Id): Order => {
  const lists = Object.fromEntries(itemLists.map((name) => [name, fillItems<OrderItem>(answer[name])]));
  const prices = Object.values(lists).flatMap((items) => items.map(({ price }): Money | undefined => price));
  const nothing = { amount: 0, currency: prices.find(Boolean)?.currency ?? '' };
  return fillGaps({ ...answer, ...lists } as Order, {
    number: answer.id,
    created: '',
    businessUnit: { id: 0, name: '' },
    preliminary: false,
    leftToPay: nothing,
    couponDiscount: nothing,
  });
};

export const extractOrder = async (request: Promise<ApiResponse<Order>>) => fillOrder(await extractRecord(request));
