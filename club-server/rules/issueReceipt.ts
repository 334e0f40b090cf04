import type { Instant, Money, ReceiptData } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { sum } from '../core/sum';
import type { Facility, Receipt } from '../records';
import { avtalegiroWith } from './avtalegiro';
import { sellerDetails } from './sellerDetails';
import { sendLetter } from './sendEmail';
import { vatIn } from './vat';

type Sale = {
  owner: number | null;
  orders: ReceiptData['orders'];
  /** `rate` is that of the tax, `paid` the price after discounts. */
  items: { name: string; quantity: number; price: Money; paid: number; rate: number }[];
  payments: Omit<ReceiptData['payments'][number], 'id'>[];
  /** The direct debit consents that what was sold asks for. */
  consents?: string[];
};

export function composeReceipt(id: number, created: Instant, seller: Facility, sale: Sale): Receipt {
  const { owner, orders, items, payments, consents = [] } = sale;
  const currency = items[0]?.price.currency ?? '';
  const paidFor = (sold: Sale['items']) => ({ amount: sum(sold.map(({ paid }) => paid)), currency });
  const rates = [...new Set(items.map(({ rate }) => rate))];
  return {
    id,
    owner,
    number: id,
    created,
    orders,
    paymentMethod: [...new Set(payments.map(({ paymentMethod }) => paymentMethod))].join(', '),
    amount: paidFor(items),
    vatSums: rates.map((rate) => vatIn(paidFor(items.filter((item) => item.rate === rate)), rate)),
    payments: payments.map((payment, index) => ({ id: id * 10 + index, ...payment })),
    items: items.map(({ name, quantity, price }, index) => ({
      id: id * 10 + index,
      product: { name },
      quantity,
      price,
    })),
    sellerDetails: sellerDetails(seller),
    debitConsents: { required: consents },
  };
}

type NewSale = Sale & { facility: number; receiptEmails: string[] };

export function writeReceipt(club: Club, { facility, receiptEmails, ...sale }: NewSale): Receipt {
  const { receipts, facilities } = club.records;
  const id = receipts.nextId();
  for (const address of receiptEmails) sendLetter(club, address, 'RECEIPT', `Receipt ${id}`);
  return receipts.add(composeReceipt(id, club.clock.instant(), facilities.get(facility), sale));
}

/** As the member sees it now: a consent that it asks for may have come since. */
export function shownReceipt(club: Club, receipt: Receipt): Receipt {
  const { owner, sellerDetails: seller, debitConsents } = receipt;
  const consent = owner === null ? undefined : avtalegiroWith(club, owner, seller.company.id);
  if (!consent) return receipt;
  return { ...receipt, debitConsents: { ...debitConsents, directDebitNo: { id: consent.id } } };
}
