import type { Club } from '../core/club';
import type { StoredOrder } from '../records';
import { addToClass, bookingsIn } from './classBookings';

type Delivery = { order: StoredOrder; owner: number; isDebited: boolean };

export function deliverClasses(club: Club, { order, owner, isDebited }: Delivery) {
  for (const { groupActivityItemId } of order.groupActivityItems) {
    const bookings = bookingsIn(club, order.id, groupActivityItemId);
    const clubClass = club.records.classes.find(groupActivityItemId);
    for (const booking of bookings) booking.isDebited = isDebited;
    if (!bookings.length && clubClass) addToClass(club, clubClass, owner, { order: order.id, isDebited });
  }
}

export function deliverServices({ records }: Club, { order, owner, isDebited }: Delivery) {
  for (const { id: orderItem, product, price, duration, occupies } of order.serviceItems) {
    const resource = records.resources.find(occupies.resource);
    records.serviceBookings.add({
      id: records.serviceBookings.nextId(),
      owner,
      orderItem,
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

export function deliverEvents({ records }: Club, { order, owner }: Delivery) {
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
