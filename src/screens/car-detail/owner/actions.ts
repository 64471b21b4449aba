import { deleteOwnAd, markAdSold, republishAd } from '@/data/api/services/ownAds';
import { loadOwnProfile } from '@/data/api/services/ownProfile';
import { store } from '@/data/store';
import { refreshPost } from '@/data/store/gradixListing';
import type { PublicAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

/** Marks an active ad as sold, or republishes an inactive one. */
export async function soldOrRepublish({ PostID, StatusID, IsActive }: PublicAd) {
  const isActive = isFlagSet(IsActive);
  if (isActive && StatusID === 16) await markAdSold(PostID);
  if (!isActive && (StatusID === 16 || StatusID === 19)) await republishAd(PostID);
  void loadOwnProfile();
  store.dispatch(refreshPost());
}

/** Deletes the ad, permanently if it was deleted before; returns whether that succeeded. */
export async function deleteAd({ PostID, StatusID }: PublicAd) {
  const isDeleted = await deleteOwnAd(PostID, StatusID === 19);
  if (isDeleted) void loadOwnProfile();
  return isDeleted;
}
