import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { getCustomerInvoices } from '@/features/accounts/store/customer/operations';
import { InvoiceStatusKey } from '@/foundation/config/enums';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getEndOfDayByDate, getStartOfDayByDate } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';
import { filterInvoices, getInvoiceStatus, InvoiceFilterId } from '../rules/invoices';

/** Renders the last cell of an invoice's row. */
type RenderStatus = (status: InvoiceStatusKey) => ReactNode;

/** Loads the member's invoices of the past year, and returns the unpaid ones as the rows of a table. The member can
 * then choose another status or another period. */
export function useInvoiceData(renderStatus?: RenderStatus) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const invoices = useAppSelector((state) => state.customer.invoices) ?? [];
  // Null before the first request, which counts as loading.
  const isInvoiceLoading = useAppSelector((state) => state.customer.isInvoicesLoading !== false);
  const { getLocaleDate } = useDateTimeHelper();
  const { getFormattedPrice } = useCurrencyFormatter();
  const [filter, setFilter] = useState(InvoiceFilterId.UNPAID);
  const defaultTimeRange = { start: dayjs().subtract(1, 'year').toISOString(), end: dayjs().toISOString() };

  const loadLastYear = useEffectEvent((memberId: number) => dispatch(getCustomerInvoices(memberId, defaultTimeRange)));
  useEffect(() => {
    if (customerId) void loadLastYear(customerId);
  }, [customerId]);

  const getInvoiceById = (invoiceId: number) => invoices.find(({ id }) => id === invoiceId);
  return {
    isInvoiceLoading,
    defaultTimeRange,
    getInvoiceById,
    populateInvoiceTableRowData: () =>
      filterInvoices(invoices, filter).map((invoice) => ({
        id: invoice.id,
        data: [
          getLocaleDate(invoice.created),
          getFormattedPrice(invoice.totalAmount),
          renderStatus?.(getInvoiceStatus(invoice)),
        ],
      })),
    isPayableInvoice: (invoiceId: number) =>
      ![InvoiceStatusKey.PAID, InvoiceStatusKey.PENDING].includes(getInvoiceStatus(getInvoiceById(invoiceId))),
    changeFilterStatus: (filterId = InvoiceFilterId.ALL) => setFilter(filterId),
    /** Loads the invoices of a period, including its first and its last day. */
    changeFilterTimeRange: (start: string, end: string) => {
      const period = { start: getStartOfDayByDate(start), end: getEndOfDayByDate(end) };
      if (customerId) void dispatch(getCustomerInvoices(customerId, period));
    },
  };
}
