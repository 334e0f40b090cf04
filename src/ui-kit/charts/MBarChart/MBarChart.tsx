import { useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yGroup } from '@/ui-kit/util/a11y';
import { initialWindowSize } from '@/ui-kit/util/screen';
import { Bar } from './Bar';
import { getBarCentre, getChartSizes } from './getChartSizes';
import { getVisitsText } from './getVisitsText';

type Point = { count: number } & Record<string, string | number>;
type Props = {
  /** The field of a point that holds the label of its bar. */
  xaxis?: string;
  /** The field of a point that determines the height of its bar. */
  yaxis?: string;
  data?: Point[];
  containerStyle?: StyleProp<ViewStyle>;
};

const BARS_HEIGHT = 180;
const TOOLTIP_WIDTH = 80;
const POINTER_SIZE = 8;
const INITIAL_GROW_DURATION_MS = 500;
const LATER_GROW_DURATION_MS = 200;
const SCROLL_DELAY_MS = 100;

/** Shows the member's visits with one bar per period, and scrolls to the latest period. A press on a bar shows the
 * number of visits in a tooltip. */
export function MBarChart({ xaxis = 'x', yaxis = 'y', data = [], containerStyle }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const [growDurationMs, setGrowDurationMs] = useState(INITIAL_GROW_DURATION_MS);
  const [selectedLabel, setSelectedLabel] = useState<string>();
  // Compared by value, because the parent may pass a new array on every render.
  const dataJson = JSON.stringify(data);
  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls again when the data changes
  useEffect(() => {
    const timer = setTimeout(() => scroll.current?.scrollToEnd({ animated: false }), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [dataJson]);
  // Bars that appear later grow faster, for example when the member switches from weeks to months.
  useEffect(() => {
    const timer = setTimeout(() => setGrowDurationMs(LATER_GROW_DURATION_MS), INITIAL_GROW_DURATION_MS);
    return () => clearTimeout(timer);
  }, []);
  const chartSizes = getChartSizes(data.length, initialWindowSize.width);
  const { barWidth, chartWidth } = chartSizes;
  const highestValue = Math.max(...data.map((point) => Number(point[yaxis])), 1);
  const bars = data.map((point, index) => ({
    label: String(point[xaxis]),
    count: point.count,
    height: (Number(point[yaxis]) / highestValue) * BARS_HEIGHT,
    centreX: getBarCentre(index, data.length, chartSizes),
  }));
  const selectedBar = bars.find(({ label }) => label === selectedLabel);
  return (
    <View style={[styles.container, containerStyle]}>
      <ScrollView
        {...a11yGroup({ label: t('profilePage:noOfVisits') })}
        horizontal
        indicatorStyle="white"
        ref={scroll}
        style={styles.scroll}
        testID="bar chart section"
      >
        <View style={[styles.chart, { width: chartWidth }]}>
          <View style={styles.bars}>
            {bars.map((bar) => (
              <Bar
                key={bar.label}
                {...bar}
                growDurationMs={growDurationMs}
                isSelected={bar === selectedBar}
                onPress={() => setSelectedLabel(bar.label)}
                width={barWidth}
              />
            ))}
            {selectedBar && <Tooltip {...selectedBar} chartWidth={chartWidth} />}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

type TooltipProps = { count: number; height: number; centreX: number; chartWidth: number };

function Tooltip({ count, height, centreX, chartWidth }: TooltipProps) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  // Centred above the bar, unless the tooltip would leave the chart.
  const left = Math.max(0, Math.min(centreX - TOOLTIP_WIDTH / 2, chartWidth - TOOLTIP_WIDTH));
  return (
    <View style={[styles.tooltip, { bottom: height + POINTER_SIZE, left }]} pointerEvents="none">
      <View style={[styles.pointer, { left: centreX - left - POINTER_SIZE / 2 }]} />
      <MText
        accessible={false}
        type="secondarySmRegular"
        color={primary[200]}
        numberOfLines={1}
        title={getVisitsText(t, count)}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  container: { alignItems: 'center', padding: 0 },
  scroll: { flexGrow: 0, maxWidth: '100%' },
  /** Clips the empty sides of the first and last label. Otherwise, browsers could scroll to them. */
  chart: { overflow: 'hidden', paddingBottom: 40, paddingTop: 50 },
  bars: { borderBottomColor: colors.gray[400], borderBottomWidth: 0.6, height: BARS_HEIGHT },
  tooltip: {
    alignItems: 'center',
    backgroundColor: colors.black[600],
    borderColor: colors.gray[400],
    borderRadius: 5,
    borderWidth: 1,
    paddingVertical: 6,
    position: 'absolute',
    width: TOOLTIP_WIDTH,
  },
  /** The arrow at the bottom of the tooltip: the corner of a rotated square. */
  pointer: {
    backgroundColor: colors.black[600],
    borderBottomWidth: 1,
    borderColor: colors.gray[400],
    borderRightWidth: 1,
    bottom: -POINTER_SIZE / 2 - 1,
    height: POINTER_SIZE,
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: POINTER_SIZE,
  },
}));
