type Size = { width: number; height: number };
type Box = Size & { x: number; y: number };

const EDGE = 10;

/** Under its icon, or above it where the window ends; never over the window's sides. */
export const getTooltipPlace = (icon: Box, tooltip: Size, window: Size) => {
  const below = icon.y + icon.height;
  const top = below + tooltip.height + EDGE > window.height ? icon.y - tooltip.height : below;
  const centred = icon.x + (icon.width - tooltip.width) / 2;
  return { left: Math.max(EDGE, Math.min(centred, window.width - tooltip.width - EDGE)), top };
};
