/*
 * Turns a search body into a sorted list of ads. searchAds has adFilter compile the query into a
 * list of small tests, keeps the approved ads that pass them all, and hands the result to sortAds;
 * page cuts one page out of a list as a separate step. Ids within one field are alternatives,
 * while the fields narrow each other, except that models refine makes and that grades and AI posts
 * widen each other. Prices are converted to dinars both for the bounds and for sorting.
 */
import { AD_STATUS, askedCurrency, askedPrice, DOLLAR, type Ad } from '../data/ads';
import { bodyTypes, carConditions, fuelTypes, gradeBands } from '../data/options';

/** The fields of a search body that choose ads; everything else in it is ignored. */
export type AdQuery = {
  FilterMakes?: string | null;
  FilterModels?: string | null;
  FilterObjectTypes?: string | null;
  FilterGradix?: string | null;
  FilterCities?: string | null;
  FilterExteriorColors?: string | null;
  FilterInteriorColors?: string | null;
  MinYear?: number | null;
  MaxYear?: number | null;
  MinPrice?: number | string | null;
  MaxPrice?: number | string | null;
  MonthlyPayment?: number | string | null;
  MinRange?: number | null;
  MaxRange?: number | null;
  /** true: duty paid, false: duty free, null: either. */
  IsCustomPaid?: boolean | null;
  /** true: under warranty, null: without, false: either. */
  VerifiedCars?: boolean | null;
  IsAIPost?: boolean | null;
  /** false asks for the free zone. */
  isCustomPage?: boolean | null;
  SortBy?: string | null;
  PageNO?: number | null;
};

export const PAGE_SIZE = 15;

/** "4,9" as a set; null and the empty text choose nothing. */
export function idSet(list: string | null | undefined): Set<number> | null {
  // Blank parts go before the conversion, because Number('') is 0 and "4,,9" would otherwise also
  // choose id 0.
  const ids = String(list ?? '')
    .split(',')
    .filter((part) => part.trim() !== '')
    .map(Number);
  return ids.length ? new Set(ids) : null;
}

/**
 * null means "no bound", also for text that is no number. 0 is a real bound, so callers must
 * compare with null instead of testing for truth.
 */
const bound = (value: unknown): number | null => {
  if (value === null || value === undefined || value === '') return null;
  const number = Number(value);
  return Number.isFinite(number) ? number : null;
};

/** Prices compare in dinars, whatever they are written in. */
const dinars = (ad: Ad) => askedPrice(ad) * (askedCurrency(ad) === 'USD' ? DOLLAR : 1);

/**
 * The order matters: adFilter takes these sets apart as bodies, fuels and conditions.
 */
const kinds = [bodyTypes, fuelTypes, carConditions].map(
  (rows) => new Set(rows.map((row) => row.ObjectTypeID)),
);

