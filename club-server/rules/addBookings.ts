import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { addClassBooking, getOrderBookings } from './classBookings';

/** An order that has been paid or confirmed. `owner` is the id of the member who gets the bookings, and `isDebited` is
 * false if they pay later. */
type PlacedOrder = { order: StoredOrder; owner: number; isDebited: boolean };

/** Books the classes of an order. A class that was booked without the cart already has a booking, which is only marked
 * as paid or unpaid. */
export function addClassBookings(club: Club, { order, owner, isDebited }: PlacedOrder) {
  for (const { groupActivityItemId } of order.groupActivityItems) {
    const bookings = getOrderBookings(club, order.id, groupActivityItemId);
    const clubClass = club.records.classes.find(groupActivityItemId);
    for (const booking of bookings) booking.isDebited = isDebited;
    if (!bookings.length && clubClass) addClassBooking(club, clubClass, owner, { order: order.id, isDebited });
  }
}

/** Books the services of an order. Each booking keeps the id of its order item, which is needed for a refund. */
export function addServiceBookings({ records }: Club, { order, owner, isDebited }: PlacedOrder) {
  for (const { id: orderItemId, product, price, duration, occupies } of order.serviceItems) {
    const resource = records.resources.find(occupies.resource);
    records.serviceBookings.add({
      id: records.serviceBookings.nextId(),
      owner,
      orderItem: orderItemId,
      serviceProduct: product,
      businessUnit: order.businessUnit,
      duration,
      price,
      isDebited,
      shouldAutoRefundOnCancel: isDebited,
      ...(resource && { selectedResource: { type: resource.type, name: resource.name } }),
      occupies,
    });
  }
}

export function addEventBookings({ records }: Club, { order, owner }: PlacedOrder) {
  for (const { event, product, businessUnit, price, quantity, participants } of order.eventItems) {
    records.eventBookings.add({
      id: records.eventBookings.nextId(),
      owner,
      event: { id: event.id, name: product.name },
      product: { id: product.id },
      businessUnit: { id: businessUnit.id, name: records.facilities.get(businessUnit.id).name },
      price,
      quantity,
      participants,
    });
  }
}
