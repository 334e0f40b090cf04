/** Exports web builds into `dist/<name>`, each with its settings. */
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, statSync, utimesSync } from 'node:fs';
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
/** By the time of the last change to a file or its place: an older copy that was put back is new, too. */
const newest = (path) => {
  const about = statSync(path);
  const inside = about.isDirectory() ? readdirSync(path).map((name) => newest(join(path, name))) : [];
  return Math.max(about.ctimeMs, ...inside);
};
const pageOf = (name) => join('dist', name, 'index.html');
const isFresh = (name) => existsSync(pageOf(name)) && statSync(pageOf(name)).mtimeMs > Math.max(...sources.map(newest));

const exportOne = async (name) => {
  const begun = new Date();
  await runExport(name);
  utimesSync(pageOf(name), begun, begun); // what was saved meanwhile may not be in it
};

const runExport = (name) =>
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
