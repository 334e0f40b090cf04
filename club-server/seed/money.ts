import type { CountryCode, Money } from '@/foundation/models/records';

export const currencies: Record<CountryCode, string> = { SE: 'SEK', DK: 'DKK', NO: 'NOK', HR: 'EUR' };

export const kronor = (amount: number, currency = 'SEK'): Money => ({ amount: amount * 100, currency });
