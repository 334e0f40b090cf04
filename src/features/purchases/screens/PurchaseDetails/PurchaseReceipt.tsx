/*
 * Lays out one receipt from top to bottom: number and date, seller, customer, products and sums.
 * It loads nothing and has no scroll view of its own, so the caller provides both the receipt and
 * the scrolling.
 */
import type { ReceiptData } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { Detail } from '@/ui-kit/receipts/DetailsSection/Detail';
import { DetailRow } from '@/ui-kit/receipts/DetailsSection/DetailRow';
import { DetailsSection } from '@/ui-kit/receipts/DetailsSection/DetailsSection';
import { ReceiptCustomer } from '../../components/ReceiptParties/ReceiptCustomer';
import { ReceiptSeller } from '../../components/ReceiptParties/ReceiptSeller';
import { ReceiptProducts } from '../../components/ReceiptProducts/ReceiptProducts';
import { ReceiptSums } from '../../components/ReceiptSums/ReceiptSums';

/** A complete receipt. Unlike `ReceiptContent`, which follows a payment, it also shows the seller. */
export function PurchaseReceipt({ receipt }: { receipt: ReceiptData }) {
  const { t } = useTranslation('transactions');
  const { getLocaleDate } = useDateTimeHelper();
  // `ReceiptCustomer` gets no props, so the customer's details don't come from `receipt` as the
  // other sections' data does. Passing another receipt here changes everything but that section.
  return (
    <>
      <DetailsSection heading={t('receiptDetails')}>
        <DetailRow>
          <Detail label={t('receiptNumber')} value={receipt.number} />
          <Detail label={t('receiptDate')} value={getLocaleDate(receipt.created)} />
        </DetailRow>
      </DetailsSection>
      <ReceiptSeller receipt={receipt} />
      <ReceiptCustomer />
      <ReceiptProducts items={receipt.items} />
      <ReceiptSums receipt={receipt} />
    </>
  );
}
