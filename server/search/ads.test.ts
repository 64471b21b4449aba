/*
 * Checks searchAds against a generated world of 1500 ads. Each filter case pairs a query with a
 * predicate that states its meaning independently, and the search must return exactly the ads that
 * satisfy it. The sorting cases turn each order into a rank that must never fall from one result
 * to the next. The world is created once, and the tests only read it.
 */
import { type Ad, askedPrice } from '../data/ads';
import { CONDITION, FUEL } from '../data/options';
import { createWorld } from '../world';
import { type AdQuery, searchAds } from './ads';

const world = createWorld({
  ads: 1500,
  appSecret: 's',
  approvalSeconds: 0,
  demoPassword: 'demo1234',
  webDir: null,
});
const ads = [...world.ads.values()];
const isElectric = (ad: Ad) => ad.FuelTypeID === FUEL.electric;
/**
 * The dinar value by which prices are compared. Only an ad with Price 0 and a duty-free price in
 * USD is converted: 10,000 dollars count as 7,090 dinars.
 */
const inDinars = (ad: Ad) =>
  askedPrice(ad) * (ad.Price === 0 && ad.DutyFreePriceCurrency === 'USD' ? 0.709 : 1);

/** Each query beside what it means. */
const cases: [string, AdQuery, (ad: Ad) => boolean][] = [
  ['nothing', {}, () => true],
  ['lists without a choice', { FilterMakes: null, FilterModels: '', FilterCities: '' }, () => true],
  ['two makes', { FilterMakes: '39,18' }, (ad) => [39, 18].includes(ad.MakeID)],
  [
    'one make narrowed to a model, the other whole',
    { FilterMakes: '39,18', FilterModels: '3904' },
    (ad) => ad.ModelID === 3904 || ad.MakeID === 18,
  ],
  ['a model alone', { FilterModels: '3904' }, (ad) => ad.ModelID === 3904],
  [
    'kinds of object types together',
    { FilterObjectTypes: `23,35,${FUEL.electric},${CONDITION.used}` },
    (ad) => [23, 35].includes(ad.VehicleTypeID) && isElectric(ad) && ad.ConditionTypeID === CONDITION.used,
  ],
  [
    'a score band',
    { FilterGradix: '9' },
    (ad) => ad.IsGradixed === 1 && ad.CarInspectionScore >= 72 && ad.CarInspectionScore < 87,
  ],
  [
    'a score band or the AI inspection',
    { FilterGradix: '8', IsAIPost: true },
    (ad) => ad.IsAIPost === 1 || (ad.IsGradixed === 1 && ad.CarInspectionScore >= 87),
  ],
  [
    'years, both ends included',
    { MinYear: 2015, MaxYear: 2018 },
    (ad) => ad.ModelYearCode >= 2015 && ad.ModelYearCode <= 2018,
  ],
  [
    'prices in dinars, also of cars priced in dollars',
    { MinPrice: 10000, MaxPrice: '20000' },
    (ad) => inDinars(ad) >= 10000 && inDinars(ad) <= 20000,
  ],
  ['duty paid', { IsCustomPaid: true }, (ad) => ad.IsCustomPaid],
  ['duty free', { IsCustomPaid: false }, (ad) => !ad.IsCustomPaid],
  ['the free zone', { isCustomPage: false, IsCustomPaid: null }, (ad) => !ad.IsCustomPaid],
  ['under warranty', { VerifiedCars: true }, (ad) => ad.IsTarvVerified],
  ['without warranty', { VerifiedCars: null }, (ad) => !ad.IsTarvVerified],
  ['warranty or not', { VerifiedCars: false }, () => true],
  ['cities', { FilterCities: '1,3' }, (ad) => ad.CityID === 1 || ad.CityID === 3],
  [
    'colours outside and inside',
    { FilterExteriorColors: '1,5', FilterInteriorColors: '5' },
    (ad) => [1, 5].includes(ad.ExteriorColorID) && ad.InteriorColorID === 5,
  ],
  ['a monthly payment', { MonthlyPayment: '250' }, (ad) => ad.FinancePrice > 0 && ad.FinancePrice <= 250],
  ['an electric range', { MinRange: 300, MaxRange: 450 }, (ad) => ad.range >= 300 && ad.range <= 450],
];

test.each(cases)('finds exactly the ads of %s', (_name, query, expected) => {
  const found = searchAds(ads, query).map((ad) => ad.PostID);
  // Ads with any status but 16 must not be found, whatever the query says, so the condition is
  // added here once and not in each predicate.
  const wanted = ads.filter((ad) => ad.StatusID === 16 && expected(ad)).map((ad) => ad.PostID);
  // Without this line, a case that no ad fits would pass with two empty lists and prove nothing.
  expect(wanted.length).toBeGreaterThan(0);
  // The order of results isn't under test here. sort without a comparator orders the IDs as text,
  // which does no harm because both sides are treated alike.
  expect(found.sort()).toEqual(wanted.sort());
});

// Each function gives a rank that has to rise, so descending orders are negated. In the ascending
// price order an ad without a price ranks as Infinity: it must come last, not first as 0 would.
test.each<[string, (ad: Ad) => number]>([
  ['Price: Descending', (ad) => -inDinars(ad)],
  ['Price: Ascending', (ad) => inDinars(ad) || Infinity],
  ['Mileage: Lowest', (ad) => ad.Mileage],
  ['Year: Old first', (ad) => ad.ModelYearCode],
  ['Date: Newest', (ad) => -ad.CreatedOn],
])('sorts by %s', (SortBy, rank) => {
  // Comparing ranks and not ads leaves the order of equal ads open. Two Infinity ranks subtract to
  // NaN, which sort treats as equal.
  const ranks = searchAds(ads, { SortBy }).map(rank);
  expect(ranks).toEqual([...ranks].sort((a, b) => a - b));
});
