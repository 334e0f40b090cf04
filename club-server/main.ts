import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { startClubServer } from './startClubServer';

const preferredPort = Number(process.env.PORT) || 8080;
const webAppFolder = join(__dirname, '..', 'dist', 'web');

/** Starts the server on `port`, or on the next free port if other programs use it. */
async function startOnFreePort(port: number): ReturnType<typeof startClubServer> {
  try {
    return await startClubServer({ port, webAppFolder: existsSync(webAppFolder) ? webAppFolder : undefined });
  } catch (error) {
    if (Object(error).code !== 'EADDRINUSE') throw error;
    return startOnFreePort(port + 1);
  }
}

/** Hides past classes in the app, so that people who try it out see only upcoming classes. Tests need past classes, so
 * this is not the default. */
const hidePastClasses = (address: string) =>
  fetch(`${address}/club-control/settings`, {
    method: 'PATCH',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ set: { internetHideOldGroupActivities: true } }),
  });

const openCommands: Partial<Record<NodeJS.Platform, string>> = { darwin: 'open', win32: 'explorer' };

/** Opens a URL in the default browser. Errors are ignored, because the URL is also printed in the terminal. */
const openBrowser = (address: string) =>
  spawn(openCommands[process.platform] ?? 'xdg-open', [address], { stdio: 'ignore' }).on('error', () => {});

startOnFreePort(preferredPort).then(async (server) => {
  await hidePastClasses(server.address);
  const address = process.env.APP_ADDRESS ?? server.address;
  if (process.env.OPEN_BROWSER && process.stdout.isTTY) openBrowser(address);
  console.log(`Merry Otter Club is open: ${address}`);
  console.log('Log in as anna@otter.test with the password Sunny-Day-7');
});
