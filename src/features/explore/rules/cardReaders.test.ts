/*
 * Checks the two steps that lead from beacons to the doors on the screen: looking up the readers
 * in range, and merging them into the list already shown. The merge goes by reader id.
 */
import { type CardReader, getCardReadersInRange, updateCardReadersWithoutChangingTheOrder } from './cardReaders';

const createReader = (id: number, name: string, beaconId = `club:1:${id}`): CardReader => ({ id, name, beaconId });
const [front, back, roof] = [createReader(1, 'Front'), createReader(2, 'Back'), createReader(3, 'Roof')];
/**
 * Has the id of `back` but another name. The first case thus shows that a door keeps its place
 * while its data comes from the readers in range.
 */
const renamedBack = createReader(2, 'Yard');

it.each([
  {
    doors: 'the remaining door before a new one',
    situation: 'one door has gone out of range',
    shownReaders: [front, back],
    readersInRange: [renamedBack, roof],
    expected: [renamedBack, roof],
  },
  {
    doors: 'the visible doors in the same places, and a new one at the end,',
    situation: 'the phone finds them in another sequence',
    shownReaders: [front, back],
    readersInRange: [roof, back, front],
    expected: [front, back, roof],
  },
  {
    doors: 'no doors',
    situation: 'all doors have gone out of range',
    shownReaders: [front, back],
    readersInRange: [],
    expected: [],
  },
])('lists $doors when $situation', ({ shownReaders, readersInRange, expected }) => {
  expect(updateCardReadersWithoutChangingTheOrder(readersInRange, shownReaders)).toEqual(expected);
});

it('lists a door with two beacons once, and ignores beacons without a card reader', () => {
  // Minor 9 has no entry in the data and drops out. Minors 1 and 2 both lead to reader 1, which
  // stays at the place of its first beacon, after Roof.
  const beacons = [3, 1, 9, 2].map((minor) => ({ uuid: 'club', major: 1, minor }));
  const cardReaderData = { 'club:1:1': front, 'club:1:2': createReader(1, 'Front', 'club:1:2'), 'club:1:3': roof };
  expect(getCardReadersInRange(beacons, cardReaderData)).toMatchObject([{ name: 'Roof' }, { name: 'Front' }]);
});
