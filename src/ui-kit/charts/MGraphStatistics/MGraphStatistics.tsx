/*
 * Stacks a heading, a bar chart, the name of the chosen period and two number blocks. It computes
 * no statistics: the chart data and both counts arrive ready from the caller, and the chart props
 * pass unchanged to `MBarChart`. Only the translated labels and the padding of the numbers are
 * worked out here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBlockInfo } from '@/ui-kit/cards/MBlockInfo/MBlockInfo';
import { MCardDescription } from '@/ui-kit/cards/MCardDescription/MCardDescription';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MBarChart } from '../MBarChart/MBarChart';

/**
 * Derived from the chart's own props, so the types here follow any change to `MBarChart`. They
 * include undefined, in which case the chart's defaults apply: an empty list and the fields "x"
 * and "y".
 */
type ChartProps = ComponentProps<typeof MBarChart>;

type Props = {
  chartData: ChartProps['data'];
  chartXAxis: ChartProps['xaxis'];
  chartYAxis: ChartProps['yaxis'];
  /** The number of visits in the current week, month or year. */
  count: string;
  total: string;
  /**
   * The values of this and the next prop double as translation keys: "weeks" is looked up as
   * `profilePage:weeks`. A new value therefore needs a text too. Nothing here ties the two
   * together, so the caller must pass a matching pair, such as "weeks" with "thisWeek".
   */
  currentFilter: 'weeks' | 'months' | 'years';
  currentCountBlockLabel: 'thisWeek' | 'thisMonth' | 'thisYear';
};

/**
 * Pads on the left and never shortens: "7" becomes "07", "123" stays as it is, and an empty string
 * becomes "00". Unlike the chart's visit texts, this pads a 9 as well.
 */
const toTwoDigits = (count: string) => count.padStart(2, '0');

/** A chart of the member's visits, with the numbers for the current period and in total. */
export function MGraphStatistics({
  chartData,
  chartXAxis,
  chartYAxis,
  count,
  total,
  currentFilter,
  currentCountBlockLabel,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <>
      <MCardDescription color={gray[100]} containerStyle={styles.heading} text={t('profilePage:noOfVisits')} />
      <MBarChart data={chartData} xaxis={chartXAxis} yaxis={chartYAxis} containerStyle={styles.chart} />
      <LightText
        type="secondaryMdRegular"
        style={styles.period}
        textAlign="center"
        textTransform="capitalize"
        title={t(`profilePage:${currentFilter}`)}
      />
      <View style={styles.counts}>
        <MBlockInfo label={t(`profilePage:${currentCountBlockLabel}`)} value={toTwoDigits(count)} />
        <MBlockInfo label={t('profilePage:total')} value={toTwoDigits(total)} />
      </View>
    </>
  );
}

/**
 * `space-between` pushes the two number blocks to opposite sides of their row.
 */
const styles = StyleSheet.create({
  heading: { marginVertical: 10, paddingHorizontal: 20 },
  chart: { paddingBottom: 0, paddingHorizontal: 20 },
  period: { margin: 5 },
  counts: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
});
