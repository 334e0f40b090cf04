const STATIC_CHART_WIDTH_RATIO = 0.8;

/** Computes the sizes for `count` bars. With six or more, the chart is wider than the window, so it scrolls.
 * `outerBarOffset` is the distance from the chart's edge to the centre of the first or last bar. */
export const getChartSizes = (count: number, windowWidth: number) => {
  const barWidthRatio = { 0: 0.3, 1: 0.3, 2: 0.3, 3: 0.2 }[count] ?? 0.1;
  const barWidth = barWidthRatio * windowWidth;
  const chartWidth = count > 5 ? count * barWidth + 0.5 * windowWidth : STATIC_CHART_WIDTH_RATIO * windowWidth;
  const outerBarOffset = count === 2 ? barWidth / 1.5 : barWidth / 2;
  return { barWidth, chartWidth, outerBarOffset };
};

type ChartSizes = ReturnType<typeof getChartSizes>;

/** Returns the horizontal position of a bar's centre. Several bars are evenly spaced, and a single one is centred. */
export const getBarCentre = (index: number, count: number, { chartWidth, outerBarOffset }: ChartSizes) =>
  count > 1 ? outerBarOffset + (index * (chartWidth - 2 * outerBarOffset)) / (count - 1) : chartWidth / 2;
