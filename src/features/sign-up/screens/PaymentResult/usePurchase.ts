import { useCallback, useEffect, useState } from 'react';
import { clearSignatureCaseInfoForReceipt } from '@/features/commerce/store/orders/actions';
import { getOrderDetails, getSignatureCasesUrlForReceipt } from '@/features/commerce/store/orders/operations';
import { useReceipt } from '@/features/purchases/useReceipt';
import { Feature, feature } from '@/foundation/config/features';
import type { Order } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { openContract } from '@/ui-kit/util/openContract';

/** The receipt and the order of one purchase, and the contract that goes with them. */
export function usePurchase(receiptId: number | null, orderId: number | null) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const contractAddress = useAppSelector((state) => state.orders.signatureCaseUrlForReceipt);
  const { receipt, isReceiptLoading, reload: reloadReceipt } = useReceipt(receiptId);
  /** Missing while it is on its way. */
  const [order, setOrder] = useState<Order | null | undefined>(orderId ? undefined : null);

  const loadOrder = useCallback(async () => {
    if (!orderId) return;
    setOrder(undefined);
    const { result } = await dispatch(getOrderDetails(orderId));
    setOrder(result ?? null);
  }, [dispatch, orderId]);
  useEffect(() => {
    void loadOrder();
  }, [loadOrder]);

  const loadContract = useCallback(() => {
    if (!feature(Feature.SIGN_SUBSCRIPTION).enabled || !customerId || !orderId) return;
    void dispatch(getSignatureCasesUrlForReceipt(customerId, orderId));
  }, [dispatch, customerId, orderId]);
  useEffect(() => {
    loadContract();
    return () => {
      dispatch(clearSignatureCaseInfoForReceipt());
    };
  }, [dispatch, loadContract]);

  return {
    receipt,
    order,
    isLoading: isReceiptLoading || order === undefined,
    reload: () => {
      reloadReceipt();
      void loadOrder();
      loadContract();
    },
    sign: contractAddress
      ? async () => {
          if (await openContract(contractAddress)) loadContract();
        }
      : undefined,
  };
}
