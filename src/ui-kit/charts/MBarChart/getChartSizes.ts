const AREA_WITHOUT_SCROLLING = 0.8;

/** Few bars are wide; from six on the chart is wider than the window and scrolls. */
export const getChartSizes = (count: number, windowWidth: number) => {
  const barShare = { 0: 0.3, 1: 0.3, 2: 0.3, 3: 0.2 }[count] ?? 0.1;
  const barWidth = barShare * windowWidth;
  const chartWidth = count > 5 ? count * barWidth + 0.5 * windowWidth : AREA_WITHOUT_SCROLLING * windowWidth;
  const sideSpace = count === 2 ? barWidth / 1.5 : barWidth / 2;
  return { barWidth, chartWidth, sideSpace };
};

/** The middle of each bar: the first and the last keep the side space, the others stand evenly between. */
export const getBarCentre = (index: number, count: number, chartWidth: number, sideSpace: number) =>
  count > 1 ? sideSpace + (index * (chartWidth - 2 * sideSpace)) / (count - 1) : chartWidth / 2;
