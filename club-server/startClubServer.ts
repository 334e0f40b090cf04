import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Instant } from '@/foundation/models/records';
import { openClub } from './core/club';
import { controlRoutes } from './core/control';
import { injected } from './core/faults';
import { Refusal, refuse } from './core/httpErrors';
import { type Incoming, readIncoming } from './core/incomingRequest';
import { listen } from './core/listen';
import { servePicture } from './core/pictures';
import { json, type Reply, send } from './core/responseData';
import { serveReturnPage } from './core/returnPages';
import { findHandler, type Route } from './core/router';
import { publish } from './core/serializeResponse';
import { createWebApp } from './core/webApp';
import { routes } from './routes/appRoutes';
import { passMidnight } from './rules/registerPendingConsents';

type Options = {
  /** 0 takes a free one. */
  port?: number;
  /** The folder of the exported web app. */
  app?: string;
  /** The time in the club at its start. */
  now?: Instant;
  /** Sends no field without a value. */
  leavesOutEmpty?: boolean;
};

/** `10.0.2.2` is how an Android emulator calls this machine, and `….local` how an iPhone in its network does. */
const ownHost = /^(localhost|127\.0\.0\.1|\[::1\]|10\.0\.2\.2|[a-z\d-]+\.local)(:\d+)?$/i;
const loopbackOrigin = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;
const clubAddress = /^\/(vyronline|directory|pages)\//;

const corsHeaders = (origin: string) => ({
  'access-control-allow-origin': origin,
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-allow-headers': 'authorization, accept, accept-language, cache-control, content-type',
  vary: 'Origin',
});

export async function startClubServer({ port = 0, app, now, leavesOutEmpty }: Options = {}) {
  let club = openClub(now);
  const serveWebApp = createWebApp(app);
  const control = controlRoutes((fresh) => {
    club.faults.end();
    club = fresh;
  });

  const answerFrom = (table: Route[], incoming: Incoming) => {
    if (incoming.body === undefined) refuse(400);
    const handle = findHandler(table, incoming) ?? refuse(404, 'ID_NOT_FOUND');
    return handle({ ...incoming, club });
  };

  const answer = async (incoming: Incoming): Promise<Reply> => {
    const { path, origin } = incoming;
    try {
      if (path.startsWith('/club-control/')) return json(await answerFrom(control, incoming));
      if (clubAddress.test(path)) return publish(await answerFrom(routes, incoming), { origin, leavesOutEmpty });
      return serveReturnPage(path) ?? servePicture(path) ?? (await serveWebApp(incoming));
    } catch (error) {
      if (error instanceof Refusal) return publish(error.body, { origin, leavesOutEmpty, status: error.status });
      console.error(error);
      return json({}, 500);
    }
  };

  const answerWithFaults = async (incoming: Incoming, response: ServerResponse) => {
    const { log, faults } = club;
    const fault = faults.claim(incoming);
    const entry = clubAddress.test(incoming.path) ? log.open(incoming, fault?.id ?? null) : undefined;
    const reply = fault?.drop || fault?.answer ? injected(fault) : await answer(incoming);
    if (fault?.delay) await faults.hold(fault);
    if (entry) {
      log.close(entry, fault?.drop ? 0 : reply.status);
      reply.headers['cache-control'] ??= 'no-store';
    }
    if (fault?.drop) response.destroy();
    else send(response, reply);
  };

  const receive = async (request: IncomingMessage, response: ServerResponse) => {
    const { host = '', origin = '' } = request.headers;
    if (!ownHost.test(host)) return send(response, json({}, 403));
    const incoming = await readIncoming(request);
    if (club.clock.hasPassedMidnight()) passMidnight(club);
    if (incoming.path.startsWith('/club-control/')) return send(response, await answer(incoming));
    if (loopbackOrigin.test(origin)) response.setHeaders(new Map(Object.entries(corsHeaders(origin))));
    if (incoming.method === 'OPTIONS') return response.writeHead(204).end();
    await answerWithFaults(incoming, response);
  };

  const door = await listen((request, response) => {
    receive(request, response).catch((error) => {
      console.error(error);
      response.destroy();
    });
  }, port);

  return {
    address: `http://localhost:${door.port}`,
    stop: async () => {
      club.faults.end();
      await door.close();
    },
  };
}
