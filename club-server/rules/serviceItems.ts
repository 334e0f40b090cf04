import type { Instant } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { Occupied, Service, StoredOrder } from '../records';
import { priceAt } from './prices';
import { reckonOrder } from './recalculateOrder';
import { durationFrom, placesLeft } from './serviceTimes';

type WantedTime = { start: Instant; resource?: number; quantity?: number };

/** The places of the resource that was chosen, or else of the first that has enough of them. */
function choosePlaces(left: Occupied[], { resource, quantity = 1 }: WantedTime): Occupied {
  const [first, ...others] = left.filter(({ places }) => places >= quantity);
  if (!first) refuse(409, 'NO_FREE_RESOURCES_AVAILABLE');
  if (resource === undefined) return { ...first, places: quantity };
  const chosen = [first, ...others].find((candidate) => candidate.resource === resource);
  return chosen ? { ...chosen, places: quantity } : refuse(409, 'SELECTED_RESOURCE_NOT_ALLOCATED');
}

export function addServiceItem(club: Club, order: StoredOrder, service: Service, wanted: WantedTime): StoredOrder {
  const { start, quantity = 1 } = wanted;
  const facility = order.businessUnit.id;
  const occupies = choosePlaces(placesLeft(club, service, facility, start), wanted);
  order.serviceItems.push({
    id: club.records.orders.nextId(),
    product: { id: service.id, name: service.name },
    quantity,
    price: priceAt(club, facility, service.price, quantity),
    duration: durationFrom(service, start),
    occupies,
  });
  return reckonOrder(club, order);
}
