/*
 * Checks through the neighbour of the payment details whether the settings page lists the
 * transactions.
 */
import { getSettingsEntries } from './getSettingsEntries';

it.each([
  {
    listedOrNot: 'listed',
    shown: 'only receipts',
    showsReceipts: true,
    showsInvoices: false,
    nextEntry: 'Transactions',
  },
  {
    listedOrNot: 'listed',
    shown: 'only invoices',
    showsReceipts: false,
    showsInvoices: true,
    nextEntry: 'Transactions',
  },
  {
    listedOrNot: 'not listed',
    shown: 'neither receipts nor invoices',
    showsReceipts: false,
    showsInvoices: false,
    nextEntry: 'BtConnect',
  },
])(
  'the transactions are $listedOrNot on the settings page if the club shows $shown',
  ({ showsReceipts, showsInvoices, nextEntry }) => {
    const routes = getSettingsEntries(showsReceipts, showsInvoices).map(({ route }) => route);
    // Without the transactions, the next entry of the table moves up to this position. The
    // expected names also need the features for transactions and entrances to be enabled.
    expect(routes[routes.indexOf('PaymentDetails') + 1]).toBe(nextEntry);
  },
);
