/*
 * Sorts the same four cards for a known and for an unknown order, and compares the resulting card
 * numbers.
 */
import type { CustomerValueCard, Order } from '@/foundation/models/records';
import { VyrValueCard } from '@/foundation/models/VyrValueCard';
import { sortValueCardsByValidForOrder } from './sortValueCardsByValidForOrder';

const price = { amount: 500, currency: 'SEK' };
const towels = { articleItems: [{ id: 1, product: { id: 5, name: 'Towel' }, quantity: 1, price }] } as Partial<Order>;
/**
 * Cards that can pay for towels stand between others that cannot, so the expected order also shows
 * that equal cards keep their places. For towels the cards count as 0, 1, 0, 1, which gives money,
 * towels, yoga, swimming. Without an order only the money card moves up.
 */
const cards: Partial<CustomerValueCard>[] = [
  { number: 'yoga', type: 'UNIT', validForProducts: [{ id: 9 }] },
  { number: 'money', type: 'AMOUNT' },
  { number: 'swimming', type: 'UNIT' },
  { number: 'towels', type: 'UNIT', validForProducts: [{ id: 5 }] },
];

it.each([
  { items: 'towels', order: towels as Order, sortedNumbers: ['money', 'towels', 'yoga', 'swimming'] },
  { items: 'unknown items', order: null, sortedNumbers: ['money', 'yoga', 'swimming', 'towels'] },
])('lists the value cards that can pay for an order of $items before the others', ({ order, sortedNumbers }) => {
  const models = cards.map((card) => new VyrValueCard(card as CustomerValueCard));
  // `sort` works in place, so each case builds its own models.
  models.sort((cardA, cardB) => sortValueCardsByValidForOrder(cardA, cardB, order));
  expect(models.map((card) => card.getNumber())).toEqual(sortedNumbers);
});
