/*
 * Lets members read, create, check and change their payment consents, and sign contracts for
 * subscriptions. The handlers parse the input, make sure that a consent or order named by id
 * belongs to the logged-in `member`, and pass the work to functions in `rules`. Consents are kept
 * apart by a type such as 'AUTOGIRO', which `getConsent` and `getMemberConsents` take as an
 * argument. Steps that happen on a web page begin with `createPageLink`, which receives what the
 * page needs to know. The three lists of routes are joined at the end.
 */
import { loginRequired, noLogin } from '../core/access';
import { throwHttpError } from '../core/httpErrors';
import { number, parseFields, text } from '../core/parseFields';
import { get, post, put, type Route } from '../core/router';
import { changeAutogiro, createAutogiro, lookUpBank, validateAutogiro, withValidActions } from '../rules/autogiro';
import { createAvtalegiro } from '../rules/avtalegiro';
import { getOwnRecords, requireOwnRecord, throwIfNotOwner } from '../rules/ownership';
import { getPaymentCard } from '../rules/paymentCards';
import { getConsent, getMemberConsents } from '../rules/paymentConsents';
import { createPageLink } from '../rules/paymentLinks';
import { createPbs } from '../rules/pbs';
import { createReturnUrlParser } from '../rules/returnUrls';
import { createSignatureCase, getOrderContracts } from '../rules/signing';

/**
 * `withValidActions` tells the app what can be done with a consent now. While the bank is
 * processing it, for example, the list of actions is empty.
 */
const autogiroRoutes: Route[] = [
  get('/services/banklookup', noLogin, ({ query }) =>
    lookUpBank(parseFields(query, { bankClearing: text }).bankClearing),
  ),
  get('/customers/{customer}/consents/sedirectdebits', loginRequired, ({ club, member }) =>
    getMemberConsents(club, 'AUTOGIRO', member.id).map(withValidActions),
  ),
  post('/customers/{customer}/consents/sedirectdebits', loginRequired, ({ club, member, body }) =>
    createAutogiro(club, member, body),
  ),
  put('/customers/{customer}/consents/sedirectdebits/{consent}', loginRequired, ({ club, member, params, body }) => {
    const consent = requireOwnRecord(member, getConsent(club, 'AUTOGIRO', params.consent));
    return changeAutogiro(club, member, consent, body);
  }),
  post('/services/validate/consents/sedirectdebits', noLogin, ({ club, body }) => {
    // The braces matter: the handler returns nothing if the input is valid, and a problem reaches
    // the app as an error from `validateAutogiro`.
    validateAutogiro(club, body);
  }),
  put('/services/validate/consents/sedirectdebits/{consent}', loginRequired, ({ club, member, params, body }) => {
    const consent = requireOwnRecord(member, getConsent(club, 'AUTOGIRO', params.consent));
    // Unlike the check of a new consent, this one also gets the member and the consent that is to
    // be changed.
    validateAutogiro(club, body, { member, consent });
  }),
];

const otherConsentRoutes: Route[] = [
  get('/customers/{customer}/consents/nodirectdebits', loginRequired, ({ club, member }) =>
    getMemberConsents(club, 'AVTALEGIRO', member.id),
  ),
  get('/customers/{customer}/consents/nodirectdebits/{consent}', loginRequired, ({ club, member, params }) =>
    requireOwnRecord(member, getConsent(club, 'AVTALEGIRO', params.consent)),
  ),
  post('/customers/{customer}/consents/nodirectdebits', loginRequired, ({ club, member, body }) =>
    createAvtalegiro(club, member, parseFields(body, { company: number }).company),
  ),
  get('/customers/{customer}/consents/dkdirectdebits', loginRequired, ({ club, member }) =>
    getMemberConsents(club, 'PBS', member.id),
  ),
  post('/customers/{customer}/consents/dkdirectdebits', loginRequired, ({ club, member, body }) => {
    // `company` is split off so that `account` holds just the two bank fields. These are read as
    // text, because a number would turn '0123' into 123 and lose a digit that counts.
    const { company, ...account } = parseFields(body, {
      company: number,
      bankRegNumber: text,
      bankAccountNumber: text,
    });
    return createPbs(club, member, account, company);
  }),
  get('/customers/{customer}/consents/cards', loginRequired, ({ club, member }) =>
    getMemberConsents(club, 'CARD', member.id),
  ),
  post('/services/generatelink/registerdirectdebitconsentno', loginRequired, ({ club, member, body, origin }) => {
    // The parser for the return URL is created for each request, because it depends on the
    // request's `origin`.
    const { company, returnUrl } = parseFields(body, { company: number, returnUrl: createReturnUrlParser(origin) });
    const { id } = club.records.companies.get(company);
    // The page is opened without the member's token, so the link has to carry the member. The id
    // comes from the login, not from the body.
    return createPageLink(club, { page: 'avtalegiro', company: id, member: member.id, returnUrl });
  }),
  post('/services/generatelink/registercardconsent', loginRequired, ({ club, member, body, origin }) => {
    const { businessUnit, returnUrl } = parseFields(body, {
      businessUnit: number,
      returnUrl: createReturnUrlParser(origin),
    });
    // The card is determined before the link is made, from the member and the business unit, so
    // the page has to know nothing but the card's id.
    return createPageLink(club, { page: 'card', card: getPaymentCard(club, member.id, businessUnit).id, returnUrl });
  }),
];

const signingRoutes: Route[] = [
  get('/customers/{customer}/signaturecases', loginRequired, ({ club, member }) =>
    getOwnRecords(member, club.records.signatureCases),
  ),
  post('/customers/{customer}/signaturecases', loginRequired, ({ club, member, body }) => {
    const { subscriptionBooking } = parseFields(body, { subscriptionBooking: number });
    // `subscriptionBooking` is the id of an item, not of an order, so the order is found by
    // searching the items of the orders.
    const [order] = club.records.orders.where(({ subscriptionItems }) =>
      subscriptionItems.some(({ id }) => id === subscriptionBooking),
    );
    if (!order) throwHttpError(404, 'ID_NOT_FOUND');
    // An order may have no customer, in which case undefined is compared with the member.
    throwIfNotOwner(member, order.customer?.id);
    // A contract covers a whole order, so an existing one is returned before a new one is
    // considered. If an order has two subscriptions, the request for the first creates the case
    // and the request for the second gets the same case back.
    return getOrderContracts(club, order.id)[0] ?? createSignatureCase(club, member.id, { order: { id: order.id } });
  }),
];

export const consentsRoutes: Route[] = [...autogiroRoutes, ...otherConsentRoutes, ...signingRoutes];
