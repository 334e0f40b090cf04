import { getSettingsEntries } from './getSettingsEntries';

it.each([
  { showsReceipts: true, showsInvoices: false, nextEntry: 'Transactions' },
  { showsReceipts: false, showsInvoices: true, nextEntry: 'Transactions' },
  { showsReceipts: false, showsInvoices: false, nextEntry: 'BtConnect' },
])(
  'lists the transactions only if receipts ($showsReceipts) or invoices ($showsInvoices) are enabled',
  ({ showsReceipts, showsInvoices, nextEntry }) => {
    const routes = getSettingsEntries(showsReceipts, showsInvoices).map(({ route }) => route);
    expect(routes[routes.indexOf('PaymentDetails') + 1]).toBe(nextEntry);
  },
);
