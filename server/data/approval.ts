import type { World } from '../world';
import { type Ad, AD_STATUS } from './ads';

/** The ad is pending, and is approved automatically after a while. */
export function submitAd(world: World, ad: Ad) {
  ad.StatusID = AD_STATUS.pending;
  const approve = () => {
    if (ad.StatusID === AD_STATUS.pending) ad.StatusID = AD_STATUS.approved;
  };
  setTimeout(approve, world.settings.approvalSeconds * 1000).unref();
}
