import { getFacilitiesToChoose } from './getFacilitiesToChoose';

const facilities = [
  { id: 1, name: 'Apple Yard', region: { name: 'North' } },
  { id: 2, name: 'Button Mill', region: { name: 'North' } },
  { id: 3, name: 'Clover Hill', region: { name: 'South' } },
  { id: 4, name: 'Daisy Lane' },
];

it.each([
  { region: 'North', expectedIds: [2] },
  { region: 'ALL', expectedIds: [2, 3, 4] },
  { region: undefined, expectedIds: [2, 3, 4] },
  { region: '', expectedIds: [] },
  { region: 'ALLA', expectedIds: [] },
])(
  'returns the facilities $expectedIds for the region "$region", without the preferred one',
  ({ region, expectedIds }) => {
    const offeredFacilities = getFacilitiesToChoose(facilities, [{ id: 1 }], { allRegionsValue: 'ALL', region });
    expect(offeredFacilities.map(({ id }) => id)).toEqual(expectedIds);
  },
);
