/*
 * Defines the routes for paying and for what a member has paid for: payment and confirmation
 * links, receipts, invoices, certificates, value cards and subscriptions. A handler parses its
 * input, looks up the record in `club.records`, checks who owns it where that matters, and leaves
 * the business logic to functions from the rules folder. Handlers under `/customers/{customer}`
 * select records by the id of the logged-in member and don't read `{customer}` themselves. The
 * three route lists are joined at the end into one exported list.
 */
import { loginOptional, loginRequired, noLogin } from '../core/access';
import { throwFieldError, throwHttpError } from '../core/httpErrors';
import { listOf, number, object, optional, parseFields, parsePeriod, text } from '../core/parseFields';
import { fileResponse } from '../core/responseData';
import { get, post, type Route } from '../core/router';
import { dayOf, isDay, isWithin } from '../core/time';
import { createInvoicePdf } from '../pages/invoicePdf';
import { withDirectDebitConsent } from '../rules/issueReceipt';
import { getOwnRecords, requireOwnRecord, throwIfNotOwner } from '../rules/ownership';
import { createInvoicePaymentLink, createOrderPaymentLink, createPageLink } from '../rules/paymentLinks';
import { canPayLater } from '../rules/payOrder';
import { createReturnUrlParser } from '../rules/returnUrls';
import { sendEmail } from '../rules/sendEmail';
import { withOpenActions } from '../rules/subscriptions';

/**
 * The least that a record needs for `newestFirst`, so that receipts and invoices can share one
 * sort order.
 */
type Dated = { id: number; created: string };
/**
 * Compares `created` as text, which gives the order in time only while all values have the same
 * format. Records with equal `created` are ordered by id, highest first: for ids 7 and 9 the
 * result is 9 - 7 = 2, which puts 9 before 7.
 */
const newestFirst = (first: Dated, second: Dated) =>
  second.created.localeCompare(first.created) || second.id - first.id;

/**
 * Accepts one address or a list of them. A single address is wrapped in a list, so the code that
 * uses the result only has to handle lists.
 */
const parseEmails = (value: unknown, field: string) =>
  Array.isArray(value) ? listOf(text)(value, field) : [text(value, field)];

const paymentLinkRoutes: Route[] = [
  get('/businessunits/{facility}/paymentmethods', noLogin, ({ club, params, query }) => {
    // The order is optional here. If none is found, `order?.customer` below is undefined, and the
    // customer account is left out just as it is for an order without a customer.
    const order = club.records.orders.find(parseFields(query, { order: optional(number) }).order);
    return club.records.paymentMethods.where(
      ({ soldAt, type }) =>
        soldAt.includes(params.facility) && (type !== 'CUSTOMER_ACCOUNT' || Boolean(order?.customer)),
    );
  }),
  post('/services/generatelink/payment', noLogin, ({ club, body, origin }) => {
    // `order` and `invoice` are both optional at this stage because either one is enough. The
    // parser for `returnUrl` is created per request because it depends on the origin of that
    // request.
    const { order, invoice, returnUrl, paymentMethod, payerAlias, receiptEmail } = parseFields(body, {
      order: optional(number),
      invoice: optional(number),
      returnUrl: createReturnUrlParser(origin),
      paymentMethod: optional(number),
      payerAlias: optional(object({ number: text, countryCode: number })),
      receiptEmail: optional(parseEmails),
    });
    const { orders, invoices, paymentMethods } = club.records;
    // Brings the optional fields into one form for both kinds of link. A missing payment method
    // stays undefined instead of being looked up, and missing receipt addresses become an empty
    // list.
    const paymentRequest = {
      returnUrl,
      method: paymentMethod === undefined ? undefined : paymentMethods.get(paymentMethod),
      hasPayerPhone: Boolean(payerAlias?.number),
      receiptEmails: receiptEmail ?? [],
    };
    // An invoice takes precedence if the request names both. Only after this line does a missing
    // order become an error, so a request with just an invoice is valid.
    if (invoice !== undefined) return createInvoicePaymentLink(club, invoices.get(invoice), paymentRequest);
    return createOrderPaymentLink(
      club,
      orders.get(order ?? throwFieldError('order', 'FIELD_MANDATORY')),
      paymentRequest,
    );
  }),
  post('/services/generatelink/confirmorder', loginRequired, ({ club, member, body, origin }) => {
    const { order: id, returnUrl } = parseFields(body, { order: number, returnUrl: createReturnUrlParser(origin) });
    const order = club.records.orders.get(id);
    // Has to run before the customer is replaced below, because after that the order would belong
    // to whoever made the request.
    throwIfNotOwner(member, order.customer?.id);
    // Both conflict checks come before the order is changed, so a request rejected with 409 leaves
    // its customer as it was.
    if (!order.preliminary) throwHttpError(409, 'ORDER_NOT_PRELIMINARY');
    if (!canPayLater(club, order)) throwHttpError(409, 'FUNCTIONALITY_DISABLED');
    order.customer = { id: member.id }; // an order that is paid later needs an owner
    return createPageLink(club, { page: 'confirmation', order: id, returnUrl });
  }),
];

