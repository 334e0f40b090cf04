import type { Day, Instant } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { atClubTime, dayOf } from '../core/time';
import type { Occupied, Service } from '../records';

const hours = Array.from({ length: 12 }, (_, index) => `${String(index + 8).padStart(2, '0')}:00`);

/** When a service can still begin on a day. */
export const startsOn = ({ clock }: Club, { schedule }: Service, day: Day): Instant[] =>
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
  if (!startsOn(club, service, dayOf(start)).includes(start)) return [];
  const { resources, places } = service.schedule;
  const taken = occupiedAt(club, facility, start);
  const left = (all: number, isSame: (entry: (typeof taken)[number]) => boolean) =>
    taken.filter(isSame).reduce((rest, entry) => rest - entry.places, all);
  if (!resources.length) return [{ places: left(places, (entry) => entry.service === service.id) }];
  return resources.map(({ id, places: all }) => ({
    resource: id,
    places: left(all, ({ resource }) => resource === id),
  }));
}
