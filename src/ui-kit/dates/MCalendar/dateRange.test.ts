import { clampRange, getDayMark, pressDay } from './dateRange';

const open = { start: '2024-05-01', end: '' };
const complete = { start: '2024-05-01', end: '2024-05-05' };

it.each([
  { range: undefined, day: '2024-05-01', pressed: open },
  { range: { start: '', end: '' }, day: '2024-05-01', pressed: open },
  { range: complete, day: '2024-05-03', pressed: { start: '2024-05-03', end: '' } },
  { range: complete, day: '2024-05-01', pressed: open },
  { range: open, day: '2024-04-28', pressed: { start: '2024-04-28', end: '' } },
  { range: open, day: '2024-05-01', pressed: null },
  { range: open, day: '2024-05-05', pressed: complete },
  { range: open, day: '2024-05-20', pressed: { start: '2024-05-01', end: '2024-05-07' } },
  { range: open, day: '2024-05-20', period: 0, pressed: { start: '2024-05-01', end: '2024-05-20' } },
  { range: { start: '2024-05-01T09:30:00', end: '' }, day: '2024-05-05', pressed: complete },
])('$day pressed on $range gives $pressed', ({ range, day, period = 7, pressed }) => {
  expect(pressDay(range, day, period)).toEqual(pressed);
});

it.each([
  { minimum: '2024-01-01', maximum: '2024-06-30', clamped: { start: '2024-01-01', end: '2024-06-30' } },
  { minimum: '', maximum: '', clamped: { start: '2023-01-01', end: '2025-12-31' } },
  { minimum: '2026-02-01', maximum: '', clamped: { start: '2026-02-01', end: '2025-12-31' } },
])('keeps a range between "$minimum" and "$maximum"', ({ minimum, maximum, clamped }) => {
  expect(clampRange({ start: '2023-01-01', end: '2025-12-31' }, minimum, maximum)).toEqual(clamped);
});

it.each([
  { range: complete, marks: ['START', 'BETWEEN', 'END', null] },
  { range: open, marks: ['ALONE', null, null, null] },
  { range: { start: '2024-05-05', end: '2024-05-05' }, marks: [null, null, 'ALONE', null] },
  { range: { start: '2024-05-05', end: '2024-05-01' }, marks: [null, null, null, null] },
  { range: { start: '', end: '' }, marks: [null, null, null, null] },
])('marks the days of $range', ({ range, marks }) => {
  const days = ['2024-05-01', '2024-05-03', '2024-05-05', '2024-05-06'];
  expect(days.map((day) => getDayMark(range, day))).toEqual(marks);
});
