/*
 * Serves the catalogue of electric cars and compares two of them. The catalogue is built once,
 * when the routes are registered, and every GET returns that same object. A comparison request
 * either names a stored pair by its id or brings two sides of its own; both ways run through one
 * function that checks a side and works out its figures. New pairs go into an array in memory,
 * shared by all requests, and the place in that array gives the id.
 */
import type { FastifyInstance } from 'fastify';

import { banners, SLIDER_SPEED } from '../data/banners';
import { factsOf, makeOf, makes, type Model, modelOfId, models } from '../data/catalogue';
import { bodyPicture } from '../data/ads';
import { features } from '../data/features';
import { BODY, bodyTypes, exteriorColors, FUEL } from '../data/options';
import { badRequest, notFound } from '../http/failure';

type Side = { MakeID?: number | null; ModelID?: number | null; Year?: number | null; Trim?: string | null };
type Pair = { first: Side; second: Side };

/**
 * The assertion holds only for models that have facts, so a model without them throws here.
 */
const isElectric = (model: Model) => factsOf(model.ModelID)!.fuels.includes(FUEL.electric);
/**
 * An empty list would give Infinity and -Infinity. The callers pass at least one row: a make gets
 * here only after the filter has found an electric model of it.
 */
const span = (rows: Model[]) => ({
  MinYear: Math.min(...rows.map((row) => factsOf(row.ModelID)!.from)),
  MaxYear: Math.max(...rows.map((row) => factsOf(row.ModelID)!.to)),
});
/**
 * At most three trims are offered, which keeps the trim level in the car figures between 0 and 2.
 */
const trimsOf = (modelID: number) => factsOf(modelID)!.trims.slice(0, 3);

