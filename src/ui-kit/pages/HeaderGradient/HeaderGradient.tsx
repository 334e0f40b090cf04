import { StyleSheet } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Shade } from '@/ui-kit/pictures/Gradient/Gradient';

/** The club's colour behind the head of a member's own pages. It begins above them, and must be cut off there: at their
 * top it is already on its way into the dark. */
export function HeadShade() {
  const { black, primary } = useThemeColors();
  return <Shade colors={[primary[100], black[600]]} pointerEvents="none" style={styles.shade} />;
}

const styles = StyleSheet.create({ shade: { bottom: 0, left: 0, position: 'absolute', right: 0, top: '-75%' } });
