/** Installs what a fresh clone lacks: the packages, and a browser for the journeys. Must not import packages, because
 * they might not be installed yet. */
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const run = (command, ...args) =>
  execFileSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
const isInstalled = (command) => spawnSync(command, ['--version'], { stdio: 'ignore' }).status === 0;

/** Contains the hash of the lock file whose packages are installed. */
const installedHashFile = 'node_modules/.installed-lock';

export const installPackages = () => {
  const lockHash = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(installedHashFile) && readFileSync(installedHashFile, 'utf8') === lockHash) return;
  console.log('Installing the packages…');
  run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error');
  writeFileSync(installedHashFile, lockHash);
};

const browsers = [process.env.CHROMIUM, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

export const findOrInstallBrowser = () => {
  if (browsers.some((name) => name && isInstalled(name))) return;
  console.log('Installing a browser for the journeys…');
  if (process.getuid?.() === 0 && isInstalled('apt-get')) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', 'chromium');
  } else {
    run('npx', 'playwright', 'install', 'chromium');
  }
};
