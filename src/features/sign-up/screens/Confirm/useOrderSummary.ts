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
import { useLoad } from '@/foundation/store/useLoad';
import { useCurrentLanguage } from '@/foundation/util/translator';

/** Loads the order that the member is about to pay for, with its value cards and payment methods. Clears the order, its
 * contract and the payment methods when the page closes. */
export function useOrderSummary() {
  const dispatch = useAppDispatch();
  const language = useCurrentLanguage();
  const orderId = useAppSelector((state) => state.orders.createdOrder?.id);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const customerId = useAppSelector((state) => state.auth.customerId);
  /** Null until this order has loaded, even if the store still holds the order of an earlier purchase. */
  const order = useAppSelector(({ orders }) => (orders.order?.id === orderId ? orders.order : null));
  const isOrderLoading = useAppSelector((state) => state.orders.isOrderLoading === true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the server returns names in the current language
  const load = useCallback(async () => {
    if (!orderId || !facilityId) return {};
    const outcomes = await Promise.all([
      dispatch(getOrder(orderId)),
      dispatch(getReservationsForOrder(orderId)),
      dispatch(getPaymentMethods(facilityId, orderId)),
    ]);
    return { error: outcomes.find(({ error }) => error)?.error };
  }, [dispatch, orderId, facilityId, language]);
  const { isLoading, hasFailed, hasLoaded, reload } = useLoad(load);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the server returns names in the current language
  useEffect(() => {
    void dispatch(getSubscriptionProducts());
  }, [dispatch, language]);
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

  return {
    order: hasFailed ? null : order,
    // A reload keeps the order on the page, unless a new order is being loaded.
    isLoading: (isLoading && !hasLoaded) || (!order && isOrderLoading),
    load: reload,
  };
}
