import type { ReceiptData } from '../models/records';
import { path } from './address';
import { extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';
import { fillGaps } from './fillGaps';

class ReceiptsApi extends MemberApiService {
  getReceipt = async (receiptId: number) =>
    fillGaps(await extractRecord(this.getWithAuth<ReceiptData>(path`/receipts/${receiptId}`)), { id: receiptId });
}

export const ReceiptsService = new ReceiptsApi();
