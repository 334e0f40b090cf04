import { createReducer } from '@reduxjs/toolkit';
import type { ReceiptData } from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions } from '@/foundation/util/errors';
import { clearReceiptData, GET_RECEIPT } from './actions';

export const receiptsInitialState = {
  isReceiptLoading: null as boolean | null,
  /** The id of the receipt that was requested most recently. Screens compare it with the id of their own receipt,
   * because the other fields may belong to another receipt. */
  requestedReceiptId: null as number | null,
  receipt: null as ReceiptData | null,
  receiptError: null as string | null,
  receiptErrorOptions: {} as ErrorOptions,
};

export const receiptsReducer = createReducer(receiptsInitialState, (builder) => {
  builder
    .addCase(GET_RECEIPT.started, (state, { payload }) => {
      state.requestedReceiptId = payload;
    })
    .addCase(clearReceiptData, () => ({ ...receiptsInitialState, isReceiptLoading: false }));
  addOperation(builder, GET_RECEIPT, {
    loading: 'isReceiptLoading',
    result: 'receipt',
    error: 'receiptError',
    errorOptions: 'receiptErrorOptions',
  });
});
