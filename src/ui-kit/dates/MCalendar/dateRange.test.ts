/*
 * Checks the three steps of the range logic on plain strings: what a press does to a range, how
 * limits cut it, and where a day lies in it.
 */
import { clampRange, getRangeAfterPress, getRangePosition } from './dateRange';

const openRange = { start: '2024-05-01', end: '' };
const completeRange = { start: '2024-05-01', end: '2024-05-05' };

// With at most 7 days, a range from 1 May can end on 7 May at the latest, because the start counts
// too; a press on 20 May is therefore shortened. A press before the start, or on any day once the
// range is complete, starts again. In the last case, the time is dropped from the start before it
// is compared.
it.each([
  { range: undefined, day: '2024-05-01', newRange: openRange },
  { range: { start: '', end: '' }, day: '2024-05-01', newRange: openRange },
  { range: completeRange, day: '2024-05-03', newRange: { start: '2024-05-03', end: '' } },
  { range: completeRange, day: '2024-05-01', newRange: openRange },
  { range: openRange, day: '2024-04-28', newRange: { start: '2024-04-28', end: '' } },
  { range: openRange, day: '2024-05-01', newRange: null },
  { range: openRange, day: '2024-05-05', newRange: completeRange },
  { range: openRange, day: '2024-05-20', newRange: { start: '2024-05-01', end: '2024-05-07' } },
  { range: { start: '2024-05-01T09:30:00', end: '' }, day: '2024-05-05', newRange: completeRange },
])(
  'returns the date range $newRange when $day is pressed, the range was $range and at most 7 days are allowed',
  ({ range, day, newRange }) => {
    expect(getRangeAfterPress(range, day, 7)).toEqual(newRange);
  },
);

it('allows a date range of any length if the maximum is 0', () => {
  // Without a maximum, the pressed day itself is the last allowed day.
  expect(getRangeAfterPress(openRange, '2024-05-20', 0)).toEqual({ start: '2024-05-01', end: '2024-05-20' });
});

// An empty limit cuts nothing. In the last case only the start moves, so the range ends before it
// starts.
it.each([
  { minimum: '2024-01-01', maximum: '2024-06-30', clamped: { start: '2024-01-01', end: '2024-06-30' } },
  { minimum: '', maximum: '', clamped: { start: '2023-01-01', end: '2025-12-31' } },
  { minimum: '2026-02-01', maximum: '', clamped: { start: '2026-02-01', end: '2025-12-31' } },
])(
  'cuts a date range to $clamped when the minimum is "$minimum" and the maximum is "$maximum"',
  ({ minimum, maximum, clamped }) => {
    expect(clampRange({ start: '2023-01-01', end: '2025-12-31' }, minimum, maximum)).toEqual(clamped);
  },
);

// The reversed range, which `clampRange` can return, marks no day at all. An open range marks only
// its start.
it.each([
  { range: completeRange, positions: ['START', 'BETWEEN', 'END', null] },
  { range: openRange, positions: ['ALONE', null, null, null] },
  { range: { start: '2024-05-05', end: '2024-05-05' }, positions: [null, null, 'ALONE', null] },
  { range: { start: '2024-05-05', end: '2024-05-01' }, positions: [null, null, null, null] },
  { range: { start: '', end: '' }, positions: [null, null, null, null] },
])('returns the positions $positions for 1, 3, 5 and 6 May in the date range $range', ({ range, positions }) => {
  const days = ['2024-05-01', '2024-05-03', '2024-05-05', '2024-05-06'];
  expect(days.map((day) => getRangePosition(range, day))).toEqual(positions);
});
