import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { validateCartOrder } from './store/orders/cartOperations';

const CHECK_INTERVAL_MS = 30000;

/** Checks every 30 seconds whether the cart is still open, because the member might have paid for it on another device,
 * or on a bank's page that never returned to the app. */
export const usePeriodicCartOrderValidator = () => {
  const dispatch = useAppDispatch();
  const orderId = useAppSelector((state) => state.orders.cartDetails?.id);
  useEffect(() => {
    if (!orderId) return undefined;
    const timer = setInterval(() => void dispatch(validateCartOrder(orderId)), CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [dispatch, orderId]);
};
