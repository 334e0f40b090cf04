import type { Day, Instant, Period, ServiceSlot } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { sum } from '../core/sum';
import { atClubTime, dayOf, daysIn, isWithin, MINUTE, toInstant } from '../core/time';
import type { ResourcePlaces, Service } from '../records';
import { isSoldAt } from './onSale';
import { getPriceAtFacility } from './prices';

const dailyStartTimes = Array.from({ length: 12 }, (_, index) => `${String(index + 8).padStart(2, '0')}:00`);

export const getServicePeriod = ({ schedule }: Service, start: Instant): Period => ({
  start,
  end: toInstant(Date.parse(start) + schedule.minutes * MINUTE),
});

/** Returns the times of a day, from now on, at which a service can start. */
const getUpcomingStarts = ({ clock }: Club, { schedule }: Service, day: Day): Instant[] =>
  schedule.firstDay !== null && day >= schedule.firstDay
    ? dailyStartTimes.map((time) => atClubTime(day, time)).filter((start) => start > clock.instant())
    : [];

/** Returns the places that are reserved at the given time: by bookings, by unpaid orders, and by the paid orders of
 * guests, for which there are no bookings. */
function getReservedPlaces(
  { records }: Club,
  facilityId: number,
  start: Instant,
): (ResourcePlaces & { service: number })[] {
  const bookings = records.serviceBookings
    .where(({ businessUnit }) => businessUnit.id === facilityId)
    .map(({ serviceProduct, duration, occupies }) => ({ service: serviceProduct.id, duration, occupies }));
  const items = records.orders
    .where(({ businessUnit, preliminary, customer }) => businessUnit.id === facilityId && (preliminary || !customer))
    .flatMap(({ serviceItems }) => serviceItems)
    .map(({ product, duration, occupies }) => ({ service: product.id, duration, occupies }));
  return [...bookings, ...items].flatMap(({ service, duration, occupies }) =>
    occupies && duration.start === start ? { ...occupies, service } : [],
  );
}

const countPlaces = (entries: ResourcePlaces[]) => sum(entries.map(({ places }) => places));

/** Returns the places that are free at the given time: an entry for each resource, or a single entry if the service has
 * no resources. The list is empty if the facility doesn't offer the service at this time. */
export function getFreePlaces(club: Club, service: Service, facilityId: number, start: Instant): ResourcePlaces[] {
  if (!isSoldAt(service, facilityId) || !getUpcomingStarts(club, service, dayOf(start)).includes(start)) return [];
  const { resources, places } = service.schedule;
  const reservedPlaces = getReservedPlaces(club, facilityId, start);
  if (!resources.length) {
    const reservedForService = reservedPlaces.filter((entry) => entry.service === service.id);
    return [{ places: places - countPlaces(reservedForService) }];
  }
  // Other services may use the same resource, such as a coach, so their bookings count, too.
  return resources.map(({ id, places: totalPlaces }) => ({
    resource: id,
    places: totalPlaces - countPlaces(reservedPlaces.filter(({ resource }) => resource === id)),
  }));
}

/** Returns the slot that starts at the given time, in the format of the API, or undefined if it has no free places.
 * If the service has resources, such as courts, the slot also lists the free places of each. */
function getSlotAt(club: Club, service: Service, facilityId: number, start: Instant): ServiceSlot | undefined {
  const freePlaces = getFreePlaces(club, service, facilityId, start).filter(({ places }) => places > 0);
  if (!freePlaces.length) return undefined;
  const selectableResources = freePlaces.flatMap(({ resource }) => club.records.resources.find(resource) ?? []);
  const capacity = freePlaces.flatMap(({ resource, places }) =>
    resource === undefined ? [] : { resourceId: resource, availableCapacity: places },
  );
  return {
    duration: getServicePeriod(service, start),
    availableSlots: countPlaces(freePlaces),
    price: getPriceAtFacility(club, facilityId, service.price),
    ...(selectableResources.length > 0 && { capacity, selectableResources }),
  };
}

export const getBookableSlots = (club: Club, service: Service, facilityId: number, period: Period): ServiceSlot[] =>
  daysIn(period)
    .flatMap((day) => getUpcomingStarts(club, service, day))
    .filter((start) => isWithin(period, start))
    .flatMap((start) => getSlotAt(club, service, facilityId, start) ?? []);
