import { getSettingsEntries } from './getSettingsEntries';

it.each([
  { outcome: 'lists', shown: 'only receipts', showsReceipts: true, showsInvoices: false, nextEntry: 'Transactions' },
  { outcome: 'lists', shown: 'only invoices', showsReceipts: false, showsInvoices: true, nextEntry: 'Transactions' },
  {
    outcome: 'omits',
    shown: 'neither receipts nor invoices',
    showsReceipts: false,
    showsInvoices: false,
    nextEntry: 'BtConnect',
  },
])(
  'the settings page $outcome the transactions if the club shows $shown',
  ({ showsReceipts, showsInvoices, nextEntry }) => {
    const routes = getSettingsEntries(showsReceipts, showsInvoices).map(({ route }) => route);
    expect(routes[routes.indexOf('PaymentDetails') + 1]).toBe(nextEntry);
  },
);
