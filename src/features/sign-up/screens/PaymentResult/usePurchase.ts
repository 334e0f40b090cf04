import { useCallback, useEffect } from 'react';
import { clearSignatureCaseInfoForReceipt } from '@/features/commerce/store/orders/actions';
import { getSignatureCasesUrlForReceipt } from '@/features/commerce/store/orders/operations';
import { useOrderOfReceipt } from '@/features/purchases/useOrderOfReceipt';
import { useReceipt } from '@/features/purchases/useReceipt';
import { Feature, feature } from '@/foundation/config/features';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { openContract } from '@/ui-kit/util/openContract';

/** The receipt and the order of one purchase, and the contract that goes with them. */
export function usePurchase(receiptId: number | null, orderId: number | null) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const contractAddress = useAppSelector((state) => state.orders.signatureCaseUrlForReceipt);
  const { receipt, isReceiptLoading, reload: reloadReceipt } = useReceipt(receiptId);
  const { order, isOrderLoading, reloadOrder, stopWaiting } = useOrderOfReceipt(orderId);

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
    isLoading: !receipt && (isReceiptLoading || isOrderLoading),
    stopWaiting,
    reload: () => {
      reloadReceipt();
      reloadOrder();
      loadContract();
    },
    sign: contractAddress
      ? async () => {
          if (await openContract(contractAddress)) loadContract();
        }
      : undefined,
  };
}
