/*
 * Serves the exported web app from a folder, compressed where the browser accepts it. A request
 * first tries the file at its path, then `index.html`, and at last gets a plain text hint; an
 * error while reading or compressing counts as a missing file. Compressed copies of hashed files
 * are shared between requests through a map that lives as long as the handler.
 */
import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { IncomingRequest } from './incomingRequest';
import { ResponseData } from './responseData';

const contentTypes: Record<string, string> = {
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
/**
 * Formats such as PNG, JPEG and WOFF2 are left out, because their content is already compressed.
 */
const compressibleExtensions = new Set([
  '.css',
  '.html',
  '.js',
  '.json',
  '.map',
  '.mjs',
  '.otf',
  '.svg',
  '.ttf',
  '.txt',
  '.wasm',
]);

/**
 * Brotli's quality goes up to 11, which is Node's default and far slower than 5.
 */
const fastCompression = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };
/**
 * The order is the preference: a browser that sends `gzip, deflate, br` gets `br`.
 */
const encodings = [
  { name: 'br', compress: (file: Buffer) => promisify(brotliCompress)(file, fastCompression) },
  { name: 'gzip', compress: (file: Buffer) => promisify(gzip)(file) },
];

const exportHint = 'There is no web app here yet: "npx expo export --platform web --output-dir dist/web" makes one.\n';

/** Returns a handler that serves the files of the exported web app. Paths without a file get `index.html`, because they
 * are screens of the app. Without a web app, the response explains how to export it. */
export function createWebAppHandler(folder: string | undefined) {
  // Holds promises instead of finished buffers, so requests that arrive during a compression wait
  // for it and don't start another.
  const compressedFiles = new Map<string, Promise<Buffer>>();

  const serveFile = async (appFolder: string, path: string, acceptedEncodings: string): Promise<ResponseData> => {
    const filePath = decodeURIComponent(path);
    // Checked after decoding, because `%2e%2e` becomes `..` only then.
    if (filePath.split(/[/\\]/).includes('..')) throw new Error('The path leads out of the folder with the web app');
    const body = await readFile(join(appFolder, filePath));
    const extension = extname(path);
    // The names of these files contain a hash of their content, so they can be cached forever.
    const isHashed = path.startsWith('/_expo/') || path.startsWith('/assets/');
    const headers = {
      'content-type': contentTypes[extension] ?? 'application/octet-stream',
      'cache-control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    const encoding =
      compressibleExtensions.has(extension) && encodings.find(({ name }) => acceptedEncodings.includes(name));
    if (!encoding) return new ResponseData(body, headers);
    const key = `${encoding.name} ${path}`;
    const compressedBody = compressedFiles.get(key) ?? encoding.compress(body);
    // Other files, such as `index.html`, can change under the same name, so a kept copy could be
    // out of date.
    if (isHashed) compressedFiles.set(key, compressedBody);
    return new ResponseData(await compressedBody, {
      ...headers,
      'content-encoding': encoding.name,
      vary: 'Accept-Encoding, Origin',
    });
  };

  return async ({ path, headers }: IncomingRequest): Promise<ResponseData> => {
    const acceptedEncodings = String(headers['accept-encoding'] ?? '');
    // Reading `/` fails because it is a folder, so that path leads to `index.html`, too.
    const serveIfExists = async (filePath: string) =>
      folder ? serveFile(folder, filePath, acceptedEncodings).catch(() => undefined) : undefined;
    return (
      (await serveIfExists(path)) ??
      (await serveIfExists('/index.html')) ??
      new ResponseData(exportHint, { 'content-type': 'text/plain; charset=utf-8' })
    );
  };
}
