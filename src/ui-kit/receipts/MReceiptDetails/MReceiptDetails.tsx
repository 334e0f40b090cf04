/*
 * Arranges four values of a receipt in a grid of two rows with two columns: date and order number,
 * then payment method and receipt number.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { Detail } from '../DetailsSection/Detail';
import { DetailRow } from '../DetailsSection/DetailRow';
import { DetailsSection } from '../DetailsSection/DetailsSection';

type Props = { date: string; orderNumber: string; paymentMethod: string; receiptNumber: string };

export function MReceiptDetails({ date, orderNumber, paymentMethod, receiptNumber }: Props) {
  const { t } = useTranslation();
  // The columns line up between the rows because each `Detail` has `flex: 1` and takes half of the
  // width left by the gap. No line limit is passed, so a long value wraps within its half and
  // makes its row higher.
  return (
    <DetailsSection heading={t('subscription:receiptDetails')} headingTestID={getTestID('receipt_details_header')}>
      <DetailRow>
        <Detail label={t('subscription:date')} value={date} valueTestID={getTestID('receipt_details_date')} />
        <Detail
          label={t('subscription:orderNumber')}
          value={orderNumber}
          valueTestID={getTestID('receipt_details_orderNumber')}
        />
      </DetailRow>
      <DetailRow>
        <Detail
          label={t('subscription:paymentMethod')}
          value={paymentMethod}
          valueTestID={getTestID('receipt_details_paymentMethod')}
        />
        <Detail
          label={t('subscription:receiptNumber')}
          value={receiptNumber}
          valueTestID={getTestID('receipt_details_receiptNumber')}
        />
      </DetailRow>
    </DetailsSection>
  );
}
