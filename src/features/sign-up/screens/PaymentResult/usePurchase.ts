import { useCallback, useEffect } from 'react';
import { clearSignatureCaseInfoForReceipt } from '@/features/commerce/store/orders/actions';
import { getSignatureCasesUrlForReceipt } from '@/features/commerce/store/orders/operations';
import { useOrderOfReceipt } from '@/features/purchases/useOrderOfReceipt';
import { useReceipt } from '@/features/purchases/useReceipt';
import { Feature, feature } from '@/foundation/config/features';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { openContract } from '@/ui-kit/util/openContract';

/** Loads the receipt and the order of a purchase, and the contract if it still has to be signed. */
export function usePurchase(receiptId: number | null, orderId: number | null) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const contractUrl = useAppSelector((state) => state.orders.signatureCaseUrlForReceipt);
  const { receipt, isReceiptLoading, reload: reloadReceipt } = useReceipt(receiptId);
  const { order, isOrderLoading, reloadOrder, ignoreLateOrder } = useOrderOfReceipt(orderId);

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
    // The receipt is shown even if the order is still loading.
    isLoading: !receipt && (isReceiptLoading || isOrderLoading),
    /** Call this when the member starts to read the receipt, because an order that loads later would move the text. */
    ignoreLateOrder,
    reload: () => {
      reloadReceipt();
      reloadOrder();
      loadContract();
    },
    /** Undefined if there is nothing to sign. */
    signContract: contractUrl
      ? async () => {
          if (await openContract(contractUrl)) loadContract();
        }
      : undefined,
  };
}
