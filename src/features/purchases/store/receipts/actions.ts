import { createAction } from '@reduxjs/toolkit';
import type { ReceiptData } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

/** Loads a receipt, and passes the receipt's id to the reducer. */
export const GET_RECEIPT = operation<ReceiptData, number>('GET_RECEIPT');
export const clearReceiptData = createAction('CLEAR_RECEIPT_DATA');
