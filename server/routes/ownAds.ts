/*
 * Covers what sellers do with ads they already have: read them back, publish or hide, delete,
 * retitle the price and boost. Handlers that touch an ad get it through ownAd, which returns the
 * stored object, so assigning to its fields is the save. Publishing hands the ad to submitAd, and
 * boosting also takes credit from the stored user.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { ownRecord } from '../answers/adDetail';
import { listingLists } from '../answers/listing';
import { type Ad, AD_STATUS } from '../data/ads';
import { submitAd } from '../data/approval';
import { boostDurations } from '../data/boosts';
import { inspectedCars } from '../data/inspections';
import { requireOwner, requireUser } from '../http/access';
import { badRequest, forbidden, notFound } from '../http/failure';
import type { World } from '../world';

/** What owners do with their ads. */
export function ownAdRoutes(app: FastifyInstance, world: World) {
  // Looks the ad up in a fixed order: signed in, then existing, then owned. The id may be text
  // from a query or a number from a body, and a missing one becomes NaN and ends as not found. A
  // gone ad is not found even for its owner, while a deleted one can still be reached.
  function ownAd(request: FastifyRequest, id: unknown): Ad {
    const user = requireUser(request);
    const ad = world.ads.get(Number(id));
    if (!ad || ad.StatusID === AD_STATUS.gone) throw notFound();
    if (ad.CustomerID !== user.UserID) throw forbidden();
    return ad;
  }

  app.get<{ Querystring: { PostID?: string } }>('/api/Post/GetAdData', async (request) => {
    const ad = ownAd(request, request.query.PostID);
    return {
      post: ownRecord(world, ad, requireUser(request)),
      adMetaData: listingLists(world, requireUser(request)),
    };
  });

  app.get<{ Querystring: { UserAccountId?: string } }>(
    '/api/Post/onGetAllGradixInspectedReport',
    async (request) => {
      const user = requireUser(request);
      // This route is keyed by UserAccountId, not by the UserID that requireOwner is given
      // elsewhere.
      if (request.query.UserAccountId !== user.UserAccountId) throw forbidden();
      return inspectedCars(world, user);
    },
  );

  type Publish = { PostID?: string; isActive?: string; CustomerID?: string };
  app.get<{ Querystring: Publish }>('/api/Post/ChangePostPublishStatus', async (request) => {
    const { PostID, isActive, CustomerID } = request.query;
    requireOwner(request, CustomerID);
    const ad = ownAd(request, PostID);
    // Query values are text, and the text 'false' is truthy, so both spellings are tested and
    // everything else is refused before the ad changes.
    if (isActive !== 'true' && isActive !== 'false') throw badRequest('isActive is missing');
    ad.IsActive = isActive === 'true';
    // An ad that comes back waits for approval again.
    if (ad.IsActive) submitAd(world, ad);
    // StatusID is read last, so the answer carries whatever submitAd has made of it.
    return { PostID: ad.PostID, IsActive: ad.IsActive, StatusID: ad.StatusID };
  });

  app.post<{ Body: { PostID?: number; StatusID?: number } }>('/api/Post/DeleteAd', async (request) => {
    const ad = ownAd(request, request.body.PostID);
    const status = Number(request.body.StatusID);
    // Owners can set just these two statuses here. Moving to gone is the stronger one, as ownAd no
    // longer finds the ad afterwards.
    if (status !== AD_STATUS.deleted && status !== AD_STATUS.gone) throw badRequest('StatusID is not valid');
    ad.StatusID = status;
    ad.IsActive = false;
    return true;
  });

  app.post<{ Body: { PostID?: number; PriceTitleEN?: string; PriceTitleAR?: string } }>(
    '/api/Post/UpdatePriceTitle',
    async (request) => {
      const ad = ownAd(request, request.body.PostID);
      // Both titles are written on each call: one left out of the body becomes empty text, and
      // longer ones are cut to 50 characters.
      ad.PriceTitleEN = String(request.body.PriceTitleEN ?? '').slice(0, 50);
      ad.PriceTitleAR = String(request.body.PriceTitleAR ?? '').slice(0, 50);
      return true;
    },
  );

  app.post<{ Body: { PostID?: number; UserID?: number; DurationID?: number } }>(
    '/api/Post/BoostUserPost',
    async (request) => {
      const user = requireOwner(request, request.body.UserID);
      const ad = ownAd(request, request.body.PostID);
      const duration = boostDurations.find((row) => row.DurationID === request.body.DurationID);
      if (!duration) throw badRequest('DurationID is not valid');
      if (ad.StatusID !== AD_STATUS.approved || !ad.IsActive) throw badRequest('The ad is not published');
      // Too little credit is a normal answer with BoostRequestID 0 and the unchanged balance, not
      // an error. Credit equal to the price is enough.
      if (user.CreditAmount < duration.Price) return { BoostRequestID: 0, CreditAmount: user.CreditAmount };
      // Credit is taken after all checks, so a refused boost costs nothing. There is no await
      // between check and deduction, which keeps two requests from spending the same credit; keep
      // it so when adding calls here.
      user.CreditAmount -= duration.Price;
      // Replaces the record of an earlier boost, and the days count from now. With NoOFDays 3 the
      // expiry is 3 * 86,400,000 = 259,200,000 milliseconds ahead.
      ad.BoostAdRequest = {
        BoostRequestID: world.nextID(),
        StatusID: 9,
        StartDate: new Date().toISOString(),
        ExpiryDate: new Date(Date.now() + duration.NoOFDays * 86_400_000).toISOString(),
        Price: duration.Price,
      };
      return { BoostRequestID: ad.BoostAdRequest.BoostRequestID, CreditAmount: user.CreditAmount };
    },
  );
}
