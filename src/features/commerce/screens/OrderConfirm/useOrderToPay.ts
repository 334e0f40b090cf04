import { useCallback, useEffect, useState } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import { getPaymentMethods } from '@/foundation/store/businessUnits/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useLoad } from '@/foundation/store/useLoad';
import { getOrderConfirmationMessage, getReservationsForOrder } from '../../store/orders/operations';
import { selectOrderForCart } from '../../store/orders/selectors';
import { getValueCardProducts } from '../../store/products/operations';
import { useEventTerms } from './useEventTerms';

/** The cart, with all that has to be known before it is paid. It is loaded anew when the order changes. */
export function useOrderToPay() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);

  /** A cart that is settled elsewhere leaves the state; its member still has to learn how it ended. */
  const cart = useAppSelector(selectOrderForCart);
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

  return { order, isSettledElsewhere: Boolean(order && !cart), loading, eventTerms };
}
