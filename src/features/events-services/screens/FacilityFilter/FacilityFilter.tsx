import { useMemo } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { FilterPage } from '../../components/FilterPage/FilterPage';
import { useServiceFacilityFilter } from '../../useServiceFilter';

/** The page on which the member selects where to book a service. A name that several facilities share is listed once,
 * because the filter stores only the name. */
export function FacilityFilter() {
  const { t } = useTranslation();
  const { compareStrings } = useCompareStrings();
  const { facilities, facility, selectFacility, selectDefaultFacility } = useServiceFacilityFilter();
  const names = useMemo(
    () => [...new Set(facilities?.map(({ name }) => name))].sort(compareStrings),
    [facilities, compareStrings],
  );
  return (
    <FilterPage label={t('services:chooseFacility')} onReset={selectDefaultFacility}>
      {names.map((name, index) => (
        <MFilterOption
          key={name}
          item={name}
          filterScreen={t('groupActivity:facilities')}
          selected={name === facility?.name}
          isLastItem={index === names.length - 1}
          onPressFilterResource={selectFacility}
        />
      ))}
    </FilterPage>
  );
}
