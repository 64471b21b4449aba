/*
 * Fetches the catalogue and the results for comparing two cars, and turns a saved comparison back
 * into the state of its pickers. For each side, the saved make, year, model, trim and group are
 * looked up in the catalogue, which gives both the selected entries and the options still open.
 * Both sides then go into the store in one dispatch together with the catalogue. The completeness
 * check reads those same fields, so a choice the catalogue no longer has makes a side incomplete
 * wherever options of that kind remain.
 */
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { logFailure } from '@/data/api/answers';
import type { YearOption } from '@/data/filters/types';
import { store } from '@/data/store';
import {
  setComparison,
  type CarPick,
  type ComparisonMeta,
  type ComparisonOption,
} from '@/data/store/comparison';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { ComparedPair, ComparisonRow } from '@/data/types';

type Id = number | string | null | undefined;

/** The whole answer; nothing, and a toast, after a failure. */
export async function getComparisonMeta(UserID: Id) {
  try {
    return await apiClient.get<ComparisonMeta>(withQuery('api/Account/GetCarCompareMeta', { UserID }), {
      shape: { Makes: [{}], models: [{}], Groups: [{}], Trims: [{}], BannerSliders: [{}] },
    });
  } catch (error) {
    logFailure('getComparisonMeta', error);
    showToast(Strings.SOMETHING_WENT_WRONG);
    return undefined;
  }
}

/** The whole answer; a failure shows its toast and reaches the caller too. */
export async function compareCars(body: object) {
  try {
    return await apiClient.post<ComparisonRow[]>('api/Account/GetCarCompareData', body, {
      shape: [{ FirstCarOptions: [{}], SecondCarOptions: [{}] }],
    });
  } catch (error) {
    logFailure('compareCars', error);
    showToast(Strings.SOMETHING_WENT_WRONG);
    // Unlike the catalogue request, this rethrows, so callers have to catch it, but needn't show a
    // toast of their own.
    throw error;
  }
}

/**
 * Compared as text, since saved IDs may be strings: '1' matches 1.
 */
export const isSame = (one: Id, other: Id) => String(one) === String(other);
/**
 * Both ends count. A missing bound or year becomes NaN, which fails each comparison, so such an
 * entry covers nothing.
 */
export const covers = ({ MinYear, MaxYear }: ComparisonOption, year: Id) =>
  Number(year) >= Number(MinYear) && Number(year) <= Number(MaxYear);

/** One side as the pickers would have left it after the saved choices. */
export function savedCarPick(
  meta: ComparisonMeta,
  years: YearOption[],
  saved: ComparedPair,
  side: 'First' | 'Second',
): CarPick {
  const makeID = saved[`${side}MakeID`];
  const modelID = saved[`${side}ModelID`];
  const year = saved[`${side}Year`];
  const trim = saved[`${side}Trim`];
  const groupName = saved[`${side}GroupName`];

  const ofMakeAndYear = (list?: ComparisonOption[]) =>
    (list ?? []).filter((entry) => isSame(entry.MakeID, makeID) && covers(entry, year));
  // Found without regard to the year, because the make's own range decides which years are
  // offered.
  const make = meta.Makes?.find((entry) => isSame(entry.MakeID, makeID));
  const trims = ofMakeAndYear(meta.Trims).filter((entry) => isSame(entry.ModelID, modelID));
  const groups = ofMakeAndYear(meta.Groups);
  // The model is looked up in the whole catalogue, so it can be selected without being among the
  // filtered models. Those are narrowed by group only if the make has groups in that year.
  return {
    selectedMake: make,
    selectedYear: year,
    selectedModel: meta.models?.find((entry) => isSame(entry.ModelID, modelID)),
    selectedGroup: groups.find((entry) => entry.GroupName === groupName) ?? null,
    selectedTrim: trims.find((entry) => entry.ModelTrims === trim) ?? null,
    filteredYears: make ? years.filter(({ YearCode }) => covers(make, YearCode)) : [],
    filteredGroups: groups,
    filteredModels: ofMakeAndYear(meta.models).filter(
      (entry) => !groups.length || entry.GroupName === groupName,
    ),
    filteredTrims: trims,
  };
}

/** Fills both sides from a saved comparison. */
export function narrowComparisonOptions(
  answer: { data?: ComparisonMeta | null } | undefined,
  saved: ComparedPair,
) {
  const { comparison, meta } = store.getState();
  const catalogue = answer?.data;
  // The rebuilt fields come last and replace the current ones even when undefined, so no earlier
  // choice survives.
  const pick = (side: 'First' | 'Second') => ({
    ...(side === 'First' ? comparison.firstCar : comparison.secondCar),
    ...savedCarPick(catalogue ?? {}, meta.years ?? [], saved, side),
  });
  const [first, second] = [pick('First'), pick('Second')];
  store.dispatch(setComparison({ catalogue: catalogue ?? null, firstCar: first, secondCar: second }));
}

/** Whether a side says enough to be compared. */
export function validComparison(side: CarPick | null | undefined) {
  if (!side) return false;
  // Only null and undefined count as unset; 0 and an empty text pass.
  const isSet = (value: unknown) => value !== null && value !== undefined;
  return (
    isSet(side.selectedMake) &&
    isSet(side.selectedYear) &&
    isSet(side.selectedModel) &&
    (!side.filteredTrims?.length || isSet(side.selectedTrim)) &&
    (!side.filteredGroups?.length || isSet(side.selectedGroup))
  );
}
