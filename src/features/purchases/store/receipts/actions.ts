import { createAction } from '@reduxjs/toolkit';
import type { ReceiptData } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

/** Loads a receipt. The operation's parameter is the id of the receipt. */
export const GET_RECEIPT = operation<ReceiptData, number>('GET_RECEIPT');
export const clearReceiptData = createAction('CLEAR_RECEIPT_DATA');
