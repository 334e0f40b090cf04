/*
 * Draws an hourglass as a single SVG path in the theme's colour, hidden from screen readers.
 */
import Svg, { Path } from 'react-native-svg';
import { useThemeColors } from '@/foundation/store/theme';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

const plates = 'M1 1h15v1.6H1z M1 21.4h15V23H1z';
/**
 * These are open lines without an area, so the fill doesn't show them and only the stroke does.
 */
const posts = 'M2.3 3v18 M14.7 3v18';
const glass = 'M4.7 4h7.6v3c0 2.2-2.8 3-2.8 5s2.8 2.8 2.8 5v3H4.7v-3c0-2.2 2.8-3 2.8-5S4.7 9.2 4.7 7z';

export function SandGlassIcon() {
  const { gray } = useThemeColors();
  return (
    <Svg {...a11yInaccessibleWithChildren()} width={17} height={24} viewBox="0 0 17 24">
      <Path d={`${plates} ${posts} ${glass}`} fill={gray[100]} stroke={gray[100]} strokeWidth={0.8} />
    </Svg>
  );
}
