import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Incoming } from './incomingRequest';
import { Reply } from './responseData';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mjs': 'text/javascript; charset=utf-8',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const shrinks = new Set(['.css', '.html', '.js', '.json', '.map', '.mjs', '.otf', '.svg', '.ttf', '.txt', '.wasm']);

const quick = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };
const codings = [
  { name: 'br', shrink: (file: Buffer) => promisify(brotliCompress)(file, quick) },
  { name: 'gzip', shrink: (file: Buffer) => promisify(gzip)(file) },
];

const howToExport = 'There is no web app here yet: "npx expo export --platform web --output-dir dist/web" makes one.\n';

/** Serves the exported web app from its folder; an address without a file is a screen of the app. */
export function createWebApp(folder: string | undefined) {
  const shrunk = new Map<string, Promise<Buffer>>();

  const serveFile = async (path: string, accepted: string): Promise<Reply> => {
    const wanted = decodeURIComponent(path);
    if (wanted.split(/[/\\]/).includes('..')) throw new Error('Not in the folder of the app');
    const body = await readFile(join(`${folder}`, wanted));
    const ending = extname(path);
    const isHashed = path.startsWith('/_expo/') || path.startsWith('/assets/');
    const headers = {
      'content-type': types[ending] ?? 'application/octet-stream',
      'cache-control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    const coding = shrinks.has(ending) && codings.find(({ name }) => accepted.includes(name));
    if (!coding) return new Reply(body, headers);
    const key = `${coding.name} ${path}`;
    const smaller = shrunk.get(key) ?? coding.shrink(body);
    if (isHashed) shrunk.set(key, smaller);
    return new Reply(await smaller, { ...headers, 'content-encoding': coding.name, vary: 'Accept-Encoding, Origin' });
  };

  return async ({ path, headers }: Incoming): Promise<Reply> => {
    const accepted = String(headers['accept-encoding'] ?? '');
    for (const candidate of [path, '/index.html']) {
      const found = folder && (await serveFile(candidate, accepted).catch(() => undefined));
      if (found) return found;
    }
    return new Reply(howToExport, { 'content-type': 'text/plain; charset=utf-8' });
  };
}
