/*
 * Shows the name and address of one facility as two labelled rows under a heading. It keeps no
 * state, and its labels come from the `subscription` namespace.
 */
import { useTranslation } from '@/foundation/util/translator';
import { Detail } from '@/ui-kit/receipts/DetailsSection/Detail';
import { DetailRow } from '@/ui-kit/receipts/DetailsSection/DetailRow';
import { DetailsSection } from '@/ui-kit/receipts/DetailsSection/DetailsSection';
import { getTestID } from '@/ui-kit/util/a11y';

/**
 * A value left out becomes an empty string, so both rows and their labels stay on the page even
 * before a facility is known.
 */
type Props = { selectedFacility?: string; address?: string };

/** The facility where the membership is bought. */
export function MYourFacility({ selectedFacility = '', address = '' }: Props) {
  const { t } = useTranslation('subscription');
  return (
    <DetailsSection heading={t('yourFacility')} headingTestID={getTestID('your_facility_title')}>
      <DetailRow>
        <Detail label={t('selectedFacility')} value={selectedFacility} valueTestID={getTestID('selected_facility')} />
      </DetailRow>
      <DetailRow>
        <Detail label={t('address')} value={address} valueTestID={getTestID('address')} />
      </DetailRow>
    </DetailsSection>
  );
}
