import type { Order } from '@/foundation/models/records';

type MaybeOrder = Partial<Order> | null | undefined;
type ItemListKey = 'articleItems' | 'valueCardItems' | 'serviceItems' | 'eventItems' | 'groupActivityItems';

const createItemCounter = (kind: ItemListKey) => (order: MaybeOrder) => order?.[kind]?.length ?? 0;

export const getNoOfArticleItemsInOrder = createItemCounter('articleItems');
export const getNoOfValueCardItemsInOrder = createItemCounter('valueCardItems');
export const getNoOfServiceItemsInOrder = createItemCounter('serviceItems');
export const getNoOfEventItemsInOrder = createItemCounter('eventItems');
export const getNoOfGroupActivitiesInOrder = createItemCounter('groupActivityItems');

/** Counts the items of an order, except entries and subscriptions. Unlike the number on the cart button, includes
 * articles. */
export const getItemCountInOrder = (order: MaybeOrder) =>
  getNoOfArticleItemsInOrder(order) +
  getNoOfValueCardItemsInOrder(order) +
  getNoOfServiceItemsInOrder(order) +
  getNoOfEventItemsInOrder(order) +
  getNoOfGroupActivitiesInOrder(order);

export const isOrderEmpty = (order: MaybeOrder) => getItemCountInOrder(order) === 0;

const createItemFinder =
  <Kind extends Exclude<ItemListKey, 'groupActivityItems'>>(kind: Kind) =>
  (order: MaybeOrder, productId: number): Order[Kind][number][] =>
    order?.[kind]?.filter(({ product }) => product.id === productId) ?? [];

export const findArticleItemsWithProductIdInOrder = createItemFinder('articleItems');
export const findValueCardItemsWithProductIdInOrder = createItemFinder('valueCardItems');
export const findServiceItemsWithProductIdInOrder = createItemFinder('serviceItems');
export const findEventItemsWithProductIdInOrder = createItemFinder('eventItems');
/** Finds a class by its own id. The id of its product (as in the name) wouldn't do, because classes with the same
 * product take place many times a week. */
export const findGroupActivitiesWithProductIdInOrder = (order: MaybeOrder, classId: number) =>
  order?.groupActivityItems?.filter(({ groupActivityItemId }) => groupActivityItemId === classId) ?? [];

/** Guests can only buy value cards, so the order requires a login if it contains anything else. */
export const doesOrderRequireAuthBeforeCheckout = (order: MaybeOrder) =>
  getItemCountInOrder(order) !== getNoOfValueCardItemsInOrder(order);
