import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { getCustomerInvoices } from '@/features/accounts/store/customer/operations';
import { InvoiceStatusKey } from '@/foundation/config/enums';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getEndOfDayByDate, getStartOfDayByDate } from '@/foundation/util/dates';
import { dayjs } from '@/foundation/util/dayjs';
import { filterInvoices, getInvoiceStatus, InvoiceFilterId } from '../rules/invoices';

type DrawStatus = (status: InvoiceStatusKey) => ReactNode;

/** The member's invoices as the rows of a table, those of the last year at first. */
export function useInvoiceData(drawStatus?: DrawStatus) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const invoices = useAppSelector((state) => state.customer.invoices) ?? [];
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
          drawStatus?.(getInvoiceStatus(invoice)),
        ],
      })),
    isPayableInvoice: (invoiceId: number) =>
      ![InvoiceStatusKey.PAID, InvoiceStatusKey.PENDING].includes(getInvoiceStatus(getInvoiceById(invoiceId))),
    changeFilterStatus: (filterId = InvoiceFilterId.ALL) => setFilter(filterId),
    /** Whole days: from the first moment of the one to the last of the other. */
    changeFilterTimeRange: (start: string, end: string) => {
      const period = { start: getStartOfDayByDate(start), end: getEndOfDayByDate(end) };
      if (customerId) void dispatch(getCustomerInvoices(customerId, period));
    },
  };
}
