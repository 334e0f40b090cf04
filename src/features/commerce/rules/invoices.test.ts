import { filterInvoices, getInvoiceStatus, InvoiceFilterId } from './invoices';

const invoices = ['STATE_SENT', 'STATE_REMINDER', 'STATE_PENDING_SEND', 'STATE_DONE', 'STATE_NEW'].map((state) => ({
  state,
}));

it.each([
  { filter: InvoiceFilterId.ALL, listed: ['STATE_SENT', 'STATE_REMINDER', 'STATE_PENDING_SEND', 'STATE_DONE'] },
  { filter: InvoiceFilterId.PAST_DUE_DATE, listed: ['STATE_REMINDER'] },
  { filter: InvoiceFilterId.UNPAID, listed: ['STATE_SENT'] },
  { filter: InvoiceFilterId.PENDING, listed: ['STATE_PENDING_SEND'] },
  { filter: InvoiceFilterId.PAID, listed: ['STATE_DONE'] },
])('lists $listed under filter $filter', ({ filter, listed }) => {
  expect(filterInvoices(invoices, filter).map(({ state }) => state)).toEqual(listed);
});

it('does not know the status of an invoice that it does not have', () => {
  expect(getInvoiceStatus(undefined)).toBe('UNKNOWN');
});
