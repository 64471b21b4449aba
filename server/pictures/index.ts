/*
 * Serves generated SVG pictures and uploaded files over HTTP. A request is reduced to a folder and
 * a file name; send looks for an upload first, then asks draw, which picks the drawing function by
 * folder and keeps its result in a map shared by all requests. Logos take a separate route
 * straight to logoPicture and skip that map. Whichever way is taken, a null picture becomes a
 * not-found error and a found one leaves through the same headers.
 */
import type { FastifyInstance, FastifyReply } from 'fastify';

import { notFound } from '../http/failure';
import type { World } from '../world';
import { bannerPicture } from './banner';
import { carPicture } from './car';
import { flagPicture } from './flags';
import { partPicture } from './goods';
import { iconPicture } from './icons';
import { inspectionPicture } from './inspection';
import { logoPicture } from './logos';
import { providerPicture } from './providers';
import { articlePicture, coverPicture, makeLogo, portrait } from './marks';

/** The drawing function for each picture folder; pictures are generated, never stored. */
const drawings: Record<string, (name: string) => string | null> = {
  cars: carPicture,
  UploadedFiles: carPicture,
  inspection: inspectionPicture,
  banners: bannerPicture,
  covers: coverPicture,
  profiles: portrait,
  articles: articlePicture,
  makes: makeLogo,
  flags: flagPicture,
  icons: iconPicture,
  parts: partPicture,
  places: providerPicture,
};

const drawn = new Map<string, string>();
const KEPT = 3000;

function draw(folder: string, file: string): string | null {
  const key = `${folder}/${file}`;
  let picture = drawn.get(key) ?? null;
  // Only names ending in .svg reach a drawing function, and they lose those four characters first:
  // icons/key-ai.svg calls iconPicture with key-ai.
  if (!picture && file.endsWith('.svg')) {
    picture = drawings[folder]?.(file.slice(0, -4)) ?? null;
    if (picture) {
      // Empties the whole map at the limit instead of dropping single entries; a lost picture is
      // simply drawn again on its next request. Null results are not stored, so unknown names take
      // no room.
      if (drawn.size >= KEPT) drawn.clear();
      drawn.set(key, picture);
    }
  }
  return picture;
}

export function pictureRoutes(app: FastifyInstance, world: World) {
  const answer = (reply: FastifyReply, type: string, picture: string | Buffer) =>
    reply
      .header('Content-Type', type)
      .header('Cache-Control', 'public, max-age=604800')
      .header('X-Content-Type-Options', 'nosniff')
      .send(picture);
  const send = (reply: FastifyReply, folder: string, file: string) => {
    // For other folders this is false, and for an unknown upload undefined; both fall through to
    // draw.
    const upload = folder === 'uploads' && world.uploads.get(`uploads/${file}`);
    if (upload) return answer(reply, upload.type, upload.data);
    const picture = draw(folder, file);
    if (!picture) throw notFound();
    return answer(reply, 'image/svg+xml', picture);
  };

  type Params = { folder: string; file: string };
  for (const base of ['/storage/:folder/:file', '/gradix/:folder/:file', '/gradix-client/:folder/:file']) {
    app.get<{ Params: Params }>(base, async ({ params }, reply) => send(reply, params.folder, params.file));
  }
  for (const folder of ['flags', 'icons']) {
    app.get<{ Params: Params }>(`/${folder}/:file`, async ({ params }, reply) =>
      send(reply, folder, params.file),
    );
  }
  app.get<{ Params: Params }>('/logo/:folder/:file', async ({ params }, reply) => {
    // Strips whatever ending the file has, so 1-ar.svg and 1-ar.png give the same SVG.
    const picture = logoPicture(params.folder, params.file.replace(/\.\w+$/, ''));
    if (!picture) throw notFound();
    return answer(reply, 'image/svg+xml', picture);
  });
}
