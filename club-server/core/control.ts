import { type Club, createClub } from './club';
import type { Collection } from './collection';
import type { FaultRule } from './faults';
import { throwHttpError } from './httpErrors';
import { anything, flag, instant, listOf, number, object, optional, parseFields, text } from './parseFields';
import { type AccessCheck, del, get, patch, post, put, type Route } from './router';

type Fields = Record<string, unknown>;

/** Rejects everything but JSON, so that no page from another origin can change the demo club. Before such a page sends
 * JSON, the browser asks the server for permission (a CORS preflight), and the control API never gives it. */
const jsonOnly: AccessCheck<void> = ({ headers }) => {
  if (!headers['content-type']?.startsWith('application/json')) throwHttpError(400);
};
/** For GET and DELETE, which need no check: pages from other origins can't read the responses or send a DELETE. */
const unchecked: AccessCheck<void> = () => undefined;

const toFields = (value: unknown): Fields => Object(value);

/** Returns the object in which the last key can be set: for `['slots', 'leftToBook']`, the record's `slots`. Replaces
 * each object on the way with a copy, because other records may share it. */
function getWritableParent(record: Fields, keys: string[]): Fields {
  const [key, ...remainingKeys] = keys;
  if (key === undefined || !remainingKeys.length) return record;
  const child = Object.hasOwn(record, key) ? record[key] : {};
  const childCopy = Array.isArray(child) ? [...child] : { ...toFields(child) };
  record[key] = childCopy;
  return getWritableParent(toFields(childCopy), remainingKeys);
}

/** Changes a record. In the body, `set` holds new values by path, and `remove` the paths of fields to delete. A path
 * such as `slots.leftToBook` leads to a nested field. Without `hasNestedPaths`, each path is simply a field's name. */
function applyChange(record: object, body: unknown, { hasNestedPaths = true } = {}) {
  const { set, remove: removedPaths = [] } = parseFields(body, { set: toFields, remove: optional(listOf(text)) });
  const findField = (path: string) => {
    const keys = hasNestedPaths ? path.split('.') : [path];
    return { parent: getWritableParent(toFields(record), keys), name: keys.at(-1) ?? path };
  };
  for (const [path, value] of Object.entries(set)) {
    const { parent, name } = findField(path);
    parent[name] = value;
  }
  for (const path of removedPaths) {
    const { parent, name } = findField(path);
    delete parent[name];
  }
  return record;
}

function getCollection(club: Club, name: string): Collection<{ id: number }> {
  const collections: Record<string, Collection<{ id: number }>> = club.records;
  return Object.hasOwn(collections, name) && collections[name]
    ? collections[name]
    : throwHttpError(404, 'ID_NOT_FOUND');
}

const parseRule = (body: unknown): FaultRule => ({
  ...parseFields(body, {
    method: text,
    path: text,
    query: optional((value) => Object(value)),
    skip: optional(number),
    delay: optional(number),
    answer: optional(object({ status: number, body: anything, headers: optional((value: unknown) => Object(value)) })),
    drop: optional(flag),
  }),
  times: Object(body).times, // keeps null, which means all requests; `optional` would drop it
});

/** Returns the routes with which tests control the demo club. `replaceClub` is called with a new club on a reset. */
export const createControlRoutes = (replaceClub: (club: Club) => void): Route[] => [
  post('/club-control/reset', jsonOnly, ({ body }) =>
    replaceClub(createClub(parseFields(body, { now: optional(instant) }).now)),
  ),

  get('/club-control/clock', unchecked, ({ club }) => club.clock.state()),
  put('/club-control/clock', jsonOnly, ({ club, body }) => {
    club.clock.change(parseFields(body, { now: optional(instant), frozen: optional(flag), advance: optional(number) }));
    return club.clock.state();
  }),

  get('/club-control/records/<collection>', unchecked, ({ club, params }) =>
    getCollection(club, params.collection).all(),
  ),
  get('/club-control/records/<collection>/{id}', unchecked, ({ club, params }) =>
    getCollection(club, params.collection).get(params.id),
  ),
  post('/club-control/records/<collection>', jsonOnly, ({ club, params, body }) =>
    getCollection(club, params.collection).add({ ...toFields(body), ...parseFields(body, { id: number }) }),
  ),
  patch('/club-control/records/<collection>/{id}', jsonOnly, ({ club, params, body }) =>
    applyChange(getCollection(club, params.collection).get(params.id), body),
  ),
  del('/club-control/records/<collection>/{id}', unchecked, ({ club, params }) =>
    getCollection(club, params.collection).remove(params.id),
  ),

  patch('/club-control/settings', jsonOnly, ({ club, body }) => {
    const { facility } = parseFields(body, { facility: optional(number) });
    const settingsOwner = facility ? club.records.facilities.get(facility) : club.records.app.all()[0];
    return applyChange(Object(settingsOwner).settings, body, { hasNestedPaths: false });
  }),

  put('/club-control/tokens', jsonOnly, ({ club, body }) => {
    const { lifetime, oneTimeRefresh } = parseFields(body, { lifetime: anything, oneTimeRefresh: optional(flag) });
    return club.tokens.configure({
      ...(lifetime !== undefined && { lifetime: lifetime === null ? null : number(lifetime, 'lifetime') }),
      ...(oneTimeRefresh !== undefined && { oneTimeRefresh }),
    });
  }),
  del('/club-control/tokens', unchecked, ({ club }) => club.tokens.revokeAll()),

  post('/club-control/rules', jsonOnly, ({ club, body }) => club.faults.add(parseRule(body))),
  del('/club-control/rules', unchecked, ({ club }) => club.faults.removeRules()),
  del('/club-control/rules/{id}', unchecked, ({ club, params }) => club.faults.removeRules(params.id)),

  get('/club-control/requests', unchecked, ({ club, query }) =>
    club.log.list(parseFields(query, { method: optional(text), path: optional(text), after: optional(number) })),
  ),
  del('/club-control/requests', unchecked, ({ club }) => club.log.clear()),

  get('/club-control/letters', unchecked, ({ club }) => club.sentEmails),
];
