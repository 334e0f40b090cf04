/*
 * Renders the calendar in a parent that holds the range, and records each range that the calendar
 * reports.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import type { DateRange } from './dateRange';
import { MCalendar } from './MCalendar';

it('reports the default range only once, even if the parent passes a new object on every render', () => {
  const reportRange = jest.fn();
  let rerenderPurchases = () => {};
  function Purchases() {
    const [dateRange, setDateRange] = useState<DateRange>({ start: '', end: '' });
    const [, setRenderCount] = useState(0);
    // Lets the test re-render the parent from outside. Each render creates a new `defaultRange`
    // object and a new `setDateRange` function.
    rerenderPurchases = () => setRenderCount((count) => count + 1);
    const setAndReportRange = (range: DateRange) => {
      reportRange(range);
      setDateRange(range);
    };
    return (
      <MCalendar
        dateRange={dateRange}
        setDateRange={setAndReportRange}
        maximumDate="2024-05-20"
        defaultRange={{ start: '2024-05-02', end: '2024-05-31' }}
      />
    );
  }
  renderWithStore(<Purchases />);
  fireEvent.press(screen.getByLabelText('9 May 2024'));
  // This day is after the maximum and therefore disabled, so the press reports nothing.
  fireEvent.press(screen.getByLabelText('21 May 2024'));
  act(rerenderPurchases);
  // The default end is cut from 31 to 20 May. The press on 9 May then starts a new range, because
  // the default range was complete.
  expect(reportRange.mock.calls).toEqual([
    [{ start: '2024-05-02', end: '2024-05-20' }],
    [{ start: '2024-05-09', end: '' }],
  ]);
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(1);
});
