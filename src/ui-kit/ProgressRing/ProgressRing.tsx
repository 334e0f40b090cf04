import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useThemeColors } from '@/foundation/store/theme';
import { useStyles } from './ProgressRing.styles';

const SIZE = 100;
const THICKNESS = 8;
const RADIUS = (SIZE - THICKNESS) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

type Props = { /** From 0 to 1. */ percentage: number; children: ReactNode };

/** How much of something a member has done, around a disc that shows who it is. */
export function ProgressRing({ percentage, children }: Props) {
  const colors = useThemeColors();
  const styles = useStyles();
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={styles.line}>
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
      <View style={styles.disc}>{children}</View>
    </View>
  );
}
