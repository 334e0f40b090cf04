/*
 * Lists the times of day as options that can be switched on and off. The selection belongs to
 * `useTimeFilter`, which the service selection page also reads, so a press needs no confirmation
 * or result to hand back.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { FilterPage } from '../../components/FilterPage/FilterPage';
import { MTimeFilterOption } from '../../components/MTimeFilterOption/MTimeFilterOption';
import { useTimeFilter } from '../../useServiceFilter';

/** The page on which the member selects the times of day at which they want to book a service. */
export function TimeFilter() {
  // Resetting selects all times rather than none, as the reset on the service selection page does.
  const { t } = useTranslation();
  const { options, selectedNames, toggle, selectAll } = useTimeFilter();
  return (
    <FilterPage label={t('services:selectTime')} onReset={selectAll} testID={getTestID('time_filter_list_view')}>
      {options.map((option, index) => {
        // The session name identifies an option: it is the React key, the value looked up in
        // `selectedNames` and the argument of `toggle`. It must therefore be unique among the
        // options.
        const { session: name } = option;
        return (
          <MTimeFilterOption
            key={name}
            item={option}
            selected={selectedNames.includes(name)}
            isLastItem={index === options.length - 1}
            onPressFilterResource={() => toggle(name)}
          />
        );
      })}
    </FilterPage>
  );
}
