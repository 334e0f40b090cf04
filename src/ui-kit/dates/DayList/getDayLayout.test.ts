/*
 * Checks the position arithmetic with plain numbers as entries, so that each entry is its own row
 * height.
 */
import { getDayAt, getDayLayout } from './getDayLayout';

const sections = [
  { title: '1', data: [152, 192] },
  { title: '2', data: [152] },
];

it('computes the position of every entry in a list with a header', () => {
  const { entries, days, height } = getDayLayout(sections, (length) => length, 85);
  // The first heading takes 25 + 2 * 20 + 85 = 150, the second only 65. The entries of length 0
  // are the day footers.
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

// Without a list header, day 2 starts at 65 + 152 + 192 = 409.
it.each([
  { scrollOffset: -20, day: '1' },
  { scrollOffset: 408, day: '1' },
  { scrollOffset: 409, day: '2' },
  { scrollOffset: 9000, day: '2' },
])('finds day $day at the scroll offset $scrollOffset', ({ scrollOffset, day }) => {
  expect(getDayAt(getDayLayout(sections, (length) => length).days, scrollOffset)).toBe(day);
});
