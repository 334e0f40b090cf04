import { useCallback, useEffect, useState } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { getPaymentMethods } from '@/foundation/store/businessUnits/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
import { getOrderConfirmationMessage, getReservationsForOrder } from '../../store/orders/operations';
import { selectOrderForCart } from '../../store/orders/selectors';
import { getValueCardProducts } from '../../store/products/operations';
import { useEventTerms } from './useEventTerms';

/** Returns the cart, and loads what the checkout needs. Whenever the cart changes, loads its reserved value cards,
 * payment methods and event terms again. */
export function useOrderToPay() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);

  const cart = useAppSelector(selectOrderForCart);
  /** A copy of the cart. If the cart is paid on another device, the store drops it, but this page still has to show the
   * result. */
  const [order, setOrder] = useState(cart);
  if (cart && cart !== order) setOrder(cart);
  const facilityId = order?.businessUnit.id;

  const eventTerms = useEventTerms(order);
  const loadTerms = eventTerms.load;
  const loading = useLoad(
    useCallback(async () => {
      if (!order?.preliminary) return {};
      const outcomes = await Promise.all([
        dispatch(getReservationsForOrder(order.id)),
        dispatch(getPaymentMethods(order.businessUnit.id, order.id)),
        loadTerms(),
      ]);
      return { error: outcomes.find(({ error }) => error)?.error };
    }, [dispatch, order, loadTerms]),
  );

  useEffect(() => {
    void dispatch(getValueCardProducts());
    if (customerId) void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId]);
  useEffect(() => {
    if (facilityId) void dispatch(getOrderConfirmationMessage(facilityId));
  }, [dispatch, facilityId]);

  return { order, isCartClosed: Boolean(order && !cart), loading, eventTerms };
}
