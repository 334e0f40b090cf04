/*
 * Checks the chart's layout arithmetic and the wording of the visit counts without rendering
 * anything.
 */
import { getTranslate } from '@/foundation/util/translator';
import { getBarCentre, getChartSizes } from './getChartSizes';
import { getVisitsText } from './getVisitsText';

// With two bars and a 400-point window, the outer offset is 120 / 1.5 = 80, hence 80 and 240. Six
// bars widen the chart to 6 * 40 + 200 = 440, with steps of (440 - 40) / 5 = 80.
it.each([
  { count: 1, barWidth: 120, chartWidth: 320, centres: [160] },
  { count: 2, barWidth: 120, chartWidth: 320, centres: [80, 240] },
  { count: 3, barWidth: 80, chartWidth: 320, centres: [40, 160, 280] },
  { count: 5, barWidth: 40, chartWidth: 320, centres: [20, 90, 160, 230, 300] },
  { count: 6, barWidth: 40, chartWidth: 440, centres: [20, 100, 180, 260, 340, 420] },
])('places the centres of $count bars at $centres', ({ count, centres, ...expected }) => {
  const sizes = getChartSizes(count, 400);
  expect(sizes).toMatchObject(expected);
  expect(centres.map((_, index) => getBarCentre(index, count, sizes))).toEqual(centres);
});

// Covers the singular and both sides of the limit for the leading zero, 8 and 9.
it.each([
  [0, '00 Visits'],
  [1, '01 Visit'],
  [8, '08 Visits'],
  [9, '9 Visits'],
  [12, '12 Visits'],
])('formats the number of visits %s as "%s"', (count, text) => {
  expect(getVisitsText(getTranslate(), count)).toBe(text);
});
