/** `npm run dev`: starts the app with hot reload, and the demo club. */
import { createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { run, runDemoClub } from './run.mjs';
import { installPackages } from './setUp.mjs';

/** A port must be free on all these addresses, because some systems let two programs use the same port on different
 * addresses. */
const hosts = ['::', '127.0.0.1', '::1'];
const isFree = (port, host) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', ({ code }) => resolve(code !== 'EADDRINUSE'));
    server.listen(port, host, () => server.close(() => resolve(true)));
  });
/** Returns `port`, or the next free one after it. */
const findPort = async (port) => {
  for (const host of hosts) if (!(await isFree(port, host))) return findPort(port + 1);
  return port;
};

installPackages();
const clubPort = await findPort(8080);
const appPort = await findPort(clubPort + 1);

const address = `http://localhost:${appPort}`;

const app = run(['node_modules/expo/bin/cli', 'start', '--port', appPort], {
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_PUBLIC_CLUB_HOST: `http://localhost:${clubPort}`,
  EXPO_PUBLIC_ENV_TYPE: 'development',
});
const isAppReady = () =>
  fetch(`${address}/status`)
    .then(({ ok }) => ok)
    .catch(() => false);
while (!(await isAppReady()) && app.exitCode === null && !app.signalCode) await setTimeout(300);
// The demo club starts last, because it prints the app's address and opens it in the browser.
if (app.exitCode === null && !app.signalCode) runDemoClub({ APP_ADDRESS: address, PORT: clubPort });
