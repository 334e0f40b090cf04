import type { SubscriptionProduct } from '@/foundation/models/records';
import type { Translate } from '@/foundation/util/translator';

/** Formats how often a subscription is paid, such as "month" or "3 month". */
export const getInterval = (t: Translate, product?: Pick<SubscriptionProduct, 'priceWithInterval'>) => {
  const { unit, numberOf = 1 } = product?.priceWithInterval?.interval ?? {};
  if (!unit) return '';
  const text = t(`profilePage:${unit.toLowerCase()}`, unit).toLowerCase();
  return numberOf === 1 ? text : `${numberOf} ${text}`;
};
