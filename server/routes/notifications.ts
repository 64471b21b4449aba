/*
 * Lets signed-in users page through their own notifications and mark them as read. Both handlers
 * work on the one array in world that mixes the rows of different users, so they compare UserID
 * before showing or changing a row, and read marks are set on the stored rows themselves.
 */
import type { FastifyInstance } from 'fastify';

import type { Notification } from '../data/notifications';
import { requireOwner, requireUser } from '../http/access';
import { badRequest, forbidden } from '../http/failure';
import { page, PAGE_SIZE } from '../search/ads';
import type { World } from '../world';

export function notificationRoutes(app: FastifyInstance, world: World) {
  app.get<{ Querystring: { CustomerID?: string; PageNo?: string } }>(
    '/api/Mobile/GetMobileAppNotifications',
    async (request) => {
      const user = requireOwner(request, request.query.CustomerID);
      const own = world.notifications.filter((entry) => entry.UserID === user.UserID);
      // The app reads the message "0" as an empty list.
      if (own.length === 0) throw badRequest('0');
      // The count covers all rows of the user, not just the page that is sent.
      return { notifications: page(own, request.query.PageNo, PAGE_SIZE), NotificationsCount: own.length };
    },
  );

  app.post<{ Body: Partial<Notification> & { IsReadAll?: boolean } }>(
    '/api/Mobile/UpdateMobileAppNotifications',
    async (request) => {
      const user = requireUser(request);
      const { NotificationID, IsReadAll } = request.body;
      // NotificationID is needed even with IsReadAll: it must name an existing row of this user
      // before the loop below marks the others.
      const entry = world.notifications.find((row) => row.NotificationID === NotificationID);
      if (!entry) throw badRequest('0');
      if (entry.UserID !== user.UserID) throw forbidden();
      for (const row of world.notifications) {
        if (row === entry || (IsReadAll && row.UserID === user.UserID)) row.IsRead = true;
      }
      return true;
    },
  );
}
