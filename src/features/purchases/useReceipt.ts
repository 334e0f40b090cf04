import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getReceipt } from './store/receipts/operations';

/** Loads the receipt that a screen was opened for, and gives no other, whatever was looked at before. */
export function useReceipt(receiptId?: number | null) {
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => state.receipts.receipt);
  const isAskedFor = useAppSelector((state) => state.receipts.requestedReceiptId === receiptId);
  const isReceiptLoading = useAppSelector((state) => state.receipts.isReceiptLoading);

  const load = useCallback(() => {
    if (receiptId) void dispatch(getReceipt(receiptId));
  }, [dispatch, receiptId]);
  useEffect(load, [load]);

  const receipt = receiptId && held?.id === receiptId ? held : null;
  return {
    receipt,
    /** A receipt never changes: one that is known is not waited for again. */
    isReceiptLoading: Boolean(receiptId) && !receipt && (!isAskedFor || isReceiptLoading !== false),
    reload: load,
  };
}
