import type { CustomerSubscription } from '@/foundation/models/records';

/** Formats a price with its period, such as "299 kr/3 MONTHS". The server sends the unit in the singular, and only
 * English texts get the plural "S". */
export const getPriceRate = (
  price: string,
  terminationTime: CustomerSubscription['terminationTime'] | undefined,
  isEnglish: boolean,
) => {
  if (!terminationTime) return price;
  const { numberOf, unit } = terminationTime;
  return `${price}/${numberOf} ${unit}${isEnglish && numberOf !== 1 ? 'S' : ''}`;
};
