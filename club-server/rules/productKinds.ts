/*
 * Narrows products to one kind, both at runtime and in the type system, for lists and for lookups
 * by id.
 */
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { AnyProduct } from '../records';

export type ProductKind = AnyProduct['kind'];
export type ProductOfKind<K extends ProductKind> = Extract<AnyProduct, { kind: K }>;

/**
 * Takes the kind first, so that `isOfKind(kind)` can be passed to `filter`, which then returns an
 * array of the narrower type.
 */
export const isOfKind =
  <K extends ProductKind>(kind: K) =>
  (product: AnyProduct): product is ProductOfKind<K> =>
    product.kind === kind;

/** Throws a 404 error if no product of this kind has the id. */
export function getProductOfKind<K extends ProductKind>({ records }: Club, kind: K, id: number): ProductOfKind<K> {
  const product = records.products.get(id);
  return isOfKind(kind)(product) ? product : throwHttpError(404, 'ID_NOT_FOUND');
}
