import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getReceipt } from './store/receipts/operations';

/** Loads a receipt. `receipt` is null until this receipt has loaded, even if the store still has another receipt. */
export function useReceipt(receiptId?: number | null) {
  const dispatch = useAppDispatch();
  const storedReceipt = useAppSelector((state) => state.receipts.receipt);
  const isLatestRequest = useAppSelector((state) => state.receipts.requestedReceiptId === receiptId);
  const isLatestRequestLoading = useAppSelector((state) => state.receipts.isReceiptLoading);

  const loadReceipt = useCallback(() => {
    if (receiptId) void dispatch(getReceipt(receiptId));
  }, [dispatch, receiptId]);
  useEffect(loadReceipt, [loadReceipt]);

  const receipt = receiptId && storedReceipt?.id === receiptId ? storedReceipt : null;
  return {
    receipt,
    /** True until the receipt has loaded or loading has failed. Stays false while a loaded receipt is reloaded, because
     * receipts never change. */
    isReceiptLoading: Boolean(receiptId) && !receipt && (!isLatestRequest || isLatestRequestLoading !== false),
    reload: loadReceipt,
  };
}
