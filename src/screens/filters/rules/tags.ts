/*
 * Flips the duty and warranty tags and turns them into payload values. The tag arrays hold what
 * the rows show, while the payload gets a single value for each group, so every change here writes
 * both, together with the "All" flag.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { changePayload, FilterState, warrantyChoice, type WarrantyTag } from '@/data/filters';

const flip = <Tag extends { tagID: number; IsChecked: boolean }>(tags: Tag[], tagID: number) =>
  tags.map((tag) => (tag.tagID === tagID ? { ...tag, IsChecked: !tag.IsChecked } : tag));

export function toggleAllDuties() {
  const IsChecked = !FilterState.isAllCarCustom;
  FilterState.carCustomArray = FilterState.carCustomArray.map((tag) => ({ ...tag, IsChecked }));
  FilterState.isAllCarCustom = IsChecked;
  // All tags checked and none checked both mean no duty filter, so the value is null in either
  // direction.
  changePayload({ IsCustomPaid: null });
}

function saveWarranties(screenID: ScreenID | undefined, tags: WarrantyTag[]) {
  // The showroom list shares the tags with the car lists but searches by another field.
  const key = screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN ? 'IsAccountLabelVerified' : 'VerifiedCars';
  FilterState.verifiedCarArray = tags;
  FilterState.isAllCarVerified = tags.every((tag) => tag.IsChecked);
  changePayload({ [key]: warrantyChoice(tags) });
}

export const toggleWarranty = (screenID: ScreenID | undefined, tagID: number) =>
  saveWarranties(screenID, flip(FilterState.verifiedCarArray, tagID));

export function toggleAllWarranties(screenID: ScreenID | undefined) {
  const IsChecked = !FilterState.isAllCarVerified;
  saveWarranties(
    screenID,
    FilterState.verifiedCarArray.map((tag) => ({ ...tag, IsChecked })),
  );
}
