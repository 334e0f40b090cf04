import type { Instant } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { ResourcePlaces, Service, StoredOrder } from '../records';
import { getPriceAtFacility } from './prices';
import { recalculateOrder } from './recalculateOrder';
import { getFreePlaces, getServicePeriod } from './serviceTimes';

type RequestedTime = { start: Instant; resource?: number; quantity?: number };

/** Selects the places to reserve: those of the requested resource or, if none was requested, of the first resource with
 * enough free places. Throws if there are too few. */
function selectPlaces(freePlaces: ResourcePlaces[], { resource, quantity = 1 }: RequestedTime): ResourcePlaces {
  const sufficientPlaces = freePlaces.filter(({ places }) => places >= quantity);
  if (!sufficientPlaces.length) throwHttpError(409, 'NO_FREE_RESOURCES_AVAILABLE');
  const selectedPlaces = sufficientPlaces.find(
    (candidate) => resource === undefined || candidate.resource === resource,
  );
  if (!selectedPlaces) throwHttpError(409, 'SELECTED_RESOURCE_NOT_ALLOCATED');
  return { ...selectedPlaces, places: quantity };
}

/** Adds a service to an order, and reserves its places. Throws if too few are free at the requested time. */
export function addServiceItem(
  club: Club,
  order: StoredOrder,
  service: Service,
  requestedTime: RequestedTime,
): StoredOrder {
  const { start, quantity = 1 } = requestedTime;
  const facilityId = order.businessUnit.id;
  const occupies = selectPlaces(getFreePlaces(club, service, facilityId, start), requestedTime);
  order.serviceItems.push({
    id: club.records.orders.nextId(),
    product: { id: service.id, name: service.name },
    quantity,
    price: getPriceAtFacility(club, facilityId, service.price, quantity),
    duration: getServicePeriod(service, start),
    occupies, // `getFreePlaces` counts these places as taken
  });
  return recalculateOrder(club, order);
}
