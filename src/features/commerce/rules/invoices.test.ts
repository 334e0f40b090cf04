import { filterInvoices, InvoiceFilterId, isInvoiceOpen } from './invoices';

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

it.each([
  { state: 'STATE_DONE', isOpen: false, isOpenAfterPayment: false },
  { state: 'STATE_SENT', isOpen: true, isOpenAfterPayment: true },
  { state: 'STATE_REMINDER', isOpen: true, isOpenAfterPayment: true },
  { state: 'STATE_PENDING_SEND', isOpen: true, isOpenAfterPayment: false },
  { state: 'STATE_NEW', isOpen: true, isOpenAfterPayment: false },
  { state: undefined, isOpen: true, isOpenAfterPayment: false },
])('takes an invoice in $state for open: $isOpen, after its payment: $isOpenAfterPayment', (row) => {
  const invoice = row.state ? { state: row.state } : undefined;
  expect(isInvoiceOpen(invoice, false)).toBe(row.isOpen);
  expect(isInvoiceOpen(invoice, true)).toBe(row.isOpenAfterPayment);
});
