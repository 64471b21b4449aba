/*
 * Sends the car with its garage flag set once the user agrees, then refreshes the list and selects
 * the car. It closes after success and failure alike.
 */
import { useStrings } from '@/components/base';
import { getGarageCars, putGarageCar, setSelectedCar, updateGarageCar } from '@/data/api/services/garage';
import { showToast } from '@/data/toast';
import type { GarageCar } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { CarConfirmationDialog } from './CarConfirmationDialog';

/** Asks whether a car that was only looked up shall stay in the garage. */
export function KeepCarDialog({ car, onClose }: { car?: GarageCar; onClose: () => void }) {
  const strings = useStrings();

  async function keep() {
    if (!car) return;
    try {
      const answer = await updateGarageCar({ ...car, IsShowGarage: true });
      const kept = answer?.CarSeries;
      // The flag in the answer decides, not the one that was sent.
      if (kept && isFlagSet(kept.IsShowGarage)) {
        // The car is saved by now, so a failed reload is no error: the answer's car is put into
        // the list instead, before it is selected.
        await getGarageCars().catch(() => putGarageCar(kept));
        setSelectedCar(kept);
      }
      if (kept) showToast(strings.ADDED_TO_GARAGE);
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    onClose();
  }
  return (
    <CarConfirmationDialog
      car={car}
      title={strings.MY_GARAGE}
      question={strings.ARE_YOU_SURE_TO_ADD_GARAGE}
      onConfirm={keep}
      onClose={onClose}
    />
  );
}
