/*
 * Draws a heading, a row of period filters and, below them, whichever of the loading, error, empty
 * and chart views fit the props. The selected filter isn't kept here: a press calls
 * `selectStatisticsFilter`, and the highlight moves when the parent passes a new `currentFilter`.
 * Props that aren't needed for these decisions travel on to the graph in `chart`.
 */
import { type ComponentProps, memo } from 'react';
import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MChartBlockFilter } from '@/ui-kit/charts/MChartBlockFilter/MChartBlockFilter';
import { MGraphStatistics } from '@/ui-kit/charts/MGraphStatistics/MGraphStatistics';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { StatisticsFilter } from '../../store/customer/actions';
import { useStyles } from './MProfileStatistics.styles';

type ChartProps = ComponentProps<typeof MGraphStatistics>;
type Props = Pick<ChartProps, 'chartXAxis' | 'chartYAxis'> & {
  /**
   * Must be an array even before anything is loaded, because its length decides between the empty
   * card and the graph.
   */
  chartData: NonNullable<ChartProps['chartData']>;
  currentPeriodCounts: number;
  totalCounts: number;
  /**
   * Hides both the empty card and the graph, so data of the previous period isn't shown under a
   * newly chosen filter while its data is loading.
   */
  isFetchingChartData: boolean;
  /**
   * Adds the error card and suppresses the empty card, since missing data then doesn't mean that
   * there were no visits. Data that is still present is drawn below the error card.
   */
  hasFailed?: boolean;
  currentFilter: StatisticsFilter;
  /**
   * Also called with the current filter to try again after an error, so the parent has to load
   * even if the filter is unchanged. It should be the same function between renders, or the
   * memoization has no effect.
   */
  selectStatisticsFilter: (filter: StatisticsFilter) => void;
};

/**
 * Serves as the graph's label and as part of a translation key: `months` gives `thisMonth`, and
 * the empty card then uses `profilePage:thisMonthLowercase`. A new filter needs an entry here and
 * both kinds of translations.
 */
const currentPeriodKeys = { weeks: 'thisWeek', months: 'thisMonth', years: 'thisYear' } as const;
/**
 * The order here is the order of the buttons.
 */
const filters: StatisticsFilter[] = ['weeks', 'months', 'years'];

/** Shows a chart of a member's visits by week, month or year. Memoized, so that other changes on the page don't
 * re-render the chart. */
export const MProfileStatistics = memo(function MProfileStatistics({
  selectStatisticsFilter,
  currentPeriodCounts,
  totalCounts,
  isFetchingChartData,
  hasFailed = false,
  currentFilter,
  ...chart
}: Props) {
  const { t } = useTranslation();
  const colors = useThemeColors();
  const styles = useStyles();
  const currentPeriod = currentPeriodKeys[currentFilter];
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Icon name="bar-chart-bold" size={20} color={colors.primary[100]} />
        <LightText
          accessibilityRole="header"
          type="primaryMdBoldUpper"
          numberOfLines={1}
          title={t('profilePage:statistics')}
        />
      </View>
      <View style={styles.filters}>
        {filters.map((filter) => (
          <MChartBlockFilter
            key={filter}
            title={t(`profilePage:${filter}`)}
            isActive={filter === currentFilter}
            containerStyle={styles.filter}
            activeButtonStyle={styles.activeFilter}
            activeLabelStyle={styles.activeFilterLabel}
            onPress={() => selectStatisticsFilter(filter)}
          />
        ))}
      </View>
      {isFetchingChartData && (
        <View style={styles.loading}>
          <MListEmptyCard
            placeholderSubTitle={t('common:fetchingYourDetails')}
            iconName="loader"
            iconSize={80}
            isRotating
          />
        </View>
      )}
      {hasFailed && <LoadErrorCard onTryAgain={() => selectStatisticsFilter(currentFilter)} />}
      {!isFetchingChartData && !hasFailed && chart.chartData.length === 0 && (
        <MListEmptyCard
          placeholderSubTitle={t('profilePage:noClassesAttendInthisWeek', {
            filter: t(`profilePage:${currentPeriod}Lowercase`),
          })}
          iconName="calendar"
          iconSize={120}
        />
      )}
      {!isFetchingChartData && chart.chartData.length > 0 && (
        <MGraphStatistics
          {...chart}
          count={String(currentPeriodCounts)}
          total={String(totalCounts)}
          currentFilter={currentFilter}
          currentCountBlockLabel={currentPeriod}
        />
      )}
    </View>
  );
});
