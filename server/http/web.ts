/*
 * Answers the requests that no route has matched: with a file of the build folder, with index.html
 * for a page address, or with a 404. It hangs on the not-found handler, so registered routes come
 * first. Compressed files are kept in memory by encoding and path, and made again when the file's
 * modification time changes.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize, resolve, sep } from 'node:path';

import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { isApiPath } from './access';
import { acceptedEncoding, compress } from './compression';
import { notFound } from './failure';

const contentTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
};
const compressible = /^\.(html|js|css|json|map|svg|ttf|ico)$/;
/** Names with a content hash never change what they hold. */
const hashed = /[.-][0-9a-f]{16,}\.\w+$/;

/** A URL with a broken escape still opens the app: its "%" is taken literally. */
export function readableUrl(url: string) {
  const [path] = url.split('?');
  try {
    decodeURIComponent(path);
    return url;
  } catch {
    // Valid escapes in the path are taken literally too, and the query stays as it was:
    // "/a%zz?x=1" becomes "/a%25zz?x=1".
    return path.replaceAll('%', '%25') + url.slice(path.length);
  }
}

/**
 * Keeping the promise instead of the finished buffer lets requests that arrive during the
 * compression wait for the same work.
 */
type Kept = { changed: number; body: Promise<Buffer> };

/** Serves the web build; every page address opens the app, which reads the address itself. */
export function serveWeb(app: FastifyInstance, folder: string | null) {
  const root = folder && resolve(folder);
  const kept = new Map<string, Kept>();

  function fileOf(url: string): string | null {
    if (!root) return null;
    let path: string;
    try {
      path = decodeURIComponent(url.split('?')[0]);
    } catch {
      return null;
    }
    const file = normalize(join(root, path));
    // The separator matters: with the root /srv/dist, the path "/../dist-old/a.js" becomes
    // /srv/dist-old/a.js, which starts with the root's name but lies outside the folder.
    if (!file.startsWith(root + sep) || path.includes('\0')) return null;
    return existsSync(file) && statSync(file).isFile() ? file : null;
  }

  async function send(request: FastifyRequest, reply: FastifyReply, file: string) {
    const type = extname(file).toLowerCase();
    reply
      .header('Content-Type', contentTypes[type] ?? 'application/octet-stream')
      .header('Cache-Control', hashed.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache');
    const changed = statSync(file).mtimeMs;
    const tag = `"${changed.toString(36)}"`;
    reply.header('ETag', tag);
    // The tag is the modification time in base 36, so an unchanged file is answered without being
    // read.
    if (request.headers['if-none-match'] === tag) return reply.code(304).send();
    const encoding = compressible.test(type) ? acceptedEncoding(request) : null;
    if (!encoding) return reply.send(createReadStream(file));
    const key = `${encoding} ${file}`;
    let entry = kept.get(key);
    // A missing entry gives undefined, so the first request and a changed file both take this
    // branch.
    if (entry?.changed !== changed) {
      entry = { changed, body: readFile(file).then((body) => compress(body, encoding, 8)) };
      kept.set(key, entry);
    }
    return reply
      .header('Content-Encoding', encoding)
      .header('Vary', 'Accept-Encoding')
      .send(await entry.body);
  }

  app.setNotFoundHandler(async (request, reply) => {
    const isPage = request.method === 'GET' || request.method === 'HEAD';
    if (!isPage || isApiPath(request.url)) throw notFound(`No such request: ${request.method}`);
    const file = fileOf(request.url);
    if (file) return send(request, reply, file);
    // This is null when there is no build folder or it holds no index.html; the answer is then a
    // 404.
    const index = fileOf('/index.html');
    // A missing picture or script must not turn into a page.
    if (!index || contentTypes[extname(request.url.split('?')[0]).toLowerCase()]) throw notFound();
    return send(request, reply, index);
  });
}
