import { useState } from 'react';

import { getGradixCarDetail } from '@/data/api/services/ads';
import { store } from '@/data/store';
import { saveGradixCarObj, setGradixData, type GradixDraft } from '@/data/store/gradixListing';

import { carSlots } from '../photoSlots';
import { type InspectedCar, withNewerReport } from './newerReport';

const draftNow = () => store.getState().GradixPackageReducer;

/** Its photos are still those of the inspection. */
const hasGivenPhotos = (draft: GradixDraft) =>
  JSON.stringify(draft.GradixCarPhotos) === JSON.stringify(carSlots(draft));

function takeOver(car: InspectedCar, reportNo: string) {
  const { isPostEdit, GradixCarObj } = draftNow();
  const followsPhotos = !isPostEdit && hasGivenPhotos(draftNow());
  // A new listing is made from the inspected car itself.
  store.dispatch(saveGradixCarObj(isPostEdit ? withNewerReport(GradixCarObj ?? {}, car) : car));
  store.dispatch(setGradixData({ gradixReportNo: reportNo }));
  if (followsPhotos) store.dispatch(setGradixData({ GradixCarPhotos: carSlots(draftNow()) }));
}

type Options = {
  /** The screen was opened to renew the report of an ad. */
  isForUpdate: boolean;
  /** The draft has the newer report. */
  onTaken: () => void;
};

/** The dialog that finds a newer report of the car, and puts it into the listing. */
export function useNewerReport({ isForUpdate, onTaken }: Options) {
  const [stage, setStage] = useState<'closed' | 'asking' | 'looking' | 'found'>(
    isForUpdate ? 'asking' : 'closed',
  );

  async function find(reportNo: string) {
    if (!reportNo) return;
    setStage('looking');
    const before = draftNow().GradixCarObj;
    const vinNumber = draftNow().VinNumber;
    const car = await getGradixCarDetail({ gradixReportNo: reportNo, vinNumber });
    // The listing may have been left meanwhile.
    const isTaken = !!car?.GradixReportObj && draftNow().GradixCarObj === before;
    if (isTaken) {
      takeOver(car, reportNo);
      onTaken();
    }
    setStage((now) => (now !== 'looking' ? now : isTaken && isForUpdate ? 'found' : 'closed'));
  }

  const close = () => setStage('closed');
  return {
    open: () => setStage('asking'),
    dialog: {
      visible: stage !== 'closed',
      isBusy: stage === 'looking',
      isContinue: stage === 'found',
      closeModal: close,
      onContinuePress: close,
      onGetReportPress: (reportNo: string) => void find(reportNo),
    },
  };
}
