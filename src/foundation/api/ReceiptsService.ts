import type { ReceiptData } from '../models/records';
import { path } from './address';
import { extractRecord } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class ReceiptsApi extends MemberApiService {
  getReceipt = (receiptId: number) => extractRecord(this.getWithAuth<ReceiptData>(path`/receipts/${receiptId}`));
}

export const ReceiptsService = new ReceiptsApi();
