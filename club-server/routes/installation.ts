/*
 * Supplies the general data of an installation: app details, resources, companies, facilities, web
 * categories and messages. Several routes return whole record collections, while app details and
 * messages are first reshaped by the two helpers.
 */
import type { AppInfoRestModel } from '@/foundation/models/records';
import { loginOptional, noLogin } from '../core/access';
import type { Club } from '../core/club';
import { get, type Route } from '../core/router';

function getAppInfo({ records }: Club, appId: number): AppInfoRestModel {
  // `id` and `code` are taken out so that `...app` does not return them, and `settings` comes back
  // as a list of key and value pairs.
  const { id, code, settings, ...app } = records.app.get(appId);
  return {
    ...app,
    appSettings: Object.entries(settings).map(([key, value]) => ({ key, value })),
    businessUnits: records.facilities.all(),
    webCategories: records.webCategories.all(),
  };
}

/** Returns a facility's own messages of a type, or the general messages if it has none. */
function getMessages({ records }: Club, requestedType: string, facility: number) {
  // A single message of the facility's own hides the general ones of that type; the two groups are
  // never mixed.
  const messages = records.messages.where(({ type }) => type === requestedType);
  const facilityMessages = messages.filter((message) => message.facility === facility);
  const visibleMessages = facilityMessages.length
    ? facilityMessages
    : messages.filter((message) => message.facility === undefined);
  return visibleMessages.map(({ title, body }) => ({ title, body }));
}

/**
 * A messages request without `businessUnit` gives `Number(undefined)`, which is NaN and equals no
 * facility, so the general messages are returned.
 */
export const installationRoutes: Route[] = [
  get('/apps/{app}', noLogin, ({ club, params }) => getAppInfo(club, params.app)),
  get('/apps/{app}/resources', noLogin, ({ club }) => club.records.resources.all()),
  get('/companies', noLogin, ({ club }) => club.records.companies.all()),
  get('/businessunits', noLogin, ({ club }) => club.records.facilities.all()),
  get('/webcategories', loginOptional, ({ club }) => club.records.webCategories.all()),
  get('/webcategories/{category}', loginOptional, ({ club, params }) =>
    club.records.webCategories.get(params.category),
  ),
  get('/messages/<type>', noLogin, ({ club, params, query }) =>
    getMessages(club, params.type, Number(query.businessUnit)),
  ),
];
