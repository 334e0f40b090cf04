import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';

/** Darkens the top of the screen, so that the phone's status bar is readable on any picture. */
export function TopGradient() {
  const { black } = useThemeColors();
  return (
    <Gradient
      colors={[black[600], black[0]]}
      locations={[0.01, 0.3]} // instead of `start` and `end`, from which browsers only take the direction
      pointerEvents="none"
      style={styles.gradient}
    />
  );
}

const styles = StyleSheet.create({
  gradient: { height: '20%', left: 0, position: 'absolute', right: 0, top: 0 },
});
