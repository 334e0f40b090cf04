import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppSelector } from '@/foundation/store/hooks';
import * as rules from './rules/cartOrder';
import { selectOrderForCart } from './store/orders/selectors';
import { usePaymentAlternativeForOrder } from './usePaymentAlternativeForOrder';

/** Returns the cart and what screens need to know about it, for example whether it contains a certain item. */
export function useCart() {
  const order = useAppSelector(selectOrderForCart);
  const isMember = useAppSelector((state) => Boolean(state.auth.customerId));
  const orderBusinessUnit = useAppSelector(
    ({ businessUnits }) => businessUnits.businessUnits?.find(({ id }) => id === order?.businessUnit?.id) ?? null,
  );
  const paymentAlternative = usePaymentAlternativeForOrder(order);
  const requireAuthenticationBeforeCheckout = !isMember && rules.doesOrderRequireAuthBeforeCheckout(order);
  const countItemsInCart = () => new VyrOrder(order).getItemCountForCart();
  const createCartCheck = (find: (cart: typeof order, id: number) => unknown[]) => (id: number) =>
    find(order, id).length > 0;
  return {
    order,
    orderBusinessUnit,
    paymentAlternative,
    countItemsInCart,
    countArticlesInCart: () => rules.getNoOfArticleItemsInOrder(order),
    /** Returns whether the cart can be opened. Guests can only open it once it contains something. */
    allowCart: () => isMember || countItemsInCart() > 0,
    allowCartCheckout: !requireAuthenticationBeforeCheckout,
    /** True if a guest has to log in first, because the cart contains something other than value cards. */
    requireAuthenticationBeforeCheckout,
    isArticleProductInCart: createCartCheck(rules.findArticleItemsWithProductIdInOrder),
    isValueCardProductInCart: createCartCheck(rules.findValueCardItemsWithProductIdInOrder),
    isServiceProductInCart: createCartCheck(rules.findServiceItemsWithProductIdInOrder),
    isEventProductInCart: createCartCheck(rules.findEventItemsWithProductIdInOrder),
    /** Takes the id of a class. The other checks take the id of a product. */
    isGroupActivityInCart: createCartCheck(rules.findGroupActivitiesWithProductIdInOrder),
    getValueCardPrice: (productId: number) => rules.findValueCardItemsWithProductIdInOrder(order, productId)[0]?.price,
  };
}
