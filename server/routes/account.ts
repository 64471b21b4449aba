import type { FastifyInstance } from 'fastify';

import { privateProfile } from '../answers/profile';
import { requireOwner } from '../http/access';
import type { World } from '../world';

export function accountRoutes(app: FastifyInstance, world: World) {
  for (const path of ['/api/Account/GetUserProfile', '/api/Account/GetDealerPrivateProfile']) {
    app.get<{ Querystring: { ProfileID?: string } }>(path, async (request) =>
      privateProfile(world, requireOwner(request, request.query.ProfileID)),
    );
  }

  /** Permission 1 opens the own profile's models tab. */
  app.get<{ Querystring: { UserID?: string } }>('/api/Account/GetUserPermissions', async (request) => {
    const user = requireOwner(request, request.query.UserID);
    return [
      { PermissionID: 1, IsChecked: user.RoleID !== 1 },
      { PermissionID: 2, IsChecked: true },
    ];
  });
}
