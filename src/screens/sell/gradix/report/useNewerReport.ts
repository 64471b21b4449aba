import { useRef, useState } from 'react';

import { getGradixCarDetail } from '@/data/api/services/ads';
import { store } from '@/data/store';
import { setListedCar, updateGradixDraft, type GradixDraft } from '@/data/store/gradixListing';

import { carSlots } from '../photoSlots';
import { withNewerReport, type InspectedCar } from './newerReport';

const draftNow = () => store.getState().gradixListing;

/** Its photos are still those of the inspection. */
const hasGivenPhotos = (draft: GradixDraft) =>
  JSON.stringify(draft.carPhotos) === JSON.stringify(carSlots(draft));

function takeOver(car: InspectedCar, reportNo: string) {
  const { isEdit, listedCar } = draftNow();
  const followsPhotos = !isEdit && hasGivenPhotos(draftNow());
  // A new listing is made from the inspected car itself.
  store.dispatch(setListedCar(isEdit ? withNewerReport(listedCar ?? {}, car) : car));
  store.dispatch(updateGradixDraft({ reportNo }));
  if (followsPhotos) store.dispatch(updateGradixDraft({ carPhotos: carSlots(draftNow()) }));
}

type Options = {
  /** The screen was opened to renew the report of an ad. */
  isForUpdate: boolean;
  /** Called once the draft has the newer report. */
  onTaken: () => void;
};

type Stage = 'closed' | 'asking' | 'looking' | { car: InspectedCar; reportNo: string };

/**
 * The dialog that finds a newer report of the car, and puts it into the listing. Until that is confirmed
 * nothing changes.
 */
export function useNewerReport({ isForUpdate, onTaken }: Options) {
  const [stage, setStage] = useState<Stage>(isForUpdate ? 'asking' : 'closed');
  const looking = useRef<object>(undefined);

  function close() {
    looking.current = undefined;
    setStage('closed');
  }

  function take(car: InspectedCar, reportNo: string) {
    takeOver(car, reportNo);
    onTaken();
    close();
  }

  async function find(reportNo: string) {
    if (!reportNo) return;
    setStage('looking');
    const search = (looking.current = {});
    const { listedCar: before, vin } = draftNow();
    const car = await getGradixCarDetail({ reportNo, vin });
    // Cancelled, or the listing was left.
    if (looking.current !== search) return;
    if (!car?.GradixReportObj || draftNow().listedCar !== before) return close();
    if (isForUpdate) setStage({ car, reportNo });
    else take(car, reportNo);
  }

  return {
    open: () => setStage('asking'),
    dialog: {
      isVisible: stage !== 'closed',
      isBusy: stage === 'looking',
      isContinue: typeof stage === 'object',
      onClose: close,
      onContinue: () => typeof stage === 'object' && take(stage.car, stage.reportNo),
      onFind: (reportNo: string) => void find(reportNo),
    },
  };
}
