/*
 * Shows the calendar under several limits. The calendar is controlled, so a wrapper owns the
 * chosen range, passes it down with its setter and prints it below.
 */
import { type ComponentProps, useState } from 'react';
import { addDates, getToday } from '@/foundation/util/dates';
import type { DateRange } from '@/ui-kit/dates/MCalendar/dateRange';
import { MCalendar } from '@/ui-kit/dates/MCalendar/MCalendar';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Samples } from '../types';

/**
 * The two omitted props belong to the wrapper, so a sample cannot pass them.
 */
type Props = Omit<ComponentProps<typeof MCalendar>, 'dateRange' | 'setDateRange'>;

function Calendar(props: Props) {
  const [dateRange, setDateRange] = useState<DateRange>({ start: '', end: '' });
  return (
    <>
      <MCalendar {...props} dateRange={dateRange} setDateRange={setDateRange} />
      <MText color="#FFFFFF" title={`${dateRange.start} – ${dateRange.end}`} testID="chosen" />
    </>
  );
}

/**
 * Taken once at module load; it does not move on at midnight.
 */
const today = getToday();

export const samples: Samples = {
  MCalendar: [
    { title: 'nothing chosen', Draw: () => <Calendar /> },
    {
      title: 'a class schedule: a week at most, from today on, 20 days ahead',
      // Adding 19 gives 20 selectable days, as today itself counts.
      Draw: () => <Calendar minimumDate={today} maximumDate={addDates(today, 19)} maximumDatePeriod={7} />,
    },
    {
      title: 'purchases: the last year, built anew at each drawing',
      // Each run of Draw creates a new defaultRange object, equal in content but not in identity.
      Draw: () => <Calendar maximumDate={today} defaultRange={{ start: addDates(today, -365), end: today }} />,
    },
    {
      title: 'a fixed period',
      Draw: () => <Calendar defaultRange={{ start: '2027-03-09', end: '2027-03-25' }} />,
    },
  ],
};
