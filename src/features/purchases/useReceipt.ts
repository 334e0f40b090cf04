import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getReceipt } from './store/receipts/operations';

/** Loads a receipt. `receipt` is null until this receipt has loaded, even if the store still has another receipt. */
export function useReceipt(receiptId?: number | null) {
  const dispatch = useAppDispatch();
  const storedReceipt = useAppSelector((state) => state.receipts.receipt);
  // The store's loading flag only counts if it is about this receipt.
  const hasRequestEnded = useAppSelector(
    ({ receipts }) => receipts.requestedReceiptId === receiptId && !receipts.isReceiptLoading,
  );

  const loadReceipt = useCallback(() => {
    if (receiptId) void dispatch(getReceipt(receiptId));
  }, [dispatch, receiptId]);
  useEffect(loadReceipt, [loadReceipt]);

  const receipt = receiptId && storedReceipt?.id === receiptId ? storedReceipt : null;
  return {
    receipt,
    /** True until this receipt has loaded or has failed to load. */
    isReceiptLoading: Boolean(receiptId) && !receipt && !hasRequestEnded,
    reload: loadReceipt,
  };
}
