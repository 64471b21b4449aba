import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { FILTER_LISTS } from '@/data/api/sharedShapes';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { forgetLists, setLists } from '@/data/filters/state';
import { MODEL_TREE_LISTS, type FilterLists } from '@/data/filters/types';
import { store } from '@/data/store';
import { updateFinder } from '@/data/store/home';
import type { SliderItem } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

type Id = number | null | undefined;

/** `screenName`: "Buy", "FreeZone", or "ShowroomScreen?" and a showroom's slug. */
export const getScreenMeta = (userID: Id, screenName: string) =>
  answerOrNothing('getScreenMeta', () =>
    apiClient.get<FilterLists>(
      withQuery('api/Post/GetMobileScreenMeta', { UserID: userID, ScreenName: screenName }),
      { shape: FILTER_LISTS },
    ),
  );

/** The requests that are on their way, by screen name. */
const loading = new Map<string, Promise<void>>();
/** The showroom whose cars the filters are made for. */
let showroom: string | undefined;
onUserLeft(() => {
  showroom = undefined;
  loading.clear();
});

/** Concurrent calls share one request. */
function loadLists(screenName: string, userID: Id, show: (lists: FilterLists) => void) {
  async function request() {
    const lists = await getScreenMeta(userID, screenName);
    loading.delete(screenName);
    if (lists) show(lists);
  }
  const running = loading.get(screenName) ?? request();
  loading.set(screenName, running);
  return running;
}

const userID = () => store.getState().login.loginUser?.UserID;

/** The filter lists of the Buy list and the home page. */
export const loadBuyMeta = () =>
  loadLists('Buy', userID(), (lists) => {
    const tree = Object.fromEntries(MODEL_TREE_LISTS.map((key) => [key, lists[key]]));
    store.dispatch(updateFinder({ brandPickerArray: { makes: lists.makes, ...tree } }));
    setLists(STATIC_SCREEN_ID.BUY_SCREEN, lists);
  });

export const loadFreeZoneMeta = () =>
  loadLists('FreeZone', userID() ?? 0, (lists) => setLists(STATIC_SCREEN_ID.FREEZONE, lists));

export const hasFiltersOf = (slug: string) => showroom === slug;

/** What a showroom's cars can be filtered by; without a slug, those of the showroom that was asked for last. */
export function loadShowroomMeta(slug = showroom ?? '') {
  if (showroom !== slug) forgetLists(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE);
  showroom = slug;
  return loadLists(`ShowroomScreen?${slug}`, userID() ?? 0, (lists) => {
    if (hasFiltersOf(slug)) setLists(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE, lists);
  });
}

type ListingMeta = FilterLists & { SlidersData?: SliderItem[] };

/** The filter lists and banners of a directory. */
export const getUserListingMeta = (userID: Id, roleID: number) =>
  answerOrNothing('getUserListingMeta', () =>
    apiClient.get<ListingMeta>(withQuery('api/Account/UserListingMeta', { UserID: userID, RoleID: roleID }), {
      shape: {
        ...FILTER_LISTS,
        SlidersData: [{}],
      },
    }),
  );
