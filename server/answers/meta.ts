import type { Ad } from '../data/ads';
import { makes, models, modelTree, years } from '../data/catalogue';
import { budgetRange, exteriorColors, grades, interiorColors, searchObjectTypes } from '../data/options';
import { cities } from '../data/places';
import { isPublic } from '../search/ads';

/** Makes with their number of ads, those with most ads first. */
export function countedMakes(ads: Iterable<Ad>) {
  const counts = new Map<number, number>();
  for (const ad of ads) if (isPublic(ad)) counts.set(ad.MakeID, (counts.get(ad.MakeID) ?? 0) + 1);
  return makes
    .map((make) => ({ ...make, AdsCount: counts.get(make.MakeID) ?? 0 }))
    .sort((a, b) => b.AdsCount - a.AdsCount || a.MakeName.localeCompare(b.MakeName));
}

/** The filter lists of a list screen, narrowed to the makes and models that its ads have. */
export function screenMeta(ads: Ad[], everything: boolean) {
  const offered = new Set(ads.filter(isPublic).map((ad) => ad.ModelID));
  const counted = countedMakes(ads);
  return {
    makes: everything ? counted : counted.filter((make) => make.AdsCount > 0),
    ...modelTree(everything ? models : models.filter((model) => offered.has(model.ModelID))),
    years,
    cities,
    Gradix: grades,
    objectTypes: searchObjectTypes,
    exteriorColors,
    interiorColors,
    BudgetRange: budgetRange,
  };
}
