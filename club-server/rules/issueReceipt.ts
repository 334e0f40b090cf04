import type { Instant, Money, ReceiptData } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { sum } from '../core/sum';
import type { Facility, Receipt } from '../records';
import { findAvtalegiro } from './avtalegiro';
import { getSellerDetails } from './sellerDetails';
import { sendEmail } from './sendEmail';
import { getIncludedVat } from './vat';

type Sale = {
  owner: number | null;
  orders: ReceiptData['orders'];
  /** `paidAmount` is the price after discounts. */
  items: { name: string; quantity: number; price: Money; paidAmount: number; vatRate: number }[];
  payments: Omit<ReceiptData['payments'][number], 'id'>[];
  /** The kinds of direct debit consents that the sold subscriptions require. */
  consents?: string[];
};

/** Creates the record of a receipt, without storing it. */
export function createReceipt(id: number, created: Instant, seller: Facility, sale: Sale): Receipt {
  const { owner, orders, items, payments, consents = [] } = sale;
  const currency = items[0]?.price.currency ?? '';
  const getPaidTotal = (soldItems: Sale['items']) => ({
    amount: sum(soldItems.map(({ paidAmount }) => paidAmount)),
    currency,
  });
  const vatRates = [...new Set(items.map(({ vatRate }) => vatRate))];
  return {
    id,
    owner,
    number: id,
    created,
    orders,
    paymentMethod: [...new Set(payments.map(({ paymentMethod }) => paymentMethod))].join(', '),
    amount: getPaidTotal(items),
    vatSums: vatRates.map((rate) => getIncludedVat(getPaidTotal(items.filter((item) => item.vatRate === rate)), rate)),
    payments: payments.map((payment, index) => ({ id: id * 10 + index, ...payment })),
    items: items.map(({ name, quantity, price }, index) => ({
      id: id * 10 + index,
      product: { name },
      quantity,
      price,
    })),
    sellerDetails: getSellerDetails(seller),
    debitConsents: { required: consents },
  };
}

type NewSale = Sale & { facilityId: number; receiptEmails: string[] };

/** Stores the receipt of a sale, and emails it to the given addresses. */
export function issueReceipt(club: Club, { facilityId, receiptEmails, ...sale }: NewSale): Receipt {
  const { receipts, facilities } = club.records;
  const id = receipts.nextId();
  for (const address of receiptEmails) sendEmail(club, address, 'RECEIPT', `Receipt ${id}`);
  return receipts.add(createReceipt(id, club.clock.instant(), facilities.get(facilityId), sale));
}

/** Adds the id of the member's Avtalegiro consent, if there is one, to a receipt. The id isn't stored in the receipt,
 * because some members only give the consent after the purchase. */
export function withDirectDebitConsent(club: Club, receipt: Receipt): Receipt {
  const { owner, sellerDetails: seller, debitConsents } = receipt;
  const consent = owner === null ? undefined : findAvtalegiro(club, owner, seller.company.id);
  if (!consent) return receipt;
  return { ...receipt, debitConsents: { ...debitConsents, directDebitNo: { id: consent.id } } };
}
