import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';

/** The background of the header on a member's own pages: the club's colour, fading to black. The gradient begins above
 * the header, so the parent needs `overflow: 'hidden'`. */
export function HeaderGradient() {
  const { black, primary } = useThemeColors();
  return <Gradient colors={[primary[100], black[600]]} pointerEvents="none" style={styles.shade} />;
}

const styles = StyleSheet.create({ shade: { bottom: 0, left: 0, position: 'absolute', right: 0, top: '-75%' } });
