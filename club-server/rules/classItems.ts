import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { ClubClass, StoredOrder } from '../records';
import { throwIfClassNotBookable, throwIfMemberBlocked } from './classBookingChecks';
import { createOrder } from './orders';
import { reserveClassPlace } from './places';
import { getPriceAtFacility } from './prices';
import { recalculateOrder } from './recalculateOrder';

/** Adds a class to an order, and reserves the place at once. A class without a price costs 0. */
function addClassWithoutChecks(club: Club, order: StoredOrder, clubClass: ClubClass): StoredOrder {
  const { id, name, groupActivityProduct, duration, price, businessUnit } = clubClass;
  reserveClassPlace(clubClass);
  order.groupActivityItems.push({
    id: club.records.orders.nextId(),
    product: { id: groupActivityProduct.id, name },
    quantity: 1,
    price: price ?? getPriceAtFacility(club, businessUnit.id, null),
    duration,
    groupActivityItemId: id,
  });
  return recalculateOrder(club, order);
}

/** Adds a class to an order, after the same checks as for a direct booking. Only the booking terms aren't checked,
 * because a guest can't have accepted them. */
export function addClassItem(club: Club, order: StoredOrder, clubClass: ClubClass): StoredOrder {
  const customer = club.records.members.find(order.customer?.id);
  if (customer) throwIfMemberBlocked(club, customer);
  throwIfClassNotBookable(club, clubClass, customer);
  if (order.groupActivityItems.some(({ groupActivityItemId }) => groupActivityItemId === clubClass.id)) {
    throwHttpError(409, 'ALREADY_BOOKED');
  }
  if (clubClass.slots.leftToBook < 1) throwHttpError(409, 'NO_FREE_SLOTS_AVAILABLE');
  return addClassWithoutChecks(club, order, clubClass);
}

/** Creates the order with which a member pays for a class that they booked directly, without the cart. */
export const createClassOrder = (club: Club, clubClass: ClubClass, customerId: number): StoredOrder =>
  addClassWithoutChecks(club, createOrder(club, clubClass.businessUnit.id, { customer: customerId }), clubClass);
