import { requests, serve } from '@/data/api/fakeServer';

import { connectClients } from '@/data/api/clients';
import { store } from '@/data/store';
import { dealersPrivateProfileApi } from '@/data/store/DealerPrivateReducer';
import { CustomToast } from '@/data/toast';
import type { PrivateProfile } from '@/data/types';

import { deleteAdCarApi, publishCarApi, updateDealerProfileApi, updatePriceTitleApi } from './ownAds';

jest.mock('@/data/toast', () => ({ CustomToast: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const { dispatch } = store;
const logInUser = { UserID: 7, RoleID: 2 };
const profile = { UserAds: [{ PostID: 1, StatusID: 16 }, { PostID: 2 }], AboutUs: 'old' } as PrivateProfile;
const ads = () => store.getState().DealerPrivateReducer.data.UserAds;

beforeEach(() => {
  connectClients({ user: () => null, onUnauthorized: () => {} });
  dispatch(dealersPrivateProfileApi(profile));
  serve(() => ({ body: true }));
  jest.clearAllMocks();
});

test('deleting keeps the ad among the deleted ones, for good it leaves the list', async () => {
  const itm = { PostID: 1 };
  expect(await deleteAdCarApi({ itm, logInUser, dispatch })).toBe(true);
  expect(ads()?.[0]).toEqual({ PostID: 1, StatusID: 19 });
  await deleteAdCarApi({ itm, isPermanent: true, logInUser, dispatch });
  expect(ads()).toEqual([{ PostID: 2 }]);
  expect(requests.map(({ body }) => body)).toEqual(
    [19, 18].map((StatusID) => ({ DeleteNote: null, ModifiedBy: 7, PostID: 1, StatusID })),
  );
});

test('a refusal changes nothing and tells its caller nothing good', async () => {
  serve(() => ({ status: 500 }));
  expect(await deleteAdCarApi({ itm: { PostID: 1 }, logInUser, dispatch })).toBeUndefined();
  expect(ads()).toEqual(profile.UserAds);
  expect(CustomToast).not.toHaveBeenCalled();
});

test('taking an ad off and publishing one go by ids of their own', async () => {
  const common = { activatePopupId: 1, deleteCarAdId: 2, logInUser, dispatch };
  const host = { setActivatePopupId: jest.fn(), setDeleteType: jest.fn() };
  await publishCarApi({ ...common, ...host, isActive: false });
  await publishCarApi({ ...common, ...host, isActive: true });
  expect(ads()?.map((ad) => ad.IsActive)).toEqual([true, false]);
});

test('a save sends the whole profile with the changed fields over it', async () => {
  const reducerDealerData = { ...profile, Title: 'Mr' };
  await updateDealerProfileApi({ obj: { AboutUs: 'new' }, logInUser, reducerDealerData });
  expect(requests[0].body).toMatchObject({ UserID: '7', ModifiedBy: '7', AboutUs: 'new', Title: 'Mr' });
  expect(requests[0].body).not.toHaveProperty('UserAds');
});

test('a new trim counts as saved also without an answer body', async () => {
  serve(() => ({ body: '' }));
  const change = { value: 'GLX', reducerDealerData: profile, setTrimPopup: jest.fn(), dispatch };
  await updatePriceTitleApi({ ...change, postId: 1 });
  expect(ads()?.[0]).toMatchObject({ PriceTitleEN: 'GLX', PriceTitleAR: 'GLX', StatusID: 16 });
  await updatePriceTitleApi({ ...change, postId: 99 });
  expect(requests[1].body).toEqual({ PriceTitleEN: 'GLX', PriceTitleAR: 'GLX' });
});
