import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Instant } from '@/foundation/models/records';
import { createClub } from './core/club';
import { createControlRoutes } from './core/control';
import { createFaultResponse } from './core/faults';
import { HttpError, throwHttpError } from './core/httpErrors';
import { type IncomingRequest, parseRequest } from './core/incomingRequest';
import { listen } from './core/listen';
import { servePicture } from './core/pictures';
import { jsonResponse, type ResponseData, sendResponse } from './core/responseData';
import { serveReturnPage } from './core/returnPages';
import { findHandler, type Route } from './core/router';
import { serializeResponse } from './core/serializeResponse';
import { createWebAppHandler } from './core/webApp';
import { appRoutes } from './routes/appRoutes';
import { registerPendingConsents } from './rules/registerPendingConsents';

type Options = {
  /** 0 picks a free port. */
  port?: number;
  webAppFolder?: string;
  /** The initial time of the demo club's clock. */
  now?: Instant;
  /** Leaves empty fields out of the responses, as the servers of some clubs do. */
  omitEmptyFields?: boolean;
};

/** Matches the names of this machine. Android emulators call it `10.0.2.2`. iPhones on the same network call it
 * `….local`, and need the proxy from `docs/on-a-phone.md`. Requests to other hosts are rejected. */
const allowedHost = /^(localhost|127\.0\.0\.1|\[::1\]|10\.0\.2\.2|[a-z\d-]+\.local)(:\d+)?$/i;
const loopbackOrigin = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;
/** Matches the paths of `appRoutes`. Only requests to these paths are logged. */
const appRoutePath = /^\/(vyronline|directory|pages)\//;

const corsHeaders = (origin: string) => ({
  'access-control-allow-origin': origin,
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-allow-headers': 'authorization, accept, accept-language, cache-control, content-type',
  vary: 'Origin',
});

/** Starts the demo club. It serves a club's API and web pages, the exported web app, and a control API for tests. */
export async function startClubServer({ port = 0, webAppFolder, now, omitEmptyFields }: Options = {}) {
  let club = createClub(now);
  const serveWebApp = createWebAppHandler(webAppFolder);
  const controlRouteTable = createControlRoutes((newClub) => {
    club.faults.removeRules();
    club = newClub;
  });

  const callRoute = (routeTable: Route[], request: IncomingRequest) => {
    if (request.body === undefined) throwHttpError(400); // invalid JSON
    const handle = findHandler(routeTable, request) ?? throwHttpError(404, 'ID_NOT_FOUND');
    return handle({ ...request, club });
  };

  const createResponse = async (request: IncomingRequest): Promise<ResponseData> => {
    const { path, origin } = request;
    try {
      if (path.startsWith('/club-control/')) return jsonResponse(await callRoute(controlRouteTable, request));
      if (appRoutePath.test(path))
        return serializeResponse(await callRoute(appRoutes, request), { origin, omitEmptyFields });
      return serveReturnPage(path) ?? servePicture(path) ?? (await serveWebApp(request));
    } catch (error) {
      if (error instanceof HttpError)
        return serializeResponse(error.body, { origin, omitEmptyFields, status: error.status });
      console.error(error);
      return jsonResponse({}, 500);
    }
  };

  /** Responds to a request. If a test has added a fault rule for it, the response is delayed, replaced or dropped. */
  const respondWithFaults = async (request: IncomingRequest, response: ServerResponse) => {
    const { log, faults } = club;
    const fault = faults.selectFault(request);
    const entry = appRoutePath.test(request.path) ? log.start(request, fault?.id ?? null) : undefined;
    if (fault?.drop) {
      if (fault.delay) await faults.waitForDelay(fault);
      if (entry) log.finish(entry, 0);
      response.destroy();
      return;
    }
    const responseData = fault?.answer ? createFaultResponse(fault.answer) : await createResponse(request);
    if (fault?.delay) await faults.waitForDelay(fault);
    if (entry) {
      log.finish(entry, responseData.status);
      responseData.headers['cache-control'] ??= 'no-store';
    }
    sendResponse(response, responseData);
  };

  const handleRequest = async (rawRequest: IncomingMessage, response: ServerResponse) => {
    const { host = '', origin = '' } = rawRequest.headers;
    if (!allowedHost.test(host)) return sendResponse(response, jsonResponse({}, 403));
    const request = await parseRequest(rawRequest);
    if (club.clock.isFirstCheckAfterMidnight()) registerPendingConsents(club);
    // Sent without CORS headers, so that no page from another origin can read from the control API.
    if (request.path.startsWith('/club-control/')) return sendResponse(response, await createResponse(request));
    if (loopbackOrigin.test(origin)) response.setHeaders(new Map(Object.entries(corsHeaders(origin))));
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    await respondWithFaults(request, response);
  };

  const server = await listen((request, response) => {
    handleRequest(request, response).catch((error) => {
      console.error(error);
      response.destroy();
    });
  }, port);

  return {
    address: `http://localhost:${server.port}`,
    stop: async () => {
      club.faults.removeRules();
      await server.close();
    },
  };
}
