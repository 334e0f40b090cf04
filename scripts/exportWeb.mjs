/** Builds the app for browsers, with different settings, into `dist/<name>`. */
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';

export const builds = {
  web: { EXPO_PUBLIC_ENV_TYPE: 'development' },
  e2e: { EXPO_PUBLIC_ENV_TYPE: 'e2e' },
  generic: { EXPO_PUBLIC_ENV_TYPE: 'e2e', EXPO_PUBLIC_INDIVIDUAL_APP: 'false' },
  gallery: { EXPO_PUBLIC_BUILD: 'gallery' },
};
export const journeyBuilds = ['e2e', 'generic', 'gallery'];

/** The files and folders that a build depends on. */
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
/** Returns the time of the latest change to a file or folder. Uses `ctime` instead of `mtime`, so that an old copy that
 * was put back counts as a change. */
const getLatestChange = (path) => {
  const stats = statSync(path);
  const contentChanges = stats.isDirectory() ? readdirSync(path).map((name) => getLatestChange(join(path, name))) : [];
  return Math.max(stats.ctimeMs, ...contentChanges);
};
const getIndexPath = (name) => join('dist', name, 'index.html');
const isUpToDate = (name) =>
  existsSync(getIndexPath(name)) && statSync(getIndexPath(name)).mtimeMs > Math.max(...sources.map(getLatestChange));

const exportBuild = async (name) => {
  const startedAt = new Date();
  await runExport(name);
  // Dates the build to its start. Changes saved after that may be missing in it, and must count as newer.
  utimesSync(getIndexPath(name), startedAt, startedAt);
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

/** Updates the named builds. Skips those that are newer than all their sources. */
export const exportWeb = async (...names) => {
  const outdated = names.filter((name) => !isUpToDate(name));
  if (outdated.length > 0) console.log('Building the app…');
  await Promise.all(outdated.map(exportBuild));
};
