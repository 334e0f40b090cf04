import type { Club } from './club';
import { API_BASE, type Incoming } from './incomingRequest';

type Names<
  Path extends string,
  Open extends string,
  Close extends string,
> = Path extends `${string}${Open}${infer Name}${Close}${infer Rest}` ? Name | Names<Rest, Open, Close> : never;

/** `/customers/{customer}/devices` has a number, `/messages/<type>` a word. */
type Params<Path extends string> = { [Name in Names<Path, '{', '}'>]: number } & {
  [Name in Names<Path, '<', '>'>]: string;
};

export type Request = Pick<Incoming, 'query' | 'body' | 'origin' | 'headers'> & {
  club: Club;
  params: Record<string, unknown>;
};

/** Lets a request in, and tells who sends it; see access.ts. */
export type Access<Who> = (request: Request) => Who;

export type Call<Path extends string, Who> = Omit<Request, 'params'> & { params: Params<Path>; member: Who };

export type Route = { method: string; pattern: RegExp; handle: (request: Request) => unknown };

/** These addresses stand for themselves; all others lie below the API's base address. */
const standsAlone = /^\/(vyronline|directory|pages|club-control)\//;

function patternOf(path: string) {
  const whole = standsAlone.test(path) ? path : API_BASE + path;
  return new RegExp(`^${whole.replace(/\{(\w+)\}/g, '(?<$1>\\d+)').replace(/\/<(\w+)>/g, '/(?<$1>[\\w-]+)')}$`);
}

function paramsOf<Path extends string>(path: Path, found: Request['params']) {
  const named = Object.entries(found).map(([name, value]) => [
    name,
    path.includes(`{${name}}`) ? Number(value) : value,
  ]);
  return Object.fromEntries(named) as Params<Path>; // the names come from the path itself
}

const routeFor =
  (method: string) =>
  <Path extends string, Who>(path: Path, access: Access<Who>, handler: (call: Call<Path, Who>) => unknown): Route => ({
    method,
    pattern: patternOf(path),
    handle: (request) => handler({ ...request, params: paramsOf(path, request.params), member: access(request) }),
  });

export const get = routeFor('GET');
export const post = routeFor('POST');
export const put = routeFor('PUT');
export const patch = routeFor('PATCH');
export const remove = routeFor('DELETE');

/** What a table of routes answers; undefined where it knows no such address. */
export function findHandler(routes: Route[], { method, path }: Incoming) {
  for (const route of routes) {
    const match = route.method === method && route.pattern.exec(path);
    if (match) return (request: Omit<Request, 'params'>) => route.handle({ ...request, params: match.groups ?? {} });
  }
}
