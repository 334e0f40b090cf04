type Size = { width: number; height: number };
type Box = Size & { x: number; y: number };

const WINDOW_MARGIN = 10;

/** Places a tooltip below its icon or, if there isn't enough space, above it. The tooltip never extends beyond the
 * sides of the window. */
export const getTooltipPosition = (icon: Box, tooltip: Size, window: Size) => {
  const topBelowIcon = icon.y + icon.height;
  const top = topBelowIcon + tooltip.height + WINDOW_MARGIN > window.height ? icon.y - tooltip.height : topBelowIcon;
  const centredLeft = icon.x + (icon.width - tooltip.width) / 2;
  return { left: Math.max(WINDOW_MARGIN, Math.min(centredLeft, window.width - tooltip.width - WINDOW_MARGIN)), top };
};
