import { type CardReader, getCardReadersInRange, updateCardReadersWithoutChangingTheOrder } from './cardReaders';

const reader = (id: number, name: string, beaconId = `club:1:${id}`): CardReader => ({ id, name, beaconId });
const [front, back, roof] = [reader(1, 'Front'), reader(2, 'Back'), reader(3, 'Roof')];
const renamedBack = reader(2, 'Yard');

it.each([
  { shown: [front, back], found: [renamedBack, roof], next: [renamedBack, roof] },
  { shown: [front, back], found: [roof, back, front], next: [front, back, roof] },
  { shown: [front, back], found: [], next: [] },
])('after $shown.length doors, $found.length found ones show as $next.length', ({ shown, found, next }) => {
  expect(updateCardReadersWithoutChangingTheOrder(found, shown)).toEqual(next);
});

it('counts a door with two beacons once, and no beacon without a door', () => {
  const beacons = [3, 1, 9, 2].map((minor) => ({ uuid: 'club', major: 1, minor }));
  const known = { 'club:1:1': front, 'club:1:2': reader(1, 'Front', 'club:1:2'), 'club:1:3': roof };
  expect(getCardReadersInRange(beacons, known)).toMatchObject([{ name: 'Roof' }, { name: 'Front' }]);
});
