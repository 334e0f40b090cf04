import { createServer, type RequestListener, type Server } from 'node:http';

const getErrorCode = (error: unknown) => Object(error).code;
const getPort = (server: Server): number => Object(server.address()).port;

function startServer(listener: RequestListener, port: number, host: string): Promise<Server> {
  // Keeps idle connections open during long pauses in a test. Otherwise the test's next request could fail.
  const server = createServer({ keepAliveTimeout: 120_000 }, listener);
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => resolve(server));
  });
}

const stopServer = (server: Server) =>
  new Promise<void>((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });

/** Listens on both loopback addresses, 127.0.0.1 and ::1, so that only this machine can connect. Port 0 picks a port
 * that is free on both. */
export async function listen(listener: RequestListener, port: number) {
  const ipv4Server = await startServer(listener, port, '127.0.0.1');
  const actualPort = getPort(ipv4Server);
  try {
    const ipv6Server = await startServer(listener, actualPort, '::1');
    return { port: actualPort, close: () => Promise.all([stopServer(ipv4Server), stopServer(ipv6Server)]) };
  } catch (error) {
    // Without IPv6 on this machine, 127.0.0.1 is enough.
    if (getErrorCode(error) !== 'EADDRINUSE') return { port: actualPort, close: () => stopServer(ipv4Server) };
    // Another program uses the port on ::1. Tries another port, unless the caller wants this one.
    await stopServer(ipv4Server);
    if (port) throw error;
    return listen(listener, port);
  }
}
