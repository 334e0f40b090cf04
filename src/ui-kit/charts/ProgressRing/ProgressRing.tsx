import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeColors } from '@/foundation/store/theme';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

const SIZE = 100;
const THICKNESS = 8;
const RADIUS = (SIZE - THICKNESS) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

type Props = { /** Between 0 and 1, despite the name. */ percentage: number; children: ReactNode };

/** Shows progress as a ring around a coloured disc, which contains `children`. */
export function ProgressRing({ percentage, children }: Props) {
  const colors = useThemeColors();
  return (
    <View style={styles.ring}>
      <Svg {...a11yInaccessibleWithChildren()} width={SIZE} height={SIZE} style={styles.line}>
        <Circle
          cx={SIZE / 2}
          cy={SIZE / 2}
          r={RADIUS}
          fill="none"
          stroke={colors.gray[100]}
          strokeWidth={THICKNESS}
          strokeDasharray={[CIRCUMFERENCE * percentage, CIRCUMFERENCE]} // a single dash, as long as the progress
        />
      </Svg>
      <Disc size={82} color={colors.accent[200]}>
        {children}
      </Disc>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', height: 100, justifyContent: 'center', width: 100 },
  // Rotated, because an SVG circle starts at the right, but the ring should start at the top.
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
