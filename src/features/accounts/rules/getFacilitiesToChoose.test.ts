import { getFacilitiesToChoose } from './getFacilitiesToChoose';

const facilities = [
  { id: 1, name: 'Apple Yard', region: { name: 'North' } },
  { id: 2, name: 'Button Mill', region: { name: 'North' } },
  { id: 3, name: 'Clover Hill', region: { name: 'South' } },
  { id: 4, name: 'Daisy Lane' },
];

it.each([
  { region: 'North', offered: [2] },
  { region: 'ALL', offered: [2, 3, 4] },
  { region: undefined, offered: [2, 3, 4] },
  { region: '', offered: [] },
  { region: 'ALLA', offered: [] },
])('offers $offered beside the preferred one in the region "$region"', ({ region, offered }) => {
  const found = getFacilitiesToChoose(facilities, [{ id: 1 }], { all: 'ALL', region });
  expect(found.map(({ id }) => id)).toEqual(offered);
});
