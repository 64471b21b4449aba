/*
 * Checks how parts are ticked, taken into or out of a choice, and searched by name. The cases use
 * plain objects and pass the result of one `toggle` into the next, because it returns the list
 * instead of changing its argument.
 */
import type { DamagePointPart } from '@/data/types';

import { isTicked, search, toggle } from './choice';

/**
 * By default a part of area 12 with no kinds, which `toggle` accepts; `more` overrides single
 * fields.
 */
const part = (AutomotivePartID: number, more?: Partial<DamagePointPart>): DamagePointPart => ({
  AutomotivePartID,
  DamagePointID: 12,
  OptionCount: 0,
  Name1: `قطعة ${AutomotivePartID}`,
  Name1English: `Part ${AutomotivePartID}`,
  ...more,
});
/**
 * The blank at the end is trimmed before names are compared, so the two kinds below still tick it.
 */
const cover = part(1, { OptionCount: 2, Name1: 'غطاء ' });
const [plain, painted] = [10, 11].map((id) => part(id, { IsSubPart: true, Name1: 'غطاء' }));

test('a part with kinds is ticked while one of them is chosen, and never chosen itself', () => {
  let chosen = toggle(cover, []);
  expect(chosen).toEqual([]);
  chosen = toggle(painted, toggle(plain, chosen));
  expect([cover, plain, painted].map((row) => isTicked(row, chosen))).toEqual([true, true, true]);
  chosen = toggle(plain, chosen);
  expect([cover, plain, painted].map((row) => isTicked(row, chosen))).toEqual([true, false, true]);
  chosen = toggle(painted, chosen);
  expect(isTicked(cover, chosen)).toBe(false);
});

test('ticks belong to one area; a part that does not tell its kinds cannot be chosen', () => {
  expect(isTicked(part(2, { DamagePointID: 6 }), [part(2)])).toBe(false);
  expect(toggle(part(3, { OptionCount: undefined }), [])).toEqual([]);
});

// The empty text is contained in any name, yet part 3 stays out because it has none. Case counts,
// so "grille" does not find "Grille".
test.each([
  ['', [1, 2]],
  ['Grille', [2]],
  ['grille', []],
  ['غطاء', [1]],
])('a search for "%s"', (query, found) => {
  const parts = [
    cover,
    part(2, { Name1English: ' Grille ' }),
    part(3, { Name1: undefined, Name1English: undefined }),
  ];
  expect(search(parts, query).map((row) => row.AutomotivePartID)).toEqual(found);
});
