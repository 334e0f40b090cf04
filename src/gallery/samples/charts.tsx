/*
 * Fills the gallery's table for bar charts, the period filter, visit statistics and progress
 * indicators. Chart data is prepared as objects with a columnLabel and a count, the two names the
 * charts are told to read. The filter and the bar chart sample keep state, so a press changes what
 * is drawn; the other entries have fixed props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MBarChart } from '@/ui-kit/charts/MBarChart/MBarChart';
import { MChartBlockFilter } from '@/ui-kit/charts/MChartBlockFilter/MChartBlockFilter';
import { MGraphStatistics } from '@/ui-kit/charts/MGraphStatistics/MGraphStatistics';
import { ProgressBar } from '@/ui-kit/charts/ProgressBar/ProgressBar';
import { ProgressRing } from '@/ui-kit/charts/ProgressRing/ProgressRing';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';

function StatefulBlockFilter() {
  const { gray, primary } = useThemeColors();
  // Holds the title itself, so a filter is active when its title equals this value and choosing
  // one releases the others.
  const [activeTitle, setActiveTitle] = useState('WEEK');
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {['WEEK', 'MONTH', 'YEAR'].map((title) => (
        <MChartBlockFilter
          key={title}
          title={title}
          isActive={title === activeTitle}
          activeButtonStyle={{ backgroundColor: primary[200] }}
          activeLabelStyle={{ color: gray[100] }}
          onPress={() => setActiveTitle(title)}
        />
      ))}
    </View>
  );
}

/**
 * The labels decide how many bars there are. A label without a count gets 0, and surplus counts
 * are dropped: counts [2] with labels a and b give 2 and 0.
 */
const toBars = (counts: number[], labels: string[]) =>
  labels.map((columnLabel, index) => ({ columnLabel, count: counts[index] ?? 0 }));

/**
 * Ranges from seven bars down to one and then none, so stepping through shows how the chart adapts
 * to its number of columns, the empty case included.
 */
const dataSets = [
  toBars([4, 8, 1, 12, 9, 6, 3], ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul']),
  toBars([30, 8, 15], ['2024', '2025', '2026']),
  toBars([2, 1], ['31', '32']),
  toBars([2], ['2026']),
  [],
];

export const samples: Samples = {
  MBarChart: [
    {
      title: 'the visits of each period',
      Preview: function Preview() {
        // The index wraps by the fixed number 5, the length of dataSets: after 4 comes (4 + 1) % 5
        // = 0. If a set is added or removed, the 5 has to change too, or a set stays unreachable
        // or the data becomes undefined.
        const [dataIndex, setDataIndex] = useState(0);
        return (
          <View style={{ gap: 12 }}>
            <MButton
              buttonType="cta_1_outlined"
              title="Other period"
              onPress={() => setDataIndex((dataIndex + 1) % 5)}
            />
            <MBarChart xaxis="columnLabel" yaxis="count" data={dataSets[dataIndex]} />
          </View>
        );
      },
    },
  ],
  MChartBlockFilter: [{ title: 'one of three', Preview: StatefulBlockFilter }],
  MGraphStatistics: [
    {
      title: 'the visits of a year',
      // The figures beside the chart are typed text and must be kept in line with the data: the
      // seven counts add up to 106, and the last is 0.
      Preview: () => (
        <View style={{ marginHorizontal: -16 }}>
          <MGraphStatistics
            chartData={[10, 30, 8, 15, 25, 18, 0].map((count, index) => ({ columnLabel: String(index + 1), count }))}
            chartXAxis="columnLabel"
            chartYAxis="count"
            count="0"
            total="106"
            currentFilter="weeks"
            currentCountBlockLabel="thisWeek"
          />
        </View>
      ),
    },
  ],
  ProgressBar: [{ title: 'a third', Preview: () => <ProgressBar progress={1 / 3} /> }],
  ProgressRing: [
    {
      title: 'two thirds',
      // The ring takes a fraction, here 2 / 3, and the text inside is passed as a child,
      // independent of that fraction.
      Preview: () => (
        <ProgressRing percentage={2 / 3}>
          <LightText type="secondaryLgBold" title="8" />
        </ProgressRing>
      ),
    },
  ],
};
