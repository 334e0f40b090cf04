/*
 * Two receipt sections for the page where an invoice is paid: one with the invoice's dates and
 * number, the other with what is being bought. Both only format the invoice they are given and
 * load nothing. They need an invoice, so the caller has to leave them out while it has none.
 */
import type { Invoice } from '@/foundation/models/records';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { Detail } from '@/ui-kit/receipts/DetailsSection/Detail';
import { DetailRow } from '@/ui-kit/receipts/DetailsSection/DetailRow';
import { DetailsSection } from '@/ui-kit/receipts/DetailsSection/DetailsSection';

export function InvoiceDetails({ invoice: { created, dueDate, number } }: { invoice: Invoice }) {
  const { t } = useTranslation('transactions');
  const { getLocaleDate } = useDateTimeHelper();
  return (
    <DetailsSection heading={t('invoiceDetails')}>
      <DetailRow>
        <Detail label={t('invoiceDate')} value={getLocaleDate(created)} />
        <Detail label={t('dueDate')} value={getLocaleDate(dueDate)} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('invoiceNo')} value={number} />
      </DetailRow>
    </DetailsSection>
  );
}

/** Shows the invoice like an item in a cart, with today's date and the quantity 1. */
export function InvoiceInCart({ invoice: { number, totalAmount } }: { invoice: Invoice }) {
  const { t } = useTranslation('transactions');
  const { getLocaleDate } = useDateTimeHelper();
  const { getFormattedPrice } = useCurrencyFormatter();
  // The quantity is the literal 1 joined to the translated unit without a space, so a unit of "pc"
  // would show as "1pc". The price is the invoice's total, which fits a single piece.
  return (
    <DetailsSection heading={t('yourCart')}>
      <DetailRow>
        <Detail label={t('invoiceNo')} value={number} />
        <Detail label={t('dateTitle')} value={getLocaleDate(new Date())} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('qty')} value={`1${t('pc')}`} />
        <Detail label={t('price')} value={getFormattedPrice(totalAmount)} />
      </DetailRow>
    </DetailsSection>
  );
}
