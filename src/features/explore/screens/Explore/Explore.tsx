/*
 * Chooses between the loading page and the real content of the start page, based on `useExplore`.
 * While loading, neither the list nor the round buttons are mounted, so a reload builds them anew
 * and drops their local state, such as the scroll position.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { ExploreLoadingPage } from '../../components/ExploreLoadingPage/ExploreLoadingPage';
import { CartButton, FacilitiesButton } from './ExploreButtons';
import { ExploreContent } from './ExploreContent';
import { useExplore } from './useExplore';

/** The app's start page. It lists what the club offers, such as classes and memberships. */
export function Explore() {
  const { t } = useTranslation();
  const styles = useStyles();
  // `content` is spread into `ExploreContent` below, so that its `memo` compares the single values
  // and not the wrapping object, which is new on each render.
  const { isLoading, canChooseFacilities, content } = useExplore();
  return (
    <View style={styles.page}>
      <MFocusAwareStatusBar />
      {isLoading ? (
        <ExploreLoadingPage title={t('common:fetchingWebCategories')} />
      ) : (
        <>
          <ExploreContent {...content} />
          {canChooseFacilities ? <FacilitiesButton /> : null}
          <CartButton />
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
}));
