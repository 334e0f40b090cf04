import type { Money } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { currencies } from '../seed/money';

/** A product costs the same number everywhere, in the money of the country. */
export function priceAt({ records }: Club, facility: number, price: Money | null | undefined, quantity = 1): Money {
  const { location } = records.facilities.get(facility);
  return { amount: (price?.amount ?? 0) * quantity, currency: currencies[location] };
}
