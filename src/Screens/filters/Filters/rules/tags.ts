/*
 * Switches the duty and warranty tags of the filters, one at a time or all together. The tags,
 * with their "all" flags, live in FilterState, and changePayload receives the value to search by.
 */
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { changePayload, checkedOnly, FilterState, type WarrantyTag } from '@/data/filters';

/**
 * Copies the changed tag instead of editing it, so the earlier array keeps its state.
 */
const flip = <Tag extends { tagID: number; IsChecked: boolean }>(tags: Tag[], tagID: number) =>
  tags.map((tag) => (tag.tagID === tagID ? { ...tag, IsChecked: !tag.IsChecked } : tag));

export function toggleAllDuties() {
  const IsChecked = !FilterState.isAllCarCustom;
  FilterState.carCustomArray = FilterState.carCustomArray.map((tag) => ({ ...tag, IsChecked }));
  FilterState.isAllCarCustom = IsChecked;
  // All on and all off both send null.
  changePayload({ IsCustomPaid: null });
}

function saveWarranties(screenID: ScreenID | undefined, tags: WarrantyTag[]) {
  const checked = checkedOnly(tags);
  // Either of the two, or both, is no filter.
  const value = checked.length === 1 ? checked[0].IsVerifiedCars : false;
  // The same choice goes under another key when the filters belong to a showroom.
  const key = screenID === STATIC_SCREEN_ID.SHOWROOM_SCREEN ? 'IsAccountLabelVerified' : 'VerifiedCars';
  FilterState.verifiedCarArray = tags;
  FilterState.isAllCarVerified = checked.length === tags.length;
  changePayload({ [key]: value });
}

export const toggleWarranty = (screenID: ScreenID | undefined, tagID: number) =>
  saveWarranties(screenID, flip(FilterState.verifiedCarArray, tagID));

export function toggleAllWarranties(screenID: ScreenID | undefined) {
  // With one of two tags checked the flag is false, so a press checks both; the next press
  // unchecks both.
  const IsChecked = !FilterState.isAllCarVerified;
  saveWarranties(
    screenID,
    FilterState.verifiedCarArray.map((tag) => ({ ...tag, IsChecked })),
  );
}
