import { useAppSelector } from '@/foundation/store/hooks';
import { ValueCardsForOrder } from '../../components/ValueCardsForOrder/ValueCardsForOrder';

/** Lets the member pay for the cart with value cards. */
export function OrderValueCards() {
  const cart = useAppSelector((state) => state.orders.cartDetails);
  return <ValueCardsForOrder orderId={cart?.id} order={cart} />;
}
