import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { User } from '../data/users';
import type { World } from '../world';
import { Failure, forbidden, signedOut } from './failure';
import { userOfToken } from './tokens';

declare module 'fastify' {
  interface FastifyRequest {
    /** The signed-in user, null for a guest. */
    user: User | null;
  }
}

export const isApiPath = (url: string) => /^\/(gradix\/|gradix-client\/)?(api|ai)\//.test(url);

/** Every request must carry the app's key; a token, if there is one, must be valid. */
export function checkAccess(app: FastifyInstance, world: World, revoked: Set<string>) {
  app.decorateRequest('user', null);
  app.addHook('onRequest', async (request) => {
    // The matched route gives the normalised path, however the URL was written.
    if (request.method === 'OPTIONS' || !isApiPath(request.routeOptions.url ?? request.url)) return;
    if (request.headers.appsecret !== world.settings.appSecret) {
      throw new Failure(401, 'Application key is missing or wrong');
    }
    const [scheme, token] = (request.headers.authorization ?? '').split(' ');
    if (!token || scheme !== 'Bearer') return;
    const userID = userOfToken(token, world.settings.appSecret);
    const user = userID === null || revoked.has(token) ? undefined : world.users.get(userID);
    if (!user) throw signedOut();
    request.user = user;
  });
}

/** The signed-in user; a guest is refused. */
export function requireUser(request: FastifyRequest): User {
  if (!request.user) throw signedOut();
  return request.user;
}

/** The signed-in user, who must be the one that the request names. */
export function requireOwner(request: FastifyRequest, userID: unknown): User {
  const user = requireUser(request);
  if (Number(userID) !== user.UserID) throw forbidden();
  return user;
}
