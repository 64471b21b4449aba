import type { TyreSize } from '@/data/types';
import { filterUnique } from '@/data/utils/values';

/** A choice holds the whole row that it was made from. */
export type TyreChoice = {
  width: TyreSize | null;
  height: TyreSize | null;
  diameter: TyreSize | null;
};
export const noTyre: TyreChoice = { width: null, height: null, diameter: null };

type Field = keyof TyreSize;
const isSame = (field: Field, a: TyreSize | null, b: TyreSize | null) =>
  !!a && !!b && String(a[field]) === String(b[field]);

const matching = (sizes: TyreSize[], row: TyreSize | null, ...fields: Field[]) =>
  sizes.filter((size) => fields.every((field) => isSame(field, size, row)));

/** One row for each width: plain numbers first and ascending, then the others as they come. */
export const widths = (sizes: TyreSize[]): TyreSize[] =>
  // Objects order their integer keys in exactly this way.
  Object.values(Object.fromEntries(sizes.map((size) => [String(size.TireWidth), size])));

/** The heights of the chosen width, each once, as they come. */
export const heights = (sizes: TyreSize[], { width }: TyreChoice): TyreSize[] =>
  filterUnique(matching(sizes, width, 'TireWidth'), 'TireHeight');

export const diameters = (sizes: TyreSize[], { width, height }: TyreChoice): TyreSize[] =>
  matching(matching(sizes, width, 'TireWidth'), height, 'TireHeight');

/** Another width clears what was chosen after it; where one size is left, it fills the form. */
export function chooseWidth(sizes: TyreSize[], choice: TyreChoice, width: TyreSize): TyreChoice {
  if (isSame('TireWidth', width, choice.width)) return choice;
  const left = matching(sizes, width, 'TireWidth');
  const only = left.length === 1 ? left[0] : null;
  return { width, height: only, diameter: only };
}

export function chooseHeight(sizes: TyreSize[], choice: TyreChoice, height: TyreSize): TyreChoice {
  if (isSame('TireHeight', height, choice.height)) return choice;
  const left = diameters(sizes, { ...choice, height });
  return left.length === 1
    ? { ...choice, height: left[0], diameter: left[0] }
    : { ...choice, height, diameter: null };
}
