import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeColors } from '@/foundation/store/theme';

type Props = {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Where the gradient starts, as shares of the container's width and height. */
  gradientStart?: LinearGradientPoint;
  /** Where the gradient ends, as shares of the container's width and height. */
  gradientEnd?: LinearGradientPoint;
};

/** Keeps a page's main buttons at the bottom of the screen. The page scrolls behind them and fades to black. */
export function MButtonContainer({
  children,
  containerStyle,
  gradientStart = { x: 0, y: 0.1 },
  gradientEnd = { x: 0, y: 1 },
}: Props) {
  const { black } = useThemeColors();
  return (
    <LinearGradient
      colors={[black[0], black[700]]}
      end={gradientEnd}
      pointerEvents="box-none"
      start={gradientStart}
      style={styles.layer}
    >
      <SafeAreaView edges={['bottom']} pointerEvents="box-none" style={[styles.bar, containerStyle]}>
        {children}
      </SafeAreaView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  layer: { bottom: 0, left: 0, position: 'absolute', right: 0 },
  bar: { marginVertical: 10, paddingHorizontal: 30 },
});
