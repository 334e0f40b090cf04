import type { Money, SubscriptionOrderItem } from '@/foundation/models/records';

/** "299 kr/1 MONTH": the unit is the server's own word, which only English puts in the plural. */
export const getRate = (
  payRecurring: Partial<NonNullable<SubscriptionOrderItem['payRecurring']>> | undefined,
  getFormattedPrice: (price: Money) => string,
  isEnglish: boolean,
) => {
  const { price, interval } = payRecurring ?? {};
  if (!price || !interval) return '';
  const { unit, numberOf = 1 } = interval;
  return `${getFormattedPrice(price)}/${numberOf} ${unit}${isEnglish && numberOf !== 1 ? 'S' : ''}`;
};
