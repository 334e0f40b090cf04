/*
 * Draws a cross on a filled circle in the theme's colours, hidden from screen readers by default.
 * The caller's props come last and so override the defaults; another width and height scale the
 * drawing through the view box.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { useThemeColors } from '@/foundation/store/theme';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

export function CloseCircleIcon(props: SvgProps) {
  const { black, gray } = useThemeColors();
  return (
    <Svg {...a11yInaccessibleWithChildren()} width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
      <Circle cx={16} cy={16} r={13.33} fill={gray[100]} />
      <Path
        d="M12 12 20 20M20 12 12 20"
        stroke={black[200]}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2}
      />
    </Svg>
  );
}
