import { open, own } from '../core/access';
import { refuse } from '../core/httpErrors';
import { number, read, text } from '../core/parseFields';
import { get, post, put, type Route } from '../core/router';
import { changeAutogiro, checkAutogiro, createAutogiro, lookUpBank, shownAutogiro } from '../rules/autogiro';
import { createAvtalegiro } from '../rules/avtalegiro';
import { ownedBy, recordsOf, refuseForeign } from '../rules/ownership';
import { cardAt } from '../rules/paymentCards';
import { consentNamed, consentsOf } from '../rules/paymentConsents';
import { linkTo } from '../rules/paymentLinks';
import { createPbs } from '../rules/pbs';
import { returnAddress } from '../rules/returnUrls';
import { contractsOf, openSignatureCase } from '../rules/signing';

const autogiro: Route[] = [
  get('/services/banklookup', open, ({ query }) => lookUpBank(read(query, { bankClearing: text }).bankClearing)),
  get('/customers/{customer}/consents/sedirectdebits', own, ({ club, member }) =>
    consentsOf(club, 'AUTOGIRO', member.id).map(shownAutogiro),
  ),
  post('/customers/{customer}/consents/sedirectdebits', own, ({ club, member, body }) =>
    createAutogiro(club, member, body),
  ),
  put('/customers/{customer}/consents/sedirectdebits/{consent}', own, ({ club, member, params, body }) => {
    const consent = ownedBy(member, consentNamed(club, 'AUTOGIRO', params.consent));
    return changeAutogiro(club, member, consent, body);
  }),
  post('/services/validate/consents/sedirectdebits', open, ({ club, body }) => {
    checkAutogiro(club, body);
  }),
  put('/services/validate/consents/sedirectdebits/{consent}', own, ({ club, member, params, body }) => {
    const consent = ownedBy(member, consentNamed(club, 'AUTOGIRO', params.consent));
    checkAutogiro(club, body, { member, consent });
  }),
];

const otherConsents: Route[] = [
  get('/customers/{customer}/consents/nodirectdebits', own, ({ club, member }) =>
    consentsOf(club, 'AVTALEGIRO', member.id),
  ),
  get('/customers/{customer}/consents/nodirectdebits/{consent}', own, ({ club, member, params }) =>
    ownedBy(member, consentNamed(club, 'AVTALEGIRO', params.consent)),
  ),
  post('/customers/{customer}/consents/nodirectdebits', own, ({ club, member, body }) =>
    createAvtalegiro(club, member, read(body, { company: number }).company),
  ),
  get('/customers/{customer}/consents/dkdirectdebits', own, ({ club, member }) => consentsOf(club, 'PBS', member.id)),
  post('/customers/{customer}/consents/dkdirectdebits', own, ({ club, member, body }) => {
    const { company, ...account } = read(body, { company: number, bankRegNumber: text, bankAccountNumber: text });
    return createPbs(club, member, account, company);
  }),
  get('/customers/{customer}/consents/cards', own, ({ club, member }) => consentsOf(club, 'CARD', member.id)),
  post('/services/generatelink/registerdirectdebitconsentno', own, ({ club, member, body, origin }) => {
    const { company, returnUrl } = read(body, { company: number, returnUrl: returnAddress(origin) });
    const { id } = club.records.companies.get(company);
    return linkTo(club, { page: 'avtalegiro', company: id, member: member.id, returnUrl });
  }),
  post('/services/generatelink/registercardconsent', own, ({ club, member, body, origin }) => {
    const { businessUnit, returnUrl } = read(body, { businessUnit: number, returnUrl: returnAddress(origin) });
    return linkTo(club, { page: 'card', card: cardAt(club, member.id, businessUnit).id, returnUrl });
  }),
];

const signing: Route[] = [
  get('/customers/{customer}/signaturecases', own, ({ club, member }) =>
    recordsOf(member, club.records.signatureCases),
  ),
  post('/customers/{customer}/signaturecases', own, ({ club, member, body }) => {
    const { subscriptionBooking } = read(body, { subscriptionBooking: number });
    const [order] = club.records.orders.where(({ subscriptionItems }) =>
      subscriptionItems.some(({ id }) => id === subscriptionBooking),
    );
    if (!order) refuse(404, 'ID_NOT_FOUND');
    refuseForeign(member, order.customer?.id);
    return contractsOf(club, order.id)[0] ?? openSignatureCase(club, member.id, { order: { id: order.id } });
  }),
];

export const consentsRoutes: Route[] = [...autogiro, ...otherConsents, ...signing];
