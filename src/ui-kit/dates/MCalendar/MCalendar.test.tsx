import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import type { DateRange } from './dateRange';
import { MCalendar } from './MCalendar';

it('reports a default range once, however often its caller builds it anew', () => {
  const report = jest.fn();
  let redraw = () => {};
  function Purchases() {
    const [dateRange, setDateRange] = useState<DateRange>({ start: '', end: '' });
    const [, setDrawings] = useState(0);
    redraw = () => setDrawings((drawings) => drawings + 1);
    const set = (range: DateRange) => {
      report(range);
      setDateRange(range);
    };
    return (
      <MCalendar
        dateRange={dateRange}
        setDateRange={set}
        maximumDate="2024-05-20"
        defaultRange={{ start: '2024-05-02', end: '2024-05-31' }}
      />
    );
  }
  renderPiece(<Purchases />);
  fireEvent.press(screen.getByLabelText('9 May 2024'));
  fireEvent.press(screen.getByLabelText('21 May 2024'));
  act(redraw);
  expect(report.mock.calls).toEqual([[{ start: '2024-05-02', end: '2024-05-20' }], [{ start: '2024-05-09', end: '' }]]);
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(1);
});
