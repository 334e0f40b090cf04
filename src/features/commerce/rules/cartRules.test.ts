import { PaymentAlternative } from '@/foundation/config/enums';
import type { Order } from '@/foundation/models/records';
import * as rules from './cartOrder';
import { getPaymentAlternative } from './paymentAlternative';

const { PAY, CONFIRM, PAY_OR_CONFIRM } = PaymentAlternative;
type Kind = 'articleItems' | 'valueCardItems' | 'serviceItems' | 'eventItems' | 'groupActivityItems' | 'entryItems';
const holding = (...kinds: Kind[]) =>
  Object.fromEntries(kinds.map((kind) => [kind, [{ product: { id: 8 }, groupActivityItemId: 70 }]])) as Partial<Order>;

it.each([
  { order: null, count: 0, needsLogin: false },
  { order: holding('entryItems'), count: 0, needsLogin: false },
  { order: holding('valueCardItems'), count: 1, needsLogin: false },
  { order: holding('articleItems'), count: 1, needsLogin: true },
  { order: holding('valueCardItems', 'serviceItems', 'eventItems', 'groupActivityItems'), count: 4, needsLogin: true },
])('an order with $order holds $count items; a guest must log in: $needsLogin', ({ order, count, needsLogin }) => {
  expect(rules.getItemCountInOrder(order)).toBe(count);
  expect(rules.isOrderEmpty(order)).toBe(count === 0);
  expect(rules.doesOrderRequireAuthBeforeCheckout(order)).toBe(needsLogin);
});

it.each([
  { find: rules.findArticleItemsWithProductIdInOrder, kind: 'articleItems', id: 8 },
  { find: rules.findValueCardItemsWithProductIdInOrder, kind: 'valueCardItems', id: 8 },
  { find: rules.findServiceItemsWithProductIdInOrder, kind: 'serviceItems', id: 8 },
  { find: rules.findEventItemsWithProductIdInOrder, kind: 'eventItems', id: 8 },
  { find: rules.findGroupActivitiesWithProductIdInOrder, kind: 'groupActivityItems', id: 70 },
] as const)('finds one of the $kind by $id alone', ({ find, kind, id }) => {
  expect(find(holding(kind), id)).toHaveLength(1);
  expect(find(holding(kind), 9)).toEqual([]);
  expect(find(holding('entryItems'), id)).toEqual([]);
});

it.each([
  { holds: [], service: CONFIRM, event: CONFIRM, alternative: PAY },
  { holds: ['valueCardItems'], service: CONFIRM, event: CONFIRM, alternative: PAY },
  { holds: ['serviceItems'], service: undefined, event: PAY, alternative: PAY_OR_CONFIRM },
  { holds: ['serviceItems'], service: CONFIRM, event: PAY, alternative: CONFIRM },
  { holds: ['eventItems'], service: PAY, event: CONFIRM, alternative: CONFIRM },
  { holds: ['serviceItems', 'eventItems'], service: PAY, event: CONFIRM, alternative: PAY },
  { holds: ['serviceItems', 'eventItems'], service: CONFIRM, event: PAY, alternative: PAY },
  { holds: ['serviceItems', 'eventItems'], service: CONFIRM, event: undefined, alternative: CONFIRM },
  { holds: ['serviceItems', 'eventItems'], service: PAY_OR_CONFIRM, event: PAY, alternative: PAY },
  { holds: ['serviceItems', 'eventItems'], service: null, event: null, alternative: PAY_OR_CONFIRM },
  { holds: ['serviceItems', 'eventItems', 'groupActivityItems'], service: null, event: null, alternative: PAY },
] as const)('$holds, with $service for services and $event for events: $alternative', (order) => {
  expect(getPaymentAlternative(holding(...order.holds), order.service, order.event)).toBe(order.alternative);
});
