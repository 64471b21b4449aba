import { randomUUID } from 'node:crypto';

import type { FastifyInstance } from 'fastify';

import { AD_STATUS } from '../data/ads';
import { submitAd } from '../data/approval';
import { sentAd } from '../data/sentAd';
import { requireOwner, requireUser } from '../http/access';
import { badRequest } from '../http/failure';
import type { World } from '../world';

/** New ads that sellers make from photos. */
export function publishingRoutes(app: FastifyInstance, world: World) {
  const ads = () => [...world.ads.values()].filter((ad) => ad.StatusID !== AD_STATUS.gone);

  app.get<{ Querystring: { ReportVin?: string; PostID?: string } }>(
    '/api/Post/CheckGradixReportDuplication',
    async (request) => {
      requireUser(request);
      const vin = String(request.query.ReportVin).toUpperCase();
      const isKnown = ads().some(
        (ad) => ad.ReportVin.toUpperCase() === vin && ad.PostID !== Number(request.query.PostID),
      );
      if (isKnown) throw badRequest('Vin number already Exists');
      return true;
    },
  );

  app.get<{ Querystring: { CaseID?: string; UserID?: string } }>(
    '/gradix/ai/GetLabToken',
    async (request) => {
      requireOwner(request, request.query.UserID);
      if (!request.query.CaseID) throw badRequest('CaseID is missing');
      return { Token: randomUUID() };
    },
  );

  /** A case has one ad: sent again, its latest version counts. */
  app.post<{ Body: Record<string, unknown> }>('/api/Post/SaveAIPost', async (request) => {
    const seller = requireUser(request);
    const { AIPostCaseID, AIPostToken } = request.body;
    if (!AIPostCaseID || !AIPostToken) throw badRequest('The AI case is missing');
    const earlier = ads().find(
      (ad) => ad.CustomerID === seller.UserID && ad.form.AIPostCaseID === String(AIPostCaseID),
    );
    const ad = sentAd(world, seller, request.body, earlier?.PostID ?? world.nextID());
    world.ads.set(ad.PostID, ad);
    submitAd(world, ad);
    return { PostID: ad.PostID, StatusID: ad.StatusID };
  });
}
