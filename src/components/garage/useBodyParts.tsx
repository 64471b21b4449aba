/*
 * Decides whether the body parts open at once or after a question about the car's series. A car
 * flagged with several series goes through `ask`, whose answer fills the picker; picking a row may
 * ask again, and confirming saves the series, updates the selected car and the garage, then
 * navigates. `newest` numbers the questions so that late answers are dropped, and `check` carries
 * the category along until the navigation.
 */
import { useRef, useState } from 'react';

import { useStrings } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { getMarketSeries, putGarageCar, setSelectedCar, updateGarageCar } from '@/data/api/services/garage';
import { navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import type { CatalogueSeries, PartsCategory } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { CarSeriesPickerModal } from './CarSeriesPickerModal';

type Check = {
  category?: PartsCategory;
  rows: CatalogueSeries[];
  seriesID?: number;
  isOpen: boolean;
};

/**
 * Compares as text, so 12 and '12' match, and so do two missing IDs.
 */
const isSameSeries = (a: unknown, b: unknown) => String(a) === String(b);

/**
 * Opens the body parts of the selected car. Where the catalogue has several series for it, the user first
 * says which one is right:
 *
 *     const [openBodyParts, seriesCheck] = useBodyParts();
 *     <Screen overlay={seriesCheck}>
 */
export function useBodyParts() {
  const strings = useStrings();
  const car = useAppSelector((state) => state.parts.selectedCar);
  const [check, setCheck] = useState<Check>({ rows: [], isOpen: false });
  // A ref, because `ask` must see the current number after its await; state would still hold the
  // value from the render that started it.
  const newest = useRef(0);
  const [busy, setBusy] = useState<'asking' | 'confirming'>();

  const show = (category?: PartsCategory) => navigate('BodyParts', { category });

  /** The catalogue may know more series beside the chosen one. */
  async function ask(seriesID: number | undefined, category?: PartsCategory) {
    if (!car) return;
    // If a second question takes number 2 while the first waits, the first finds 1 !== 2 and
    // leaves everything alone, even `busy`, which is no longer its own.
    const asked = ++newest.current;
    setBusy('asking');
    try {
      const answer = await getMarketSeries(car, seriesID);
      // Another series was chosen, or the question closed.
      if (asked !== newest.current) return;
      // An answer without conflicts still opens the picker and keeps the rows it had.
      if (answer)
        setCheck(({ rows }) => ({
          rows: answer.Conflict?.length ? answer.Conflict : rows,
          seriesID,
          category,
          isOpen: true,
        }));
    } catch {
      if (asked !== newest.current) return;
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    setBusy(undefined);
  }

  function select({ CorrectSeriesID, EncryptedName }: CatalogueSeries) {
    if (isSameSeries(CorrectSeriesID, check.seriesID)) return;
    // The row is marked at once, without waiting for the answer; a row without `EncryptedName`
    // asks nothing further.
    setCheck({ ...check, seriesID: CorrectSeriesID });
    if (EncryptedName) void ask(CorrectSeriesID, check.category);
  }

  async function confirm() {
    if (!car) return;
    // Outdates a question still under way, whose answer could otherwise open the picker again
    // after the save.
    newest.current++;
    setBusy('confirming');
    try {
      const answer = await updateGarageCar({
        ...car,
        MVSeriesID: check.seriesID,
        IsMultipleMirvelSeries: false,
      });
      if (answer?.CarSeries) {
        setSelectedCar(answer.CarSeries);
        putGarageCar(answer.CarSeries);
      }
      // An answer without `CarSeries` still closes the picker and moves on; with no answer at all
      // it stays open.
      if (answer) {
        setCheck({ rows: [], isOpen: false });
        showToast(strings.UPDATED_SUCCESSFULLY);
        show(check.category);
      }
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    setBusy(undefined);
  }

  function close() {
    newest.current++;
    setBusy(undefined);
    setCheck({ rows: [], isOpen: false });
  }

  function open(category?: PartsCategory) {
    if (!car) showToast(strings.PLEASE_ADD_CAR);
    else if (isFlagSet(car.IsMultipleMirvelSeries)) void ask(car.MVSeriesID, category);
    else show(category);
  }
  // The loading modal covers only the first question; later ones run while the picker stays open.
  const seriesCheck = (
    <>
      <LoadingModal isVisible={busy === 'asking' && !check.isOpen} />
      <CarSeriesPickerModal
        isVisible={check.isOpen}
        isLoading={busy === 'confirming'}
        rows={check.rows.map((row) => ({
          ...row,
          IsSelected: isSameSeries(row.CorrectSeriesID, check.seriesID),
        }))}
        onSelect={select}
        onConfirm={() => void confirm()}
        onClose={close}
      />
    </>
  );
  return [open, seriesCheck] as const;
}
