import type { FastifyInstance, FastifyRequest } from 'fastify';

import { makes } from '../data/catalogue';
import {
  bodyPictureOf,
  damagePoints,
  DELIVERY,
  families,
  mainCategories,
  partBanners,
  partCategories,
  PARTS,
  lowPartBanners,
  tyreBanners,
  tyreMakers,
  tyreSizes,
} from '../data/parts';
import { SLIDER_SPEED } from '../data/banners';
import { requireUser } from '../http/access';
import { badRequest, notFound } from '../http/failure';
import type { World } from '../world';
import { origin } from './garage';

const DAILY_PRICES = 5;
const MY_CAR_SCREEN = '45';

/** The parts shop: what fits a car and what it costs. */
export function partsRoutes(app: FastifyInstance, world: World) {
  const askedToday = new Map<string, number>();
  const dayOf = (userID: number) => `${userID} ${new Date().toDateString()}`;
  const left = (userID: number) => DAILY_PRICES - (askedToday.get(dayOf(userID)) ?? 0);
  const picture = (request: FastifyRequest, name: string) => `${origin(request)}storage/parts/${name}.svg`;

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
    if (!series) throw badRequest('SeriesID is missing');
    return {
      Products: families.flatMap((family) =>
        family.parts.map((part, index) => {
          const isUsed = (series + index) % 4 === 0;
          return {
            Code: `${family.id}${index + 1}-${series}`,
            Name: part.name,
            NameArabic: part.arabic,
            Condition: isUsed ? 'Used' : 'New',
            ConditionAr: isUsed ? 'مستعمل' : 'جديد',
            Information: `مناسبة لسيارتك، كفالة ${isUsed ? 'شهر' : 'ستة أشهر'}`,
            InformationEng: `Fits your car, ${isUsed ? 'one month' : 'six months'} guarantee`,
            Manufacturer: part.maker,
            Family: family.name,
            FamilyArabic: family.arabic,
            PicturePath: picture(request, part.picture),
            Price5: Math.round(part.price * (isUsed ? 0.55 : 1) * (1 + (series % 7) / 20) * 4) / 4,
            MainCategoryID: PARTS.spare,
          };
        }),
      ),
    };
  });

  app.get('/api/parts/getTiresMeta', async () => ({
    TiresData: tyreSizes,
    BannerSliders: tyreBanners,
    SliderSpeed: SLIDER_SPEED,
  }));

  type TyreSize = { TireWidth?: number; TireHeight?: number; TireDiameter?: number };
  app.post<{ Body: TyreSize }>('/api/parts/getTiresInfo', async (request) => {
    const [width, height, diameter] = ['TireWidth', 'TireHeight', 'TireDiameter'].map((name) =>
      Number(request.body[name as keyof TyreSize]),
    );
    const known = tyreSizes.some(
      (size) => size.TireWidth === width && size.TireHeight === height && size.TireDiameter === diameter,
    );
    if (!known) throw notFound();
    return {
      IsShowCart: true,
      PartPopup: null,
      Products: tyreMakers.map(([maker, level], index) => ({
        Code: `T${index + 1}-${width}-${height}-${diameter}`,
        Name: `${width}/${height} R${diameter}`,
        NameArabic: `${width}/${height} R${diameter}`,
        Condition: 'New',
        ConditionAr: 'جديد',
        Information: 'يشمل التركيب والترصيص',
        InformationEng: 'Fitting and balancing included',
        Manufacturer: maker,
        Family: 'Tyres',
        FamilyArabic: 'إطارات',
        PicturePath: picture(request, 'tyre'),
        Price5: Math.round((width / 6 + diameter * 1.8) * level),
        MainCategoryID: PARTS.tyres,
        IsStockAvailable: index !== 2 || width % 2 === 0,
      })),
    };
  });

  const pointPart = (point: (typeof damagePoints)[number], index: number) => {
    const [Name1English, Name1] = point[3][index];
    return {
      AutomotivePartID: point[0] * 100 + index + 1,
      DamagePointID: point[0],
      ItemNumber: String(index + 1),
      Name1,
      Name1English,
      PartName: `${Name1} - ${point[2]}`,
      PartNameEnglish: `${Name1English}, ${point[1].toLowerCase()}`,
    };
  };

  app.get<{ Querystring: { DamagePointID?: string } }>('/api/parts/GetBodyPartsData', async (request) => {
    requireUser(request);
    const point = damagePoints.find(([id]) => id === Number(request.query.DamagePointID));
    return {
      DamagePoints: point
        ? [{ DamagePointID: point[0], PointName: point[1], PointNameArabic: point[2] }]
        : [],
      DamagePointParts: (point?.[3] ?? []).map((_, index) => ({
        ...pointPart(point!, index),
        // The first part of a point comes in kinds.
        OptionCount: index === 0 ? 2 : 0,
        IsSubPart: false,
      })),
    };
  });

  type OptionQuery = { DamagePointID?: string; ItemNumber?: string };
  app.get<{ Querystring: OptionQuery }>('/api/parts/GetBodyPartOptions', async (request) => {
    requireUser(request);
    const point = damagePoints.find(([id]) => id === Number(request.query.DamagePointID));
    const index = Number(request.query.ItemNumber) - 1;
    if (!point?.[3][index]) throw notFound();
    const main = pointPart(point, index);
    const kinds = [
      ['(original)', '(أصلي)'],
      ['(aftermarket)', '(تجاري)'],
    ];
    return {
      DamagePointPartOptions: kinds.map(([english, arabic], place) => ({
        ...main,
        AutomotivePartID: main.AutomotivePartID * 10 + place + 1,
        PartName: `${main.Name1} ${arabic}`,
        PartNameEnglish: `${main.Name1English} ${english}`,
        OptionCount: 0,
        IsSubPart: true,
      })),
    };
  });

  type Chosen = { AutomotivePartID: number; PartName?: string; PartNameEnglish?: string };
  app.post<{ Body: { BodyParts?: Chosen[] } }>('/api/parts/GetBodyPartsPrice', async (request) => {
    const user = requireUser(request);
    const chosen = request.body.BodyParts ?? [];
    if (!chosen.length || chosen.length > 5) throw badRequest('One to five parts are expected');
    if (left(user.UserID) <= 0) {
      return {
        UserRemainingCount: 0,
        Error: 'You have used all price inquiries of today',
        ErrorAr: 'استنفدت استعلامات الأسعار لهذا اليوم',
        BodyParts: [],
      };
    }
    askedToday.set(dayOf(user.UserID), (askedToday.get(dayOf(user.UserID)) ?? 0) + 1);
    return {
      UserRemainingCount: left(user.UserID),
      IsShowCart: true,
      PartPopup: null,
      BodyParts: chosen.map((row) => {
        const id = row.AutomotivePartID > 2000 ? Math.floor(row.AutomotivePartID / 10) : row.AutomotivePartID;
        const [name = '', , price = 40] =
          damagePoints.find(([point]) => point === Math.floor(id / 100))?.[3][(id % 100) - 1] ?? [];
        return {
          Code: `B-${row.AutomotivePartID}`,
          AutomotivePartID: row.AutomotivePartID,
          Name: row.PartNameEnglish ?? '',
          NameArabic: row.PartName ?? '',
          Condition: 'New',
          ConditionAr: 'جديد',
          Information: 'التوصيل خلال ثلاثة أيام',
          InformationEng: 'Delivered within three days',
          Manufacturer: 'OEM',
          Family: 'Body',
          FamilyArabic: 'قطع الهيكل',
          PicturePath: picture(request, bodyPictureOf(name)),
          Price5: id % 3 === 0 ? 0 : price,
          AvgPrice: price,
          UsedAvgPrice: Math.round(price * 0.5),
          AftermarketAvgPrice: Math.round(price * 0.7),
          MainCategoryID: PARTS.body,
        };
      }),
    };
  });
}
