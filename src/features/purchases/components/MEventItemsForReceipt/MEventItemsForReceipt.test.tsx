/*
 * Renders the event rows of a receipt with three order items but only two loaded events, and
 * checks which dates each row shows. The third item has no loaded event of its own, so it covers
 * the fallback by product.
 */
import { screen } from '@testing-library/react-native';
import type { EventOrderItem } from '@/foundation/models/records';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MEventItemsForReceipt } from './MEventItemsForReceipt';

it('shows the dates of each event, or of another event of the same product if the event has not been loaded', () => {
  const eventProduct = { id: 4, name: 'Climbing' };
  const createEvent = (id: number, day: string) => ({ id, eventProduct, duration: { start: day, end: day } });
  // Event 9 isn't loaded, so its row takes the first event with product 4, which is event 1 on 6
  // March. The order 2, 1 also shows that rows follow the order items, not the events.
  const orderItems = [2, 1, 9].map((id) => ({ id, event: { id }, product: eventProduct }) as EventOrderItem);
  renderWithStore(
    <MEventItemsForReceipt
      eventOrderItems={orderItems}
      events={[createEvent(1, '2027-03-06'), createEvent(2, '2027-03-13')]}
    />,
  );
  const dates = screen.getAllByTestId('test:id/receipt_event_item_duration').map((element) => element.props.children);
  expect(dates.map(String)).toEqual([
    expect.stringContaining('13'),
    expect.stringContaining('06'),
    expect.stringContaining('06'),
  ]);
});
