import { useEffect, useEffectEvent, useMemo } from 'react';
import { getCustomerReceipts } from '@/features/accounts/store/customer/operations';
import type { Day } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getDateWithAPIFormat } from '@/foundation/util/dates';
import { getYearUntilToday } from './rules/getYearUntilToday';

/** Loads the member's receipts of a period, and provides them as the rows of a table. Begins with the receipts of the
 * past year. */
export function useReceiptsData() {
  const dispatch = useAppDispatch();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const receipts = useAppSelector((state) => state.customer.receipts);
  // Null before the first request, which counts as loading.
  const isReceiptsLoading = useAppSelector((state) => state.customer.isReceiptsLoading !== false);
  const hasFailed = useAppSelector((state) => state.customer.receiptsError !== null);
  const defaultTimeRange = getYearUntilToday();

  /** Loads the receipts of a period. If `end` is empty, the period is a single day. */
  const changeFilterTimeRange = (start: Day, end: Day) => {
    if (!customerId) return;
    const period = { start: getDateWithAPIFormat(start), end: getDateWithAPIFormat(end || start) };
    void dispatch(getCustomerReceipts(customerId, period));
  };
  const loadLastYear = useEffectEvent(() => changeFilterTimeRange(defaultTimeRange.start, defaultTimeRange.end));
  useEffect(() => {
    if (customerId) loadLastYear();
  }, [customerId]);

  const rows = useMemo(
    () =>
      (receipts ?? []).map(({ id, number, amount, created }) => ({
        id,
        data: [number, getFormattedPrice(amount), getLocaleDate(created)],
      })),
    [receipts, getFormattedPrice, getLocaleDate],
  );

  return {
    defaultTimeRange,
    populateReceiptsTableRowData: () => rows,
    isReceiptsLoading,
    hasFailed,
    changeFilterTimeRange,
  };
}
