import type { Id, Money, Order, OrderItem } from '@/foundation/models/records';

export enum CartItemKind {
  VALUE_CARD,
  SERVICE,
  GROUP_ACTIVITY,
  EVENT,
}

/** Returns the price of a single unit, because an item's price is for its whole quantity. A value card always counts as
 * one unit. Returns undefined if the order lacks the price or the quantity. */
export const getPricePerUnit = (kind: CartItemKind, { price, quantity }: Partial<OrderItem>): Money | undefined => {
  if (kind === CartItemKind.VALUE_CARD || !price) return price;
  return quantity ? { ...price, amount: price.amount / quantity } : undefined;
};

const getProductIds = (items: { product: Id }[] = []) => [...new Set(items.map(({ product }) => product.id))];

/** Returns the ids of the products whose images and descriptions the cart shows, without duplicates. An event's product
 * is listed once per facility, because it may differ between facilities. */
export const getProductIdsInCart = ({
  valueCardItems,
  serviceItems,
  groupActivityItems,
  eventItems,
}: Partial<Order>) => {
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
