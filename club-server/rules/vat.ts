import type { Money } from '@/foundation/models/records';

/** Percent. Value cards are taxed when they are used. */
export const vatRates = { training: 6, goods: 25, valueCards: 0 };

/** The tax that a price holds. */
export const vatIn = ({ amount, currency }: Money, rate: number) => ({
  rate,
  amount: { amount: Math.round((amount * rate) / (100 + rate)), currency },
});
