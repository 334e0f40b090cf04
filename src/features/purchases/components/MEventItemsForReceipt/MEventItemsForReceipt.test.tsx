import { screen } from '@testing-library/react-native';
import type { EventOrderItem } from '@/foundation/models/records';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MEventItemsForReceipt } from './MEventItemsForReceipt';

it('gives each event of a product its own dates, and one that is not known those of the product', () => {
  const eventProduct = { id: 4, name: 'Climbing' };
  const on = (id: number, day: string) => ({ id, eventProduct, duration: { start: day, end: day } });
  const bought = [2, 1, 9].map((id) => ({ id, event: { id }, product: eventProduct }) as EventOrderItem);
  renderPiece(<MEventItemsForReceipt eventOrderItems={bought} events={[on(1, '2027-03-06'), on(2, '2027-03-13')]} />);
  const days = screen.getAllByTestId('test:id/receipt_event_item_duration').map((line) => line.props.children);
  expect(days.map(String)).toEqual([
    expect.stringContaining('13'),
    expect.stringContaining('06'),
    expect.stringContaining('06'),
  ]);
});
