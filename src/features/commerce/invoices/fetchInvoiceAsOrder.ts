import { CustomersService } from '@/foundation/api/CustomersService';
import type { Invoice, Order } from '@/foundation/models/records';
import type { Outcome } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { addDates } from '@/foundation/util/dates';
import { getErrorMessage } from '@/foundation/util/errors';
import { isInvoiceOpen } from '../rules/invoices';

/** Tells, as of an order, whether an invoice still has to be paid. The club only lists those of a period; that list is not
 * the one which the member chose to see. */
export const readInvoice =
  ({ id, created }: Invoice, isSaidToBePaid: boolean): AppThunk<Promise<Outcome<Pick<Order, 'id' | 'preliminary'>>>> =>
  async (_, getState) => {
    const period = { start: addDates(created, -1), end: addDates(created, 1) };
    try {
      const invoices = await CustomersService.getCustomerInvoices(getState().auth.customerId ?? 0, period);
      const listed = invoices.find((invoice) => invoice.id === id);
      return { result: { id, preliminary: isInvoiceOpen(listed, isSaidToBePaid) } };
    } catch (error) {
      return { error: getErrorMessage(error) };
    }
  };
