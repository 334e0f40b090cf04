/*
 * Fills the page with a dark background, a gradient at the top and a rotating loader icon above or
 * beside the given title, which the caller has to translate.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { TopGradient } from '../TopGradient/TopGradient';

export function ExploreLoadingPage({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <TopGradient />
      <MListEmptyCard placeholderTitle={title} iconName="loader" iconSize={80} isRotating />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
