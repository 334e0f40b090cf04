/*
 * Checks which facilities are offered for a region, with facility 1 preferred in each case and
 * thus missing from each result.
 */
import { getFacilitiesToChoose } from './getFacilitiesToChoose';

const facilities = [
  { id: 1, name: 'Apple Yard', region: { name: 'North' } },
  { id: 2, name: 'Button Mill', region: { name: 'North' } },
  { id: 3, name: 'Clover Hill', region: { name: 'South' } },
  { id: 4, name: 'Daisy Lane' },
];

// Facility 4 has no region, so it only appears when regions don't restrict the list. "ALLA" merely
// starts with the option "ALL", so it is compared with the region names and matches none.
it.each([
  { situation: 'a region is selected', region: 'North', expectedIds: [2] },
  { situation: 'all regions are selected', region: 'ALL', expectedIds: [2, 3, 4] },
  { situation: 'the club has no regions', region: undefined, expectedIds: [2, 3, 4] },
  { situation: 'no region is selected yet', region: '', expectedIds: [] },
  { situation: 'the selected region is unknown', region: 'ALLA', expectedIds: [] },
])('returns the facilities $expectedIds, without the preferred one, if $situation', ({ region, expectedIds }) => {
  const offeredFacilities = getFacilitiesToChoose(facilities, [{ id: 1 }], { allRegionsValue: 'ALL', region });
  expect(offeredFacilities.map(({ id }) => id)).toEqual(expectedIds);
});
