import { getAmountDue } from './getAmountDue';

const kronor = (amount: number) => ({ amount, currency: 'SEK' });
const cards = [{ amountUsed: kronor(200) }, { amountUsed: kronor(100) }];

it.each([
  { left: 500, reservations: [], due: 500 },
  { left: 500, reservations: cards, due: 200 },
  { left: 250, reservations: cards, due: 0 },
])('$left with $reservations.length value cards leaves $due', ({ left, reservations, due }) => {
  expect(getAmountDue({ leftToPay: kronor(left) }, reservations)).toBe(due);
});

it('asks nothing for an order that is not there yet', () => {
  expect(getAmountDue(null, cards)).toBe(0);
});
