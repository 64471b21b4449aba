/*
 * Sells parts by car series, tyre size or damaged body point, with prices for body parts limited
 * per user and day. The catalogue data is static and shared by all requests, so products are
 * copied before their picture paths get the server's origin. The body part routes follow one
 * another: a point gives its parts, a part gives its options, and the chosen ones are priced. That
 * last step is the one that uses up an inquiry.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { makes } from '../data/catalogue';
import {
  damagePoints,
  DELIVERY,
  lowPartBanners,
  mainCategories,
  partBanners,
  partCategories,
  tyreBanners,
  tyreSizes,
} from '../data/parts';
import { bodyPart, kindsOfPart, partsOfPoint, sparePartsFor, tyresOf, type Product } from '../data/products';
import { SLIDER_SPEED } from '../data/banners';
import { requireUser } from '../http/access';
import { badRequest, notFound } from '../http/failure';
import type { World } from '../world';
import { origin } from './garage';

/**
 * Price inquiries a user has per day. The limit of five parts in one inquiry is a separate rule,
 * checked in the price route.
 */
const DAILY_PRICES = 5;
/**
 * Kept as text because query values arrive as text and are compared with ===.
 */
const MY_CAR_SCREEN = '45';

/** The parts shop: what fits a car and what it costs. */
export function partsRoutes(app: FastifyInstance, world: World) {
  // Counts live in memory, so a restart gives users their inquiries back.
  const askedToday = new Map<string, number>();
  // Putting the day into the key makes a reset needless: after midnight, server time, the key is
  // new and the count starts at zero.
  const dayOf = (userID: number) => `${userID} ${new Date().toDateString()}`;
  // After two inquiries this is 5 - 2 = 3; a user without an entry has all five.
  const left = (userID: number) => DAILY_PRICES - (askedToday.get(dayOf(userID)) ?? 0);
  // Returns copies. Writing to the rows themselves would put the origin in front of the shared
  // path again on each request.
  const withPictures = <Row extends Product>(request: FastifyRequest, products: Row[]) =>
    products.map((row) => ({ ...row, PicturePath: origin(request) + row.PicturePath }));

  // Guests may load this too and are shown the full daily number.
  app.get<{ Querystring: { ScreenID?: string } }>('/api/parts/GetPartsMeta', async (request) => ({
    BannerSliders: request.query.ScreenID === MY_CAR_SCREEN ? lowPartBanners : partBanners,
    MainCategories: mainCategories,
    PartCategories: partCategories,
    PartSubCategories: [],
    Makes: makes,
    UserRemainingCount: request.user ? left(request.user.UserID) : DAILY_PRICES,
    DeliveryFee: DELIVERY.fee,
    FreeDeliveryAmount: DELIVERY.freeFrom,
    CarLicenseInfo: {
      DescriptionRegistrationFeeEn: 'Yearly registration fees of your car',
      DescriptionRegistrationFeeAr: 'رسوم الترخيص السنوي لسيارتك',
      DescriptionTransferFeeEn: 'Ownership transfer fees of your car',
      DescriptionTransferFeeAr: 'رسوم نقل ملكية سيارتك',
    },
    ZorvikPhoneNumber: '+96265000010',
    ZorvikWhatsAppNumber: '+962790000010',
  }));

  app.get<{ Querystring: { SeriesID?: string } }>('/api/parts/GetPartsInfo', async (request) => {
    const series = Number(request.query.SeriesID);
    // Refuses a missing, non-numeric or zero SeriesID alike, as NaN and 0 are both falsy.
    if (!series) throw badRequest('SeriesID is missing');
    return { Products: withPictures(request, sparePartsFor(series)) };
  });

  app.get('/api/parts/getTiresMeta', async () => ({
    TiresData: tyreSizes,
    BannerSliders: tyreBanners,
    SliderSpeed: SLIDER_SPEED,
  }));

  type TyreSize = { TireWidth?: number; TireHeight?: number; TireDiameter?: number };
  app.post<{ Body: TyreSize }>('/api/parts/getTiresInfo', async (request) => {
    const { TireWidth, TireHeight, TireDiameter } = request.body;
    const tyres = tyresOf(Number(TireWidth), Number(TireHeight), Number(TireDiameter));
    // No tyre of this size is answered as not found instead of an empty list.
    if (!tyres.length) throw notFound();
    return { IsShowCart: true, PartPopup: null, Products: withPictures(request, tyres) };
  });

  app.get<{ Querystring: { DamagePointID?: string } }>('/api/parts/GetBodyPartsData', async (request) => {
    requireUser(request);
    // A damage point is a tuple of ID, English name and Arabic name. An unknown ID gives an empty
    // DamagePoints list, not an error.
    const point = damagePoints.find(([id]) => id === Number(request.query.DamagePointID));
    return {
      DamagePoints: point
        ? [{ DamagePointID: point[0], PointName: point[1], PointNameArabic: point[2] }]
        : [],
      DamagePointParts: partsOfPoint(Number(request.query.DamagePointID)).map((part, index) => ({
        ...part,
        // The first part of a point has variants.
        OptionCount: index === 0 ? 2 : 0,
        IsSubPart: false,
      })),
    };
  });

  type OptionQuery = { DamagePointID?: string; ItemNumber?: string };
  app.get<{ Querystring: OptionQuery }>('/api/parts/GetBodyPartOptions', async (request) => {
    requireUser(request);
    const kinds = kindsOfPart(Number(request.query.DamagePointID), Number(request.query.ItemNumber));
    if (!kinds.length) throw notFound();
    // Options are the last level: they are marked as sub-parts and have no options of their own.
    return { DamagePointPartOptions: kinds.map((kind) => ({ ...kind, OptionCount: 0, IsSubPart: true })) };
  });

  type Chosen = { AutomotivePartID: number };
  app.post<{ Body: { BodyParts?: Chosen[] } }>('/api/parts/GetBodyPartsPrice', async (request) => {
    const user = requireUser(request);
    const chosen = request.body.BodyParts ?? [];
    // Comes before the count, so a malformed request doesn't cost an inquiry.
    if (!chosen.length || chosen.length > 5) throw badRequest('One to five parts are expected');
    // A used-up day is a normal answer with texts in both languages, so the app can show them.
    if (left(user.UserID) <= 0) {
      return {
        UserRemainingCount: 0,
        Error: 'You have used all price inquiries of today',
        ErrorAr: 'استنفدت استعلامات الأسعار لهذا اليوم',
        BodyParts: [],
      };
    }
    // One inquiry counts once, whether it holds one part or five. It is counted before the answer
    // is built, so the first of the day already reports 5 - 1 = 4 left.
    askedToday.set(dayOf(user.UserID), (askedToday.get(dayOf(user.UserID)) ?? 0) + 1);
    // bodyPart may find nothing for an ID; flatMap then drops that row, and BodyParts can be
    // shorter than the request.
    return {
      UserRemainingCount: left(user.UserID),
      IsShowCart: true,
      PartPopup: null,
      BodyParts: withPictures(
        request,
        chosen.flatMap((row) => bodyPart(row.AutomotivePartID) ?? []),
      ),
    };
  });
}
