import type { ComponentProps } from 'react';
import { getToday } from '@/foundation/util/dates';
import { MCalendar } from '@/ui-kit/dates/MCalendar/MCalendar';
import { getYearUntilToday } from '../../rules/getYearUntilToday';

type Props = Pick<ComponentProps<typeof MCalendar>, 'dateRange' | 'setDateRange' | 'minimumDate' | 'maximumDate'>;

/** Opens with the last year chosen, and ends today unless told otherwise. */
export function PeriodCalendar({ maximumDate, ...props }: Props) {
  return <MCalendar {...props} maximumDate={maximumDate ?? getToday()} defaultRange={getYearUntilToday()} />;
}
