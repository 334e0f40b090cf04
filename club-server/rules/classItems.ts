import type { Club } from '../core/club';
import type { ClubClass, StoredOrder } from '../records';
import { openOrder } from './orders';
import { takeClassPlace } from './places';
import { priceAt } from './prices';
import { reckonOrder } from './reckonOrder';

/** Puts a class into an order, which takes its place at once. */
export function addClassItem(club: Club, order: StoredOrder, clubClass: ClubClass): StoredOrder {
  const { id, name, groupActivityProduct, duration, price, businessUnit } = clubClass;
  takeClassPlace(clubClass);
  order.groupActivityItems.push({
    id: club.records.orders.nextId(),
    product: { id: groupActivityProduct.id, name },
    quantity: 1,
    price: price ?? priceAt(club, businessUnit.id, null),
    duration,
    groupActivityItemId: id,
  });
  return reckonOrder(club, order);
}

/** The order by which a member pays for a priced class that was booked without one. */
export const openClassOrder = (club: Club, clubClass: ClubClass, customer: number): StoredOrder =>
  addClassItem(club, openOrder(club, clubClass.businessUnit.id, { customer }), clubClass);
