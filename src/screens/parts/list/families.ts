import type { PartItem, PartsCategory } from '@/data/types';

const ALL: PartsCategory = {
  CategoryID: 0,
  CategoryName: 'All',
  CategoryNameAr: 'الكل',
  EncryptedName: '',
};

/** The families that parts can be narrowed by, "All" before them; none when no part belongs to any. */
export function familiesOf(parts: PartItem[], families: PartsCategory[], chosen: number): PartsCategory[] {
  const held = new Set(parts.map(({ Family }) => Family));
  const known = families.filter(({ CategoryName }) => held.has(CategoryName));
  if (!known.length) return [];
  // Another car may have none of the family chosen before.
  const shown = known.some(({ CategoryID }) => CategoryID === chosen) ? chosen : ALL.CategoryID;
  return [ALL, ...known].map((family) => ({ ...family, IsChecked: family.CategoryID === shown }));
}

/** The parts of the chosen family. */
export function partsOf(parts: PartItem[], families: PartsCategory[]) {
  const chosen = families.find(({ IsChecked }) => IsChecked);
  return chosen?.CategoryID ? parts.filter(({ Family }) => Family === chosen.CategoryName) : parts;
}
