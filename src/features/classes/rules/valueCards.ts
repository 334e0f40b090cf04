import type { CustomerValueCard } from '@/foundation/models/records';

/** Returns the value cards that are valid for a product, even if they are used up. */
export const getValidValueCardsForProduct = (valueCards: CustomerValueCard[], productId?: number) =>
  valueCards.filter(({ validForProducts }) => validForProducts?.some(({ id }) => id === productId));
