/*
 * Holds the signed-in user's profile and parts shop orders, and applies single changes to the
 * loaded profile. Most reducers build a changed list from the profile and hand it to `withData`,
 * which merges it in, or returns the state as it was while the profile is still empty. So
 * `setOwnProfile` has to run before the other profile reducers have an effect.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CarAd, DealerModel, PrivateProfile, PurchaseOrder } from '@/data/types';

import { before } from './helpers';

const initialState = {
  /** The signed-in user's own profile. */
  data: {} as PrivateProfile,
  /** Orders of the parts shop; undefined until they have loaded, null if that failed. */
  orders: undefined as PurchaseOrder[] | null | undefined,
};
type PrivateState = typeof initialState;

const profile = (state: PrivateState): PrivateProfile => before(state).data ?? {};

/** Only the server's answer makes a profile: until then there is nothing to change. */
const withData = (state: PrivateState, changes: Partial<PrivateProfile>): PrivateState =>
  Object.keys(profile(state)).length ? { ...state, data: { ...state.data, ...changes } } : state;

/**
 * Replaces the ad with that `PostID` by a merged copy and leaves the others as they are. An
 * unknown ID changes no ad, and a list that is missing stays missing.
 */
const withAd = (state: PrivateState, postID: number, change: (ad: CarAd) => Partial<CarAd>) =>
  withData(state, {
    UserAds: profile(state).UserAds?.map((ad) => (ad.PostID === postID ? { ...ad, ...change(ad) } : ad)),
  });

const slice = createSlice({
  name: 'ownProfile',
  initialState,
  reducers: {
    setOwnProfile: (state, { payload }: PayloadAction<PrivateProfile>) => {
      state.data = payload;
    },
    updateOwnProfile: (state, { payload }: PayloadAction<Partial<PrivateProfile>>) =>
      withData(state, payload),
    removeAdFromFavourite: (state, { payload }: PayloadAction<number>) =>
      withData(state, {
        FavoriteAds: profile(state).FavoriteAds?.filter((ad) => ad.PostID !== payload),
      }),
    // An entry with the same ID is dropped first, so there are no duplicates and the new one goes
    // last: adding 2 to the IDs 1, 2, 3 gives 1, 3, 2.
    addDealerModel: (state, { payload }: PayloadAction<DealerModel>) =>
      withData(state, {
        DealerModels: [
          ...(profile(state).DealerModels ?? []).filter((one) => one.DealerModelId !== payload.DealerModelId),
          payload,
        ],
      }),
    deleteDealerModel: (state, { payload }: PayloadAction<number>) =>
      withData(state, {
        DealerModels: profile(state).DealerModels?.filter((model) => model.DealerModelId !== payload),
      }),
    deleteInterestedModel: (state, { payload }: PayloadAction<number>) =>
      withData(state, {
        BiddingCars: profile(state).BiddingCars?.filter((car) => car.BiddingCarID !== payload),
      }),
    // The ad stays in the list with another status, so `activateUserAd` can still find it;
    // `deleteUserAdPermanent` takes it out.
    deleteUserAd: (state, { payload }: PayloadAction<number>) =>
      withAd(state, payload, () => ({ StatusID: 19 })),
    deleteUserAdPermanent: (state, { payload }: PayloadAction<number>) =>
      withData(state, { UserAds: profile(state).UserAds?.filter((ad) => ad.PostID !== payload) }),
    activateUserAd: (state, { payload }: PayloadAction<number>) =>
      withAd(state, payload, () => ({ StatusID: 15 })),
    updateOwnAd: (state, { payload }: PayloadAction<{ PostID: number; obj: Partial<CarAd> }>) =>
      withAd(state, payload.PostID, () => payload.obj),
    // Merges into the ad's existing request, so its other fields stay; an ad without a request
    // gets one with just these two.
    updateBoostStatus: (
      state,
      { payload: { PostID, BoostRequestID } }: PayloadAction<{ PostID: number; BoostRequestID: number }>,
    ) =>
      withAd(state, PostID, (ad) => ({
        BoostAdRequest: { ...ad.BoostAdRequest, StatusID: 9, BoostRequestID },
      })),
    // Does not go through `withData`, so orders can arrive before the profile has loaded.
    setOrders: (state, { payload }: PayloadAction<PrivateState['orders']>) => {
      state.orders = payload;
    },
  },
});

export const {
  setOwnProfile,
  updateOwnProfile,
  removeAdFromFavourite,
  addDealerModel,
  deleteDealerModel,
  deleteInterestedModel,
  deleteUserAd,
  deleteUserAdPermanent,
  activateUserAd,
  updateOwnAd,
  updateBoostStatus,
  setOrders,
} = slice.actions;
export default slice.reducer;
