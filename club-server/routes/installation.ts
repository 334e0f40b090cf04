import type { AppInfoRestModel } from '@/foundation/models/records';
import { guestOrOwn, open } from '../core/access';
import type { Club } from '../core/club';
import { get, type Route } from '../core/router';

function describeApp({ records }: Club, appId: number): AppInfoRestModel {
  const { id, code, settings, ...app } = records.app.get(appId);
  return {
    ...app,
    appSettings: Object.entries(settings).map(([key, value]) => ({ key, value })),
    businessUnits: records.facilities.all(),
    webCategories: records.webCategories.all(),
  };
}

function messagesOf({ records }: Club, wanted: string, facility: number) {
  const messages = records.messages.where(({ type }) => type === wanted);
  const own = messages.filter((message) => message.facility === facility);
  const chosen = own.length ? own : messages.filter((message) => message.facility === undefined);
  return chosen.map(({ title, body }) => ({ title, body }));
}

export const installationRoutes: Route[] = [
  get('/apps/{app}', open, ({ club, params }) => describeApp(club, params.app)),
  get('/apps/{app}/resources', open, ({ club }) => club.records.resources.all()),
  get('/companies', open, ({ club }) => club.records.companies.all()),
  get('/businessunits', open, ({ club }) => club.records.facilities.all()),
  get('/webcategories', guestOrOwn, ({ club }) => club.records.webCategories.all()),
  get('/webcategories/{category}', guestOrOwn, ({ club, params }) => club.records.webCategories.get(params.category)),
  get('/messages/<type>', open, ({ club, params, query }) => messagesOf(club, params.type, Number(query.businessUnit))),
];
