import type { FastifyInstance } from 'fastify';

import { banner } from '../data/banners';
import { packageFeatures, proReasons } from '../data/packages';

/** What the Sell tab tells of its packages. */
export function sellingRoutes(app: FastifyInstance) {
  app.get('/api/Post/GetSellMetaData', async () => packageFeatures);

  /** 1 is the pro package, 2 the free one. */
  app.get<{ Querystring: { TypeID?: string } }>('/api/Post/GetEcoProSliders', async (request) => {
    const isPro = request.query.TypeID === '1';
    return {
      SlidersData: { ...banner(isPro ? 'sell' : 'inspection'), MobileScreenName: null },
      TarvProSliders: isPro ? proReasons : [],
    };
  });
}
