/*
 * Samples of the profile's banner and its visit statistics, for the gallery. The statistics come
 * from a helper that builds the props from plain numbers, so that a sample needs just its counts
 * and a loading flag.
 */
import { View } from 'react-native';
import { MProfileBanner } from '@/features/accounts/components/MProfileBanner/MProfileBanner';
import { MProfileStatistics } from '@/features/accounts/components/MProfileStatistics/MProfileStatistics';
import type { Samples } from '../types';

const noop = () => undefined;

/**
 * The counts 3, 1, 4 and 2 become the columns "1" to "4", and the last one, 2, is the current
 * period. An empty list gives 0. The total is fixed and doesn't follow from the counts.
 */
const statistics = (counts: number[], isLoading = false) => (
  <View style={{ marginHorizontal: -16 }}>
    <MProfileStatistics
      chartData={counts.map((count, index) => ({ columnLabel: String(index + 1), count }))}
      chartXAxis="columnLabel"
      chartYAxis="count"
      currentPeriodCounts={counts.at(-1) ?? 0}
      totalCounts={106}
      isFetchingChartData={isLoading}
      currentFilter="weeks"
      selectStatisticsFilter={noop}
    />
  </View>
);

export const samples: Samples = {
  MProfileBanner: [
    {
      title: 'a long text',
      Preview: () => (
        <MProfileBanner bannerText="Tell us what you train for, and get classes that fit" onPressContinue={noop} />
      ),
    },
  ],
  MProfileStatistics: [
    { title: 'some weeks', Preview: () => statistics([3, 1, 4, 2]) },
    { title: 'no visits', Preview: () => statistics([]) },
    { title: 'loading', Preview: () => statistics([], true) },
  ],
};
