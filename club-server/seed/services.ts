/*
 * Creates the bookable services with their prices, schedules and sellers. The `service` helper
 * fills in what most of them share, and `createServices` adds the facilities that sell each one.
 */
import type { Facility, Schedule, Service } from '../records';
import type { Calendar } from './calendar';
import { getSellers } from './facilities';
import { toMoney } from './money';
import { getMainPictures } from './pictures';
import { categoryIds } from './webCategories';

/**
 * `overrides` comes last, so it replaces whole fields: `soldAt: [1]` leaves nothing of the default
 * list.
 */
const service = (
  id: number,
  name: string,
  description: string,
  price: number,
  schedule: Schedule,
  overrides: Partial<Service> = {},
) => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: getMainPictures(name),
  price: toMoney(price),
  kind: 'SERVICE' as const,
  categories: [categoryIds.coachesAndCourts],
  soldAt: [1, 2, 3, 4],
  schedule,
  ...overrides,
});

export function createServices({ today, inDays }: Calendar, facilities: Facility[]): Service[] {
  // The base of every schedule, open from today. Services without resources set their own
  // `places`, such as 6 for "Sauna Hour", while the others have places on each resource.
  const always = { minutes: 60, firstDay: today, resources: [], places: 0 };
  const coaches = [
    { id: 811, places: 1 },
    { id: 812, places: 1 },
  ];
  // The courts have 3 + 2 = 5 places together.
  const courts = [
    { id: 822, places: 3 },
    { id: 823, places: 2 },
  ];
  // The sellers are looked up after the overrides are applied, so "Neck Massage" gets only those
  // for facility 1.
  return [
    service(301, 'Friendly Start', 'A coach shows you around and finds your first exercises.', 450, {
      ...always,
      requirement: 'Coach',
      resources: coaches,
    }),
    service(
      302,
      'Neck Massage',
      'For everyone who sits too much.',
      600,
      { ...always, requirement: 'Masseur', resources: [{ id: 813, places: 1 }] },
      { soldAt: [1], requireConsentToBook: { id: 5, name: 'Health questions' } },
    ),
    service(303, 'Badminton', 'Rackets and feathers are at the desk.', 120, {
      ...always,
      requirement: 'Court',
      resources: courts,
    }),
    service(304, 'Sauna Hour', 'Hot, dry and quiet.', 80, { ...always, places: 6 }),
    service(305, 'Boat Trip', 'Once around the island.', 250, { ...always, firstDay: inDays(10), places: 8 }),
    service(306, 'Winter Swim', 'As soon as there is ice.', 50, { ...always, firstDay: null, places: 10 }),
  ].map((product) => ({
    ...product,
    businessUnits: getSellers(facilities, product.soldAt),
  }));
}
