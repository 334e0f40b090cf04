import type { CustomerSubscription } from '@/foundation/models/records';

/** A price and the time that it is for: "299 kr/3 MONTHS". The club sends its units in English, in the singular. */
export const getPriceRate = (
  price: string,
  terminationTime: CustomerSubscription['terminationTime'] | undefined,
  isEnglish: boolean,
) => {
  if (!terminationTime) return price;
  const { numberOf, unit } = terminationTime;
  return `${price}/${numberOf} ${unit}${isEnglish && numberOf !== 1 ? 'S' : ''}`;
};
