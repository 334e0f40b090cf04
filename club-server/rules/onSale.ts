import type { Money, PriceInterval } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { AnyProduct } from '../records';
import { priceAt } from './prices';
import { isOfKind, type Kind, type ProductOf } from './productKinds';

export const isSoldAt = ({ soldAt }: AnyProduct, facility: number) => soldAt?.includes(facility) ?? true;

/** Without a category it is any. */
export const isShownIn = ({ records }: Club, category: number | undefined, product: number) =>
  category === undefined || records.products.find(product)?.categories.includes(category);

type Shelf = { businessUnit?: number; webCategory?: number };

/** The products of a kind that a facility sells and a category shows. Where neither is named it is all of them. */
export function productsOnSale<K extends Kind>(club: Club, kind: K, shelf: Shelf): ProductOf<K>[] {
  const { businessUnit, webCategory } = shelf;
  return club.records.products
    .all()
    .filter(isOfKind(kind))
    .filter((product) => businessUnit === undefined || isSoldAt(product, businessUnit))
    .filter(({ id }) => isShownIn(club, webCategory, id));
}

type Priced = {
  id: number;
  price?: Money | null;
  priceWithInterval?: { price: Money; interval?: PriceInterval };
};

/** A product in the money of the facility that sells it. */
export function pricedAt<Sold extends Priced>(club: Club, facility: number | undefined, product: Sold): Sold {
  const { price, priceWithInterval } = product;
  if (facility === undefined) return product;
  return {
    ...product,
    ...(price && { price: priceAt(club, facility, price) }),
    ...(priceWithInterval && {
      priceWithInterval: { ...priceWithInterval, price: priceAt(club, facility, priceWithInterval.price) },
    }),
  };
}