/** Two electric cars side by side. */
export function comparisonRoutes(app: FastifyInstance) {
  const electric = models.filter(isElectric);
  // Groups come from a Map keyed by make and group name, so several models of one group give one
  // entry, while the same group name under two makes gives two. Models without a group name are
  // left out of Groups but stay in models and Trims.
  const catalogue = {
    Makes: makes
      .filter((make) => electric.some((model) => model.MakeID === make.MakeID))
      .map((make) => ({
        ...make,
        Name: make.MakeName,
        ArabicName: make.MakeArabicName,
        ...span(electric.filter((model) => model.MakeID === make.MakeID)),
      })),
    Groups: [
      ...new Map(
        electric.filter((row) => row.GroupName).map((row) => [`${row.MakeID} ${row.GroupName}`, row]),
      ).values(),
    ].map(({ MakeID, GroupName, GroupArabicName }) => ({
      MakeID,
      GroupName,
      GroupArabicName,
      ...span(electric.filter((row) => row.MakeID === MakeID && row.GroupName === GroupName)),
    })),
    models: electric.map((model) => ({
      ...model,
      ModelName: model.ModelCode,
      ModelArabicName: model.ModelArabicCode,
      ...span([model]),
    })),
    Trims: electric.flatMap((model) =>
      trimsOf(model.ModelID).map((ModelTrims) => ({
        ModelID: model.ModelID,
        MakeID: model.MakeID,
        ModelTrims,
        ...span([model]),
      })),
    ),
    BannerSliders: banners('electric', 'charging'),
    SliderSpeed: SLIDER_SPEED,
  };
  app.get('/api/Account/GetCarCompareMeta', async () => catalogue);

  /** Known pairs by id; a link carries the id alone. */
  const pairs: Pair[] = [];

  // Turns a side into figures or throws. Everything is derived from the model's facts, the trim
  // level and the year, so the same side gives the same answer each time.
  function car(side: Side) {
    const model = modelOfId(Number(side.ModelID));
    const year = Number(side.Year);
    // The order matters: isElectric reads the facts and may run only once the model is known. A
    // model sent with another make's id is refused too.
    if (!model || !isElectric(model) || model.MakeID !== Number(side.MakeID))
      throw badRequest('The car is not known');
    const facts = factsOf(model.ModelID)!;
    // A missing year arrives as null and becomes 0, which lies below the first year and is
    // refused.
    if (year < facts.from || year > facts.to) throw badRequest('The year is not valid');
    const trims = trimsOf(model.ModelID);
    // A missing or unknown trim gives -1 from indexOf and so counts as level 0, the first trim.
    const level = Math.max(0, trims.indexOf(side.Trim ?? ''));
    const large = ([BODY.suv, BODY.van, BODY.pickup] as number[]).includes(facts.bodyTypeID);
    // Each trim level adds 25 and each year before the last takes 8 away. With a base of 400,
    // level 1 and the year before the last: 400 + 25 - 8 = 417, and for a small car the battery is
    // 417 * 0.15, rounded to 63.
    const range = facts.range + level * 25 + (year - facts.to) * 8;
    const battery = Math.round(range * (large ? 0.18 : 0.15));
    const body = bodyTypes.find((type) => type.ObjectTypeID === facts.bodyTypeID)!;
    // The remainder picks one of the first nine colours, so the list must hold at least nine.
    const paint = exteriorColors[model.ModelID % 9].ColorCode.toLowerCase();
    // The values stand in the order of the attributes table and are matched by index. An option's
    // presence depends on its id, the model and the level: feature 2 on model 10 gives 24 at level
    // 0, divisible by 3 and left out, but 25 at level 1, so it is kept.
    return {
      model,
      picture: `cars/${bodyPicture(facts.bodyTypeID)}-side-${paint}-2a2d31-${model.ModelID % 4}.svg`,
      values: [
        body.TypeName,
        range,
        battery,
        110 + battery * 2 + level * 40,
        (11.5 - battery / 16 - level * 0.6).toFixed(1),
        150 + level * 10 + (large ? 20 : 10),
        large ? 7 : 5,
        25 + (model.ModelID % 5) * 3,
        year >= 2018 ? 8 : null,
      ] as (string | number | null)[],
      bodyArabic: body.TypeArabicName,
      options: features
        // Without "Standard options only", which excludes the others.
        .filter(({ FeatureID }) => FeatureID > 1 && (FeatureID * 7 + model.ModelID + level) % 3 !== 0)
        .map(({ FeatureIcon, FeatureName, FeatureArabicName }) => ({
          FeatureIcon,
          FeatureName,
          FeatureArabicName,
        })),
    };
  }

  // English label, Arabic label, English unit, Arabic unit. A row added or moved here needs the
  // same change in the values that car returns.
  const attributes: [string, string, string, string][] = [
    ['Body type', 'نوع الهيكل', '', ''],
    ['Range', 'المدى', 'Km', 'كم'],
    ['Battery', 'البطارية', 'kWh', 'ك.و.س'],
    ['Power', 'القوة', 'hp', 'حصان'],
    ['0 - 100 Km/h', 'التسارع 0 - 100', 's', 'ثانية'],
    ['Top speed', 'السرعة القصوى', 'Km/h', 'كم/س'],
    ['Seats', 'المقاعد', '', ''],
    ['Fast charging to 80%', 'الشحن السريع إلى 80%', 'min', 'دقيقة'],
    ['Battery guarantee', 'كفالة البطارية', 'years', 'سنوات'],
  ];

  app.post<{ Body: Record<string, number | string | null | undefined> }>(
    '/api/Account/GetCarCompareData',
    async (request) => {
      const body = request.body;
      // Missing, zero and unreadable numbers all become null, so equal requests give equal sides.
      const side = (name: 'First' | 'Second'): Side => ({
        MakeID: Number(body[`${name}MakeID`]) || null,
        ModelID: Number(body[`${name}ModelID`]) || null,
        Year: Number(body[`${name}Year`]) || null,
        Trim: (body[`${name}Trim`] as string | undefined) ?? null,
      });
      // Ids start at 1, so 0 can mean that no id was sent.
      let id = Number(body.CarCompareID) || 0;
      if (id && !pairs[id - 1]) throw notFound();
      // With an id, the sides in the body are ignored.
      const pair = id ? pairs[id - 1] : { first: side('First'), second: side('Second') };
      // Both cars are checked before the pair is stored, so a refused pair takes no id.
      const first = car(pair.first);
      const second = car(pair.second);
      if (!id) {
        // Comparing the JSON text needs the same key order in every stored side. The same two cars
        // in swapped order count as a different pair.
        const known = pairs.findIndex((row) => JSON.stringify(row) === JSON.stringify(pair));
        // push returns the new length, which is the id of the pair just added: the second pair
        // gets 2.
        id = known < 0 ? pairs.push(pair) : known + 1;
      }
      const identity = (name: 'First' | 'Second', { model }: typeof first, { Year, Trim }: Side) => ({
        [`${name}MakeID`]: model.MakeID,
        [`${name}Make`]: makeOf(model.MakeID)!.MakeName,
        [`${name}ModelID`]: model.ModelID,
        [`${name}Model`]: model.ModelCode,
        [`${name}Year`]: Year,
        [`${name}GroupName`]: model.GroupName,
        [`${name}Trim`]: Trim,
      });
      const text = (value: string | number | null) => (value === null ? '' : String(value));
      // The first row carries the id and the identity of both cars, the last one the options.
      // Between them, only the body type at index 0 has an Arabic value of its own.
      return [
        {
          AttributeEn: 'CarImage',
          AttributeAr: 'الصورة',
          UnitEn: '',
          UnitAr: '',
          FirstCarValue: first.picture,
          FirstCarValueAr: first.picture,
          SecondCarValue: second.picture,
          SecondCarValueAr: second.picture,
          CarCompareID: id,
          ...identity('First', first, pair.first),
          ...identity('Second', second, pair.second),
        },
        ...attributes.map(([AttributeEn, AttributeAr, UnitEn, UnitAr], index) => ({
          AttributeEn,
          AttributeAr,
          UnitEn,
          UnitAr,
          FirstCarValue: text(first.values[index]),
          FirstCarValueAr: index === 0 ? first.bodyArabic : text(first.values[index]),
          SecondCarValue: text(second.values[index]),
          SecondCarValueAr: index === 0 ? second.bodyArabic : text(second.values[index]),
        })),
        {
          AttributeEn: 'Options',
          AttributeAr: 'الإضافات',
          UnitEn: '',
          UnitAr: '',
          FirstCarOptions: first.options,
          SecondCarOptions: second.options,
        },
      ];
    },
  );

  // A first pair, so that a banner or link can name comparison 1.
  const known = electric.filter((model) => model.MakeID === 38).slice(0, 2);
  // This must stay the first push, as id 1 depends on it. It needs two electric models of make 38,
  // or registration throws.
  pairs.push({
    first: { MakeID: 38, ModelID: known[0].ModelID, Year: 2022, Trim: trimsOf(known[0].ModelID)[0] },
    second: { MakeID: 38, ModelID: known[1].ModelID, Year: 2022, Trim: trimsOf(known[1].ModelID)[0] },
  });
}
