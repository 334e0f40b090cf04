import { useEffect, useState } from 'react';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import type { DateRange } from '@/ui-kit/dates/MCalendar/dateRange';

/** Lets the member select the period of a payment certificate. The previous page requests the certificate, in
 * `onProceed`. */
export function useDateRangeSelector() {
  const { goBack } = useAppNavigation();
  const { onProceed, ...displayParams } = useRouteParams('DateRangeSelector');
  const [range, setRange] = useState<DateRange>({ start: '', end: '' });
  const isCreatingCertificate = useAppSelector((state) => state.services.isGeneratingAPaymentCertificate);
  const hasFinished = useAppSelector(
    ({ services }) => services.isGeneratedAPaymentCertificate || Boolean(services.errorOnGeneratingAPaymentCertificate),
  );
  // Returns to the previous page, which shows whether the certificate was created, and then resets both flags.
  useEffect(() => {
    if (hasFinished) goBack();
  }, [hasFinished, goBack]);

  /** If the member has selected only one day, `range.end` is empty and the period is that day. */
  const submitPeriod = () => onProceed?.(range.start, range.end || range.start);
  return { ...displayParams, range, setRange, isCreatingCertificate, submitPeriod, goBack };
}
