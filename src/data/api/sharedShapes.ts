/*
 * Describes which lists and records to repair in the larger answers, so that requests returning
 * the same data share one description. `CAR_AD` is the building block for ads, and `listsNamed`
 * fills in the plain lists of records.
 */
import { MODEL_TREE_LISTS, type FilterLists } from '@/data/filters/types';
import type {
  AdMeta,
  CarAd,
  HomeFirstAnswer,
  HomePageAnswer,
  PostRecord,
  SearchAnswer,
  ServiceProvider,
} from '@/data/types';

import type { Shape } from './shape';

// Shapes used by several requests, or by a request and its cached copy on the device.

/** Shorthand for lists of records: `listsNamed('a', 'b')` is `{ a: [{}], b: [{}] }`. */
export const listsNamed = <Name extends string>(...names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, [{}]])) as unknown as {
    /**
     * `Object.fromEntries` forgets the names, so the cast restores them; otherwise the `Shape`
     * annotations below couldn't check that each expected list is present.
     */
    readonly [Field in Name]: readonly [object];
  };

/**
 * Under `settle`, an ad with AdImages null and BoostAdRequest `{}` ends up with `[]` and null.
 */
export const CAR_AD: Shape<CarAd> = { AdImages: [{}], BoostAdRequest: {} };

export const SEARCH_ANSWER: Shape<SearchAnswer> = {
  ads: [CAR_AD],
  ...listsNamed('PostBanner', 'SlidersData'),
};

export const HOME_PAGE: Shape<HomePageAnswer> = {
  ads: [CAR_AD],
  ...listsNamed('HomeBanner', 'dealers', 'showrooms', 'article', 'articleTags'),
};

export const HOME_FIRST: Shape<HomeFirstAnswer> = listsNamed(
  'SlidersData',
  'HotOffers',
  'makes',
  'objectTypes',
  'BudgetRange',
);

export const PROVIDER: Shape<ServiceProvider> = listsNamed(
  'WorkShopMakes',
  'WorkShopServices',
  'WorkShopHours',
  'RoadAssistanceServices',
  'WorkingHours',
);

/**
 * A single ad's record extends `CAR_AD`, so its images and boost request are repaired as in the
 * lists. The two report fields are 'any' and stay as they came.
 */
export const POST_RECORD: Shape<PostRecord> = {
  ...CAR_AD,
  ...listsNamed('ModelColors', 'Features', 'Gallery', 'ReportFeatures'),
  GradixReportObj: 'any',
  GradixReport: 'any',
};

export const AD_META: Shape<AdMeta> = {
  ...listsNamed('makes', 'years', 'cities', 'colors', 'objectTypes', 'CarSources', 'features'),
  ...listsNamed('featureCategories', 'UserLocation', 'SlidersData'),
  GradixReportData: 'any',
};

/**
 * The names in `MODEL_TREE_LISTS` are spread in, so a list added there is covered here too.
 */
export const FILTER_LISTS: Shape<FilterLists> = {
  ...listsNamed(...MODEL_TREE_LISTS),
  ...listsNamed('makes', 'cities', 'Gradix', 'objectTypes', 'exteriorColors', 'interiorColors'),
  ...listsNamed('Services', 'Areas', 'CarOrigins', 'ChargingTypes', 'ChargingSubTypes'),
  ...listsNamed('BudgetRange', 'years'),
};
