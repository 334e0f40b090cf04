import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MAppVersion } from '@/ui-kit/MAppVersion/MAppVersion';
import { MAvatarCard } from '@/ui-kit/MAvatarCard/MAvatarCard';
import { MFocusAwareStatusBar } from '@/ui-kit/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MListEmptyCard } from '@/ui-kit/MListEmptyCard/MListEmptyCard';
import { MPageNavigatorItem } from '@/ui-kit/MPageNavigatorItem/MPageNavigatorItem';
import { ScrolledPage } from '@/ui-kit/ScrolledPage/ScrolledPage';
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
