/*
 * Checks the placement of a tooltip of 240 by 100 in a window of 390 by 800.
 */
import { getTooltipPosition } from './getTooltipPosition';

// In the corner, 790 + 100 + 10 exceeds 800, so the tooltip goes above the icon, at 760 - 100 =
// 660.
it.each([
  { iconPlace: 'in the middle', x: 180, y: 300, position: { left: 75, top: 330 } },
  { iconPlace: 'at the left edge', x: 0, y: 300, position: { left: 10, top: 330 } },
  { iconPlace: 'in the lower right corner', x: 360, y: 760, position: { left: 140, top: 660 } },
])('places the tooltip at $position for an icon $iconPlace', ({ x, y, position }) => {
  const icon = { x, y, width: 30, height: 30 };
  expect(getTooltipPosition(icon, { width: 240, height: 100 }, { width: 390, height: 800 })).toEqual(position);
});
