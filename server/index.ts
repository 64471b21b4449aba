/*
 * Builds the Fastify app around a world made from the settings, and listens on a port only when
 * run directly. Each call of buildServer makes its own world and set of revoked tokens and returns
 * an app that is ready but not listening, which is how the tests use it.
 */
import Fastify, { type FastifyInstance } from 'fastify';

import { checkAccess } from './http/access';
import { compressAnswers } from './http/compression';
import { allowOtherOrigins } from './http/cors';
import { readableUrl, serveWeb } from './http/web';
import { pictureRoutes } from './pictures';
import { routes } from './routes';
import { createWorld, type Settings } from './world';

export async function buildServer(options: Partial<Settings> = {}): Promise<FastifyInstance> {
  const world = createWorld({
    ads: 400,
    appSecret: 'demo-app-secret',
    approvalSeconds: 20,
    demoPassword: 'demo1234',
    webDir: null,
    ...options,
  });
  const app = Fastify({
    bodyLimit: 40 * 1024 * 1024,
    forceCloseConnections: true,
    routerOptions: { ignoreDuplicateSlashes: true },
    rewriteUrl: (request) => readableUrl(request.url ?? '/'),
  });
  const revoked = new Set<string>();
  app.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) => {
    const status = error.statusCode ?? 500;
    // A failure of the server itself is logged and answered with a general text; below 500 the
    // error's own message reaches the app.
    if (status >= 500) console.error(error);
    return reply.code(status).send({ Message: status >= 500 ? 'An error has occurred.' : error.message });
  });
  // Handlers read fields of the body; a request without one has none.
  app.addHook('preHandler', async (request) => {
    if (request.method === 'POST') request.body ??= {};
  });
  // This hook comes before the access check, so that refusals carry the cross-origin header too.
  allowOtherOrigins(app);
  compressAnswers(app);
  checkAccess(app, world, revoked);
  for (const register of routes) register(app, world, revoked);
  pictureRoutes(app, world);
  serveWeb(app, world.settings.webDir);
  await app.ready();
  return app;
}

async function start() {
  const port = Number(process.env.PORT ?? 8090);
  // Optional settings are spread in only when their variable is set, since an undefined value
  // would override the default.
  const app = await buildServer({
    ads: Number(process.env.ADS ?? 400),
    webDir: process.env.WEB_DIR ?? 'dist',
    ...(process.env.APPROVAL_SECONDS && { approvalSeconds: Number(process.env.APPROVAL_SECONDS) }),
    ...(process.env.APP_SECRET && { appSecret: process.env.APP_SECRET }),
    ...(process.env.DEMO_PASSWORD && { demoPassword: process.env.DEMO_PASSWORD }),
  });
  await app.listen({ port, host: '0.0.0.0' });
  console.log(`Demo server on http://localhost:${port}`);
  // With once, a second signal meets the default handling and ends the process.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void app.close());
}

if (require.main === module) void start();
