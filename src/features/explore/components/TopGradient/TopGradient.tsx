import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Shade } from '@/ui-kit/pictures/Gradient/Gradient';

/** Keeps what the phone writes at its top readable, whatever picture lies below. */
export function TopShade() {
  const { black } = useThemeColors();
  return (
    <Shade
      colors={[black[600], black[0]]}
      locations={[0.01, 0.3]} // the browser would take no more than the direction from a start and an end
      pointerEvents="none"
      style={styles.shade}
    />
  );
}

const styles = StyleSheet.create({
  shade: { height: '20%', left: 0, position: 'absolute', right: 0, top: 0 },
});
