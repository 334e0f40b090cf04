import { getDayAt, getDayLayout } from './getDayLayout';

const sections = [
  { title: '1', data: [152, 192] },
  { title: '2', data: [152] },
];

it('knows the place of every entry, also below something that leads the list', () => {
  const { entries, days, height } = getDayLayout(sections, (length) => length, 85);
  expect(entries.map(({ offset, length }) => [offset, length])).toEqual([
    [0, 150],
    [150, 152],
    [302, 192],
    [494, 0],
    [494, 65],
    [559, 152],
    [711, 0],
  ]);
  expect(days).toEqual([
    { title: '1', offset: 0 },
    { title: '2', offset: 494 },
  ]);
  expect(height).toBe(711);
});

it.each([
  { place: -20, day: '1' },
  { place: 408, day: '1' },
  { place: 409, day: '2' },
  { place: 9000, day: '2' },
])('sees day $day at $place', ({ place, day }) => {
  expect(getDayAt(getDayLayout(sections, (length) => length).days, place)).toBe(day);
});
