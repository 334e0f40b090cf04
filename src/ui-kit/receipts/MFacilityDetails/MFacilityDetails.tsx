/*
 * Combines two sources in one section: the name comes from the `facility` prop, and the address is
 * looked up in the store by the facility's id.
 */
import type { Named } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { Detail } from '../DetailsSection/Detail';
import { DetailRow } from '../DetailsSection/DetailRow';
import { DetailsSection } from '../DetailsSection/DetailsSection';

/** Shows the name and address of an order's facility. The order doesn't contain the address, so it comes from the list
 * of facilities. */
export function MFacilityDetails({ facility }: { facility?: Partial<Named> }) {
  const { t } = useTranslation('orders');
  // The optional chaining covers a list that isn't there yet and an id that isn't in it, and both
  // give `undefined`. The selector returns the stored address itself, and the defaults are applied
  // outside it, so it doesn't build a new object on each run.
  const address = useAppSelector(
    (state) => state.businessUnits.businessUnits?.find(({ id }) => id === facility?.id)?.address,
  );
  // The defaults let the parts be joined without printing "undefined". With "Main St 1", "0150"
  // and "Oslo", the value is "Main St 1, 0150 Oslo".
  const { street = '', postalCode = '', city = '' } = address ?? {};
  return (
    <DetailsSection heading={t('facility')} headingTestID={getTestID('facility_details_header')}>
      <DetailRow>
        <Detail
          label={t('selectedFacility')}
          value={facility?.name ?? ''}
          valueTestID={getTestID('facility_details_facility_name')}
        />
      </DetailRow>
      <DetailRow>
        <Detail
          label={t('address')}
          value={`${street}, ${postalCode} ${city}`}
          valueTestID={getTestID('facility_details_facility_address')}
        />
      </DetailRow>
    </DetailsSection>
  );
}
