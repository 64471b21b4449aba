/*
 * Holds the chosen parts and the open area, and loads the parts of an area and the variants of a
 * part. `openArea` fetches an area and puts it into state; `press` then either asks for a part's
 * variants or toggles the part in the choice. `isOpening` covers the request for the area, while a
 * running request for variants shows in `area.asked`.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { getBodyPartOptions, getBodyParts } from '@/data/api/services/parts';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import type { DamagePoint, DamagePointPart } from '@/data/types';

import { isTicked, MAX_PARTS, toggle } from './choice';

/** The area whose parts are shown. */
export type OpenArea = {
  point: DamagePoint;
  parts: DamagePointPart[];
  /** The part whose variants are shown. */
  main?: DamagePointPart;
  /**
   * Empty until the variants of a part have arrived.
   */
  options: DamagePointPart[];
  /** The part whose variants are loading. */
  asked?: DamagePointPart;
};

/** The parts that the user chooses area by area; a failed request leaves them as they are. */
export function useDamagedParts() {
  const strings = useStrings();
  const MVSeriesID = useAppSelector((state) => state.parts.selectedCar?.MVSeriesID);
  const hasCar = useAppSelector((state) => !!state.parts.selectedCar);
  const [chosen, setChosen] = useState<DamagePointPart[]>([]);
  const [area, setArea] = useState<OpenArea>();
  const [isOpening, setOpening] = useState(false);
  const isFull = chosen.length >= MAX_PARTS;

  async function showOptions({ DamagePointID }: DamagePoint, part: DamagePointPart) {
    /** Unless the area was closed or another part pressed meanwhile. */
    const settle = (found: Partial<OpenArea>) =>
      setArea((open) => (open?.asked === part ? { ...open, ...found, asked: undefined } : open));
    // Marks the part before the request starts, because `settle` accepts an answer just for the
    // part marked last. If A and then B are pressed, A's late answer finds B in `asked` and
    // changes nothing.
    setArea((open) => open && { ...open, asked: part });
    try {
      const answer = await getBodyPartOptions(DamagePointID, part.ItemNumber, part.Name1, MVSeriesID);
      const options = answer?.DamagePointPartOptions;
      // An empty answer clears the mark and leaves the variants shown before in place.
      settle(options?.length ? { main: part, options } : {});
    } catch {
      settle({});
      showToast(strings.SOMETHING_WENT_WRONG);
    }
  }

  async function openArea(DamagePointID: number, edited?: DamagePointPart) {
    if (!hasCar) return showToast(strings.PLEASE_ADD_CAR);
    // With `edited` the area opens even when the choice is full; `press` still keeps further parts
    // out.
    if (isFull && !edited) return showToast(strings.MAX_FIVE_BODY_PARTS);
    setOpening(true);
    try {
      const answer = await getBodyParts(DamagePointID, MVSeriesID);
      const point = answer?.DamagePoints?.[0];
      const parts = answer?.DamagePointParts ?? [];
      if (point && parts.length) {
        setArea({ point, parts, options: [] });
        // Runs after `setArea`, since `showOptions` can mark a part just in an area that is
        // already open.
        if (edited?.IsSubPart) void showOptions(point, edited);
      } else showToast(strings.NO_RECORD_FOUND);
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    setOpening(false);
  }

  function press(part: DamagePointPart) {
    if (!area) return;
    // At the limit a ticked part can still be pressed, so that it can be taken out or its variants
    // opened.
    if (isFull && !isTicked(part, chosen)) return showToast(strings.MAX_FIVE_PARTS_ALLOWED);
    if (part.OptionCount) return void showOptions(area.point, part);
    setChosen(toggle(part, chosen));
    // Pressing a part that is no variant closes the open variants and drops a pending answer for
    // them. After pressing a variant its siblings stay in view.
    if (!part.IsSubPart) setArea({ ...area, main: undefined, options: [], asked: undefined });
  }

  return { chosen, setChosen, area, openArea, closeArea: () => setArea(undefined), press, isOpening };
}
