import type { Money } from '@/foundation/models/records';

export const clubName = 'Merry Otter Club';

/** Formats a price like "85.00 SEK", without allowing a line break in it. */
export const formatPrice = ({ amount, currency }: Money) => `${(amount / 100).toFixed(2)}\u00a0${currency}`;
