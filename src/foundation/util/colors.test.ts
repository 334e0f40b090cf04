/*
 * Checks the colour functions through their rgba output, including input that they must leave
 * unchanged.
 */
import { darken, fade, isColor } from './colors';

// #FF8080 has the lightness 191.5, which becomes 95.75. Its channels then spread from 0 to 191.5,
// which is rounded to 192.
it.each([
  { color: '#FFFFFF', darker: 'rgba(128, 128, 128, 1)' },
  { color: '#FF8080', darker: 'rgba(192, 0, 0, 1)' }, // stays fully saturated
  { color: '#800000', darker: 'rgba(64, 0, 0, 1)' },
  { color: '#000', darker: 'rgba(0, 0, 0, 1)' },
])('halves the lightness of $color', ({ color, darker }) => {
  expect(darken(color, 0.5)).toBe(darker);
});

// Hex 80 is an opacity of 128 / 255, and four fifths of that is 0.402.
it.each([
  { color: '#F00', faded: 'rgba(255, 0, 0, 0.8)' },
  { color: '#FF000080', faded: 'rgba(255, 0, 0, 0.402)' },
  { color: 'rgb(255,0,0)', faded: 'rgba(255, 0, 0, 0.8)' },
  { color: 'rgba(255, 0, 0, .5)', faded: 'rgba(255, 0, 0, 0.4)' },
  { color: 'transparent', faded: 'transparent' },
])('fades $color to $faded', ({ color, faded }) => {
  expect(fade(color, 0.2)).toBe(faded);
});

it('rejects texts that are not valid hex, rgb or rgba colours', () => {
  expect(['', 'red', '#12', '#GGGGGG', 'rgb(0, 0)', 'rgba(0, 0, 0, 2)', 'rgb(256, 0, 0)'].filter(isColor)).toEqual([]);
});
