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

/** Every request of the app names its key; a token, when there is one, has to be good. */
export function checkAccess(app: FastifyInstance, world: World, revoked: Set<string>) {
  app.decorateRequest('user', null);
  app.addHook('onRequest', async (request) => {
    // The route tells the path as it was understood, however it was written.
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
