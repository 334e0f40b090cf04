import type { Money } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { currencies } from '../seed/money';

/** Returns the price for `quantity` items in the currency of a facility. The amount is the same in every currency, and
 * 0 if there is no price. */
export function getPriceAtFacility(
  { records }: Club,
  facilityId: number,
  price: Money | null | undefined,
  quantity = 1,
): Money {
  const { location } = records.facilities.get(facilityId);
  return { amount: (price?.amount ?? 0) * quantity, currency: currencies[location] };
}
