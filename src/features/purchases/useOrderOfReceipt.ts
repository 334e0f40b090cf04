import { useCallback, useEffect, useState } from 'react';
import { getOrderDetails } from '@/features/commerce/store/orders/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';

/** Loads the order that a receipt belongs to, because the order says more about what was bought. `order` is null until
 * this order has loaded, even if the store still has another order. */
export function useOrderOfReceipt(orderId: number | null) {
  const dispatch = useAppDispatch();
  const storedOrder = useAppSelector(({ orders }) =>
    orders.orderDetails?.id === orderId ? orders.orderDetails : null,
  );
  const isOrderDetailsLoading = useAppSelector((state) => state.orders.isOrderDetailsLoading);
  const [hasRequestedOrder, setHasRequestedOrder] = useState(false);
  const [isLateOrderIgnored, setIsLateOrderIgnored] = useState(false);

  const loadOrder = useCallback(() => {
    if (!orderId) return;
    void dispatch(getOrderDetails(orderId));
    setHasRequestedOrder(true);
    setIsLateOrderIgnored(false);
  }, [dispatch, orderId]);
  useEffect(loadOrder, [loadOrder]);

  return {
    order: isLateOrderIgnored ? null : storedOrder,
    /** True until the order has loaded or has failed to load. The store's flag alone doesn't say this: before the
     * request, it is null or still about an earlier order. */
    isOrderLoading: orderId !== null && (!hasRequestedOrder || isOrderDetailsLoading !== false),
    reloadOrder: loadOrder,
    /** Call this when the member starts to read the receipt. If the order is still loading, `order` then stays null,
     * because an order that appears late would move the text on the screen. */
    ignoreLateOrder: () => setIsLateOrderIgnored(!storedOrder),
  };
}
