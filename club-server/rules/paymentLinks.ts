import type { Invoice, PaymentLink, PaymentMethodType } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuse, refuseField } from '../core/httpErrors';
import type { FacilityPayment, PageLink, PaymentWish, StoredOrder } from '../records';
import { itemsOf } from './orders';
import { isPayable } from './payInvoice';
import { payOrder } from './payOrder';
import { amountDue, reckonOrder } from './recalculateOrder';
import { withKeys } from './returnUrls';

const methodNames: Record<PaymentMethodType, string> = {
  SWISH: 'Swish',
  VIPPS: 'Vipps',
  KLARNA: 'Klarna',
  CARD_CREDIT: 'Credit card',
  CARD_DEBIT: 'Debit card',
  BANK: 'Bank',
  CUSTOMER_ACCOUNT: 'Customer account',
};

type PageOf<Link> = Link extends PageLink ? Omit<Link, 'id'> : never;

/** The address of a page that ends at the link's return address. */
export function linkTo({ records }: Club, link: PageOf<PageLink>): PaymentLink {
  const { id, page } = records.pageLinks.add({ id: records.pageLinks.nextId(), ...link });
  return { url: `/pages/${page}/${id}` };
}

type Wish = { returnUrl: string; method?: FacilityPayment; hasPayer: boolean; receiptEmails: string[] };

/** Swish and Vipps ask the payer on the telephone. */
function paymentBy({ method, hasPayer, receiptEmails }: Wish, due: number): PaymentWish {
  const isByPhone = method?.type === 'SWISH' || method?.type === 'VIPPS';
  if (isByPhone && !hasPayer && due > 0) refuseField('payerAlias', 'FIELD_MANDATORY');
  return { paymentMethod: methodNames[method?.type ?? 'CARD_CREDIT'], receiptEmails };
}

/** An order that its value cards pay in full needs no page, unless a method was chosen. */
export function linkToPayOrder(club: Club, order: StoredOrder, wish: Wish): PaymentLink {
  const { returnUrl, method } = wish;
  if (!order.preliminary) refuse(409, 'ORDER_NOT_PRELIMINARY');
  if (!itemsOf(order).length) refuse(409, 'NOTHING_LEFT_TO_PAY');
  const due = amountDue(reckonOrder(club, order));
  const payment = paymentBy(wish, due);
  if (method || due > 0) return linkTo(club, { page: 'payment', order: order.id, returnUrl, ...payment });
  const receipt = payOrder(club, order, payment);
  return { url: withKeys(returnUrl, `receiptid=${receipt.id}&orderid=${order.id}`) };
}

export function linkToPayInvoice(club: Club, invoice: Invoice, wish: Wish): PaymentLink {
  const { id, totalAmount } = invoice;
  if (!isPayable(invoice)) refuse(409, 'NOTHING_LEFT_TO_PAY');
  const payment = paymentBy(wish, totalAmount.amount);
  return linkTo(club, { page: 'invoice', invoice: id, returnUrl: wish.returnUrl, ...payment });
}
