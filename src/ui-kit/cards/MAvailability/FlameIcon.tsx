/*
 * Draws the outline of a flame as an SVG, with a stroke in the theme's `gray[100]`.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { useThemeColors } from '@/foundation/store/theme';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

/**
 * `props` come last, so a caller can override the size. The view box stays 14 by 17, so a height
 * of 16 scales the drawing down instead of cropping it.
 */
export function FlameIcon(props: SvgProps) {
  const { gray } = useThemeColors();
  return (
    <Svg {...a11yInaccessibleWithChildren()} width={14} height={17} viewBox="0 0 14 17" fill="none" {...props}>
      <Path
        d="M7.4 1c.5 3.2 5.6 5 5.6 9.7A6 6 0 0 1 7 16a6 6 0 0 1-6-5.6c0-2.3 1.2-3.6 2.1-5 .3 1.5 1 2.2 1.8 2.5C4.8 5.2 5.4 2.6 7.4 1Z"
        stroke={gray[100]}
        strokeLinejoin="round"
        strokeWidth={1.5}
      />
    </Svg>
  );
}
