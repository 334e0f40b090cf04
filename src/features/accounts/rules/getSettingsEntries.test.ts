import { getSettingsEntries } from './getSettingsEntries';

it.each([
  { showsReceipts: true, showsInvoices: false, afterPayment: 'Transactions' },
  { showsReceipts: false, showsInvoices: true, afterPayment: 'Transactions' },
  { showsReceipts: false, showsInvoices: false, afterPayment: 'BtConnect' },
])(
  'puts $afterPayment after the payment details (receipts $showsReceipts, invoices $showsInvoices)',
  ({ showsReceipts, showsInvoices, afterPayment }) => {
    const routes = getSettingsEntries(showsReceipts, showsInvoices).map(({ route }) => route);
    expect(routes[routes.indexOf('PaymentDetails') + 1]).toBe(afterPayment);
  },
);
