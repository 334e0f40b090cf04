import type { Money } from '@/foundation/models/records';

/** The VAT rates in percent. Value cards have none, because VAT is due on what the member buys with them. */
export const vatRates = { training: 6, goods: 25, valueCards: 0 };

export const getIncludedVat = ({ amount, currency }: Money, rate: number) => ({
  rate,
  amount: { amount: Math.round((amount * rate) / (100 + rate)), currency },
});
