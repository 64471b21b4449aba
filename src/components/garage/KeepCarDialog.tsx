import { useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { GetGarageCars, putGarageCar, setSelectedCar, UpdateGarageInfo } from '@/data/api/services/garage';
import { CustomToast } from '@/data/toast';
import type { GarageCar } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';
import { useState } from 'react';

/** Asks whether a car that was only looked up shall stay in the garage. */
export function KeepCarDialog({ car, onClose }: { car?: GarageCar; onClose: () => void }) {
  const strings = useStrings();
  const [isBusy, setBusy] = useState(false);

  async function keep() {
    if (!car) return;
    setBusy(true);
    try {
      const answer = await UpdateGarageInfo({ ...car, IsShowGarage: true });
      const kept = answer?.CarSeries;
      if (kept && isFlagSet(kept.IsShowGarage)) {
        await GetGarageCars().catch(() => putGarageCar(kept));
        setSelectedCar(kept);
      }
      if (kept) CustomToast(strings.ADDED_TO_GARAGE);
    } catch {
      CustomToast(strings.SOME_THING_WENT_WRONG);
    }
    setBusy(false);
    onClose();
  }
  return (
    <ConfirmationDialog
      isVisible={!!car}
      isLoading={isBusy}
      titleText={strings.MY_GARAGE}
      warningText={strings.ARE_YOU_SURE_TO_ADD_GARAGE}
      CarInfoObj={car}
      secondButtonLabel={strings.CONFIRM}
      firstButtonPress={onClose}
      secondButtonPress={() => void keep()}
      onClose={onClose}
    />
  );
}
