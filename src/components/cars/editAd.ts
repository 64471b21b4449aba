import { isRefusal } from '@/data/api/answers';
import { getAdData } from '@/data/api/services/ads';
import { currentRoute, openAnew, type RouteParams } from '@/data/navigation';
import { store } from '@/data/store';
import {
  clearGradixDraft,
  setAdMeta,
  beginListing,
  setListedCar,
  updateGradixDraft,
} from '@/data/store/gradixListing';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

type Options = {
  /** Overrides the ad's own report number. */
  reportNo?: string | null;
  params?: RouteParams['GradixCarDetail'];
  /** Takes the place of the failure notice if the ad is another seller's. */
  showOther?: () => void;
};

/** Opens an own ad for editing in the flow that created it, unless the user has navigated away meanwhile. */
export async function editAd(PostID: number, { reportNo, params, showOther }: Options = {}) {
  const { loginUser } = store.getState().login;
  // Not its key: a link may show another ad on the same page.
  const from = currentRoute();
  const { data: answer, error } = await getAdData(PostID, loginUser?.UserID);
  if (currentRoute() !== from) return;
  const seller = answer?.post?.CustomerID;
  // What is saved there would go out as the user's own ad.
  const isOther = isRefusal(error) || (seller != null && String(seller) !== String(loginUser?.UserID));
  if (isOther && showOther) return showOther();
  if (!answer?.post || isOther) return showToast(Strings.SOMETHING_WENT_WRONG);
  const { adMetaData = null, post } = answer;
  store.dispatch(clearGradixDraft());
  store.dispatch(setAdMeta(adMetaData));
  store.dispatch(
    beginListing({
      vin: post.ReportVin,
      reportNo: reportNo || post.GradixSerialNumber,
      isUsed: post.IsGradixed,
      isAi: post.IsAIPost,
      isEdit: true,
    }),
  );
  store.dispatch(updateGradixDraft({ showAdviceNote: true }));
  store.dispatch(setListedCar(post));
  // An edit that was left open has another ad's fields.
  openAnew('GradixCarDetail', params);
}
