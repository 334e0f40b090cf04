/** Exports web builds into `dist/<name>`, each with its settings. */
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

export const builds = {
  web: { EXPO_PUBLIC_ENV_TYPE: 'development' },
  e2e: { EXPO_PUBLIC_ENV_TYPE: 'e2e' },
  generic: { EXPO_PUBLIC_ENV_TYPE: 'e2e', EXPO_PUBLIC_INDIVIDUAL_APP: 'false' },
  gallery: { EXPO_PUBLIC_BUILD: 'gallery' },
};
/** Those that the journeys play. */
export const playedBuilds = ['e2e', 'generic', 'gallery'];

const sources = [
  'src',
  'public',
  'index.ts',
  'app.json',
  'app.config.js',
  'package-lock.json',
  'metro.config.js',
  'babel.config.js',
];
const newest = (path) =>
  statSync(path).isDirectory()
    ? Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))))
    : statSync(path).mtimeMs;
const isFresh = (name) => {
  const page = join('dist', name, 'index.html');
  return existsSync(page) && statSync(page).mtimeMs > Math.max(...sources.map(newest));
};

const exportOne = (name) =>
  new Promise((resolve, reject) => {
    const settings = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...builds[name] };
    spawn('npx', ['expo', 'export', '--platform', 'web', '--output-dir', join('dist', name)], {
      env: { ...process.env, ...settings },
      stdio: ['ignore', 'ignore', 'inherit'],
      shell: process.platform === 'win32',
    }).on('exit', (code) => (code === 0 ? resolve() : reject(new Error(`The build "${name}" failed`))));
  });

/** Leaves a build alone that is newer than everything it is made of. */
export const exportWeb = async (...names) => {
  const stale = names.filter((name) => !isFresh(name));
  if (stale.length > 0) console.log('Building the app…');
  await Promise.all(stale.map(exportOne));
};
