import type { Order } from '@/foundation/models/records';

type MaybeOrder = Partial<Order> | null | undefined;
type CartItems = 'articleItems' | 'valueCardItems' | 'serviceItems' | 'eventItems' | 'groupActivityItems';

const countOf = (kind: CartItems) => (order: MaybeOrder) => order?.[kind]?.length ?? 0;

export const getNoOfArticleItemsInOrder = countOf('articleItems');
export const getNoOfValueCardItemsInOrder = countOf('valueCardItems');
export const getNoOfServiceItemsInOrder = countOf('serviceItems');
export const getNoOfEventItemsInOrder = countOf('eventItems');
export const getNoOfGroupActivitiesInOrder = countOf('groupActivityItems');

/** Articles count here, unlike in the number beside the cart. */
export const getItemCountInOrder = (order: MaybeOrder) =>
  getNoOfArticleItemsInOrder(order) +
  getNoOfValueCardItemsInOrder(order) +
  getNoOfServiceItemsInOrder(order) +
  getNoOfEventItemsInOrder(order) +
  getNoOfGroupActivitiesInOrder(order);

export const isOrderEmpty = (order: MaybeOrder) => getItemCountInOrder(order) === 0;

const findProduct =
  <Kind extends Exclude<CartItems, 'groupActivityItems'>>(kind: Kind) =>
  (order: MaybeOrder, productId: number): Order[Kind][number][] =>
    order?.[kind]?.filter(({ product }) => product.id === productId) ?? [];

export const findArticleItemsWithProductIdInOrder = findProduct('articleItems');
export const findValueCardItemsWithProductIdInOrder = findProduct('valueCardItems');
export const findServiceItemsWithProductIdInOrder = findProduct('serviceItems');
export const findEventItemsWithProductIdInOrder = findProduct('eventItems');
/** A class is looked for by its own id: the same product is held many times a week. */
export const findGroupActivitiesWithProductIdInOrder = (order: MaybeOrder, classId: number) =>
  order?.groupActivityItems?.filter(({ groupActivityItemId }) => groupActivityItemId === classId) ?? [];

/** Only value cards can be bought by somebody whom the club does not know. */
export const doesOrderRequireAuthBeforeCheckout = (order: MaybeOrder) =>
  getItemCountInOrder(order) !== getNoOfValueCardItemsInOrder(order);
