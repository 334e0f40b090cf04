/*
 * Lets the member pick a date range in a calendar and keeps it in local state until they confirm.
 * The draft starts from the stored range, the calendar and the reset both change it through
 * `setRange`, and the field above the calendar shows it as text. Confirming completes the range,
 * stores it and goes back, so leaving in any other way keeps the stored filter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getToday } from '@/foundation/util/dates';
import { useTranslation } from '@/foundation/util/translator';
import { MCalendar } from '@/ui-kit/dates/MCalendar/MCalendar';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { MField } from '@/ui-kit/text/MField/MField';
import { completeDateRange } from '../../rules/classFilters';
import { type DateRange, setDateRangeFilter } from '../../store/groupActivities/actions';
import { FilterEditor } from './FilterEditor';

const MAX_DAYS = 7;

/** Lets the member choose the dates of the schedule's filter. A reset selects the week that the schedule shows. */
export function DateFilter() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  // `lastDate` limits the calendar. If there is no `defaultDateRange`, a reset leaves the draft as
  // it is.
  const { lastDate, defaultDateRange } = useRouteParams('GroupClassFilter');
  const { getDateRangeWithMonthAndYear } = useDateTimeHelper();
  const storedRange = useAppSelector((state) => state.groupActivities.groupDateRangeFilter);
  // The stored range is read only for the first render. Later changes in the store don't overwrite
  // what the member is choosing.
  const [range, setRange] = useState<DateRange>(storedRange ?? { start: '', end: '' });
  return (
    <FilterEditor
      screen="DATE_RANGE"
      onReset={() => setRange(defaultDateRange ?? range)}
      canConfirm={range.start !== ''}
      onConfirm={() => {
        // The confirm button checks only the start, so the range goes through `completeDateRange`
        // before it is stored.
        dispatch(setDateRangeFilter(completeDateRange(range)));
        goBack();
      }}
    >
      <PageScrollView>
        <View style={styles.field}>
          <MField title={t('groupActivity:selectDate')} value={getDateRangeWithMonthAndYear(range.start, range.end)} />
        </View>
        <MCalendar
          dateRange={range}
          defaultRange={range} // makes the calendar cut the range to the bookable days
          maximumDate={lastDate}
          maximumDatePeriod={MAX_DAYS}
          minimumDate={getToday()}
          setDateRange={setRange}
        />
      </PageScrollView>
    </FilterEditor>
  );
}

const styles = StyleSheet.create({ field: { paddingTop: 8 } });
