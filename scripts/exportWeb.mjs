/** Exports the web build into `dist/<name>`, unless the one there is newer than everything it is made of. */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const sources = ['src', 'public', 'index.ts', 'app.json', 'package-lock.json', 'metro.config.js', 'babel.config.js'];

const newest = (path) =>
  statSync(path).isDirectory()
    ? Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))))
    : statSync(path).mtimeMs;

export const exportWeb = (name, settings) => {
  const page = join('dist', name, 'index.html');
  if (existsSync(page) && statSync(page).mtimeMs > Math.max(...sources.map(newest))) return;
  console.log('Building the app…');
  const { status } = spawnSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', join('dist', name)], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) throw new Error('The app could not be built');
};
