import { useCallback, useEffect } from 'react';
import { getCustomerValueCards } from '@/features/accounts/store/customer/operations';
import {
  clearCustomerForSubscriptionConfirmPage,
  clearSignatureCasesInfo,
} from '@/features/accounts/store/subscription/actions';
import { clearOrderForSubscription } from '@/features/commerce/store/orders/actions';
import { getOrder, getReservationsForOrder } from '@/features/commerce/store/orders/operations';
import { getSubscriptionProducts, getValueCardProducts } from '@/features/commerce/store/products/operations';
import { clearPaymentMethods } from '@/foundation/store/businessUnits/actions';
import { getPaymentMethods } from '@/foundation/store/businessUnits/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrentLanguage } from '@/foundation/util/translator';

/** Loads the order that is about to be paid, and all that is said about it. Nothing of it outlives the page. */
export function useOrderSummary() {
  const dispatch = useAppDispatch();
  const language = useCurrentLanguage();
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const order = useAppSelector((state) => state.orders.order);
  const isOrderLoading = useAppSelector((state) => state.orders.isOrderLoading);
  const isPaymentMethodsLoading = useAppSelector((state) => state.businessUnits.isPaymentMethodsLoading);

  // biome-ignore lint/correctness/useExhaustiveDependencies: names come in the language that was asked for
  const load = useCallback(() => {
    void dispatch(getSubscriptionProducts());
    if (!orderId) return;
    void dispatch(getOrder(orderId));
    void dispatch(getReservationsForOrder(orderId));
    if (facilityId) void dispatch(getPaymentMethods(facilityId, orderId));
  }, [dispatch, orderId, facilityId, language]);
  useEffect(load, [load]);

  useEffect(() => {
    void dispatch(getValueCardProducts());
    if (customerId) void dispatch(getCustomerValueCards(customerId));
  }, [dispatch, customerId]);

  useEffect(
    () => () => {
      dispatch(clearOrderForSubscription());
      dispatch(clearPaymentMethods());
      dispatch(clearSignatureCasesInfo());
      dispatch(clearCustomerForSubscriptionConfirmPage());
    },
    [dispatch],
  );

  const isFirstLoad = !order && isOrderLoading !== false;
  return {
    order: orderId ? order : null,
    isLoading: Boolean(orderId) && (isFirstLoad || isPaymentMethodsLoading !== false),
    load,
  };
}
