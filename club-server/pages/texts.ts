import type { Money } from '@/foundation/models/records';

export const clubName = 'Merry Otter Club';

/** 85.00 SEK, never broken over two lines. */
export const priceText = ({ amount, currency }: Money) => `${(amount / 100).toFixed(2)}\u00a0${currency}`;
