/*
 * Fetches one receipt, and lets a newer request supersede an older one.
 */
import { ReceiptsService } from '@/foundation/api/ReceiptsService';
import { GET_RECEIPT } from './actions';

export const getReceipt = (receiptId: number) =>
  GET_RECEIPT.runLatest(() => ReceiptsService.getReceipt(receiptId), receiptId);
