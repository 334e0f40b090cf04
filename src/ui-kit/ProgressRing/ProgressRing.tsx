import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';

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

const useStyles = makeStyles((colors) => ({
  ring: { alignItems: 'center', height: 100, justifyContent: 'center', width: 100 },
  // The line begins at the top, not at the right.
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.accent[200],
    borderRadius: 41,
    height: 82,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 82,
  },
}));
