import { type Club, openClub } from './club';
import type { Collection } from './collection';
import type { FaultRule } from './faults';
import { refuse } from './httpErrors';
import { anything, flag, instant, listOf, number, optional, read, shaped, text } from './parseFields';
import { type Access, get, patch, post, put, type Route, remove } from './router';

type Fields = Record<string, unknown>;

/** A foreign page can send such a body only after a preflight, and that is never allowed here. */
const jsonOnly: Access<void> = ({ headers }) => {
  if (!headers['content-type']?.startsWith('application/json')) refuse(400);
};
const anyPage: Access<void> = () => undefined;

const fields = (value: unknown): Fields => Object(value);

/** Finds the object that holds the last step of `slots.leftToBook`. Copies what it walks through: records may share it. */
function holderOf(record: Fields, steps: string[]): Fields {
  const [step, ...rest] = steps;
  if (step === undefined || !rest.length) return record;
  const inner = Object.hasOwn(record, step) ? record[step] : {};
  const copy = Array.isArray(inner) ? [...inner] : { ...fields(inner) };
  record[step] = copy;
  return holderOf(fields(copy), rest);
}

function change(record: object, body: unknown, isNested = true) {
  const { set, remove: removed = [] } = read(body, { set: fields, remove: optional(listOf(text)) });
  const stepsOf = (path: string) => (isNested ? path.split('.') : [path]);
  for (const [path, value] of Object.entries(set)) {
    const steps = stepsOf(path);
    holderOf(fields(record), steps)[steps.at(-1) ?? path] = value;
  }
  for (const path of removed) {
    const steps = stepsOf(path);
    delete holderOf(fields(record), steps)[steps.at(-1) ?? path];
  }
  return record;
}

function collectionOf(club: Club, name: string): Collection<{ id: number }> {
  const collections: Record<string, Collection<{ id: number }>> = club.records;
  return Object.hasOwn(collections, name) && collections[name] ? collections[name] : refuse(404, 'ID_NOT_FOUND');
}

const rule = (body: unknown): FaultRule => ({
  ...read(body, {
    method: text,
    path: text,
    query: optional((value) => Object(value)),
    skip: optional(number),
    delay: optional(number),
    answer: optional(shaped({ status: number, body: anything, headers: optional((value: unknown) => Object(value)) })),
    drop: optional(flag),
  }),
  times: Object(body).times,
});

/** How tests steer the club. `lay` puts a fresh one in place of the present one. */
export const controlRoutes = (lay: (club: Club) => void): Route[] => [
  post('/club-control/reset', jsonOnly, ({ body }) => lay(openClub(read(body, { now: optional(instant) }).now))),

  get('/club-control/clock', anyPage, ({ club }) => club.clock.state()),
  put('/club-control/clock', jsonOnly, ({ club, body }) => {
    club.clock.change(read(body, { now: optional(instant), frozen: optional(flag), advance: optional(number) }));
    return club.clock.state();
  }),

  get('/club-control/records/<collection>', anyPage, ({ club, params }) => collectionOf(club, params.collection).all()),
  get('/club-control/records/<collection>/{id}', anyPage, ({ club, params }) =>
    collectionOf(club, params.collection).get(params.id),
  ),
  post('/club-control/records/<collection>', jsonOnly, ({ club, params, body }) =>
    collectionOf(club, params.collection).add({ ...fields(body), ...read(body, { id: number }) }),
  ),
  patch('/club-control/records/<collection>/{id}', jsonOnly, ({ club, params, body }) =>
    change(collectionOf(club, params.collection).get(params.id), body),
  ),
  remove('/club-control/records/<collection>/{id}', anyPage, ({ club, params }) =>
    collectionOf(club, params.collection).remove(params.id),
  ),

  patch('/club-control/settings', jsonOnly, ({ club, body }) => {
    const { facility } = read(body, { facility: optional(number) });
    const changed = facility ? club.records.facilities.get(facility) : club.records.app.all()[0];
    return change(Object(changed).settings, body, false);
  }),

  put('/club-control/tokens', jsonOnly, ({ club, body }) => {
    const { lifetime, oneTimeRefresh } = read(body, { lifetime: anything, oneTimeRefresh: optional(flag) });
    return club.tokens.change({
      ...(lifetime !== undefined && { lifetime: lifetime === null ? null : number(lifetime, 'lifetime') }),
      ...(oneTimeRefresh !== undefined && { oneTimeRefresh }),
    });
  }),
  remove('/club-control/tokens', anyPage, ({ club }) => club.tokens.forget()),

  post('/club-control/rules', jsonOnly, ({ club, body }) => club.faults.add(rule(body))),
  remove('/club-control/rules', anyPage, ({ club }) => club.faults.end()),
  remove('/club-control/rules/{id}', anyPage, ({ club, params }) => club.faults.end(params.id)),

  get('/club-control/requests', anyPage, ({ club, query }) =>
    club.log.list(read(query, { method: optional(text), path: optional(text), after: optional(number) })),
  ),
  remove('/club-control/requests', anyPage, ({ club }) => club.log.empty()),

  get('/club-control/letters', anyPage, ({ club }) => club.letters),
];
