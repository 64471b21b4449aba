import { addToFavourite } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants/ids';
import { store } from '@/data/store';
import { searchAdsApiSuccess, searchAdsFreeZoneApiSuccess } from '@/data/store/carResults';
import { showRoomPublicProfileApi } from '@/data/store/showroomPage';
import { logout, setLoginUser } from '@/data/store/login';
import { CustomToast } from '@/data/toast';

import {
  countTurnedHearts,
  setLocalFavouriteCars,
  toggleFavourite,
  UpdateAllAds,
  withHeartSince,
} from './favourites';

jest.mock('@/data/api/services/search', () => ({ addToFavourite: jest.fn() }));
jest.mock('@/data/toast', () => ({ CustomToast: jest.fn() }));

const page = { ads: [{ PostID: 1 }, { PostID: 2 }], PostBanner: [{ BannerPosition: 0 }] };
const buyAds = () => store.getState().buyReducer.ads;
const marked = [{ PostID: 1 }, { PostID: 2, FavouritePostID: 2 }, {}];

beforeEach(() => {
  store.dispatch(searchAdsApiSuccess(page));
  store.dispatch(searchAdsFreeZoneApiSuccess(page));
  store.dispatch(showRoomPublicProfileApi({ ProfileSlug: 's', UserAds: [{ PostID: 2 }] }));
  jest.clearAllMocks();
});

test('one call flips the heart in every list, the next one flips it back', () => {
  UpdateAllAds(2);
  expect(buyAds()).toEqual(marked);
  expect(store.getState().showRoomPublicPReducer.UserAds).toEqual([{ PostID: 2, FavouritePostID: 2 }]);
  UpdateAllAds('2');
  expect(buyAds()?.[1].FavouritePostID).toBeNull();
  UpdateAllAds(null);
  expect(buyAds()).toHaveLength(3);
});

test("a screen's list changes alone", () => {
  const detailAds = [{ PostID: 9, FavouritePostID: 9 }];
  expect(setLocalFavouriteCars('2', STATIC_SCREEN_ID.FREEZONE)).toBe(true);
  expect(store.getState().buyReducer.freeZoneAds).toEqual(marked);
  expect(setLocalFavouriteCars(9, STATIC_SCREEN_ID.VIEW_CAR_DETAIL, detailAds)).toBe(false);
  expect(setLocalFavouriteCars(7, STATIC_SCREEN_ID.BUY_SCREEN)).toBe(false);
  expect(buyAds()).toEqual([{ PostID: 1 }, { PostID: 2 }, {}]);
  expect(CustomToast).toHaveBeenCalledTimes(2);
});

test.each([
  ['confirmed', 2, true],
  ['refused', null, false],
])('a heart turns in all lists before the server answers, and stays when %s', async (_, answer, stays) => {
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7, RoleID: 1 }));
  let turned = false;
  jest.mocked(addToFavourite).mockImplementation(async () => {
    turned = buyAds()?.[1].FavouritePostID === 2;
    return answer;
  });
  await toggleFavourite({ PostID: 2, CustomerID: 9 }, STATIC_SCREEN_ID.BUY_SCREEN, 'Buy');
  expect(turned).toBe(true);
  expect(buyAds()?.[1].FavouritePostID === 2).toBe(stays);
  expect(store.getState().showRoomPublicPReducer.UserAds?.[0].FavouritePostID === 2).toBe(stays);
  store.dispatch(logout());
});

test('a heart that turned while a search ran stays turned in its answer', async () => {
  store.dispatch(setLoginUser({ access_token: 't', UserID: 7, RoleID: 1 }));
  const before = countTurnedHearts();
  const mark = (PostID: number, answer: number | null) => {
    jest.mocked(addToFavourite).mockResolvedValue(answer);
    return toggleFavourite({ PostID, CustomerID: 9 }, STATIC_SCREEN_ID.BUY_SCREEN, 'Buy');
  };
  await mark(1, null);
  await mark(2, 2);
  const answer = [{ PostID: 1 }, { PostID: 2 }, { PostID: 3, FavouritePostID: 3 }];
  const heartsSince = (count: number) =>
    answer.map((ad) => withHeartSince(count, ad).FavouritePostID ?? null);
  expect(heartsSince(before)).toEqual([null, 2, 3]);
  expect(heartsSince(countTurnedHearts())).toEqual([null, null, 3]);
  store.dispatch(logout());
});
