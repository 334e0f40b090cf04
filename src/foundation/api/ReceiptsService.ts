import type { ReceiptData } from '../models/records';
import { path } from './address';
import { extractDataFromResponse } from './BaseApiService';
import { MemberApiService } from './ClubApiService';

class ReceiptsApi extends MemberApiService {
  getReceipt = (receiptId: number) =>
    extractDataFromResponse(this.getWithAuth<ReceiptData>(path`/receipts/${receiptId}`));
}

export const ReceiptsService = new ReceiptsApi();