/** Builds the predicate once, so that a search over thousands of ads only compares numbers. */
function adFilter(query: AdQuery): (ad: Ad) => boolean {
  const tests: ((ad: Ad) => boolean)[] = [];
  const makes = idSet(query.FilterMakes);
  const models = idSet(query.FilterModels);
  if (makes && models) {
    // A make whose models are chosen is narrowed to them; the other makes stay whole.
    const narrowed = new Set([...models].map((id) => Math.floor(id / 100)));
    // The digits of a model id above the last two are its make: 3902 gives 39. With makes "39,12"
    // and models "3902", an ad of make 12 passes whatever its model, while one of make 39 passes
    // only as model 3902.
    tests.push((ad) => models.has(ad.ModelID) || (makes.has(ad.MakeID) && !narrowed.has(ad.MakeID)));
  } else if (models) tests.push((ad) => models.has(ad.ModelID));
  else if (makes) tests.push((ad) => makes.has(ad.MakeID));

  const types = idSet(query.FilterObjectTypes);
  if (types) {
    // One field mixes ids of three lists, so they are split and each list gets its own test. Two
    // bodies and one fuel mean either body, but with that fuel. A list without a chosen id adds no
    // test.
    const [bodies, fuels, conditions] = kinds.map((kind) => {
      const chosen = [...types].filter((id) => kind.has(id));
      return chosen.length ? new Set(chosen) : null;
    });
    if (bodies) tests.push((ad) => bodies.has(ad.VehicleTypeID));
    if (fuels) tests.push((ad) => fuels.has(ad.FuelTypeID));
    if (conditions) tests.push((ad) => conditions.has(ad.ConditionTypeID));
  }

  const grades = idSet(query.FilterGradix);
  const bands = grades ? gradeBands.filter((band) => grades.has(band.GradixRatingID)) : [];
  // An AI post passes without a grade when AI posts are asked for; other ads need a score in a
  // chosen band. Bands include their lower end and exclude the upper one: a band from 80 to 90
  // takes 80 but not 90, so bands that touch never share a score.
  if (grades || query.IsAIPost === true) {
    tests.push(
      (ad) =>
        (query.IsAIPost === true && ad.IsAIPost === 1) ||
        (ad.IsGradixed === 1 &&
          bands.some((band) => ad.CarInspectionScore >= band.from && ad.CarInspectionScore < band.to)),
    );
  }

  const cities = idSet(query.FilterCities);
  if (cities) tests.push((ad) => cities.has(ad.CityID));
  const outside = idSet(query.FilterExteriorColors);
  if (outside) tests.push((ad) => outside.has(ad.ExteriorColorID));
  const inside = idSet(query.FilterInteriorColors);
  if (inside) tests.push((ad) => inside.has(ad.InteriorColorID));

  const minYear = bound(query.MinYear);
  if (minYear !== null) tests.push((ad) => ad.ModelYearCode >= minYear);
  const maxYear = bound(query.MaxYear);
  if (maxYear !== null) tests.push((ad) => ad.ModelYearCode <= maxYear);
  const minPrice = bound(query.MinPrice);
  // An ad without a price counts as 0 and drops out once either price bound is set, even a minimum
  // of 0.
  if (minPrice !== null) tests.push((ad) => dinars(ad) > 0 && dinars(ad) >= minPrice);
  const maxPrice = bound(query.MaxPrice);
  if (maxPrice !== null) tests.push((ad) => dinars(ad) > 0 && dinars(ad) <= maxPrice);
  const payment = bound(query.MonthlyPayment);
  if (payment !== null) tests.push((ad) => ad.FinancePrice > 0 && ad.FinancePrice <= payment);
  const minRange = bound(query.MinRange);
  if (minRange !== null) tests.push((ad) => ad.range >= minRange);
  const maxRange = bound(query.MaxRange);
  // A range of 0 would pass every maximum, so it is excluded first.
  if (maxRange !== null) tests.push((ad) => ad.range > 0 && ad.range <= maxRange);

  if (query.isCustomPage === false) tests.push((ad) => !ad.IsCustomPaid);
  if (typeof query.IsCustomPaid === 'boolean') tests.push((ad) => ad.IsCustomPaid === query.IsCustomPaid);
  if (query.VerifiedCars === true) tests.push((ad) => ad.IsTarvVerified);
  // null is a choice here and undefined is not. Filling a missing field with null would hide the
  // verified cars.
  if (query.VerifiedCars === null) tests.push((ad) => !ad.IsTarvVerified);
  // With no tests every ad passes; otherwise the first failed test ends the check.
  return (ad) => {
    for (const test of tests) if (!test(ad)) return false;
    return true;
  };
}

/**
 * Each comparison falls through to the next when it gives 0. PostID settles equal dates, so that
 * the order stays the same from page to page.
 */
const newest = (a: Ad, b: Ad) => b.CreatedOn - a.CreatedOn || b.PostID - a.PostID;
/**
 * Negative when only the first ad has a price. Ascending order needs this, or ads at 0 would lead
 * the list; in descending order they sink by themselves.
 */
const priced = (a: Ad, b: Ad) => Number(dinars(b) > 0) - Number(dinars(a) > 0);
const orders: Record<string, (a: Ad, b: Ad) => number> = {
  'Date: Newest': newest,
  'Price: Descending': (a, b) => dinars(b) - dinars(a) || newest(a, b),
  'Price: Ascending': (a, b) => priced(a, b) || dinars(a) - dinars(b) || newest(a, b),
  'Mileage: Highest': (a, b) => b.Mileage - a.Mileage || newest(a, b),
  'Mileage: Lowest': (a, b) => a.Mileage - b.Mileage || newest(a, b),
  'Year: New first': (a, b) => b.ModelYearCode - a.ModelYearCode || newest(a, b),
  'Year: Old first': (a, b) => a.ModelYearCode - b.ModelYearCode || newest(a, b),
};
const boosted = (ad: Ad) => (ad.BoostAdRequest?.StatusID === 10 ? 1 : 0);

/** Without a chosen order boosted ads come first, then the newest. */
export function sortAds(ads: Ad[], sortBy: string | null | undefined): Ad[] {
  // Sorts the given array in place and returns that same array. A null order is looked up as '',
  // which has no entry, so the default comparison takes over.
  return ads.sort(orders[sortBy ?? ''] ?? ((a, b) => boosted(b) - boosted(a) || newest(a, b)));
}

export const isPublic = (ad: Ad) => ad.StatusID === AD_STATUS.approved;

/**
 * Matches go into a new array, so sorting in place leaves the caller's collection as it was.
 */
export function searchAds(ads: Iterable<Ad>, query: AdQuery): Ad[] {
  const matches = adFilter(query);
  const found: Ad[] = [];
  for (const ad of ads) if (isPublic(ad) && matches(ad)) found.push(ad);
  return sortAds(found, query.SortBy);
}

/**
 * Pages count from 1: page 2 of size 15 holds the rows at indexes 15 to 29. A missing, unreadable,
 * zero or negative number gives page 1, and a page past the end is empty.
 */
export function page<T>(rows: T[], number: unknown, size: number): T[] {
  const current = Math.max(1, Math.floor(Number(number) || 1));
  return rows.slice((current - 1) * size, current * size);
}
