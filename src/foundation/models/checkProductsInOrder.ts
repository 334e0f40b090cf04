import type { Id, Order } from './records';

const paidByValueCard = [
  'subscriptionItems',
  'articleItems',
  'valueCardItems',
  'serviceItems',
  'groupActivityItems',
  'eventItems',
] as const;

/** Does the order hold any of the products? */
export const checkProductsInOrder = (order: Partial<Order> | null | undefined, products: Id[]) =>
  paidByValueCard.some((kind) => order?.[kind]?.some(({ product }) => products.some(({ id }) => id === product.id)));
