import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MPageNavigatorItem } from '@/ui-kit/buttons/MPageNavigatorItem/MPageNavigatorItem';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { ScrolledPage } from '@/ui-kit/pages/ScrolledPage/ScrolledPage';
import { MAppVersion } from '@/ui-kit/text/MAppVersion/MAppVersion';
import { MProfileBanner } from '../../components/MProfileBanner/MProfileBanner';
import { MProfileStatistics } from '../../components/MProfileStatistics/MProfileStatistics';
import { GuestProfile } from './GuestProfile';
import { useProfile } from './useProfile';

export function Profile() {
  const { t } = useTranslation();
  const styles = useStyles();
  const screen = useProfile();
  if (!screen.isLoaded) {
    return (
      <View style={styles.page}>
        <MFocusAwareStatusBar />
        {screen.isGuestAsked ? (
          <GuestProfile {...screen} />
        ) : (
          <MListEmptyCard
            placeholderTitle={t('common:fetchingYourDetails')}
            iconName="loader"
            iconSize={80}
            isRotating
          />
        )}
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <ScrolledPage contentContainerStyle={styles.content}>
        <MAvatarCard
          profile={screen.profile}
          showCustomerImage={screen.showsPicture}
          percentage={screen.completionShare}
          onPressSettings={screen.openSettings}
        />
        {screen.invitation ? (
          <MProfileBanner bannerText={screen.invitation} onPressContinue={screen.answerQuestions} />
        ) : null}
        {screen.showsStatistics ? (
          <MProfileStatistics
            chartData={screen.statistics.graphData}
            chartXAxis="columnLabel"
            chartYAxis="count"
            currentPeriodCounts={screen.statistics.currentPeriodCounts}
            totalCounts={screen.statistics.totalCounts}
            isFetchingChartData={screen.isLoadingStatistics}
            selectStatisticsFilter={screen.loadStatistics}
          />
        ) : null}
        <View>
          <MPageNavigatorItem
            leftIcon="shopping-bag"
            title={t('profilePage:mySubscriptions').toUpperCase()}
            hasTopBorder
            onPress={screen.openSubscriptions}
          />
          <MPageNavigatorItem
            leftIcon="gift"
            title={t('profilePage:myValueCards').toUpperCase()}
            onPress={screen.openValueCards}
          />
        </View>
        <MAppVersion />
      </ScrolledPage>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  content: { gap: 16, paddingBottom: 24 },
}));
