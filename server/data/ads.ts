/*
 * Defines what an ad is and fills the demo with generated ones. createAds draws a seller and a
 * model for each ad, and createAd derives year, price, mileage and inspection from them, then adds
 * the pictures. Every draw comes from the one RandomSource passed in, so adding, removing or
 * moving a draw changes the values that later ones get. Creation and boost dates also depend on
 * the clock.
 */
import { factsOf, makeOf, modelOfId, models, thisYear } from './catalogue';
import { BODY, CONDITION, exteriorColors, FUEL, interiorColors, TRANSMISSION } from './options';
import { cityWeights, FREE_ZONE_CITY } from './places';
import type { RandomSource } from './random';
import { ROLE, type User } from './users';

/**
 * A submitted ad goes from pending to approved by a timer, which acts only if the ad is still
 * pending by then.
 */
export const AD_STATUS = {
  pending: 15,
  approved: 16,
  declined: 17,
  gone: 18,
  deleted: 19,
  draft: 38,
} as const;
/** Dinars for one US dollar. */
export const DOLLAR = 0.709;

export type AdImage = {
  /**
   * Built as ten times the PostID plus the picture's place, so an ad can have at most ten pictures
   * before its IDs run into those of the next.
   */
  GalleryID: number;
  EncryptedName: string;
  IsPrimaryImage: number;
  /** The side of the car that it shows, on an ad made from photos. */
  AIImageTypeID?: number | null;
  /** Taken at the inspection. */
  IsGradixImage?: boolean;
};

export type Ad = {
  PostID: number;
  /**
   * Ends in the PostID, which keeps it unique when two ads have the same make, model and year.
   */
  PostSlug: string;
  CustomerID: number;
  RoleID: number;
  StatusID: number;
  IsActive: boolean;
  /**
   * Milliseconds since 1970, so ads sort by plain subtraction.
   */
  CreatedOn: number;
  MakeID: number;
  ModelID: number;
  ModelYearCode: number;
  PriceTitleEN: string;
  PriceTitleAR: string;
  Mileage: number;
  MileageUnitTypeID: number;
  VehicleTypeID: number;
  FuelTypeID: number;
  TransmissionTypeID: number;
  ConditionTypeID: number;
  EnginePowerCC: number;
  /** Kilometres of an electric car on one charge. */
  range: number;
  ExteriorColorID: number;
  InteriorColorID: number;
  CityID: number;
  /** Duty paid, in dinars; 0 for a car of the free zone or a hidden price. */
  Price: number;
  /** Without duty, in `DutyFreePriceCurrency`. */
  PriceOnRoad: number;
  DutyFreePriceCurrency: string;
  /**
   * The monthly instalment, not a total; 0 when the car is not financed, has no duty paid or hides
   * its price.
   */
  FinancePrice: number;
  IsPriceHidden: number;
  IsCustomPaid: boolean;
  IsGradixed: number;
  IsGradixedNew: number;
  /**
   * From 52 to 99 for an inspected car of the demo, and 0 for one without an inspection.
   */
  CarInspectionScore: number;
  IsAIPost: number;
  IsPreOwn: number;
  /** Sold with a warranty. */
  IsTarvVerified: boolean;
  IsBuyBack: boolean;
  IsBidPost: boolean;
  IsVideo360: boolean;
  BoostAdRequest: BoostRequest | null;
  AdImages: AdImage[];
  featureIDs: number[];
  Description: string;
  ContactPhoneNumber: string;
  WhatsAppNumber: string;
  ReportVin: string;
  GradixSerialNumber: string;
  /** The rest of what its owner sent, given back when the ad is edited. */
  form: Record<string, unknown>;
  /** The inspection report exactly as the seller's app sent it; the demo's first ads have none. */
  report?: object;
};

type BoostRequest = {
  BoostRequestID: number;
  StatusID: number;
  StartDate: string;
  ExpiryDate: string;
  Price: number;
};

const DAY = 86_400_000;
/**
 * The order counts: the first view becomes the primary picture, and a view's place is the last
 * digit of its GalleryID.
 */
const views = ['side', 'front', 'rear', 'left', 'dash', 'seats', 'wheel'] as const;

/**
 * Looks up the name that belongs to a body type's number; an unknown number gives the sedan.
 */
export const bodyPicture = (bodyTypeID: number) =>
  (Object.keys(BODY) as (keyof typeof BODY)[]).find((name) => BODY[name] === bodyTypeID) ?? 'sedan';
/**
 * An unknown colour falls back to the first of the list, so the list must not be empty.
 */
const colorCode = (list: typeof exteriorColors, id: number) =>
  (list.find((color) => color.ColorID === id) ?? list[0]).ColorCode.toLowerCase();

/** What the seller asks, with or without duty; lists show it as the price. */
export const askedPrice = (ad: Ad) => ad.Price || ad.PriceOnRoad;
/**
 * Pairs with askedPrice: with Price 0 and PriceOnRoad 14600 in USD, the two give 14600 and USD.
 */
export const askedCurrency = (ad: Ad) => (ad.Price > 0 ? 'JD' : ad.DutyFreePriceCurrency);

