/*
 * Lets pages of any origin read the answers, and ends each OPTIONS request inside the hook with an
 * empty 204, which a browser may keep for up to 86400 seconds, one day.
 */
import type { FastifyInstance } from 'fastify';

/** Phones and development servers make cross-origin requests; no cookies are involved. */
export function allowOtherOrigins(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*');
    if (request.method !== 'OPTIONS') return;
    return reply
      .header(
        'Access-Control-Allow-Headers',
        'Authorization, UserAccountId, AppSecret, Content-Type, Language',
      )
      .header('Access-Control-Allow-Methods', 'GET, POST, DELETE, OPTIONS')
      .header('Access-Control-Max-Age', '86400')
      .code(204)
      .send();
  });
}
