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
 * with it, and can't be removed alone. */
export function removeItem(club: Club, order: StoredOrder, itemId: number): StoredOrder {
  const requestedItem = getOrderItems(order).find(({ id }) => id === itemId);
  // The app also sends requests for additions that have just been removed with their subscription.
  if (!requestedItem) return order;
  if ('comesWith' in requestedItem) return order; // a mandatory addition
  const isRemoved = (item: { id: number; comesWith?: number }) => item.id === itemId || item.comesWith === itemId;
  for (const removedItem of order.groupActivityItems.filter(isRemoved)) releaseClass(club, order, removedItem);
  for (const removedItem of order.eventItems.filter(isRemoved)) releaseEvent(club, removedItem);
  // Removes the items in place, because `getItemLists` returns the order's own arrays.
  for (const items of getItemLists(order))
    items.splice(0, items.length, ...items.filter((candidate) => !isRemoved(candidate)));
  return recalculateOrder(club, order);
}
