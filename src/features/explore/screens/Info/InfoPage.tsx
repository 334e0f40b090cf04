/*
 * Switches between a loading page and the content of the Info tab. The state lives in
 * `useInfoPage`: a choice in the filter goes to `selectFacility`, which starts a load, and the
 * loaded texts come back through `screen`. The filter is passed to `InfoContent` as a child, so
 * that it scrolls with the texts.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MFacilityFilter } from '@/ui-kit/choices/MFacilityFilter/MFacilityFilter';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { ExploreLoadingPage } from '../../components/ExploreLoadingPage/ExploreLoadingPage';
import { InfoContent } from './InfoContent';
import { useInfoPage } from './useInfoPage';

/** The Info tab. It shows the opening hours and other information of a facility that the member can choose. */
export function InfoPage() {
  const { t } = useTranslation();
  const styles = useStyles();
  // Called above the switch, so the chosen facility survives while the loading page replaces
  // `InfoContent`. Without a current facility `isLoading` is false, so the filter appears instead
  // of an endless loading page.
  const screen = useInfoPage();
  return (
    <View style={styles.page}>
      <MFocusAwareStatusBar />
      {screen.isLoading ? (
        <ExploreLoadingPage title={t('common:fetchingInformation')} />
      ) : (
        <InfoContent texts={screen.texts} hasFailed={screen.hasFailed} onRefresh={screen.refresh}>
          <MFacilityFilter
            regions={screen.regions}
            businessUnits={screen.businessUnits}
            currentBusinessUnit={screen.selectedUnit}
            selectedFacility={screen.selectedFacility}
            setSelectedFacility={screen.selectFacility}
            regionLabel={t('common:chooseYourRegion')}
            regionPlaceholder={t('common:yourRegion')}
            facilityLabel={t('subscription:selectTheFacilityYouDLikeToJoin')}
            facilityPlaceholder={t('subscription:selectYourFacility')}
          />
        </InfoContent>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({ page: { backgroundColor: colors.black[600], flex: 1 } }));
