import type { CarAd, DealerModel } from '@/data/types';
import { localName } from '@/data/utils/localName';
import { isFlagOff, isFlagSet } from '@/data/utils/values';

export const DEALER_TAB = { ALL: 1, NEW: 2, PRE_OWNED: 3, ABOUT: 4 } as const;

/** What the user looks at. Each tab keeps the model that it was last narrowed to, for its count. */
type DealerView = {
  tabID: number;
  model?: DealerModel;
  narrowed: Record<number, DealerModel | undefined>;
};

export const firstView: DealerView = { tabID: DEALER_TAB.ALL, narrowed: {} };

/** Another tab or, with nothing for ALL, another model. */
export function changeView(
  view: DealerView,
  change: Partial<Pick<DealerView, 'tabID' | 'model'>>,
): DealerView {
  const next = { ...view, ...change };
  return { ...next, narrowed: { ...view.narrowed, [next.tabID]: next.model } };
}

/** Of these makes a pill stands for a family of models. */
const MAKES_WITH_FAMILIES = [5, 28];
const isFamily = ({ MakeID, GroupName }: DealerModel) =>
  MAKES_WITH_FAMILIES.includes(Number(MakeID)) && Boolean(GroupName);

export const isSameModel = (model: DealerModel, other: Pick<CarAd, 'GroupName' | 'ModelID'>) =>
  isFamily(model) ? other.GroupName === model.GroupName : other.ModelID === model.ModelID;

export const modelName = (model: DealerModel, isArabic: boolean) =>
  isFamily(model) ? model.GroupName : localName(isArabic, model.ModelArabicCode, model.ModelCode);

const belongs: Record<number, (ad: CarAd) => boolean> = {
  [DEALER_TAB.NEW]: (ad) => isFlagOff(ad.IsGradixed) && isFlagOff(ad.IsPreOwn),
  [DEALER_TAB.PRE_OWNED]: (ad) => isFlagSet(ad.IsPreOwn),
};

/** The cars of a tab; pre-owned ones are never narrowed to a model. */
export function carsOf(ads: CarAd[], tabID: number, model?: DealerModel) {
  const cars = belongs[tabID] ? ads.filter(belongs[tabID]) : ads;
  return model && tabID !== DEALER_TAB.PRE_OWNED ? cars.filter((ad) => isSameModel(model, ad)) : cars;
}
