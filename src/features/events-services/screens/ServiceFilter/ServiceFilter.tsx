/*
 * Lists the services by name so that the member can tick several of them. The selection lives in
 * `useServiceFilter`, so a press only passes the name to `toggle`, and a reset selects all
 * services instead of clearing the list.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MFilterOption } from '@/ui-kit/choices/MFilterOption/MFilterOption';
import { getTestID } from '@/ui-kit/util/a11y';
import { FilterPage } from '../../components/FilterPage/FilterPage';
import { useServiceFilter } from '../../useServiceFilter';

export function ServiceFilter() {
  const { t } = useTranslation();
  const { options, selectedNames, toggle, selectAll } = useServiceFilter();
  return (
    <FilterPage label={t('services:selectService')} onReset={selectAll} testID={getTestID('service_filter_list_view')}>
      {options.map((option, index) => (
        <MFilterOption
          key={option}
          item={option}
          filterScreen={t('services:service')}
          selected={selectedNames.includes(option)}
          isLastItem={index === options.length - 1}
          onPressFilterResource={toggle}
        />
      ))}
    </FilterPage>
  );
}
