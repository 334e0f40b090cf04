import type { ComponentProps } from 'react';
import { getToday } from '@/foundation/util/dates';
import { MCalendar } from '@/ui-kit/dates/MCalendar/MCalendar';
import { getYearUntilToday } from '../../rules/getYearUntilToday';

type Props = Pick<ComponentProps<typeof MCalendar>, 'dateRange' | 'setDateRange' | 'minimumDate' | 'maximumDate'>;

/** A calendar for selecting a period. At first the past year is selected. Without a `maximumDate`, days after today
 * can't be selected. */
export function PeriodCalendar({ maximumDate, ...props }: Props) {
  return <MCalendar {...props} maximumDate={maximumDate ?? getToday()} defaultRange={getYearUntilToday()} />;
}
