import type { FastifyInstance } from 'fastify';

import type { World } from '../world';
import { accountRoutes } from './account';
import { homeRoutes } from './home';
import { metaRoutes } from './meta';
import { notificationRoutes } from './notifications';
import { searchRoutes } from './search';
import { sessionRoutes } from './session';

export type RegisterRoutes = (app: FastifyInstance, world: World, revoked: Set<string>) => void;

/** One file an area; a new area adds its line here. */
export const routes: RegisterRoutes[] = [
  metaRoutes,
  homeRoutes,
  searchRoutes,
  sessionRoutes,
  accountRoutes,
  notificationRoutes,
];
