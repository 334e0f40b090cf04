import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { AnyProduct } from '../records';

export type Kind = AnyProduct['kind'];
export type ProductOf<K extends Kind> = Extract<AnyProduct, { kind: K }>;

export const isOfKind =
  <K extends Kind>(kind: K) =>
  (product: AnyProduct): product is ProductOf<K> =>
    product.kind === kind;

/** The product of that kind; one of another kind is as good as none. */
export function productOf<K extends Kind>({ records }: Club, kind: K, id: number): ProductOf<K> {
  const product = records.products.get(id);
  return isOfKind(kind)(product) ? product : refuse(404, 'ID_NOT_FOUND');
}
