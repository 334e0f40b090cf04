import type { SubscriptionProduct } from '@/foundation/models/records';

/** How often a subscription is paid: "month", or "3 month". */
export const getInterval = (product?: Pick<SubscriptionProduct, 'priceWithInterval'>) => {
  const { unit, numberOf } = product?.priceWithInterval?.interval ?? {};
  if (!unit) return '';
  return numberOf === 1 ? unit.toLowerCase() : `${numberOf} ${unit.toLowerCase()}`;
};
