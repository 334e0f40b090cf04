import type { CustomerValueCard, Order } from '@/foundation/models/records';
import { VyrValueCard } from '@/foundation/models/VyrValueCard';
import { sortValueCardsByValidForOrder } from './sortValueCardsByValidForOrder';

const price = { amount: 500, currency: 'SEK' };
const towels = { articleItems: [{ id: 1, product: { id: 5, name: 'Towel' }, quantity: 1, price }] } as Partial<Order>;
const cards: Partial<CustomerValueCard>[] = [
  { number: 'yoga', type: 'UNIT', validForProducts: [{ id: 9 }] },
  { number: 'money', type: 'AMOUNT' },
  { number: 'swimming', type: 'UNIT' },
  { number: 'towels', type: 'UNIT', validForProducts: [{ id: 5 }] },
];

it.each([
  { order: towels as Order, sorted: ['money', 'towels', 'yoga', 'swimming'] },
  { order: null, sorted: ['money', 'yoga', 'swimming', 'towels'] },
])('keeps the order of the cards that can pay, and of the others: $sorted', ({ order, sorted }) => {
  const models = cards.map((card) => new VyrValueCard(card as CustomerValueCard));
  models.sort((one, other) => sortValueCardsByValidForOrder(one, other, order));
  expect(models.map((card) => card.getNumber())).toEqual(sorted);
});
