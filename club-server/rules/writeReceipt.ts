/*
 * Writes the receipt of a sale, and later shows it with the consent that its owner has by then.
 * writeReceipt takes a new id, sends a letter to each receipt address and adds the record, with
 * sums that come from the items of the sale. shownReceipt works on such a record when it is read
 * and leaves the stored one unchanged.
 */
import type { Money, ReceiptData } from '@/foundation/models/records';
import type { Club } from '../core/club';
import type { Receipt } from '../records';
import { avtalegiroWith } from './avtalegiro';
import { sendLetter } from './letters';
import { sellerDetails } from './sellerDetails';
import { vatIn } from './vat';

type Sale = {
  owner: number | null;
  facility: number;
  orders: ReceiptData['orders'];
  /** `rate` is that of the tax, `paid` the price after discounts. */
  items: { name: string; quantity: number; price: Money; paid: number; rate: number }[];
  payments: Omit<ReceiptData['payments'][number], 'id'>[];
  consents?: string[];
  receiptEmails: string[];
};

export function writeReceipt(club: Club, sale: Sale): Receipt {
  const { records, clock } = club;
  const { owner, facility, orders, items, payments, consents = [], receiptEmails } = sale;
  // Taken before the record exists, because the letter, the number and the ids of the lines are
  // built from it. The first item of receipt 12 gets id 120.
  const id = records.receipts.nextId();
  // The first item sets the currency of all sums, so the items of a sale must share one.
  const currency = items[0]?.price.currency ?? '';
  // Adds up `paid`, not price times quantity, so discounts are already taken off.
  const paidAt = (taxed: Sale['items']) => ({ amount: taxed.reduce((sum, { paid }) => sum + paid, 0), currency });
  for (const address of receiptEmails) sendLetter(club, address, 'RECEIPT', `Receipt ${id}`);
  // Each rate once, in order of first use: items at 25, 6 and 25 give 25 and 6.
  const rates = [...new Set(items.map(({ rate }) => rate))];
  return records.receipts.add({
    id,
    owner,
    number: id,
    created: clock.instant(),
    orders,
    paymentMethod: [...new Set(payments.map(({ paymentMethod }) => paymentMethod))].join(', '),
    amount: paidAt(items),
    vatSums: rates.map((rate) => vatIn(paidAt(items.filter((item) => item.rate === rate)), rate)),
    payments: payments.map((payment, index) => ({ id: id * 10 + index, ...payment })),
    items: items.map(({ name, quantity, price }, index) => ({
      id: id * 10 + index,
      product: { name },
      quantity,
      price,
    })),
    sellerDetails: sellerDetails(records.facilities.get(facility)),
    debitConsents: { required: consents },
  });
}

/** As the member sees it now: a consent that it asks for may have come since. */
export function shownReceipt(club: Club, receipt: Receipt): Receipt {
  const { owner, sellerDetails: seller, debitConsents } = receipt;
  const consent = owner === null ? undefined : avtalegiroWith(club, owner, seller.company.id);
  if (!consent) return receipt;
  return { ...receipt, debitConsents: { ...debitConsents, directDebitNo: { id: consent.id } } };
}
