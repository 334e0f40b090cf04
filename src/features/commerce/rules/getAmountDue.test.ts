/*
 * Checks that reserved value cards lower the amount due but never push it below zero: 500 - (200 +
 * 100) gives 200, while 250 - 300 gives 0.
 */
import { getAmountDue } from './getAmountDue';

const kronor = (amount: number) => ({ amount, currency: 'SEK' });
const cards = [{ amountUsed: kronor(200) }, { amountUsed: kronor(100) }];

it.each([
  { leftToPay: 500, reservations: [], due: 500 },
  { leftToPay: 500, reservations: cards, due: 200 },
  { leftToPay: 250, reservations: cards, due: 0 },
])(
  'returns $due if $leftToPay is left to pay and $reservations.length value cards are reserved',
  ({ leftToPay, reservations, due }) => {
    expect(getAmountDue({ leftToPay: kronor(leftToPay) }, reservations)).toBe(due);
  },
);

it('returns 0 while there is no order yet', () => {
  // Without an order the result is 0, whatever is reserved.
  expect(getAmountDue(null, cards)).toBe(0);
});
