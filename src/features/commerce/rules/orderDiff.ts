import type { OrderItem } from '@/foundation/models/records';

/** So many pieces of a product. */
export type ItemCount = { id: number; quantity: number };
type SummarizedOrderItem = ItemCount & { bookingId: number };
type GroupedOrderItem = ItemCount & { bookingIds: number[] };
type ItemDiff = {
  toAdd: ItemCount[];
  /** Items of the order. */
  toRemove: number[];
  /** Items of the order, with their new counts. */
  toUpdate: ItemCount[];
};

export const getSummarizedBookingItems = (items: Pick<OrderItem, 'id' | 'product' | 'quantity'>[]) =>
  items.map(({ id, product, quantity }): SummarizedOrderItem => ({ id: product.id, quantity, bookingId: id }));

/** One entry for each product, where it stood last. */
const group = <Item extends ItemCount, Group>(items: Item[], join: (item: Item, earlier?: Group) => Group) => {
  const groups = new Map<number, Group>();
  for (const item of items) {
    const joined = join(item, groups.get(item.id));
    groups.delete(item.id);
    groups.set(item.id, joined);
  }
  return [...groups.values()];
};

export const groupItemsById = (items: ItemCount[]) =>
  group(items, ({ id, quantity }, earlier?: ItemCount) => ({ id, quantity: quantity + (earlier?.quantity ?? 0) }));

export const groupItemsByIdAndConcatBookingIds = (items: SummarizedOrderItem[]) =>
  group(items, ({ id, quantity, bookingId }, earlier?: GroupedOrderItem) => ({
    id,
    quantity: quantity + (earlier?.quantity ?? 0),
    bookingIds: [...(earlier?.bookingIds ?? []), bookingId],
  }));

/** What makes an order hold what is wanted. The count of some items can't be changed: those are replaced. */
export const calculateItemDiff = (wanted: ItemCount[], existing: GroupedOrderItem[], isReplaced = false) => {
  const diff: ItemDiff = { toAdd: [], toRemove: [], toUpdate: [] };
  for (const item of wanted) {
    const held = existing.find(({ id }) => id === item.id);
    if (!held) {
      diff.toAdd.push(item);
      continue;
    }
    const [first, ...others] = held.bookingIds;
    if (held.quantity === item.quantity || first === undefined) continue;
    if (isReplaced) {
      diff.toAdd.push(item);
      diff.toRemove.push(...held.bookingIds);
    } else {
      diff.toUpdate.push({ id: first, quantity: item.quantity });
      diff.toRemove.push(...others);
    }
  }
  const unwanted = existing.filter((held) => !wanted.some(({ id }) => id === held.id));
  diff.toRemove.push(...unwanted.flatMap(({ bookingIds }) => bookingIds));
  return diff;
};
