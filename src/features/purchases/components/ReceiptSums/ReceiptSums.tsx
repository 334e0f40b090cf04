/*
 * Formats the receipt's amount once and hands it to two sections, one with the VAT sums and one
 * with the payments.
 */
import type { ReceiptData } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { MPaidInfo } from '@/ui-kit/receipts/MPaidInfo/MPaidInfo';
import { MReceiptTotalInfo } from '@/ui-kit/receipts/MReceiptTotalInfo/MReceiptTotalInfo';

/** Shows the total of a receipt, the VAT, and how the total was paid. */
export function ReceiptSums({ receipt: { amount, vatSums, payments } }: { receipt: ReceiptData }) {
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  // Both sections spread this object, so their totals can't differ. The total comes from `amount`
  // and isn't added up from `payments`.
  const total = { total: getFormattedPrice(amount), totalInAlternativePrice: getAlternativeFormattedPrice(amount) };
  return (
    <>
      <MReceiptTotalInfo {...total} vatSums={vatSums} defaultCurrencyCode={amount?.currency} />
      <MPaidInfo {...total} payments={payments} />
    </>
  );
}
