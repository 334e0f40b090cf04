import type { CountryCode, Money } from '@/foundation/models/records';

export const currencies: Record<CountryCode, string> = { SE: 'SEK', DK: 'DKK', NO: 'NOK', HR: 'EUR' };

/** Converts a price such as 299 kronor to `Money`, whose amounts are in hundredths. */
export const toMoney = (amount: number, currency = 'SEK'): Money => ({ amount: amount * 100, currency });
