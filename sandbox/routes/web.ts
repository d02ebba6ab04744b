/*
 * Answers GET requests that no route has taken from the folder of a web build, and refuses the
 * others with a 404. The path is matched to a file first; a path without an extension that names
 * no file gets index.html, so the page can work out the address itself. Type, caching and encoding
 * are then chosen from the file that is really sent, and compressed bytes stay in a map shared by
 * all requests of one registration.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, normalize, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { isServed } from '../core/faults';
import { Refusal } from '../core/refusal';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.mp4': 'video/mp4',
};
const COMPRESSIBLE = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf', '.wasm']);
const HASHED_NAME = /[-.][0-9a-f]{16,}\./;

/**
 * The order is the preference: encodingFor takes the first key it finds in Accept-Encoding, so
 * "gzip, deflate, br" gives br. The chosen key also goes out as Content-Encoding.
 */
const ENCODERS = {
  /** The build has laid its own copy beside large files. */
  br: async (file: string) =>
    existsSync(`${file}.br`)
      ? readFileSync(`${file}.br`)
      : promisify(brotliCompress)(readFileSync(file), { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (file: string) => promisify(gzip)(readFileSync(file)),
};
type Encoding = keyof typeof ENCODERS;

function encodingFor(request: FastifyRequest, extension: string): Encoding | undefined {
  const accepted = String(request.headers['accept-encoding'] ?? '');
  if (!COMPRESSIBLE.has(extension)) return undefined;
  return (Object.keys(ENCODERS) as Encoding[]).find((encoding) => accepted.includes(encoding));
}

/** Serves the web build; every path of the app itself leads to its one page. */
export function webRoutes(app: FastifyInstance, webRoot: string | undefined): void {
  const packed = new Map<string, Promise<Buffer>>();
  const root = webRoot === undefined ? undefined : resolve(webRoot);

  /** Compressed once for each state of the file. */
  const bytesOf = (file: string, encoding: Encoding | undefined): Buffer | Promise<Buffer> => {
    if (!encoding) return readFileSync(file);
    const key = `${encoding}:${file}:${statSync(file).mtimeMs}`;
    const known = packed.get(key) ?? ENCODERS[encoding](file);
    // The promise is stored before it settles, so requests that arrive together share one
    // compression.
    packed.set(key, known);
    return known;
  };

  app.setNotFoundHandler(async (request, reply) => {
    const path = new URL(request.url, 'http://localhost').pathname;
    const isApp = root !== undefined && request.method === 'GET' && !isServed(path) && !path.startsWith('/test/');
    if (!isApp) throw new Refusal(404, 404, `there is nothing at ${path}`);

    // Decoding must come before normalize, so that escaped separators are resolved too:
    // "/a/..%2fb" becomes "/b".
    const asked = join(root, normalize(decodeURIComponent(path)));
    const isFile = asked.startsWith(root) && existsSync(asked) && statSync(asked).isFile();
    // A missing "/logo.png" has to fail here, or the browser would get the HTML page in place of
    // an image.
    if (!isFile && extname(path) !== '') throw new Refusal(404, 404, `there is no file ${path}`);

    const file = isFile ? asked : join(root, 'index.html');
    const extension = extname(file);
    const encoding = encodingFor(request, extension);
    // A hashed name changes with its content and can be kept for a year; index.html is
    // revalidated, so that it leads to the new names.
    reply.header('Cache-Control', HASHED_NAME.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache');
    reply.header('Vary', 'Accept-Encoding').type(TYPES[extension] ?? 'application/octet-stream');
    if (encoding) reply.header('Content-Encoding', encoding);
    return reply.send(await bytesOf(file, encoding));
  });
}