const documentRoutes: Route[] = [
  get('/receipts/{receipt}', loginOptional, ({ club, member, params }) => {
    // `member` can be undefined in this handler because login is optional, so the ownership check
    // receives whatever the session provides.
    const receipt = club.records.receipts.get(params.receipt);
    throwIfNotOwner(member, receipt.owner);
    return withDirectDebitConsent(club, receipt);
  }),
  get('/customers/{customer}/receipts', loginRequired, ({ club, member, query }) => {
    // The names contain a dot, so they need quotes and get shorter local names.
    const { 'period.start': firstDay, 'period.end': lastDay } = parseFields(query, {
      'period.start': text,
      'period.end': text,
    });
    // Compares days, not moments, so both ends are included: a receipt created late on `lastDay`
    // still counts. Comparing days as text works because year, month and day come in that order,
    // as in 2025-03-09 < 2025-03-10.
    return club.records.receipts
      .where(({ owner, created }) => owner === member.id && dayOf(created) >= firstDay && dayOf(created) <= lastDay)
      .sort(newestFirst)
      .map((receipt) => withDirectDebitConsent(club, receipt));
  }),
  get('/customers/{customer}/invoices', loginRequired, ({ club, member, query }) => {
    const period = parsePeriod(query);
    return club.records.invoices
      .where(({ customer, created }) => customer.id === member.id && isWithin(period, created))
      .sort(newestFirst);
  }),
  post('/services/generate/invoicereport', loginRequired, ({ club, member, query }) => {
    // The invoice id comes from the query, although this is a POST route.
    const invoice = club.records.invoices.get(parseFields(query, { invoice: number }).invoice);
    throwIfNotOwner(member, invoice.customer.id);
    return fileResponse(createInvoicePdf(invoice, member), 'application/pdf');
  }),
  post('/services/generate/paymentcertificate', loginRequired, ({ club, member, body }) => {
    const { subscription, period } = parseFields(body, {
      subscription: number,
      period: object({ start: text, end: text }),
    });
    // `requireOwnRecord` hands back the record that it checked, so the product is read only from a
    // subscription that passed the ownership check.
    const { subscriptionProduct } = requireOwnRecord(member, club.records.subscriptions.get(subscription));
    const { start, end } = period;
    // `start > end` compares text, which is meaningful only once both values are known to be days,
    // hence the order of the conditions. A period of a single day, where both are equal, is
    // accepted.
    if (!isDay(start) || !isDay(end) || start > end) throwFieldError('period', 'DATERANGE_INVALID');
    // The certificate goes to the address in the member's own record, and the handler returns no
    // content of its own.
    sendEmail(club, member.email, 'PAYMENT_CERTIFICATE', `${subscriptionProduct.name}, ${start} to ${end}`);
  }),
];

/**
 * The lists are narrowed down to the member's own records, while the route for a single card looks
 * it up by id first and then requires that the member owns it.
 */
const ownedItemRoutes: Route[] = [
  get('/customers/{customer}/valuecards', loginRequired, ({ club, member }) =>
    getOwnRecords(member, club.records.valueCards),
  ),
  get('/customers/{customer}/valuecards/{card}', loginRequired, ({ club, member, params }) =>
    requireOwnRecord(member, club.records.valueCards.get(params.card)),
  ),
  get('/customers/{customer}/subscriptions', loginRequired, ({ club, member }) =>
    getOwnRecords(member, club.records.subscriptions).map((subscription) => withOpenActions(club, subscription)),
  ),
];

export const payingRoutes: Route[] = [...paymentLinkRoutes, ...documentRoutes, ...ownedItemRoutes];
