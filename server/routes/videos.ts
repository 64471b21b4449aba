/*
 * Serves two bundled videos, whole or as the byte range that a player asks for when it seeks.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import type { FastifyInstance } from 'fastify';

import { notFound } from '../http/failure';

const folder = join(__dirname, '../data/videos');
/**
 * The name must be in this list before it becomes part of a path, so a request can't reach other
 * files.
 */
const names = ['electric.mp4', 'engine.mp4'];

/** Video players send range requests. */
export function videoRoutes(app: FastifyInstance) {
  for (const path of ['/videos/:name', '/storage/videos/:name']) {
    app.get<{ Params: { name: string } }>(path, async ({ params, headers }, reply) => {
      if (!names.includes(params.name)) throw notFound();
      const video = await readFile(join(folder, params.name));
      reply.header('Content-Type', 'video/mp4').header('Accept-Ranges', 'bytes');
      const range = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '');
      const from = Number(range?.[1] ?? 0);
      // For 1000 bytes, "bytes=200-" has an empty end, which becomes Infinity and then 999.
      const to = Math.min(Number(range?.[2] || Infinity), video.length - 1);
      if (!range || from > to) return reply.send(video);
      reply.code(206).header('Content-Range', `bytes ${from}-${to}/${video.length}`);
      // The end in Content-Range is inclusive, that of subarray isn't.
      return reply.send(video.subarray(from, to + 1));
    });
  }
}
