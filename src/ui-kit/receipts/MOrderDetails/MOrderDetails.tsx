/*
 * Lists the date, the number and, if known, the facility of an order, each in a full-width row of
 * a `DetailsSection`.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { Detail } from '../DetailsSection/Detail';
import { DetailRow } from '../DetailsSection/DetailRow';
import { DetailsSection } from '../DetailsSection/DetailsSection';

type Props = { date: string; orderNumber: string; facilityName?: string };

export function MOrderDetails({ date, orderNumber, facilityName }: Props) {
  const { t } = useTranslation('subscription');
  // The facility's row is left out if the name is missing or empty. Passing an undefined name on
  // to `Detail` would show a "-" instead.
  return (
    <DetailsSection heading={t('orderDetails')} headingTestID={getTestID('order_details_header')}>
      <DetailRow>
        <Detail label={t('date')} value={date} valueTestID={getTestID('order_details_date')} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('orderNumber')} value={orderNumber} valueTestID={getTestID('order_details_orderNumber')} />
      </DetailRow>
      {facilityName ? (
        <DetailRow>
          <Detail label={t('facility')} value={facilityName} valueTestID={getTestID('order_details_facilityName')} />
        </DetailRow>
      ) : null}
    </DetailsSection>
  );
}
