/*
 * Loads one receipt with the member's token, and fills in the requested id if the response leaves
 * it out.
 */
import type { ReceiptData } from '../models/records';
import { extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { path } from './urls';
import { withDefaults } from './withDefaults';

class ReceiptsApi extends MemberApiService {
  getReceipt = async (receiptId: number) =>
    withDefaults(await extractRecord(this.getWithAuth<ReceiptData>(path`/receipts/${receiptId}`)), { id: receiptId });
}

export const ReceiptsService = new ReceiptsApi();
