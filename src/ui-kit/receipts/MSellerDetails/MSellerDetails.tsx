import { useTranslation } from '@/foundation/util/translator';
import { Detail } from '../DetailsSection/Detail';
import { DetailRow } from '../DetailsSection/DetailRow';
import { DetailsSection } from '../DetailsSection/DetailsSection';

/** `seller` is formatted by `getSeller`: the name, the address and the country, each on a line of its own. */
type Props = { seller: string; vatNumber: string; email: string; phoneNumber: string };

export function MSellerDetails({ seller, vatNumber, email, phoneNumber }: Props) {
  const { t } = useTranslation();
  const nameAndAddress = seller.split('\n').slice(0, 2).join('\n'); // the country isn't shown
  return (
    <DetailsSection heading={t('subscription:sellerDetails')}>
      <DetailRow>
        <Detail label={t('subscription:seller')} value={nameAndAddress} numberOfLines={2} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('subscription:vatNumber')} value={vatNumber} />
        <Detail label={t('subscription:email')} value={email} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('subscription:phoneNumber')} value={phoneNumber} />
      </DetailRow>
    </DetailsSection>
  );
}
