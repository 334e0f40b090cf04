import { useCallback, useEffect, useState } from 'react';
import { getOrderDetails } from '@/features/commerce/store/orders/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Loads the order that was paid, and gives no other. It tells more of what was bought than the receipt does. */
export function useOrderOfReceipt(orderId: number | null) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ orders }) => (orders.orderDetails?.id === orderId ? orders.orderDetails : null));
  const isLoading = useAppSelector((state) => state.orders.isOrderDetailsLoading);
  const [hasAsked, setHasAsked] = useState(false);
  const [isTooLate, setIsTooLate] = useState(false);

  const load = useCallback(() => {
    if (!orderId) return;
    void dispatch(getOrderDetails(orderId));
    setHasAsked(true);
    setIsTooLate(false);
  }, [dispatch, orderId]);
  useEffect(load, [load]);

  return {
    order: isTooLate ? null : held,
    isOrderLoading: orderId !== null && (!hasAsked || isLoading !== false),
    reloadOrder: load,
    /** For who has begun to read: an order that came now would move the receipt under his eyes. */
    stopWaiting: () => setIsTooLate(!held),
  };
}