/** A picture's name describes what to draw, so that no picture has to be stored. */
export function carPictures(
  ad: Pick<Ad, 'PostID' | 'VehicleTypeID' | 'ExteriorColorID' | 'InteriorColorID'>,
) {
  const paint = colorCode(exteriorColors, ad.ExteriorColorID);
  const trim = colorCode(interiorColors, ad.InteriorColorID);
  // Ad 10001 gets the GalleryIDs 100010 to 100016, and its picture names end in 5, the rest of
  // 10001 divided by 12.
  return views.map((view, index) => ({
    GalleryID: ad.PostID * 10 + index,
    EncryptedName: `cars/${bodyPicture(ad.VehicleTypeID)}-${view}-${paint}-${trim}-${ad.PostID % 12}.svg`,
    IsPrimaryImage: index === 0 ? 1 : 0,
  }));
}

/** A monthly instalment over six years with a fifth paid at once; older cars are not financed. */
export function instalment(price: number, year: number): number {
  // A hidden price is stored as 0 and so gives no instalment either.
  if (price <= 0 || thisYear - year > 7) return 0;
  // Simple interest of 5.5% a year over 72 months, rounded to five dinars. For 20000: 16000 is
  // financed, 21280 is paid back, 295.56 a month becomes 295.
  return Math.round((price * 0.8 * (1 + 0.055 * 6)) / 72 / 5) * 5;
}

/**
 * Each run of other characters becomes one hyphen, so at most one is left to cut at either end: "
 * A & B 2.0!" gives "a-b-2-0". Text without Latin letters or digits gives an empty string.
 */
export const slugify = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/**
 * I, O and Q are left out, as in real vehicle identification numbers, where they could be read as
 * 1 and 0.
 */
const letters = 'ABCDEFGHJKLMNPRSTUVWXYZ0123456789';
const notes = [
  'السيارة بحالة ممتازة، صيانة دورية في الوكالة، خالية من الحوادث.<br/>Very clean, serviced on time, no accidents.',
  'فحص كامل، استخدام شخصي، الترخيص لنهاية السنة.<br/>Full inspection, one owner, licensed until the end of the year.',
  'بحالة الوكالة، السعر قابل للتفاوض البسيط بعد المعاينة.<br/>As new; the price is slightly negotiable after viewing.',
  'كاملة المواصفات، إطارات جديدة، بطارية بحالة ممتازة.<br/>Fully loaded, new tyres, battery in excellent health.',
];

/**
 * The model must be in the catalogue with its facts, since the lookups below are not checked.
 */
