import type { CustomerValueCard } from '@/foundation/models/records';

/** The member's cards that can pay for a product, whatever is left on them. */
export const getValidValueCardsForProduct = (valueCards: CustomerValueCard[], productId?: number) =>
  valueCards.filter(({ validForProducts }) => validForProducts?.some(({ id }) => id === productId));
