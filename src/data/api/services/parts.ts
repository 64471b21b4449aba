/*
 * Fetches parts, tyres and prices, and keeps some of the answers in the store. The meta data, the
 * selected car's parts and the tyres are stored; body parts, their options and their prices go to
 * the caller alone. The requests run through `answerOrThrow`, so a caller must be ready for a
 * rejection.
 */
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrThrow } from '@/data/api/answers';
import { store } from '@/data/store';
import { setPartsData, setPartsMeta } from '@/data/store/parts';
import type {
  DamagePoint,
  DamagePointPart,
  GarageCar,
  PartItem,
  PartPopup,
  PartsMeta,
  TyreSize,
  TyresMeta,
} from '@/data/types';

type Id = number | string | null | undefined;
type Products = { Products?: PartItem[] };
/** Whether a response's parts can be bought: `IsShowCart` may be missing, which is not the same as off. */
export type SaleTerms = { IsShowCart?: boolean | null; PartPopup?: PartPopup | null };

const userID = () => store.getState().login.loginUser?.UserID;

export async function getPartsMeta(ScreenID: number) {
  const meta = await answerOrThrow<PartsMeta>('getPartsMeta', () =>
    apiClient.get(withQuery('api/parts/GetPartsMeta', { UserID: userID(), ScreenID }), {
      shape: {
        BannerSliders: [{}],
        PartCategories: [{}],
        MainCategories: [{}],
        PartSubCategories: [{}],
        Makes: [{}],
        CarLicenseInfo: {},
      },
    }),
  );
  // An empty answer leaves the stored data as they are.
  if (meta) store.dispatch(setPartsMeta(meta));
}

const selectedSeries = () => store.getState().parts.selectedCar?.ZorvikSeriesID;

/** The parts that fit the selected car; they are shown unless another car was selected meanwhile. */
export async function getCarParts() {
  // Read before the request, since the selection may change under way: if series 1 was asked for
  // and 2 is selected when the answer comes, nothing is stored.
  const SeriesID = selectedSeries();
  const show = (parts: PartItem[]) => {
    // The series is compared, not the car, so the answer is still shown after a change to another
    // car of the same series.
    if (selectedSeries() === SeriesID) store.dispatch(setPartsData({ carParts: parts }));
  };
  try {
    const data = await answerOrThrow<Products>('getCarParts', () =>
      apiClient.get(withQuery('api/parts/GetPartsInfo', { SeriesID }), { shape: { Products: [{}] } }),
    );
    show(data?.Products ?? []);
    return data;
  } catch (error) {
    // Without this, parts shown earlier would stay after a failure. The check in `show` applies
    // here too, so a late failure does not empty a newer car's list.
    show([]);
    throw error;
  }
}

export async function getTyresMeta() {
  const meta = await answerOrThrow<TyresMeta>('getTyresMeta', () =>
    apiClient.get('api/parts/getTiresMeta', { shape: { TiresData: [{}], BannerSliders: [{}] } }),
  );
  if (meta) store.dispatch(setPartsData({ tyresMeta: meta }));
  return meta;
}

export async function getTyres(size: TyreSize) {
  const data = await answerOrThrow<Products & SaleTerms>('getTyres', () =>
    apiClient.post('api/parts/getTiresInfo', size, { shape: { Products: [{}], PartPopup: {} } }),
  );
  // An answer without `Products` empties the list, while no answer at all leaves it. The sale
  // terms are not stored; the caller gets them from the returned data.
  if (data) store.dispatch(setPartsData({ tyreParts: data.Products ?? [] }));
  return data;
}

export const getBodyParts = (DamagePointID: Id, MVSeriesID: Id) =>
  answerOrThrow<{ DamagePoints?: DamagePoint[]; DamagePointParts?: DamagePointPart[] }>('getBodyParts', () =>
    apiClient.get(withQuery('api/parts/GetBodyPartsData', { DamagePointID, MVSeriesID }), {
      shape: { DamagePoints: [{}], DamagePointParts: [{}] },
    }),
  );

export const getBodyPartOptions = (DamagePointID: Id, ItemNumber: Id, Name1: Id, MVSeriesID: Id) =>
  answerOrThrow<{ DamagePointPartOptions?: DamagePointPart[] }>('getBodyPartOptions', () =>
    apiClient.get(
      withQuery('api/parts/GetBodyPartOptions', { DamagePointID, ItemNumber, Name1, MVSeriesID }),
      { shape: { DamagePointPartOptions: [{}] } },
    ),
  );

type PricedParts = SaleTerms & {
  BodyParts?: PartItem[];
  UserRemainingCount?: number | null;
  /** Why there are no prices. */
  Error?: string | null;
  ErrorAr?: string | null;
};

/**
 * The car's fields are optional and travel in the same body as the parts. Prices may be missing
 * without a rejection; `Error` then holds the reason.
 */
export const checkPartsPrice = (request: { BodyParts: DamagePointPart[] } & Partial<GarageCar>) =>
  answerOrThrow<PricedParts>('checkPartsPrice', () =>
    apiClient.post('api/parts/GetBodyPartsPrice', request, { shape: { PartPopup: {}, BodyParts: [{}] } }),
  );
