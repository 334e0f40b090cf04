/*
 * Draws the icon from SVG shapes in the theme's colour and hides it from screen readers.
 */
import Svg, { Line, Rect } from 'react-native-svg';
import { useThemeColors } from '@/foundation/store/theme';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

/** A calendar page, crossed out. */
export function NoBookingIcon() {
  const { gray } = useThemeColors();
  // Shared by the page and its rings, while the crossing line is thicker. `as const` keeps "round"
  // a literal type, since the shapes don't accept just any string.
  const stroke = { stroke: gray[100], strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg {...a11yInaccessibleWithChildren()} width={66} height={68} viewBox="0 0 66 68" fill="none">
      <Rect x={24} y={26} width={18} height={18} rx={2} {...stroke} />
      <Line x1={29} y1={24} x2={29} y2={28} {...stroke} />
      <Line x1={37} y1={24} x2={37} y2={28} {...stroke} />
      <Line x1={24} y1={32} x2={42} y2={32} {...stroke} />
      <Line x1={22.06} y1={20.94} x2={46.06} y2={44.94} stroke={gray[100]} strokeWidth={3} />
    </Svg>
  );
}
