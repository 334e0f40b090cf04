import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { startClubServer } from './startClubServer';

const wanted = Number(process.env.PORT) || 8080;
const app = join(__dirname, '..', 'dist', 'web');

/** Another programme may have the port: the next free one will do. */
async function start(port: number): ReturnType<typeof startClubServer> {
  try {
    return await startClubServer({ port, app: existsSync(app) ? app : undefined });
  } catch (error) {
    if (Object(error).code !== 'EADDRINUSE') throw error;
    return start(port + 1);
  }
}

/** Who looks around wants to know what is still to come. Tests keep the whole day. */
const hidePastClasses = (address: string) =>
  fetch(`${address}/club-control/settings`, {
    method: 'PATCH',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ set: { internetHideOldGroupActivities: true } }),
  });

const openers: Partial<Record<NodeJS.Platform, string>> = { darwin: 'open', win32: 'explorer' };

/** Where somebody sits before the screen, the browser opens by itself; who has none reads the address. */
const openBrowser = (address: string) =>
  spawn(openers[process.platform] ?? 'xdg-open', [address], { stdio: 'ignore' }).on('error', () => {});

start(wanted).then(async (club) => {
  await hidePastClasses(club.address);
  const address = process.env.APP_ADDRESS ?? club.address;
  if (process.env.OPEN_BROWSER && process.stdout.isTTY) openBrowser(address);
  console.log(`Merry Otter Club is open: ${address}`);
  console.log('Log in as anna@otter.test with the password Sunny-Day-7');
});
