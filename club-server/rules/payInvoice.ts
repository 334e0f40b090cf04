import type { Invoice } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { PaymentWish } from '../records';
import { writeReceipt } from './issueReceipt';
import { vatRates } from './vat';

/** Not one that is paid, nor one that is only on its way out to the member. */
export const isPayable = ({ state }: Invoice) => state !== 'STATE_DONE' && state !== 'STATE_PENDING_SEND';

export function payInvoice(club: Club, invoice: Invoice, { paymentMethod, receiptEmails }: PaymentWish) {
  if (!isPayable(invoice)) refuse(409, 'NOTHING_LEFT_TO_PAY');
  const { number, totalAmount: price, customer } = invoice;
  const name = `Invoice ${number}`;
  invoice.state = 'STATE_DONE';
  return writeReceipt(club, {
    owner: customer.id,
    facility: club.records.members.get(customer.id).businessUnit.id,
    orders: [],
    items: [{ name, quantity: 1, price, paid: price.amount, rate: vatRates.training }],
    payments: [{ paymentMethod, amount: price }],
    receiptEmails,
  });
}
