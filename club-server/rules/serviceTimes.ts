import type { Day, Instant, Period, ServiceSlot } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { sum } from '../core/sum';
import { atClubTime, dayOf, daysIn, isWithin, MINUTE, toInstant } from '../core/time';
import type { Occupied, Service } from '../records';
import { isSoldAt } from './onSale';
import { priceAt } from './prices';

const hours = Array.from({ length: 12 }, (_, index) => `${String(index + 8).padStart(2, '0')}:00`);

export const durationFrom = ({ schedule }: Service, start: Instant): Period => ({
  start,
  end: toInstant(Date.parse(start) + schedule.minutes * MINUTE),
});

/** When a service can still begin on a day. */
const startsOn = ({ clock }: Club, { schedule }: Service, day: Day): Instant[] =>
  schedule.firstDay !== null && day >= schedule.firstDay
    ? hours.map((time) => atClubTime(day, time)).filter((start) => start > clock.instant())
    : [];

/** What nobody else can have at a time. Of a guest's service there is no booking: it stays in the paid order. */
function occupiedAt({ records }: Club, facility: number, start: Instant): (Occupied & { service: number })[] {
  const bookings = records.serviceBookings
    .where(({ businessUnit }) => businessUnit.id === facility)
    .map(({ serviceProduct, ...booking }) => ({ ...booking, product: serviceProduct }));
  const items = records.orders
    .where(({ businessUnit, preliminary, customer }) => businessUnit.id === facility && (preliminary || !customer))
    .flatMap(({ serviceItems }) => serviceItems);
  return [...bookings, ...items].flatMap(({ duration, product, occupies }) =>
    occupies && duration.start === start ? { ...occupies, service: product.id } : [],
  );
}

/** The places left at a time: one entry for each resource, or a single one where there is no choice. */
export function placesLeft(club: Club, service: Service, facility: number, start: Instant): Occupied[] {
  if (!isSoldAt(service, facility) || !startsOn(club, service, dayOf(start)).includes(start)) return [];
  const { resources, places } = service.schedule;
  const taken = occupiedAt(club, facility, start);
  const left = (all: number, isSame: (entry: (typeof taken)[number]) => boolean) =>
    all - sum(taken.filter(isSame).map((entry) => entry.places));
  if (!resources.length) return [{ places: left(places, (entry) => entry.service === service.id) }];
  return resources.map(({ id, places: all }) => ({
    resource: id,
    places: left(all, ({ resource }) => resource === id),
  }));
}

function slotAt(club: Club, service: Service, facility: number, start: Instant): ServiceSlot | undefined {
  const free = placesLeft(club, service, facility, start).filter(({ places }) => places > 0);
  const selectableResources = free.flatMap(({ resource }) => club.records.resources.find(resource) ?? []);
  const capacity = free.map(({ resource = 0, places }) => ({ resourceId: resource, availableCapacity: places }));
  if (!free.length) return undefined;
  return {
    duration: durationFrom(service, start),
    availableSlots: sum(free.map(({ places }) => places)),
    price: priceAt(club, facility, service.price),
    ...(selectableResources.length > 0 && { capacity, selectableResources }),
  };
}

/** The times within a period at which something is left. */
export const freeTimes = (club: Club, service: Service, facility: number, period: Period): ServiceSlot[] =>
  daysIn(period)
    .flatMap((day) => startsOn(club, service, day))
    .filter((start) => isWithin(period, start))
    .flatMap((start) => slotAt(club, service, facility, start) ?? []);
