import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getToday } from '@/foundation/util/dates';
import { useTranslation } from '@/foundation/util/translator';
import { MCalendar } from '@/ui-kit/dates/MCalendar/MCalendar';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { MField } from '@/ui-kit/text/MField/MField';
import { completeRange } from '../../rules/classFilters';
import { type DateRange, setDateRangeFilter } from '../../store/groupActivities/actions';
import { FilterEditor } from './FilterEditor';

const MOST_DAYS = 7;

export function DateFilter() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { lastDate, defaultDateRange } = useRouteParams('GroupClassFilter');
  const { getDateRangeWithMonthAndYear } = useDateTimeHelper();
  const stored = useAppSelector((state) => state.groupActivities.groupDateRangeFilter);
  const [range, setRange] = useState<DateRange>(stored ?? { start: '', end: '' });
  return (
    <FilterEditor
      screen="DATE_RANGE"
      onReset={() => setRange(defaultDateRange ?? range)}
      canConfirm={range.start !== ''}
      onConfirm={() => {
        dispatch(setDateRangeFilter(completeRange(range)));
        goBack();
      }}
    >
      <PageForm>
        <View style={styles.field}>
          <MField title={t('groupActivity:selectDate')} value={getDateRangeWithMonthAndYear(range.start, range.end)} />
        </View>
        <MCalendar
          dateRange={range}
          defaultRange={range}
          maximumDate={lastDate}
          maximumDatePeriod={MOST_DAYS}
          minimumDate={getToday()}
          setDateRange={setRange}
        />
      </PageForm>
    </FilterEditor>
  );
}

const styles = StyleSheet.create({ field: { paddingTop: 8 } });
