import type { Club } from './club';
import { API_BASE, type IncomingRequest } from './incomingRequest';

type ParamNames<
  Path extends string,
  Opening extends string,
  Closing extends string,
> = Path extends `${string}${Opening}${infer Name}${Closing}${infer Rest}`
  ? Name | ParamNames<Rest, Opening, Closing>
  : never;

/** The parameters in a route's path: numbers in braces, as in `/customers/{customer}`, and words in angle brackets, as
 * in `/messages/<type>`. */
type Params<Path extends string> = { [Name in ParamNames<Path, '{', '}'>]: number } & {
  [Name in ParamNames<Path, '<', '>'>]: string;
};

/** The request that access checks get, with the demo club's state and the parameters from the path. */
export type RouteRequest = Pick<IncomingRequest, 'query' | 'body' | 'origin' | 'headers'> & {
  club: Club;
  params: Record<string, unknown>;
};

/** Throws if the sender isn't allowed to use the route. Otherwise returns the logged-in member, or undefined for a
 * guest. */
export type AccessCheck<Sender> = (request: RouteRequest) => Sender;

/** The request that a route's handler gets once the access check has passed. `member` is the result of that check. */
export type AuthorizedRequest<Path extends string, Sender> = Omit<RouteRequest, 'params'> & {
  params: Params<Path>;
  member: Sender;
};

export type Route = { method: string; pattern: RegExp; handle: (request: RouteRequest) => unknown };

/** Matches routes that are declared with their full path. All others are relative to the API's base path. */
const fullPathPattern = /^\/(vyronline|directory|pages|club-control)\//;

function createPathPattern(path: string) {
  const fullPath = fullPathPattern.test(path) ? path : API_BASE + path;
  return new RegExp(`^${fullPath.replace(/\{(\w+)\}/g, '(?<$1>\\d+)').replace(/\/<(\w+)>/g, '/(?<$1>[\\w-]+)')}$`);
}

function convertParams<Path extends string>(path: Path, matchedParams: RouteRequest['params']) {
  const convertedEntries = Object.entries(matchedParams).map(([name, value]) => [
    name,
    path.includes(`{${name}}`) ? Number(value) : value,
  ]);
  return Object.fromEntries(convertedEntries) as Params<Path>; // the names come from the path's pattern
}

/** Creates a function such as `get`, which defines a route for one HTTP method. `checkAccess` throws if the sender
 * isn't allowed to use the route, and otherwise returns the request's `member`. */
const createRouteFunction =
  (method: string) =>
  <Path extends string, Sender>(
    path: Path,
    checkAccess: AccessCheck<Sender>,
    handler: (request: AuthorizedRequest<Path, Sender>) => unknown,
  ): Route => ({
    method,
    pattern: createPathPattern(path),
    handle: (request) =>
      handler({ ...request, params: convertParams(path, request.params), member: checkAccess(request) }),
  });

export const get = createRouteFunction('GET');
export const post = createRouteFunction('POST');
export const put = createRouteFunction('PUT');
export const patch = createRouteFunction('PATCH');
export const del = createRouteFunction('DELETE');

/** Finds the route for a request, and returns a function that runs it. Returns undefined if there is no such route. */
export function findHandler(routes: Route[], { method, path }: IncomingRequest) {
  for (const route of routes) {
    const match = route.method === method && route.pattern.exec(path);
    if (match)
      return (request: Omit<RouteRequest, 'params'>) => route.handle({ ...request, params: match.groups ?? {} });
  }
}
