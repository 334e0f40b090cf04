/*
 * Shows a rotating loader icon and the caller's title on a dark page with a shade at the top. It
 * holds no state, so the caller decides when to replace it.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { TopShade } from '../TopGradient/TopGradient';

/** Stands in for a whole page until the club has answered. */
export function LoadingClub({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <TopShade />
      <MListEmptyCard placeholderTitle={title} iconName="loader" iconSize={80} isRotating />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
