import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppSelector } from '@/foundation/store/hooks';
import * as rules from './rules/cartOrder';
import { selectOrderForCart } from './store/orders/selectors';
import { usePaymentAlternativeForOrder } from './usePaymentAlternativeForOrder';

/** What the screens ask about the cart. */
export function useCart() {
  const order = useAppSelector(selectOrderForCart);
  const isMember = useAppSelector((state) => Boolean(state.auth.customerId));
  const orderBusinessUnit = useAppSelector(
    ({ businessUnits }) => businessUnits.businessUnits?.find(({ id }) => id === order?.businessUnit?.id) ?? null,
  );
  const paymentAlternative = usePaymentAlternativeForOrder(order);
  const requireAuthenticationBeforeCheckout = !isMember && rules.doesOrderRequireAuthBeforeCheckout(order);
  const countItemsInCart = () => new VyrOrder(order).getItemCountForCart();
  const isInCart = (find: (cart: typeof order, id: number) => unknown[]) => (id: number) => find(order, id).length > 0;
  return {
    order,
    orderBusinessUnit,
    paymentAlternative,
    countItemsInCart,
    countArticlesInCart: () => rules.getNoOfArticleItemsInOrder(order),
    allowCart: () => isMember || countItemsInCart() > 0,
    allowCartCheckout: !requireAuthenticationBeforeCheckout,
    requireAuthenticationBeforeCheckout,
    isArticleProductInCart: isInCart(rules.findArticleItemsWithProductIdInOrder),
    isValueCardProductInCart: isInCart(rules.findValueCardItemsWithProductIdInOrder),
    isServiceProductInCart: isInCart(rules.findServiceItemsWithProductIdInOrder),
    isEventProductInCart: isInCart(rules.findEventItemsWithProductIdInOrder),
    isGroupActivityInCart: isInCart(rules.findGroupActivitiesWithProductIdInOrder),
    getValueCardPrice: (productId: number) => rules.findValueCardItemsWithProductIdInOrder(order, productId)[0]?.price,
  };
}
