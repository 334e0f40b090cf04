import type { Id, Order } from './records';

const payableItemLists = [
  'subscriptionItems',
  'articleItems',
  'valueCardItems',
  'serviceItems',
  'groupActivityItems',
  'eventItems',
] as const;

/** Returns whether the order contains one of the products. Ignores entries, because value cards can't pay for them. */
export const checkProductsInOrder = (order: Partial<Order> | null | undefined, products: Id[]) =>
  payableItemLists.some((kind) => order?.[kind]?.some(({ product }) => products.some(({ id }) => id === product.id)));
