import { InvoiceStatusKey } from '@/foundation/config/enums';
import type { Invoice } from '@/foundation/models/records';

/** What the list of invoices may be narrowed to, in the order of the choices. */
export enum InvoiceFilterId {
  ALL,
  PAST_DUE_DATE,
  UNPAID,
  PENDING,
  PAID,
}

const { UNKNOWN, PAID, UNPAID, PAST_DUE_DATE, PENDING } = InvoiceStatusKey;

const statusOfState = new Map([
  ['STATE_NOT_SENT', UNPAID],
  ['STATE_SENT', UNPAID],
  ['STATE_SENT_PENDING_RESPONSE', UNPAID],
  ['STATE_DONE', PAID],
  ['STATE_REMINDER', PAST_DUE_DATE],
  ['STATE_REMINDER_SERVICE', PAST_DUE_DATE],
  ['STATE_DEBT_COLLECTION', PAST_DUE_DATE],
  ['STATE_PENDING_SEND', PENDING],
]);

const filterOfStatus = {
  [UNKNOWN]: InvoiceFilterId.ALL,
  [PAST_DUE_DATE]: InvoiceFilterId.PAST_DUE_DATE,
  [UNPAID]: InvoiceFilterId.UNPAID,
  [PENDING]: InvoiceFilterId.PENDING,
  [PAID]: InvoiceFilterId.PAID,
};

export const getInvoiceStatus = (invoice?: Pick<Invoice, 'state'>) =>
  statusOfState.get(invoice?.state ?? '') ?? UNKNOWN;

/** Whether it still has to be paid. Where its state leaves that open, or the club does not list it, the bank's page is
 * believed. */
export const isInvoiceOpen = (invoice: Pick<Invoice, 'state'> | undefined, isSaidToBePaid: boolean) => {
  const status = getInvoiceStatus(invoice);
  return isSaidToBePaid ? status === UNPAID || status === PAST_DUE_DATE : status !== PAID;
};

/** An invoice in a state that the app does not know is never listed. */
export const filterInvoices = <Listed extends Pick<Invoice, 'state'>>(invoices: Listed[], filter: InvoiceFilterId) =>
  invoices.filter((invoice) => {
    const status = getInvoiceStatus(invoice);
    return status !== UNKNOWN && (filter === InvoiceFilterId.ALL || filterOfStatus[status] === filter);
  });
