import type { FastifyInstance, FastifyReply } from 'fastify';

import { notFound } from '../http/failure';
import type { World } from '../world';
import { bannerPicture } from './banner';
import { carPicture } from './car';
import { flagPicture } from './flags';
import { articlePicture, coverPicture, makeLogo, portrait } from './marks';

/** Folder of a picture name to what draws it; names are drawn, never stored. */
const drawings: Record<string, (name: string) => string | null> = {
  cars: carPicture,
  banners: bannerPicture,
  covers: coverPicture,
  profiles: portrait,
  articles: articlePicture,
  makes: makeLogo,
  flags: flagPicture,
};

const drawn = new Map<string, string>();
const KEPT = 3000;

function draw(folder: string, file: string): string | null {
  const key = `${folder}/${file}`;
  let picture = drawn.get(key) ?? null;
  if (!picture && file.endsWith('.svg')) {
    picture = drawings[folder]?.(file.slice(0, -4)) ?? null;
    if (picture) {
      if (drawn.size >= KEPT) drawn.clear();
      drawn.set(key, picture);
    }
  }
  return picture;
}

export function pictureRoutes(app: FastifyInstance, _world: World) {
  const answer = (reply: FastifyReply, folder: string, file: string) => {
    const picture = draw(folder, file);
    if (!picture) throw notFound();
    return reply
      .header('Content-Type', 'image/svg+xml')
      .header('Cache-Control', 'public, max-age=604800')
      .send(picture);
  };
  for (const base of ['/storage/:folder/:file', '/gradix/:folder/:file']) {
    app.get<{ Params: { folder: string; file: string } }>(base, async (request, reply) =>
      answer(reply, request.params.folder, request.params.file),
    );
  }
  app.get<{ Params: { file: string } }>('/flags/:file', async (request, reply) =>
    answer(reply, 'flags', request.params.file),
  );
}
