import { useEffect, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import type { DateRange } from '@/ui-kit/dates/MCalendar/dateRange';

export function useDateRangeSelector() {
  const { goBack } = useAppNavigation();
  const { onProceed, ...shown } = useRouteParams('DateRangeSelector');
  const [range, setRange] = useState<DateRange>({ start: '', end: '' });
  const isBusy = useAppSelector((state) => state.services.isGeneratingAPaymentCertificate);
  const hasEnded = useAppSelector(
    ({ services }) => services.isGeneratedAPaymentCertificate || Boolean(services.errorOnGeneratingAPaymentCertificate),
  );
  // The page before this one says how it ended.
  useEffect(() => {
    if (hasEnded) goBack();
  }, [hasEnded, goBack]);

  /** A single day is a period, too. */
  const proceed = () => onProceed?.(range.start, range.end || range.start);
  return { ...shown, range, setRange, isBusy, proceed, goBack };
}
