import { filterInvoices, InvoiceFilterId, isInvoiceOpen } from './invoices';

const invoices = ['STATE_SENT', 'STATE_REMINDER', 'STATE_PENDING_SEND', 'STATE_DONE', 'STATE_NEW'].map((state) => ({
  state,
}));

it.each([
  { filter: InvoiceFilterId.ALL, expectedStates: ['STATE_SENT', 'STATE_REMINDER', 'STATE_PENDING_SEND', 'STATE_DONE'] },
  { filter: InvoiceFilterId.PAST_DUE_DATE, expectedStates: ['STATE_REMINDER'] },
  { filter: InvoiceFilterId.UNPAID, expectedStates: ['STATE_SENT'] },
  { filter: InvoiceFilterId.PENDING, expectedStates: ['STATE_PENDING_SEND'] },
  { filter: InvoiceFilterId.PAID, expectedStates: ['STATE_DONE'] },
])(
  'lists only the invoices in the states $expectedStates when the matching filter is selected',
  ({ filter, expectedStates }) => {
    expect(filterInvoices(invoices, filter).map(({ state }) => state)).toEqual(expectedStates);
  },
);

it.each([
  { state: 'STATE_DONE', isOpen: false, isOpenAfterPayment: false },
  { state: 'STATE_SENT', isOpen: true, isOpenAfterPayment: true },
  { state: 'STATE_REMINDER', isOpen: true, isOpenAfterPayment: true },
  { state: 'STATE_PENDING_SEND', isOpen: true, isOpenAfterPayment: false },
  { state: 'STATE_NEW', isOpen: true, isOpenAfterPayment: false },
  { state: undefined, isOpen: true, isOpenAfterPayment: false },
])('decides whether an invoice in the state $state is still unpaid, with and without a reported payment', (row) => {
  const invoice = row.state ? { state: row.state } : undefined;
  expect(isInvoiceOpen(invoice, false)).toBe(row.isOpen);
  expect(isInvoiceOpen(invoice, true)).toBe(row.isOpenAfterPayment);
});
