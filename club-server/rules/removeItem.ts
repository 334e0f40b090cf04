import type { EventOrderItem, GroupActivityOrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { getOrderBookings } from './classBookings';
import { getItemLists, getOrderItems } from './orders';
import { releaseClassPlace, reserveEventPlaces } from './places';
import { recalculateOrder } from './recalculateOrder';

/** Releases the place that a class item has reserved, and removes the booking if the class was booked directly. */
function releaseClass(club: Club, order: StoredOrder, item: GroupActivityOrderItem) {
  const { classes, classBookings } = club.records;
  const clubClass = classes.find(item.groupActivityItemId);
  if (clubClass) releaseClassPlace(club, clubClass);
  for (const { id } of getOrderBookings(club, order.id, item.groupActivityItemId)) classBookings.remove(id);
}

function releaseEvent({ records }: Club, { event, quantity }: EventOrderItem) {
  const bookedEvent = records.events.find(event.id);
  if (bookedEvent) reserveEventPlaces(bookedEvent, -quantity);
}

/** Removes an item from an order, and releases its places. A subscription's mandatory additions are removed together
 * with it.
 *
 * Does nothing for a mandatory addition, because it can't be removed alone. Does nothing for a missing item, either,
 * because the app also sends requests for additions that have just been removed with their subscription. */
export function removeItem(club: Club, order: StoredOrder, itemId: number): StoredOrder {
  const isRemoved = (item: { id: number; comesWith?: number }) => item.id === itemId || item.comesWith === itemId;
  const item = getOrderItems(order).find(({ id }) => id === itemId);
  if (!item || 'comesWith' in item) return order;
  for (const removedItem of order.groupActivityItems.filter(isRemoved)) releaseClass(club, order, removedItem);
  for (const removedItem of order.eventItems.filter(isRemoved)) releaseEvent(club, removedItem);
  // Changes the order's own lists.
  for (const items of getItemLists(order))
    items.splice(0, items.length, ...items.filter((candidate) => !isRemoved(candidate)));
  return recalculateOrder(club, order);
}
