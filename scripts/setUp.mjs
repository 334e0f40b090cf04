/** What a fresh clone lacks: the locked packages, and a browser for the journeys. Needs nothing but Node and npm. */
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const run = (command, ...args) =>
  execFileSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
const isThere = (command) => spawnSync(command, ['--version'], { stdio: 'ignore' }).status === 0;

const installedMark = 'node_modules/.installed-lock';

export const installPackages = () => {
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(installedMark) && readFileSync(installedMark, 'utf8') === lock) return;
  console.log('Installing the packages…');
  run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error');
  writeFileSync(installedMark, lock);
};

const browsers = [process.env.CHROMIUM, 'chromium', 'chromium-browser', 'google-chrome'];

export const findOrInstallBrowser = () => {
  if (browsers.some((name) => name && isThere(name))) return;
  console.log('Installing a browser for the journeys…');
  if (process.getuid?.() === 0 && isThere('apt-get')) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium');
  } else {
    run('npx', 'playwright', 'install', 'chromium');
  }
};
