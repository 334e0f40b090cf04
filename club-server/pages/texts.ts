import type { Money } from '@/foundation/models/records';

export const clubName = 'Merry Otter Club';

/** 85.00 SEK */
export const priceText = ({ amount, currency }: Money) => `${(amount / 100).toFixed(2)} ${currency}`;
