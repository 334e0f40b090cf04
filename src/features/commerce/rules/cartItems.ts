import type { Id, Money, Order, OrderItem } from '@/foundation/models/records';

export enum CartItemKind {
  VALUE_CARD,
  SERVICE,
  GROUP_ACTIVITY,
  EVENT,
}

/** What one piece costs; a value card has no pieces. Nothing where the order does not say. */
export const getPricePerUnit = (kind: CartItemKind, { price, quantity }: Partial<OrderItem>): Money | undefined => {
  if (kind === CartItemKind.VALUE_CARD || !price) return price;
  return quantity ? { ...price, amount: price.amount / quantity } : undefined;
};

const getProductIds = (items: { product: Id }[] = []) => [...new Set(items.map(({ product }) => product.id))];

/** The products whose pictures and descriptions the cart shows, each once. An event's may differ by facility. */
export const getProductsInCart = ({ valueCardItems, serviceItems, groupActivityItems, eventItems }: Partial<Order>) => {
  const events = (eventItems ?? []).map(({ product, businessUnit }) => ({
    productId: product.id,
    businessUnitId: businessUnit.id,
  }));
  return {
    valueCards: getProductIds(valueCardItems),
    services: getProductIds(serviceItems),
    classes: getProductIds(groupActivityItems),
    events: [...new Map(events.map((event) => [`${event.productId}-${event.businessUnitId}`, event])).values()],
  };
};
