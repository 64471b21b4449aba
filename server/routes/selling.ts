/*
 * Serves the package descriptions and slider of the Sell tab and stores requests to sell a car.
 * The GET routes only assemble imported data, while the POST route checks VIN, model, photos and
 * agreement before it touches world.sellRequests. A request carries just the names of its photos,
 * so the pictures must have been uploaded first.
 */
import type { FastifyInstance } from 'fastify';

import { banner } from '../data/banners';
import { factsOf } from '../data/catalogue';
import { packageFeatures, proReasons } from '../data/packages';
import { requireOwner } from '../http/access';
import { badRequest } from '../http/failure';
import type { World } from '../world';

/** The package descriptions of the Sell tab. */
export function sellingRoutes(app: FastifyInstance, world: World) {
  app.get('/api/Post/GetSellMetaData', async () => packageFeatures);

  /** 1 is the pro package, 2 the free one. */
  app.get<{ Querystring: { TypeID?: string } }>('/api/Post/GetEcoProSliders', async (request) => {
    // Query values arrive as strings, hence '1'. Any other value, or none, gets the answer without
    // pro images and with an empty TarvProSliders.
    const isPro = request.query.TypeID === '1';
    const form = banner('sell', null, 'form');
    return {
      SlidersData: {
        ...banner('sell'),
        MobileScreenName: null,
        ...(isPro && {
          SliderImageMblEn: form.MobileSliderImageEn,
          SliderImageMblAr: form.MobileSliderImageAr,
        }),
      },
      TarvProSliders: isPro ? proReasons : [],
    };
  });

  app.post<{ Body: Record<string, unknown> }>('/api/Post/SaveSellRequest', async (request) => {
    const { body } = request;
    const { UserID } = requireOwner(request, body.UserID);
    const Vin = String(body.Vin ?? '');
    // Reads VehicleFrontEncryptedName, VehicleRightEncryptedName and so on, in this order. A
    // missing field stays undefined here and fails the lookup in world.uploads below.
    const photos = ['Front', 'Right', 'Back', 'Left'].map((side) => body[`Vehicle${side}EncryptedName`]);
    if (Vin.length < 17) throw badRequest('Vin is not valid');
    if (!factsOf(Number(body.ModelID))) throw badRequest('ModelID is not valid');
    if (!photos.every((name) => world.uploads.has(String(name)))) throw badRequest('A photo is missing');
    if (body.IsAgree !== true) throw badRequest('The terms are not agreed to');
    // A retry after a lost response doesn't create a second request.
    const known = world.sellRequests.find((row) => row.UserID === UserID && row.Vin === Vin);
    if (known) return Object.assign(known, body);
    // The spread comes first so that the ID, user, VIN and time set here win over fields of the
    // same name in the body.
    const saved = {
      ...body,
      SellRequestID: world.nextID(),
      UserID,
      Vin,
      CreatedOn: new Date().toISOString(),
    };
    world.sellRequests.push(saved);
    return saved;
  });
}
