import type { Money, PriceInterval } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { AnyProduct } from '../records';
import { getPriceAtFacility } from './prices';
import { isOfKind, type ProductKind, type ProductOfKind } from './productKinds';

export const isSoldAt = ({ soldAt }: AnyProduct, facilityId: number) => soldAt?.includes(facilityId) ?? true;

/** Returns whether a web category lists the product, or true if no category is given. */
export const isInWebCategory = ({ records }: Club, categoryId: number | undefined, productId: number) =>
  categoryId === undefined || records.products.find(productId)?.categories.includes(categoryId);

type ProductFilters = { businessUnit?: number; webCategory?: number };

/** Returns the products of a kind. With filters, only those that the facility sells and that the web category lists. */
export function getProductsOnSale<K extends ProductKind>(
  club: Club,
  kind: K,
  filters: ProductFilters,
): ProductOfKind<K>[] {
  const { businessUnit, webCategory } = filters;
  return club.records.products
    .all()
    .filter(isOfKind(kind))
    .filter((product) => businessUnit === undefined || isSoldAt(product, businessUnit))
    .filter(({ id }) => isInWebCategory(club, webCategory, id));
}

type Priced = {
  id: number;
  price?: Money | null;
  priceWithInterval?: { price: Money; interval?: PriceInterval };
};

/** Returns a product with its prices in the currency of a facility. The amounts stay the same. Without a facility, the
 * product is returned unchanged. */
export function withLocalPrices<Product extends Priced>(
  club: Club,
  facilityId: number | undefined,
  product: Product,
): Product {
  const { price, priceWithInterval } = product;
  if (facilityId === undefined) return product;
  return {
    ...product,
    ...(price && { price: getPriceAtFacility(club, facilityId, price) }),
    ...(priceWithInterval && {
      priceWithInterval: { ...priceWithInterval, price: getPriceAtFacility(club, facilityId, priceWithInterval.price) },
    }),
  };
}
