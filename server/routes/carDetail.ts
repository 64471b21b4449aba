/*
 * Answers what a car's page asks for: the ad, its inspection report, its AI report, and a note of
 * interest for the seller's side. The handlers reach an ad through visibleAd, so a pending ad is
 * open to its owner alone.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { adPage } from '../answers/adDetail';
import type { Ad } from '../data/ads';
import { reportOfAd } from '../data/inspections';
import { aiReport } from '../data/reports';
import { requireOwner } from '../http/access';
import { notFound } from '../http/failure';
import { isPublic } from '../search/ads';
import type { World } from '../world';

/** An ad that the viewer may see: a public one or their own. */
function visibleAd(world: World, request: FastifyRequest, id: unknown): Ad {
  const ad = world.ads.get(Number(id));
  // Hidden and unknown ads give the same 404, so the answer does not reveal that a hidden ad
  // exists.
  if (!ad || (!isPublic(ad) && ad.CustomerID !== request.user?.UserID)) throw notFound();
  return ad;
}

export function carDetailRoutes(app: FastifyInstance, world: World) {
  type Step = { PostSlug?: string; BasePostSlug?: string; AdNavigationIndex?: string };
  app.get<{ Querystring: Step }>('/api/Post/GetPublicAd', async (request) => {
    const { PostSlug, BasePostSlug, AdNavigationIndex } = request.query;
    const found = [...world.ads.values()].find((ad) => ad.PostSlug === PostSlug);
    // An unknown slug passes undefined on, which visibleAd turns into 404.
    const ad = visibleAd(world, request, found?.PostID);
    // The base slug counts from index 2 on; without an index the comparison is false.
    return adPage(world, ad, request.user, Number(AdNavigationIndex) > 1 ? BasePostSlug : undefined);
  });

  app.get<{ Querystring: { PostID?: string } }>('/api/Post/getGradixPostReport', async (request) => {
    const ad = visibleAd(world, request, request.query.PostID);
    // An ad without an inspection gets an empty object, unlike the AI report below, which answers
    // 404.
    return ad.IsGradixed === 1 ? { GradixReport: reportOfAd(world, ad) } : {};
  });

  app.get<{ Querystring: { PostID?: string } }>('/api/Post/GetAIPostReport', async (request) => {
    const ad = visibleAd(world, request, request.query.PostID);
    if (ad.IsAIPost !== 1) throw notFound();
    return aiReport(ad);
  });

  app.get<{ Querystring: { PostID?: string; UserID?: string } }>(
    '/api/Post/SendMessageAfter25Seconds',
    async (request) => {
      const user = requireOwner(request, request.query.UserID);
      const ad = visibleAd(world, request, request.query.PostID);
      // Each call adds an entry with the caller's name and number.
      world.interests.push({
        ID: world.nextID(),
        PostID: ad.PostID,
        FirstName: user.FirstName,
        PhoneNumber: user.PhoneNumber,
        Note: 'مهتم بالسيارة',
        CreatedOn: new Date().toISOString(),
      });
      return true;
    },
  );
}
