import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeColors } from '@/foundation/store/theme';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';

const SIZE = 100;
const THICKNESS = 8;
const RADIUS = (SIZE - THICKNESS) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

type Props = { /** From 0 to 1. */ percentage: number; children: ReactNode };

/** How much of something a member has done, around a disc that shows who it is. */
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
          strokeDasharray={[LENGTH * percentage, LENGTH]}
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
  // The line begins at the top, not at the right.
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
