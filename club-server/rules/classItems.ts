import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { ClubClass, StoredOrder } from '../records';
import { refuseClosedClass, refuseUnsettled } from './classBookingChecks';
import { openOrder } from './orders';
import { takeClassPlace } from './places';
import { priceAt } from './prices';
import { reckonOrder } from './recalculateOrder';

/** Puts a class into an order, which takes its place at once. */
function addClassItem(club: Club, order: StoredOrder, clubClass: ClubClass): StoredOrder {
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

/** Refuses what booking the class would refuse, the booking terms aside: guests order too. */
export function orderClass(club: Club, order: StoredOrder, clubClass: ClubClass): StoredOrder {
  const customer = club.records.members.find(order.customer?.id);
  if (customer) refuseUnsettled(club, customer);
  refuseClosedClass(club, clubClass, customer);
  if (order.groupActivityItems.some(({ groupActivityItemId }) => groupActivityItemId === clubClass.id)) {
    refuse(409, 'ALREADY_BOOKED');
  }
  if (clubClass.slots.leftToBook < 1) refuse(409, 'NO_FREE_SLOTS_AVAILABLE');
  return addClassItem(club, order, clubClass);
}

/** The order by which a member pays for a priced class that was booked without one. */
export const openClassOrder = (club: Club, clubClass: ClubClass, customer: number): StoredOrder =>
  addClassItem(club, openOrder(club, clubClass.businessUnit.id, { customer }), clubClass);
