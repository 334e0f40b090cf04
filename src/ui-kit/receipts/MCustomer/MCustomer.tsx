/*
 * Lays out five contact values in a `DetailsSection`, the first four in pairs and the address in a
 * row of its own.
 */
import { useTranslation } from '@/foundation/util/translator';
import { Detail } from '../DetailsSection/Detail';
import { DetailRow } from '../DetailsSection/DetailRow';
import { DetailsSection } from '../DetailsSection/DetailsSection';

type Props = { name: string; customerNumber: string; email: string; mobileNumber: string; address: string };

/** The member's name and contact details on a receipt. */
export function MCustomer({ name, customerNumber, email, mobileNumber, address }: Props) {
  const { t } = useTranslation();
  // `Detail` has `flex: 1`, so a pair shares the row equally and the lone address gets the full
  // width. The address is limited to two lines, whereas the other values wrap as far as they need
  // to.
  return (
    <DetailsSection heading={t('subscription:customer')}>
      <DetailRow>
        <Detail label={t('subscription:name')} value={name} />
        <Detail label={t('subscription:customerNumber')} value={customerNumber} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('subscription:email')} value={email} />
        <Detail label={t('subscription:mobileNumber')} value={mobileNumber} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('subscription:address')} value={address} numberOfLines={2} />
      </DetailRow>
    </DetailsSection>
  );
}
