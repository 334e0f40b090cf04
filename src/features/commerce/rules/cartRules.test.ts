/*
 * Tests the rules that depend on which kinds of items an order contains: the item count, the login
 * requirement, the lookup of items by id, and the choice between paying and confirming. The orders
 * come from one helper that puts a single item into each requested list. The expected counts
 * therefore equal the number of requested kinds that the rules count. The payment rule builds on
 * the same counters, so a change to what counts as an item affects it too.
 */
import { PaymentAlternative } from '@/foundation/config/enums';
import type { Order } from '@/foundation/models/records';
import * as rules from './cartOrder';
import { getPaymentAlternative } from './paymentAlternative';

const { PAY, CONFIRM, PAY_OR_CONFIRM } = PaymentAlternative;
/**
 * `entryItems` is included although no counter reads it, which gives the tests an order that has
 * content but still counts as empty.
 */
type Kind = 'articleItems' | 'valueCardItems' | 'serviceItems' | 'eventItems' | 'groupActivityItems' | 'entryItems';
/**
 * The product id 8 and the class id 70 differ so that looking up a class by its product id would
 * fail the test.
 */
const createOrderWith = (...kinds: Kind[]) =>
  Object.fromEntries(kinds.map((kind) => [kind, [{ product: { id: 8 }, groupActivityItemId: 70 }]])) as Partial<Order>;

it.each([
  { cart: 'a missing order', order: null, count: 0, requiresLogin: false },
  { cart: 'an order with an entry', order: createOrderWith('entryItems'), count: 0, requiresLogin: false },
  { cart: 'an order with a value card', order: createOrderWith('valueCardItems'), count: 1, requiresLogin: false },
  { cart: 'an order with an article', order: createOrderWith('articleItems'), count: 1, requiresLogin: true },
  {
    cart: 'an order with a value card and other items',
    order: createOrderWith('valueCardItems', 'serviceItems', 'eventItems', 'groupActivityItems'),
    count: 4,
    requiresLogin: true,
  },
])('returns the item count $count for $cart (login required: $requiresLogin)', ({ order, count, requiresLogin }) => {
  expect(rules.getItemCountInOrder(order)).toBe(count);
  expect(rules.isOrderEmpty(order)).toBe(count === 0);
  // Login depends on comparing the total with the number of value cards: 4 against 1 requires it,
  // while 1 against 1 and 0 against 0 don't.
  expect(rules.doesOrderRequireAuthBeforeCheckout(order)).toBe(requiresLogin);
});

it.each([
  { findItems: rules.findArticleItemsWithProductIdInOrder, kind: 'articleItems', id: 8 },
  { findItems: rules.findValueCardItemsWithProductIdInOrder, kind: 'valueCardItems', id: 8 },
  { findItems: rules.findServiceItemsWithProductIdInOrder, kind: 'serviceItems', id: 8 },
  { findItems: rules.findEventItemsWithProductIdInOrder, kind: 'eventItems', id: 8 },
  { findItems: rules.findGroupActivitiesWithProductIdInOrder, kind: 'groupActivityItems', id: 70 },
] as const)('finds an item among the $kind only by its own id', ({ findItems, kind, id }) => {
  expect(findItems(createOrderWith(kind), id)).toHaveLength(1);
  expect(findItems(createOrderWith(kind), 9)).toEqual([]);
  // Here the searched list is missing altogether, and the finder must still return an empty array.
  expect(findItems(createOrderWith('entryItems'), id)).toEqual([]);
});

// A missing setting, null or undefined, acts as PAY_OR_CONFIRM, and the setting of a kind that
// isn't in the order has no effect. With both kinds present, CONFIRM and PAY conflict and give
// PAY. In the last row, one service and one event make 2 of 3 items, so the class forces PAY
// although both settings would leave a choice.
it.each([
  { itemKinds: [], service: CONFIRM, event: CONFIRM, alternative: PAY },
  { itemKinds: ['valueCardItems'], service: CONFIRM, event: CONFIRM, alternative: PAY },
  { itemKinds: ['serviceItems'], service: undefined, event: PAY, alternative: PAY_OR_CONFIRM },
  { itemKinds: ['serviceItems'], service: CONFIRM, event: PAY, alternative: CONFIRM },
  { itemKinds: ['eventItems'], service: PAY, event: CONFIRM, alternative: CONFIRM },
  { itemKinds: ['serviceItems', 'eventItems'], service: PAY, event: CONFIRM, alternative: PAY },
  { itemKinds: ['serviceItems', 'eventItems'], service: CONFIRM, event: PAY, alternative: PAY },
  { itemKinds: ['serviceItems', 'eventItems'], service: CONFIRM, event: undefined, alternative: CONFIRM },
  { itemKinds: ['serviceItems', 'eventItems'], service: PAY_OR_CONFIRM, event: PAY, alternative: PAY },
  { itemKinds: ['serviceItems', 'eventItems'], service: null, event: null, alternative: PAY_OR_CONFIRM },
  { itemKinds: ['serviceItems', 'eventItems', 'groupActivityItems'], service: null, event: null, alternative: PAY },
] as const)(
  'returns $alternative for an order with $itemKinds if the facility sets $service for services and $event for events',
  (order) => {
    expect(getPaymentAlternative(createOrderWith(...order.itemKinds), order.service, order.event)).toBe(
      order.alternative,
    );
  },
);
