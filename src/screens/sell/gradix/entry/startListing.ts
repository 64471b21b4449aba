import { checkListing } from '@/components/selling/car/vinRefusal';
import { isUnauthorized } from '@/data/api/answers';
import { getGradixCarDetail } from '@/data/api/services/ads';
import { ROLE_IDS } from '@/data/constants';
import { currentRoute, push } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { beginListing, setListedCar, setListedNewCar, updateGradixDraft } from '@/data/store/gradixListing';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { PostRecord } from '@/data/types';

import { REFUSALS } from './reportEntry';
import { findNewCar } from './requests';

const CONDITION = { new: 8, used: 9 };

type Start = {
  vin: string;
  reportNo: string;
  isUsed: boolean;
  /** Known already from a private link, which only showrooms follow. */
  car?: PostRecord;
};

/** Puts the car into the draft; returns false after showing why it can't be listed. */
async function putCar({ vin, reportNo, isUsed, car }: Start, signal: AbortSignal) {
  if (!isUsed) {
    const { data, error } = await findNewCar(vin);
    if (signal.aborted) return false;
    if (error) showToast(Strings.MILEAGE_VALUE_GREATER_THAN_500);
    else store.dispatch(setListedNewCar({ newCar: data, isGradixedNewCar: !!data?.vehicleInfo }));
    return !error;
  }
  const found = car ?? (await getGradixCarDetail({ reportNo, vin }));
  if (signal.aborted || !found) return false;
  store.dispatch(setListedCar(found));
  return true;
}

/** Asks whether the car may be listed, finds it, and opens its details. */
export async function startListing(start: Start, signal: AbortSignal) {
  // A second tap may still arrive here while the details open.
  if (currentRoute()?.name === 'GradixCarDetail') return;
  if (!isSignedIn()) return askToSignIn({ name: 'GradixReport' });
  const { vin, reportNo, isUsed, car } = start;
  store.dispatch(beginListing({ vin, reportNo, isUsed }));
  const { error } = await checkListing({
    vin,
    GradixSerialNumber: reportNo,
    ConditionTypeID: isUsed ? CONDITION.used : CONDITION.new,
    RoleID: car && ROLE_IDS.SHOWROOM,
  });
  // An expired sign-in is reported elsewhere.
  if (signal.aborted || isUnauthorized(error)) return;
  if (error) {
    const message: string | undefined = error.response?.data?.Message;
    const known = message && REFUSALS[message];
    return showToast(known ? Strings[known] : (message ?? Strings.SOMETHING_WENT_WRONG));
  }
  if (!(await putCar(start, signal))) return;
  store.dispatch(updateGradixDraft({ showAdviceNote: true }));
  // An edit that was left open has another ad's fields.
  push('GradixCarDetail');
}
