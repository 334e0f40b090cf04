import { useMemo } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { FilterPage } from '../../components/FilterPage/FilterPage';
import { useFacilityFilter } from '../../useServiceFilter';

export function FacilityFilter() {
  const { t } = useTranslation();
  const { compareStrings } = useCompareStrings();
  const { facilities, facility, selectFacility, selectOwnFacility } = useFacilityFilter();
  const names = useMemo(
    () => [...new Set(facilities?.map(({ name }) => name))].sort(compareStrings),
    [facilities, compareStrings],
  );
  return (
    <FilterPage label={t('services:chooseFacility')} onReset={selectOwnFacility}>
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
