import type { CustomerValueCard } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';

/** Returns a function that gets the image of a value card. The image comes from the card's product. */
export function useGetValueCardImage() {
  const products = useAppSelector((state) => state.products.valueCardProducts);
  return ({ valueCardProduct }: CustomerValueCard) =>
    products.find(({ id }) => id === valueCardProduct?.id)?.assets?.[0] ?? null;
}
