/*
 * Shows the member's own page, with the avatar card, an optional banner about the club's
 * questions, optional visit statistics, links to subscriptions and value cards, and the app
 * version. Data and handlers come from one call of `useProfile`, so the component itself keeps
 * only a ref for scrolling. Until `isLoaded` is true, a bare frame takes the place of the page and
 * holds the guest dialog, the error card or the loading card.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MPageNavigatorItem } from '@/ui-kit/buttons/MPageNavigatorItem/MPageNavigatorItem';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { MAvatarCard } from '@/ui-kit/pages/MAvatarCard/MAvatarCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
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
  // A press on the tab that is already active scrolls the page to the top. The ref stays null
  // while the frame below is shown, because only `EdgeToEdgePage` receives it.
  useScrollToTop(page);
  // The loading card needs both other flags to be false, so a guest doesn't see a loading message
  // behind the dialog. `hasFailed` requires a missing profile, so a failed reload with a profile
  // in the store leads to the full page, not to the error card.
  if (!screen.isLoaded) {
    return (
      <PageFrame edges={[]}>
        {screen.isGuestDialogOpen && <GuestProfile {...screen} />}
        {screen.hasFailed && <LoadErrorCard onTryAgain={screen.reload} />}
        {!screen.isGuestDialogOpen && !screen.hasFailed && <LoadingCard text={t('common:fetchingYourDetails')} />}
      </PageFrame>
    );
  }
  // From here on the profile exists, because `isLoaded` requires it.
  return (
    <EdgeToEdgePage ref={page} contentContainerStyle={styles.content}>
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
          hasFailed={screen.hasStatisticsError}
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
    </EdgeToEdgePage>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, paddingBottom: 24 } });
