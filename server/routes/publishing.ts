/*
 * Takes in ads from sellers, either from an AI photo case or from the full form, and stores them
 * in world. Each save first looks for an earlier ad that it should replace and passes it to
 * photoAd or listedAd, which build the new record. The record is stored, and submitAd then sends
 * it for approval unless the seller keeps it as a draft.
 */
import { randomUUID } from 'node:crypto';

import type { FastifyInstance } from 'fastify';

import { type Ad, AD_STATUS } from '../data/ads';
import { submitAd } from '../data/approval';
import { isSame } from '../data/inspections';
import { listedAd, photoAd } from '../data/sentAd';
import { requireOwner, requireUser } from '../http/access';
import { badRequest, forbidden, notFound } from '../http/failure';
import type { World } from '../world';

/** Ads as their sellers send them. */
export function publishingRoutes(app: FastifyInstance, world: World) {
  // Read afresh on each call. Gone ads are left out, so they can't be replaced or updated, while
  // drafts and deleted ads still count as earlier versions.
  const ads = () => [...world.ads.values()].filter((ad) => ad.StatusID !== AD_STATUS.gone);

  app.get<{ Querystring: { CaseID?: string; UserID?: string } }>(
    '/gradix/ai/GetLabToken',
    async (request) => {
      requireOwner(request, request.query.UserID);
      if (!request.query.CaseID) throw badRequest('CaseID is missing');
      return { Token: randomUUID() };
    },
  );

  /** One ad for each case: sending it again replaces the earlier version. */
  app.post<{ Body: Record<string, unknown> }>('/api/Post/SaveAIPost', async (request) => {
    const seller = requireUser(request);
    const { AIPostCaseID, AIPostToken } = request.body;
    if (!AIPostCaseID || !AIPostToken) throw badRequest('The AI case is missing');
    // The case ID is compared as text, so 12 and '12' are the same case. CustomerID is part of the
    // match so that one seller's case can't replace another seller's ad.
    const earlier = ads().find(
      (ad) => ad.CustomerID === seller.UserID && ad.form.AIPostCaseID === String(AIPostCaseID),
    );
    const ad = photoAd(world, seller, request.body, earlier);
    world.ads.set(ad.PostID, ad);
    // There are no drafts on this path: a photo ad is submitted each time it is saved.
    submitAd(world, ad);
    return { PostID: ad.PostID, StatusID: ad.StatusID };
  });

  /** A draft waits for its seller, anything else for the office. */
  function keep(ad: Ad, StatusID: unknown) {
    world.ads.set(ad.PostID, ad);
    // Draft is the one status taken from the request here. The comparison is strict, so a draft
    // status sent as text goes to approval like any other value.
    if (StatusID === AD_STATUS.draft) ad.StatusID = AD_STATUS.draft;
    else submitAd(world, ad);
    return { PostID: ad.PostID, StatusID: ad.StatusID };
  }

  /** A retry after a lost response doesn't create a second ad. */
  app.post<{ Body: Record<string, unknown> }>('/api/Post/SaveAd', async (request) => {
    const seller = requireUser(request);
    const { ReportVin, StatusID } = request.body;
    // ReportVin decides whether this is the same car. With a match from the same seller listedAd
    // receives the earlier ad; without one it gets undefined.
    const earlier = ads().find((ad) => ad.CustomerID === seller.UserID && isSame(ReportVin, ad.ReportVin));
    return keep(listedAd(world, seller, request.body, earlier), StatusID);
  });

  app.post<{ Body: Record<string, unknown> }>('/api/Post/UpdateAd', async (request) => {
    const seller = requireUser(request);
    // A missing PostID becomes NaN, matches no ad and ends as not found. Unlike SaveAd, this route
    // never creates an ad from nothing.
    const earlier = ads().find(({ PostID }) => PostID === Number(request.body.PostID));
    if (!earlier) throw notFound();
    if (earlier.CustomerID !== seller.UserID) throw forbidden();
    return keep(listedAd(world, seller, request.body, earlier), request.body.StatusID);
  });
}
