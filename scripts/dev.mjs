/** `npm run dev`: the demo club, and the app with hot reload beside it. */
import { createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { run, runClub } from './run.mjs';
import { installPackages } from './setUp.mjs';

/** Some systems lend a port out twice when only one of its addresses is taken. */
const hosts = ['::', '127.0.0.1', '::1'];
const isFree = (port, host) =>
  new Promise((resolve) => {
    const door = createServer();
    door.once('error', ({ code }) => resolve(code !== 'EADDRINUSE'));
    door.listen(port, host, () => door.close(() => resolve(true)));
  });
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
const isOpen = () =>
  fetch(`${address}/status`)
    .then(({ ok }) => ok)
    .catch(() => false);
while (!(await isOpen()) && app.exitCode === null && !app.signalCode) await setTimeout(300);
// The club comes last, because it says and opens the address.
if (app.exitCode === null && !app.signalCode) runClub({ APP_ADDRESS: address, PORT: clubPort });
