/*
 * Manages the business locations stored on a user and serves the lists for the listing forms.
 * Adding, updating and deleting first establish the owner, then work directly on that user's own
 * array.
 */
import type { FastifyInstance } from 'fastify';

import { listingLists } from '../answers/listing';
import type { UserLocation } from '../data/users';
import { requireOwner } from '../http/access';
import { badRequest, notFound } from '../http/failure';
import type { World } from '../world';

const MOST = 2;

/** The user's places of business, and the lists of the listing forms that carry them. */
export function locationRoutes(app: FastifyInstance, world: World) {
  app.post<{ Body: { PrivateURL?: string | null } }>('/api/Post/GetAdMetaData', async (request) =>
    listingLists(world, request.user, request.body?.PrivateURL),
  );

  type Body = Partial<UserLocation>;
  const text = (value: unknown) => String(value ?? '').trim();
  // Picks three fields and drops the rest, so a request can't change an id, the owner or the link.
  // A name of spaces alone counts as missing.
  const fields = (body: Body) => {
    const LocationName = text(body.LocationName);
    if (!LocationName) throw badRequest('LocationName is missing');
    return { LocationName, StreetAddress: text(body.StreetAddress), EmbededLink: text(body.EmbededLink) };
  };

  app.post<{ Body: Body }>('/api/Account/AddUserLocation', async (request) => {
    const user = requireOwner(request, request.body.UserProfileID);
    // Checked before an id is drawn, so a refused location uses none up.
    if (user.Locations.length >= MOST) throw badRequest('Already have two locations');
    const UserLocationID = world.nextID();
    const location = {
      UserLocationID,
      UserProfileID: user.UserID,
      ...fields(request.body),
      EncryptedLink: `place-${UserLocationID}`,
    };
    user.Locations.push(location);
    return location;
  });

  app.post<{ Body: Body }>('/api/Account/UpdateUserLocation', async (request) => {
    const user = requireOwner(request, request.body.UserProfileID);
    // Only the user's own locations are searched, so another user's id ends as not found.
    const location = user.Locations.find((row) => row.UserLocationID === Number(request.body.UserLocationID));
    if (!location) throw notFound();
    // The fields are checked before anything is assigned, so a missing name leaves the location as
    // it was.
    return Object.assign(location, fields(request.body));
  });

  app.delete<{ Querystring: { UserLocationID?: string; ModifiedBy?: string } }>(
    '/api/Account/DeleteUserLocation',
    async (request) => {
      const user = requireOwner(request, request.query.ModifiedBy);
      const index = user.Locations.findIndex(
        (row) => row.UserLocationID === Number(request.query.UserLocationID),
      );
      // Needed before splice, which would take -1 as the last location and remove it.
      if (index < 0) throw notFound();
      user.Locations.splice(index, 1);
      return true;
    },
  );
}
