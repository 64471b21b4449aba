import { apiClient, type RequestFailure } from '@/data/api/clients';
import type { Shape } from '@/data/api/shape';
import { CAR_AD, SEARCH_ANSWER } from '@/data/api/sharedShapes';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import { joinIds } from '@/data/filters/lists';
import type { SearchPayload } from '@/data/filters/payload';
import { getFilters } from '@/data/filters/state';
import type { FilterOption } from '@/data/filters/types';
import { askToSignIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { clearCarResults } from '@/data/store/carResults';
import { signedInUser } from '@/data/store/signedInUser';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { CarAd, DirectoryAnswer, PublicProfile, SearchAnswer } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

import { requestOwnProfile } from './profileRequests';

/** A suggestion of the free-text search. */
export type SearchSuggestion = Pick<FilterOption, 'MakeID' | 'ModelID' | 'ModelCode' | 'ModelArabicCode'>;

type SearchOverrides = Partial<SearchPayload> & { refreshing?: boolean; isLoadingData?: boolean };
type LoadingState = { isLoadingData?: boolean; refreshing?: boolean };

/** The chosen ids of each selection list as the server filters by them. */
export const searchIdLists = (payload: SearchPayload) => ({
  FilterMakes: joinIds(payload.makes, 'MakeID'),
  FilterModels: joinIds(payload.models, 'ModelID'),
  FilterObjectTypes: joinIds(payload.objectTypes, 'ObjectTypeID'),
  FilterGradix: joinIds(payload.Gradix, 'GradixRatingID'),
  FilterCities: joinIds(payload.cities, 'CityID'),
  FilterInteriorColors: joinIds(payload.interiorColors, 'ColorID'),
  FilterExteriorColors: joinIds(payload.exteriorColors, 'ColorID'),
});

let searches = 0;

/** One page of the car search that the filters describe; `overrides` are laid over them. */
export async function searchCars<State extends LoadingState>(
  overrides: SearchOverrides = {},
  setState?: (update: (state: State) => State) => void,
): Promise<SearchAnswer | undefined> {
  const user = signedInUser();
  const search = ++searches;
  const { search: chosen } = getFilters();
  // Absent, not null, while nobody is signed in: the field then stays out of the body.
  const payload = {
    ...chosen,
    ...searchIdLists(chosen),
    ...overrides,
    CustomerID: user?.UserID ?? 0,
    RoleID: user?.RoleID,
  };
  const isNewList = !overrides.refreshing && !overrides.isLoadingData;

  return answerOrNothing<SearchAnswer>(
    'searchCars',
    () => apiClient.post('api/Post/SearchAds', payload, { shape: SEARCH_ANSWER }),
    () => {
      // Stale response: a newer search owns the list and its flags.
      if (search !== searches) return;
      setState?.((state) => ({ ...state, isLoadingData: false, refreshing: false }));
      // A failed refresh or next page keeps the current list.
      if (isNewList) store.dispatch(clearCarResults());
    },
  );
}

export const getSuggestions = (SearchQuery: string) =>
  answerOrNothing<SearchSuggestion[]>('getSuggestions', () =>
    apiClient.post(
      'api/Post/getSearchData',
      {
        CustomerID: signedInUser()?.UserID ?? 0,
        IsCustomPaid: null,
        SearchQuery,
      },
      { shape: [{}] },
    ),
  );

type CountedCars = {
  MaxPrice?: number | null;
  MinPrice?: number | null;
  makes: FilterOption[];
  objectTypes: FilterOption[];
  MonthlyPayment?: number | string | null;
  CustomerID?: number | null;
  MinRange?: number | null;
  MaxRange?: number | null;
};

/** How many cars match; nothing when the request failed. */
export async function countCars(choice: CountedCars) {
  let count: number | undefined;
  await answerOrNothing('countCars', async () => {
    const answer = await apiClient.post<{ AdsCount?: number } | null>('api/Post/GetPostsFilterCount', choice);
    count = answer.data?.AdsCount || 0;
    return answer;
  });
  return count;
}

// Directories

export const searchCompanies = (payload: object, onFailure?: (failure: RequestFailure) => void) =>
  answerOrNothing<DirectoryAnswer>(
    'searchCompanies',
    () =>
      apiClient.post('api/Account/SearchDealers', payload, { shape: { dealers: [{}], PostBanner: [{}] } }),
    onFailure,
  );

const PUBLIC_PROFILE: Shape<PublicProfile> = {
  OfficeHours: [{}],
  Locations: [{}],
  DealerModels: [{}],
  UserAds: [CAR_AD],
};

export const getDealerPublicProfile = (slug: string, onFailure?: (failure: RequestFailure) => void) =>
  answerOrNothing<PublicProfile>(
    'getDealerPublicProfile',
    () =>
      apiClient.get(
        withQuery('api/Account/GetDealerPublicProfile', {
          ProfileSlug: slug,
          CustomerID: signedInUser()?.UserID ?? 0,
        }),
        { shape: PUBLIC_PROFILE },
      ),
    onFailure,
  );

export const getShowroomPublicProfile = (payload: object, onFailure?: (failure: RequestFailure) => void) =>
  answerOrNothing<PublicProfile>(
    'getShowroomPublicProfile',
    () => apiClient.post('api/Account/GetShowroomPublicProfile', payload, { shape: PUBLIC_PROFILE }),
    onFailure,
  );

// Favourites

/** What the server has saved of each heart that was turned, as far as that is sure. */
const savedHearts = new Map<number, boolean | 'unsure'>();
/** The last turn of each ad's heart: the next one waits for it, since it may ask what is saved. */
const turning = new Map<number, Promise<unknown>>();
onUserLeft(() => {
  savedHearts.clear();
  turning.clear();
});

/** After a sign-in, what is open still shows the hearts of a guest: the user's own favourites are unsure. */
export const doubtHeartsOf = (favourites: CarAd[] = []) =>
  favourites.forEach(({ PostID }) => savedHearts.set(PostID, 'unsure'));

/** The server only toggles, so where a heart may be wrong, the profile tells whether a toggle is needed. */
export function turnFavourite(PostID: number, CustomerID: number | undefined, isFavourite: boolean) {
  const turn = Promise.resolve(turning.get(PostID)).then(() => turnNow(PostID, CustomerID, isFavourite));
  const settled = turn.catch(() => {});
  turning.set(PostID, settled);
  return turn;
}

async function turnNow(PostID: number, CustomerID: number | undefined, isFavourite: boolean) {
  const saved = savedHearts.get(PostID);
  // Until the server has answered.
  savedHearts.set(PostID, 'unsure');
  if (saved === 'unsure' || saved === isFavourite) {
    const profile = await requestOwnProfile();
    const isListed = !!profile.data.FavoriteAds?.some((ad) => String(ad.PostID) === String(PostID));
    if (isListed === isFavourite) {
      savedHearts.set(PostID, isFavourite);
      return profile;
    }
  }
  const answer = await apiClient.get(withQuery('api/Post/AddToFavouriteAD', { PostID, CustomerID }));
  savedHearts.set(PostID, isFavourite);
  return answer;
}

/** `turnFavourite` for whoever is signed in; the ad's id once that is done, else null. */
export async function addToFavourite(
  PostID: number,
  ownerID: number | undefined,
  isFavourite: boolean,
): Promise<number | null> {
  const user = signedInUser();
  if (!user) {
    askToSignIn();
    return null;
  }
  if (String(user.UserID) === String(ownerID)) {
    showToast(Strings.YOU_CAN_NOT_MAKE_YOUR_OWN_AD_FAVOURITE);
    return null;
  }
  const answer = await answerOrNothing('addToFavourite', () =>
    turnFavourite(PostID, user.UserID, isFavourite),
  );
  return answer ? PostID : null;
}
