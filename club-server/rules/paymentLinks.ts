import type { Invoice, PaymentLink, PaymentMethodType } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwFieldError, throwHttpError } from '../core/httpErrors';
import type { PageLink, PaymentDetails, StoredOrder, StoredPaymentMethod } from '../records';
import { getOrderItems } from './orders';
import { isPayable } from './payInvoice';
import { payOrder } from './payOrder';
import { getAmountDue, recalculateOrder } from './recalculateOrder';
import { appendQuery } from './returnUrls';

const paymentMethodNames: Record<PaymentMethodType, string> = {
  SWISH: 'Swish',
  VIPPS: 'Vipps',
  KLARNA: 'Klarna',
  CARD_CREDIT: 'Credit card',
  CARD_DEBIT: 'Debit card',
  BANK: 'Bank',
  CUSTOMER_ACCOUNT: 'Customer account',
};

type WithoutId<Link> = Link extends PageLink ? Omit<Link, 'id'> : never;

/** Stores a page link, and returns the URL of its page. */
export function createPageLink({ records }: Club, link: WithoutId<PageLink>): PaymentLink {
  const { id, page } = records.pageLinks.add({ id: records.pageLinks.nextId(), ...link });
  return { url: `/pages/${page}/${id}` };
}

type PaymentRequest = {
  returnUrl: string;
  method?: StoredPaymentMethod;
  hasPayerPhone: boolean;
  receiptEmails: string[];
};

/** Throws if the payer's phone number is missing, but only for Swish and Vipps, because the payer approves those
 * payments on the phone. */
function getPaymentDetails(
  { method, hasPayerPhone, receiptEmails }: PaymentRequest,
  amountToPay: number,
): PaymentDetails {
  const needsPhone = method?.type === 'SWISH' || method?.type === 'VIPPS';
  if (needsPhone && !hasPayerPhone && amountToPay > 0) throwFieldError('payerAlias', 'FIELD_MANDATORY');
  return { paymentMethod: paymentMethodNames[method?.type ?? 'CARD_CREDIT'], receiptEmails };
}

/** Returns the URL of a payment page. If nothing is left to pay and no payment method was chosen, no page is needed:
 * the order is paid immediately, and the URL leads straight back to the app. */
export function createOrderPaymentLink(club: Club, order: StoredOrder, request: PaymentRequest): PaymentLink {
  const { returnUrl, method } = request;
  if (!order.preliminary) throwHttpError(409, 'ORDER_NOT_PRELIMINARY');
  if (!getOrderItems(order).length) throwHttpError(409, 'NOTHING_LEFT_TO_PAY');
  const amountToPay = getAmountDue(recalculateOrder(club, order));
  const paymentDetails = getPaymentDetails(request, amountToPay);
  if (method || amountToPay > 0)
    return createPageLink(club, { page: 'payment', order: order.id, returnUrl, ...paymentDetails });
  const receipt = payOrder(club, order, paymentDetails);
  return { url: appendQuery(returnUrl, `receiptid=${receipt.id}&orderid=${order.id}`) };
}

export function createInvoicePaymentLink(club: Club, invoice: Invoice, request: PaymentRequest): PaymentLink {
  const { id, totalAmount } = invoice;
  if (!isPayable(invoice)) throwHttpError(409, 'NOTHING_LEFT_TO_PAY');
  const paymentDetails = getPaymentDetails(request, totalAmount.amount);
  return createPageLink(club, { page: 'invoice', invoice: id, returnUrl: request.returnUrl, ...paymentDetails });
}
