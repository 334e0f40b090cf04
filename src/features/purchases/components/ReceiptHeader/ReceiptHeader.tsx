/*
 * Heads a receipt with its date, numbers and payment method.
 */
import type { ReceiptData } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { MReceiptDetails } from '@/ui-kit/receipts/MReceiptDetails/MReceiptDetails';

export function ReceiptHeader({ receipt: { created, orders, paymentMethod, number } }: { receipt: ReceiptData }) {
  const { getLocaleDate } = useDateTimeHelper();
  // Only the first order's number is shown, even if the receipt covers several. A number 0 stays
  // "0", while an empty payment method becomes a dash.
  return (
    <MReceiptDetails
      date={getLocaleDate(created)}
      orderNumber={String(orders?.[0]?.number ?? '-')}
      paymentMethod={paymentMethod || '-'}
      receiptNumber={String(number ?? '-')}
    />
  );
}
