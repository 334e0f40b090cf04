import type { CustomerValueCard } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';

/** A card looks like the product that it was bought as. */
export function useValueCardImage() {
  const products = useAppSelector((state) => state.products.valueCardProducts);
  return ({ valueCardProduct }: CustomerValueCard) =>
    products.find(({ id }) => id === valueCardProduct?.id)?.assets?.[0] ?? null;
}
