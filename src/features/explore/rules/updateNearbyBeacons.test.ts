import { type NearBeacon, updateNearBeacons } from './updateNearbyBeacons';

const beacon = (minor: number) => ({ uuid: 'club', major: 1, minor });
const [front, back, roof] = [beacon(1), beacon(2), beacon(3)];
const seconds = 1000;

it.each([
  {
    what: 'a door just missed stays, before those heard',
    cycles: { 0: [front, back], 1: [back] },
    near: [front, back],
  },
  { what: 'a missed door stays for 20 seconds', cycles: { 0: [front], 1: [], 21: [] }, near: [front] },
  { what: 'and is gone after them', cycles: { 0: [front], 1: [], 22: [] }, near: [] },
  {
    what: 'a door that came back has its whole grace again',
    cycles: { 0: [front], 1: [], 20: [front], 21: [], 40: [] },
    near: [front],
  },
  {
    what: 'doors that went missing one after another keep that order',
    cycles: { 0: [roof, front], 1: [front], 2: [back] },
    near: [roof, front, back],
  },
  { what: 'a door heard twice in one cycle is one door', cycles: { 0: [front, back, front] }, near: [front, back] },
])('$what', ({ cycles, near }) => {
  const last = Object.entries(cycles).reduce<NearBeacon[]>(
    (known, [time, heard]) => updateNearBeacons(known, heard, Number(time) * seconds),
    [],
  );
  expect(last.map((known) => known.beacon)).toEqual(near);
});
