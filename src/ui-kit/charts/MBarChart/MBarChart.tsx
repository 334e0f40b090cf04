import { useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yGroup } from '@/ui-kit/util/a11y';
import { windowAtStart } from '@/ui-kit/util/screen';
import { Bar } from './Bar';
import { getBarCentre, getChartSizes } from './getChartSizes';
import { getVisitsText } from './getVisitsText';

type Point = { count: number } & Record<string, string | number>;
type Props = {
  /** The fields of a point that hold its label and its height. */
  xaxis?: string;
  yaxis?: string;
  data?: Point[];
  containerStyle?: StyleProp<ViewStyle>;
};

const BARS_HEIGHT = 180;
/** No wider than from one bar to the next, so that it covers none of them. */
const TOOLTIP_WIDTH = 80;
const POINTER_SIZE = 8;
const FIRST_GROWTH_MS = 500;
const LATER_GROWTH_MS = 200;
const SCROLL_DELAY_MS = 100;

/** The member's visits, one bar per period, the newest in view. A press on a bar tells its number. */
export function MBarChart({ xaxis = 'x', yaxis = 'y', data = [], containerStyle }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const [growMs, setGrowMs] = useState(FIRST_GROWTH_MS);
  const [pressedLabel, setPressedLabel] = useState<string>();
  const content = JSON.stringify(data);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new bars are what calls for the scroll
  useEffect(() => {
    const timer = setTimeout(() => scroll.current?.scrollToEnd({ animated: false }), SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [content]);
  useEffect(() => {
    const timer = setTimeout(() => setGrowMs(LATER_GROWTH_MS), FIRST_GROWTH_MS);
    return () => clearTimeout(timer);
  }, []);
  const { barWidth, chartWidth, sideSpace } = getChartSizes(data.length, windowAtStart.width);
  const highest = Math.max(...data.map((point) => Number(point[yaxis])), 1);
  const bars = data.map((point, index) => ({
    label: String(point[xaxis]),
    count: point.count,
    height: (Number(point[yaxis]) / highest) * BARS_HEIGHT,
    centre: getBarCentre(index, data.length, chartWidth, sideSpace),
  }));
  const pressedBar = bars.find(({ label }) => label === pressedLabel);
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
                growMs={growMs}
                isPressed={bar === pressedBar}
                onPress={() => setPressedLabel(bar.label)}
                width={barWidth}
              />
            ))}
            {pressedBar && <Tooltip {...pressedBar} chartWidth={chartWidth} />}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

type TooltipProps = { count: number; height: number; centre: number; chartWidth: number };

function Tooltip({ count, height, centre, chartWidth }: TooltipProps) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  const left = Math.max(0, Math.min(centre - TOOLTIP_WIDTH / 2, chartWidth - TOOLTIP_WIDTH));
  return (
    <View style={[styles.tooltip, { bottom: height + POINTER_SIZE, left }]} pointerEvents="none">
      <View style={[styles.pointer, { left: centre - left - POINTER_SIZE / 2 }]} />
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
  /** Cuts off the empty sides of the outer labels, to which a browser would scroll. */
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
  /** A corner of a turned square. */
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
