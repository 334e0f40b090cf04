/*
 * Tests how an invoice's state is translated into a status, and how that status decides both which
 * filter lists the invoice and whether it still has to be paid. States without a known status
 * matter most here: the filters hide them, yet they count as open until a payment is reported.
 */
import { filterInvoices, InvoiceFilterId, isInvoiceOpen } from './invoices';

/**
 * `STATE_NEW` has no entry in the status map, so even the filter ALL must leave it out.
 */
const invoices = ['STATE_SENT', 'STATE_REMINDER', 'STATE_PENDING_SEND', 'STATE_DONE', 'STATE_NEW'].map((state) => ({
  state,
}));

it.each([
  {
    status: 'any',
    filter: InvoiceFilterId.ALL,
    expectedStates: ['STATE_SENT', 'STATE_REMINDER', 'STATE_PENDING_SEND', 'STATE_DONE'],
  },
  { status: 'past due', filter: InvoiceFilterId.PAST_DUE_DATE, expectedStates: ['STATE_REMINDER'] },
  { status: 'unpaid', filter: InvoiceFilterId.UNPAID, expectedStates: ['STATE_SENT'] },
  { status: 'pending', filter: InvoiceFilterId.PENDING, expectedStates: ['STATE_PENDING_SEND'] },
  { status: 'paid', filter: InvoiceFilterId.PAID, expectedStates: ['STATE_DONE'] },
])('lists the invoices in the states $expectedStates for the status "$status"', ({ filter, expectedStates }) => {
  expect(filterInvoices(invoices, filter).map(({ state }) => state)).toEqual(expectedStates);
});

it.each([
  { status: 'paid', state: 'STATE_DONE', isOpen: false, isOpenAfterPayment: false },
  { status: 'unpaid', state: 'STATE_SENT', isOpen: true, isOpenAfterPayment: true },
  { status: 'unpaid', state: 'STATE_REMINDER', isOpen: true, isOpenAfterPayment: true },
  {
    status: 'unpaid until a payment is reported',
    state: 'STATE_PENDING_SEND',
    isOpen: true,
    isOpenAfterPayment: false,
  },
  { status: 'unpaid until a payment is reported', state: 'STATE_NEW', isOpen: true, isOpenAfterPayment: false },
  { status: 'unpaid until a payment is reported', state: undefined, isOpen: true, isOpenAfterPayment: false },
])('counts an invoice in the state $state as $status', (row) => {
  // An undefined invoice represents one that isn't in the server's list, and its status is
  // UNKNOWN, as for `STATE_NEW`.
  const invoice = row.state ? { state: row.state } : undefined;
  expect(isInvoiceOpen(invoice, false)).toBe(row.isOpen);
  // A reported payment closes pending and unknown invoices, but not those whose status is clearly
  // unpaid or past due.
  expect(isInvoiceOpen(invoice, true)).toBe(row.isOpenAfterPayment);
});
