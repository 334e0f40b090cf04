import { guestOrOwn, open, own } from '../core/access';
import { refuse, refuseField } from '../core/httpErrors';
import { listOf, number, optional, read, readPeriod, shaped, text } from '../core/parseFields';
import { file } from '../core/responseData';
import { get, post, type Route } from '../core/router';
import { dayOf, isDay, isWithin } from '../core/time';
import { writeInvoice } from '../pages/invoicePdf';
import { shownReceipt } from '../rules/issueReceipt';
import { ownedBy, recordsOf, refuseForeign } from '../rules/ownership';
import { linkTo, linkToPayInvoice, linkToPayOrder } from '../rules/paymentLinks';
import { mayPayLater } from '../rules/payOrder';
import { returnAddress } from '../rules/returnUrls';
import { sendLetter } from '../rules/sendEmail';
import { shownSubscription } from '../rules/subscriptions';

type Dated = { id: number; created: string };
const newestFirst = (one: Dated, other: Dated) => other.created.localeCompare(one.created) || other.id - one.id;

const emails = (value: unknown, field: string) =>
  Array.isArray(value) ? listOf(text)(value, field) : [text(value, field)];

const links: Route[] = [
  get('/businessunits/{facility}/paymentmethods', open, ({ club, params, query }) => {
    const order = club.records.orders.find(read(query, { order: optional(number) }).order);
    return club.records.paymentMethods.where(
      ({ soldAt, type }) =>
        soldAt.includes(params.facility) && (type !== 'CUSTOMER_ACCOUNT' || Boolean(order?.customer)),
    );
  }),
  post('/services/generatelink/payment', open, ({ club, body, origin }) => {
    const { order, invoice, returnUrl, paymentMethod, payerAlias, receiptEmail } = read(body, {
      order: optional(number),
      invoice: optional(number),
      returnUrl: returnAddress(origin),
      paymentMethod: optional(number),
      payerAlias: optional(shaped({ number: text, countryCode: number })),
      receiptEmail: optional(emails),
    });
    const { orders, invoices, paymentMethods } = club.records;
    const wish = {
      returnUrl,
      method: paymentMethod === undefined ? undefined : paymentMethods.get(paymentMethod),
      hasPayer: Boolean(payerAlias?.number),
      receiptEmails: receiptEmail ?? [],
    };
    if (invoice !== undefined) return linkToPayInvoice(club, invoices.get(invoice), wish);
    return linkToPayOrder(club, orders.get(order ?? refuseField('order', 'FIELD_MANDATORY')), wish);
  }),
  post('/services/generatelink/confirmorder', own, ({ club, member, body, origin }) => {
    const { order: id, returnUrl } = read(body, { order: number, returnUrl: returnAddress(origin) });
    const order = club.records.orders.get(id);
    refuseForeign(member, order.customer?.id);
    if (!order.preliminary) refuse(409, 'ORDER_NOT_PRELIMINARY');
    if (!mayPayLater(club, order)) refuse(409, 'FUNCTIONALITY_DISABLED');
    order.customer = { id: member.id }; // whoever pays later must be known
    return linkTo(club, { page: 'confirmation', order: id, returnUrl });
  }),
];

const papers: Route[] = [
  get('/receipts/{receipt}', guestOrOwn, ({ club, member, params }) => {
    const receipt = club.records.receipts.get(params.receipt);
    refuseForeign(member, receipt.owner);
    return shownReceipt(club, receipt);
  }),
  get('/customers/{customer}/receipts', own, ({ club, member, query }) => {
    const { 'period.start': first, 'period.end': last } = read(query, { 'period.start': text, 'period.end': text });
    return club.records.receipts
      .where(({ owner, created }) => owner === member.id && dayOf(created) >= first && dayOf(created) <= last)
      .sort(newestFirst)
      .map((receipt) => shownReceipt(club, receipt));
  }),
  get('/customers/{customer}/invoices', own, ({ club, member, query }) => {
    const period = readPeriod(query);
    return club.records.invoices
      .where(({ customer, created }) => customer.id === member.id && isWithin(period, created))
      .sort(newestFirst);
  }),
  post('/services/generate/invoicereport', own, ({ club, member, query }) => {
    const invoice = club.records.invoices.get(read(query, { invoice: number }).invoice);
    refuseForeign(member, invoice.customer.id);
    return file(writeInvoice(invoice, member), 'application/pdf');
  }),
  post('/services/generate/paymentcertificate', own, ({ club, member, body }) => {
    const { subscription, period } = read(body, { subscription: number, period: shaped({ start: text, end: text }) });
    const { subscriptionProduct } = ownedBy(member, club.records.subscriptions.get(subscription));
    const { start, end } = period;
    if (!isDay(start) || !isDay(end) || start > end) refuseField('period', 'DATERANGE_INVALID');
    sendLetter(club, member.email, 'PAYMENT_CERTIFICATE', `${subscriptionProduct.name}, ${start} to ${end}`);
  }),
];

const possessions: Route[] = [
  get('/customers/{customer}/valuecards', own, ({ club, member }) => recordsOf(member, club.records.valueCards)),
  get('/customers/{customer}/valuecards/{card}', own, ({ club, member, params }) =>
    ownedBy(member, club.records.valueCards.get(params.card)),
  ),
  get('/customers/{customer}/subscriptions', own, ({ club, member }) =>
    recordsOf(member, club.records.subscriptions).map((subscription) => shownSubscription(club, subscription)),
  ),
];

export const payingRoutes: Route[] = [...links, ...papers, ...possessions];
