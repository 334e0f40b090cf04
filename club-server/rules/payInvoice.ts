import type { Invoice } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { PaymentDetails } from '../records';
import { issueReceipt } from './issueReceipt';
import { vatRates } from './vat';

/** Returns false for an invoice that has been paid or is waiting to be sent. */
export const isPayable = ({ state }: Invoice) => state !== 'STATE_DONE' && state !== 'STATE_PENDING_SEND';

/** Marks an invoice as paid, and returns the receipt. */
export function payInvoice(club: Club, invoice: Invoice, { paymentMethod, receiptEmails }: PaymentDetails) {
  if (!isPayable(invoice)) throwHttpError(409, 'NOTHING_LEFT_TO_PAY');
  const { number, totalAmount: price, customer } = invoice;
  const name = `Invoice ${number}`;
  invoice.state = 'STATE_DONE';
  return issueReceipt(club, {
    owner: customer.id,
    facilityId: club.records.members.get(customer.id).businessUnit.id,
    orders: [],
    items: [{ name, quantity: 1, price, paidAmount: price.amount, vatRate: vatRates.training }],
    payments: [{ paymentMethod, amount: price }],
    receiptEmails,
  });
}
