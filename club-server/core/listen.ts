import { createServer, type RequestListener, type Server } from 'node:http';

const codeOf = (error: unknown) => Object(error).code;
const portOf = (server: Server): number => Object(server.address()).port;

function open(listener: RequestListener, port: number, host: string): Promise<Server> {
  // A kept connection must outlive the pauses of a test, or its next request meets a closed door.
  const server = createServer({ keepAliveTimeout: 120_000 }, listener);
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => resolve(server));
  });
}

const close = (server: Server) =>
  new Promise<void>((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });

/** Listens on this machine only, by both of its addresses. Port 0 takes a free one. */
export async function listen(listener: RequestListener, port: number) {
  const first = await open(listener, port, '127.0.0.1');
  const taken = portOf(first);
  try {
    const second = await open(listener, taken, '::1');
    return { port: taken, close: () => Promise.all([close(first), close(second)]) };
  } catch (error) {
    if (codeOf(error) !== 'EADDRINUSE') return { port: taken, close: () => close(first) }; // no IPv6 here
    await close(first);
    if (port) throw error;
    return listen(listener, port);
  }
}
