import { CustomersService } from '@/foundation/api/CustomersService';
import type { Invoice, Order } from '@/foundation/models/records';
import type { Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { addDates } from '@/foundation/util/dates';
import { getErrorMessage } from '@/foundation/util/errors';
import { isInvoiceOpen } from '../rules/invoices';

/** Fetches an invoice in the form of an order, which is `preliminary` until the invoice is paid. An invoice that isn't
 * found or has an unclear status counts as paid only if the bank's page has reported a payment (`isReportedPaid`).
 *
 * The server can't return a single invoice, so this searches the invoices created around the same day. They aren't put
 * into the store, because they would replace the list that the member is looking at. */
export const fetchInvoiceAsOrder =
  ({ id, created }: Invoice, isReportedPaid: boolean): AppThunk<Promise<Outcome<Pick<Order, 'id' | 'preliminary'>>>> =>
  async (_, getState) => {
    const period = { start: addDates(created, -1), end: addDates(created, 1) };
    try {
      const invoices = await CustomersService.getCustomerInvoices(getState().auth.customerId ?? 0, period);
      const currentInvoice = invoices.find((invoice) => invoice.id === id);
      return { result: { id, preliminary: isInvoiceOpen(currentInvoice, isReportedPaid) } };
    } catch (error) {
      return { error: getErrorMessage(error) };
    }
  };
