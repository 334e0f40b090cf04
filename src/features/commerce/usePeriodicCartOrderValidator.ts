import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { validateCartOrder } from './store/orders/cartOperations';

const CHECK_INTERVAL_MS = 30000;

/** A cart may be paid elsewhere, or on a page that never reported back. */
export const usePeriodicCartOrderValidator = () => {
  const dispatch = useAppDispatch();
  const orderId = useAppSelector((state) => state.orders.cartDetails?.id);
  useEffect(() => {
    if (!orderId) return undefined;
    const timer = setInterval(() => void dispatch(validateCartOrder(orderId)), CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [dispatch, orderId]);
};
