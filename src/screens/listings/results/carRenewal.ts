import { renewFirstPage } from '@/components/lists/pagedSearch';
import { store } from '@/data/store';
import type { CarAd } from '@/data/types';

/**
 * `renewFirstPage` for cars. Later pages stay only if their hearts are right: those of a guest who has signed
 * in got the user's with the profile.
 */
export function createCarRenewal() {
  let lastUser: number | undefined;
  return (shown: CarAd[], first: CarAd[], isSameCount: boolean) => {
    const { login, ownProfile } = store.getState();
    const user = login.loginUser?.UserID;
    const hasHearts = lastUser === user || (!lastUser && !!ownProfile.data?.FavoriteAds);
    lastUser = user;
    return hasHearts ? renewFirstPage(shown, first, isSameCount, ({ PostID }) => PostID) : first;
  };
}
