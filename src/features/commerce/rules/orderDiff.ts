import type { OrderItem } from '@/foundation/models/records';

/** The quantity of a product. `id` is the product's id, except in `toUpdate` below. */
export type ItemCount = { id: number; quantity: number };
type SummarizedOrderItem = ItemCount & { bookingId: number };
/** All order items of one product. `bookingIds` holds the ids of the order items. */
type GroupedOrderItem = ItemCount & { bookingIds: number[] };
type ItemDiff = {
  toAdd: ItemCount[];
  /** The ids of order items. */
  toRemove: number[];
  /** The new quantities of order items. Here, `id` is the item's id. */
  toUpdate: ItemCount[];
};

/** Reduces order items to what the functions below need. `id` becomes the product's id, and `bookingId` the order
 * item's. */
export const getSummarizedBookingItems = (items: Pick<OrderItem, 'id' | 'product' | 'quantity'>[]) =>
  items.map(({ id, product, quantity }): SummarizedOrderItem => ({ id: product.id, quantity, bookingId: id }));

/** Merges all items of the same product into one group, at the position of the product's last item. */
const groupByProduct = <Item extends ItemCount, Group>(
  items: Item[],
  merge: (item: Item, groupSoFar?: Group) => Group,
) => {
  const groups = new Map<number, Group>();
  for (const item of items) {
    const mergedGroup = merge(item, groups.get(item.id));
    groups.delete(item.id); // so that `set` adds the group at the end
    groups.set(item.id, mergedGroup);
  }
  return [...groups.values()];
};

export const groupItemsById = (items: ItemCount[]) =>
  groupByProduct(items, ({ id, quantity }, groupSoFar?: ItemCount) => ({
    id,
    quantity: quantity + (groupSoFar?.quantity ?? 0),
  }));

export const groupItemsByIdAndConcatBookingIds = (items: SummarizedOrderItem[]) =>
  groupByProduct(items, ({ id, quantity, bookingId }, groupSoFar?: GroupedOrderItem) => ({
    id,
    quantity: quantity + (groupSoFar?.quantity ?? 0),
    bookingIds: [...(groupSoFar?.bookingIds ?? []), bookingId],
  }));

/** Returns the changes that turn the existing items of an order into the requested ones. Set `mustReplace` for kinds of
 * items whose quantity can't be updated. */
export const calculateItemDiff = (requested: ItemCount[], existing: GroupedOrderItem[], mustReplace = false) => {
  const diff: ItemDiff = { toAdd: [], toRemove: [], toUpdate: [] };
  for (const requestedItem of requested) {
    const existingGroup = existing.find(({ id }) => id === requestedItem.id);
    if (!existingGroup) {
      diff.toAdd.push(requestedItem);
      continue;
    }
    if (existingGroup.quantity === requestedItem.quantity) continue;
    const [firstItemId, ...otherItemIds] = existingGroup.bookingIds;
    if (firstItemId === undefined) continue; // only for the compiler, because a group contains at least one item
    if (mustReplace) {
      diff.toAdd.push(requestedItem);
      diff.toRemove.push(...existingGroup.bookingIds);
    } else {
      // The first item gets the whole quantity, and the others are removed.
      diff.toUpdate.push({ id: firstItemId, quantity: requestedItem.quantity });
      diff.toRemove.push(...otherItemIds);
    }
  }
  const groupsToRemove = existing.filter((existingGroup) => !requested.some(({ id }) => id === existingGroup.id));
  diff.toRemove.push(...groupsToRemove.flatMap(({ bookingIds }) => bookingIds));
  return diff;
};
