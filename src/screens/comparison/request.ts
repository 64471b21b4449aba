import type { CarPick } from '@/data/store/comparison';

type Id = number | string | null;

/** The server knows this make by another name than the catalogue. */
const RENAMED = { MakeID: 28, name: 'Mercedes - Benz' };

function carFields(side: 'First' | 'Second', car: CarPick | null) {
  // A slot that a link has emptied is sent as nulls; fields that weren't chosen are omitted.
  const given = <Value>(value: Value) => (car ? value : null);
  const make = car?.selectedMake;
  return {
    [`${side}MakeID`]: given(make?.MakeID),
    [`${side}Make`]: Number(make?.MakeID) === RENAMED.MakeID ? RENAMED.name : make?.MakeName,
    [`${side}ModelID`]: given(car?.selectedModel?.ModelID),
    [`${side}Model`]: given(car?.selectedModel?.ModelCode),
    [`${side}Year`]: given(car?.selectedYear),
    [`${side}Trim`]: given(car?.selectedTrim?.ModelTrims),
    [`${side}GroupName`]: given(car?.selectedGroup?.GroupName),
  };
}

export const compareRequest = (first: CarPick | null, second: CarPick | null, UserID?: Id) => ({
  ...carFields('First', first),
  UserID,
  ...carFields('Second', second),
});

/** Compares again: the chosen cars, or the saved comparison while none are chosen. */
export const rerunRequest = (
  first: CarPick | null,
  second: CarPick | null,
  UserID?: Id,
  comparisonID?: Id,
) => ({
  ...compareRequest(first, second, UserID ?? null),
  CarCompareID: first?.selectedMake?.MakeID ? null : (comparisonID ?? null),
});
