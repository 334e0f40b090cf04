import type { EventOrderItem, GroupActivityOrderItem } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { bookingsIn } from './classBookings';
import { itemsOf, listsOf } from './orders';
import { giveBackClassPlace, takeEventPlaces } from './places';
import { reckonOrder } from './recalculateOrder';

/** Ends the booking, too, that was made before the order was paid. */
function giveBackClass(club: Club, order: StoredOrder, item: GroupActivityOrderItem) {
  const { classes, classBookings } = club.records;
  const clubClass = classes.find(item.groupActivityItemId);
  if (clubClass) giveBackClassPlace(club, clubClass);
  for (const { id } of bookingsIn(club, order.id, item.groupActivityItemId)) classBookings.remove(id);
}

function giveBackEvent({ records }: Club, { event, quantity }: EventOrderItem) {
  const booked = records.events.find(event.id);
  if (booked) takeEventPlaces(booked, -quantity);
}

/**
 * Takes an item out of an order and gives back its places. What came with a subscription goes with it, never alone.
 * An item that has gone already is no error: the app also deletes what went with a subscription.
 */
export function removeItem(club: Club, order: StoredOrder, itemId: number): StoredOrder {
  const isLeaving = (item: { id: number; comesWith?: number }) => item.id === itemId || item.comesWith === itemId;
  const item = itemsOf(order).find(({ id }) => id === itemId);
  if (!item || 'comesWith' in item) return order;
  for (const gone of order.groupActivityItems.filter(isLeaving)) giveBackClass(club, order, gone);
  for (const gone of order.eventItems.filter(isLeaving)) giveBackEvent(club, gone);
  for (const items of listsOf(order)) items.splice(0, items.length, ...items.filter((kept) => !isLeaving(kept)));
  return reckonOrder(club, order);
}
