import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MPageNavigatorItem } from '@/ui-kit/buttons/MPageNavigatorItem/MPageNavigatorItem';
import { CoverPage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { MAppVersion } from '@/ui-kit/text/MAppVersion/MAppVersion';
import { MProfileBanner } from '../../components/MProfileBanner/MProfileBanner';
import { MProfileStatistics } from '../../components/MProfileStatistics/MProfileStatistics';
import { GuestProfile } from './GuestProfile';
import { useProfile } from './useProfile';

export function Profile() {
  const { t } = useTranslation();
  const screen = useProfile();
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  if (!screen.isLoaded) {
    return (
      <PageFrame edges={[]}>
        {screen.isGuestAsked && <GuestProfile {...screen} />}
        {screen.hasFailed && <FailedCard onTryAgain={screen.reload} />}
        {!screen.isGuestAsked && !screen.hasFailed && <LoadingCard text={t('common:fetchingYourDetails')} />}
      </PageFrame>
    );
  }
  return (
    <CoverPage ref={page} contentContainerStyle={styles.content}>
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
          hasFailed={screen.hasNoStatistics}
          currentFilter={screen.statisticsFilter}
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
    </CoverPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, paddingBottom: 24 } });
