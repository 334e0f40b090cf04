/*
 * Replays several scans in a row and checks which beacons still count as nearby after the last
 * one. Each result is the input of the next scan, since the time at which a beacon went missing is
 * carried along in it.
 */
import { type NearbyBeacon, updateNearbyBeacons } from './updateNearbyBeacons';

const createBeacon = (minor: number) => ({ uuid: 'club', major: 1, minor });
const [front, back, roof] = [createBeacon(1), createBeacon(2), createBeacon(3)];
const SECOND_MS = 1000;

// The keys of `cycles` are seconds. A beacon missed at 1 is kept at 21, exactly 20 seconds later,
// and dropped at 22. If it is found again at 20 and missed at 21, the count restarts, so at 40
// only 19 seconds have passed.
it.each([
  {
    situation: 'the phone has just missed one of two beacons',
    cycles: { 0: [front, back], 1: [back] },
    expected: [front, back],
  },
  { situation: 'a beacon has been missing for 20 seconds', cycles: { 0: [front], 1: [], 21: [] }, expected: [front] },
  { situation: 'a beacon has been missing for 21 seconds', cycles: { 0: [front], 1: [], 22: [] }, expected: [] },
  {
    situation: 'a beacon that came back has just gone missing again',
    cycles: { 0: [front], 1: [], 20: [front], 21: [], 40: [] },
    expected: [front],
  },
  {
    situation: 'two beacons went missing one after the other',
    cycles: { 0: [roof, front], 1: [front], 2: [back] },
    expected: [roof, front, back],
  },
  {
    situation: 'the phone finds a beacon twice in the same cycle',
    cycles: { 0: [front, back, front] },
    expected: [front, back],
  },
])('returns $expected.length nearby beacons when $situation', ({ cycles, expected }) => {
  // Whole-number keys are listed in ascending order, so the scans run in the order of time.
  const nearbyBeacons = Object.entries(cycles).reduce<NearbyBeacon[]>(
    (previousBeacons, [time, foundBeacons]) =>
      updateNearbyBeacons(previousBeacons, foundBeacons, Number(time) * SECOND_MS),
    [],
  );
  expect(nearbyBeacons.map((nearbyBeacon) => nearbyBeacon.beacon)).toEqual(expected);
});
