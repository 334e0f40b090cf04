import { InvoiceStatusKey } from '@/foundation/config/enums';
import type { Invoice } from '@/foundation/models/records';

export enum InvoiceFilterId {
  ALL,
  PAST_DUE_DATE,
  UNPAID,
  PENDING,
  PAID,
}

const { UNKNOWN, PAID, UNPAID, PAST_DUE_DATE, PENDING } = InvoiceStatusKey;

const statusByState = new Map([
  ['STATE_NOT_SENT', UNPAID],
  ['STATE_SENT', UNPAID],
  ['STATE_SENT_PENDING_RESPONSE', UNPAID],
  ['STATE_DONE', PAID],
  ['STATE_REMINDER', PAST_DUE_DATE],
  ['STATE_REMINDER_SERVICE', PAST_DUE_DATE],
  ['STATE_DEBT_COLLECTION', PAST_DUE_DATE],
  ['STATE_PENDING_SEND', PENDING],
]);

const filterByStatus = {
  [UNKNOWN]: InvoiceFilterId.ALL,
  [PAST_DUE_DATE]: InvoiceFilterId.PAST_DUE_DATE,
  [UNPAID]: InvoiceFilterId.UNPAID,
  [PENDING]: InvoiceFilterId.PENDING,
  [PAID]: InvoiceFilterId.PAID,
};

export const getInvoiceStatus = (invoice?: Pick<Invoice, 'state'>) =>
  statusByState.get(invoice?.state ?? '') ?? UNKNOWN;

/** Returns whether an invoice still has to be paid. If its status is unclear or the server doesn't list it, it counts
 * as paid only if the bank's page has reported a payment (`isReportedPaid`). */
export const isInvoiceOpen = (invoice: Pick<Invoice, 'state'> | undefined, isReportedPaid: boolean) => {
  const status = getInvoiceStatus(invoice);
  return isReportedPaid ? status === UNPAID || status === PAST_DUE_DATE : status !== PAID;
};

/** Returns the invoices that match the filter. Leaves out invoices in a state that the app doesn't know. */
export const filterInvoices = <Listed extends Pick<Invoice, 'state'>>(invoices: Listed[], filter: InvoiceFilterId) =>
  invoices.filter((invoice) => {
    const status = getInvoiceStatus(invoice);
    return status !== UNKNOWN && (filter === InvoiceFilterId.ALL || filterByStatus[status] === filter);
  });
