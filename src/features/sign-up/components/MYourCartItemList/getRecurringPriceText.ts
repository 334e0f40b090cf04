import type { Money, SubscriptionOrderItem } from '@/foundation/models/records';

/** Formats a recurring price, for example "299 kr/3 MONTHS". The unit is an English word from the server, so only the
 * English app adds the plural "S". */
export const getRecurringPriceText = (
  payRecurring: Partial<NonNullable<SubscriptionOrderItem['payRecurring']>> | undefined,
  getFormattedPrice: (price: Money) => string,
  isEnglish: boolean,
) => {
  const { price, interval } = payRecurring ?? {};
  if (!price || !interval) return '';
  const { unit, numberOf = 1 } = interval;
  return `${getFormattedPrice(price)}/${numberOf} ${unit}${isEnglish && numberOf !== 1 ? 'S' : ''}`;
};