export function createAd(random: RandomSource, index: number, seller: User, modelID: number): Ad {
  const facts = factsOf(modelID)!;
  const model = modelOfId(modelID)!;
  const make = makeOf(model.MakeID)!;
  const isDealership = seller.RoleID === ROLE.dealership;
  const preOwned = isDealership && random.chance(0.4);
  // A dealership's car is either pre-owned or new; an individual never sells a new one. The
  // conditions stop early, so the number of draws depends on the seller's role.
  const isNew = isDealership ? !preOwned : seller.RoleID === ROLE.showroom && random.chance(0.12);
  // The power of 1.4 favours younger cars: a draw of 0.5 gives 0.379, times 15 is 5.68, so the age
  // is 6.
  const age = isNew ? random.int(0, 1) : Math.floor(random.next() ** 1.4 * 15) + 1;
  // The year is kept within those in which the model was built. What follows must use the years
  // counted from it, not the age drawn above, or price and mileage would not fit the year shown.
  const year = Math.max(facts.from, Math.min(facts.to, thisYear - age));
  const years = thisYear - year;
  // The weights are 1, 1/2, 1/3 and so on, so the first fuel listed for a model is the most
  // frequent.
  const fuel = random.weighted(facts.fuels.map((id, place) => [id, 1 / (place + 1)] as const));
  const trim = random.pick(facts.trims);
  const dutyFree = !isDealership && random.chance(0.16);
  // A car loses 11.5% of its value each year, with a spread of 0.93 to 1.09 around that. A price
  // of 20000 after three years is 13863, and with a draw of 0.5 it becomes 14002.
  const dinars = facts.price * 0.885 ** years * (0.93 + random.next() * 0.16) * (dutyFree ? 0.74 : 1);
  const inDollars = dutyFree && random.chance(0.5);
  const hidden = random.chance(0.05);
  // Converted first and rounded to hundreds afterwards, so that prices in dollars are round as
  // well.
  const rounded = Math.round((inDollars ? dinars / DOLLAR : dinars) / 100) * 100;
  const asked = hidden ? 0 : rounded;
  const inspected = !isNew && !preOwned && random.chance(seller.RoleID === ROLE.individual ? 0.4 : 0.65);
  const PostID = 10001 + index;
  // A used car of three years with a draw of 0.5 gets 3 × 15500 + 2500 = 49000.
  const mileage = isNew ? random.int(0, 40) : Math.round(years * (9000 + random.next() * 13000) + 2500);
  // Properties are evaluated from top to bottom and many of them draw, so even their order affects
  // the result. At most one of Price and PriceOnRoad is above 0; both are 0 when the price is
  // hidden.
  const ad: Ad = {
    PostID,
    PostSlug: `${slugify(`${make.MakeName} ${model.ModelCode} ${year}`)}-${PostID}`,
    CustomerID: seller.UserID,
    RoleID: seller.RoleID,
    StatusID: AD_STATUS.approved,
    IsActive: !random.chance(0.04),
    CreatedOn: Date.now() - Math.floor(random.next() ** 2 * 90 * DAY),
    MakeID: model.MakeID,
    ModelID: modelID,
    ModelYearCode: year,
    PriceTitleEN: trim,
    PriceTitleAR: trim,
    Mileage: mileage,
    MileageUnitTypeID: random.chance(0.96) ? 2 : 1,
    VehicleTypeID: facts.bodyTypeID,
    FuelTypeID: fuel,
    TransmissionTypeID:
      fuel !== FUEL.electric && year < 2014 && random.chance(0.3)
        ? TRANSMISSION.manual
        : TRANSMISSION.automatic,
    ConditionTypeID: isNew ? CONDITION.new : CONDITION.used,
    EnginePowerCC: fuel === FUEL.electric ? 0 : facts.cc || 1500,
    range: fuel === FUEL.electric ? facts.range : 0,
    ExteriorColorID: random.weighted(
      exteriorColors.map((c, place) => [c.ColorID, place < 6 ? 6 : 1.5] as const),
    ),
    InteriorColorID: random.weighted(
      interiorColors.map((c, place) => [c.ColorID, 5 - Math.min(place, 4)] as const),
    ),
    CityID: dutyFree
      ? FREE_ZONE_CITY
      : seller.RoleID === ROLE.individual
        ? random.weighted(cityWeights)
        : seller.CityID,
    Price: dutyFree ? 0 : asked,
    PriceOnRoad: dutyFree ? asked : 0,
    DutyFreePriceCurrency: inDollars ? 'USD' : 'JD',
    FinancePrice: dutyFree ? 0 : instalment(asked, year),
    IsPriceHidden: hidden ? 1 : 0,
    IsCustomPaid: !dutyFree,
    IsGradixed: inspected ? 1 : 0,
    IsGradixedNew: 0,
    CarInspectionScore: inspected
      ? Math.max(52, Math.min(99, Math.round(98 - years * 2.2 - random.next() * 16)))
      : 0,
    // A used car comes with one report or the other, or certified by its dealership.
    IsAIPost: !inspected && !isNew && !preOwned ? 1 : 0,
    IsPreOwn: preOwned ? 1 : 0,
    IsTarvVerified: years <= 6 && random.chance(isDealership ? 0.8 : 0.4),
    IsBuyBack: isDealership && random.chance(0.25),
    IsBidPost: false,
    IsVideo360: random.chance(0.15),
    BoostAdRequest: null,
    AdImages: [],
    featureIDs: random.some(
      Array.from({ length: 28 }, (_, place) => place + 2),
      random.int(7, 18),
    ),
    Description: random.pick(notes),
    ContactPhoneNumber: seller.PhoneNumber,
    WhatsAppNumber: seller.WhatsAppNumber,
    ReportVin: Array.from({ length: 17 }, () => random.pick([...letters])).join(''),
    GradixSerialNumber: inspected ? String(700000 + index) : '',
    form: {},
  };
  // Set after the literal, because the names of the pictures are made from the finished ad's body
  // type and colours.
  ad.AdImages = carPictures(ad);
  if (seller.RoleID === ROLE.showroom && random.chance(0.08)) {
    // Started two days ago and running for five more, so the boost is active when the demo starts.
    ad.BoostAdRequest = {
      BoostRequestID: 500 + index,
      StatusID: 10,
      StartDate: new Date(Date.now() - 2 * DAY).toISOString(),
      ExpiryDate: new Date(Date.now() + 5 * DAY).toISOString(),
      Price: 5,
    };
  }
  return ad;
}

export function createAds(random: RandomSource, users: User[], count: number): Ad[] {
  const sellers = (role: number) => users.filter((user) => user.RoleID === role);
  // The weights belong to the groups, not to the users in them: half of the ads go to showrooms,
  // however many there are. Each group needs at least one user to pick.
  const groups = [
    [sellers(ROLE.showroom), 50],
    [sellers(ROLE.individual), 30],
    [sellers(ROLE.dealership), 20],
  ] as const;
  const weights = models.map((model) => [model.ModelID, factsOf(model.ModelID)!.share] as const);
  return Array.from({ length: count }, (_, index) => {
    const seller = random.pick(random.weighted(groups));
    // A seller without makeIDs may offer every model; otherwise the list is cut to the seller's
    // makes, and the models keep their relative shares.
    const offered = seller.makeIDs.length
      ? weights.filter(([id]) => seller.makeIDs.includes(modelOfId(id)!.MakeID))
      : weights;
    return createAd(random, index, seller, random.weighted(offered));
  });
}
