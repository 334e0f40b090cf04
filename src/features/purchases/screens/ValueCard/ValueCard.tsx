import { useAppSelector } from '@/foundation/store/hooks';
import { ValueCardsForOrder } from '../../components/ValueCardsForOrder/ValueCardsForOrder';

/** Lets a new member pay for their membership with value cards. */
export function ValueCard() {
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  const order = useAppSelector((state) => state.orders.order);
  return <ValueCardsForOrder orderId={orderId} order={order} isSubscriptionFlow />;
}
