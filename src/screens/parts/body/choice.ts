import type { DamagePointPart } from '@/data/types';
import { textOf } from '@/data/utils/values';

export const MAX_PARTS = 5;

const isSame = (a: DamagePointPart, b: DamagePointPart) => a.AutomotivePartID === b.AutomotivePartID;

/** A part with variants is ticked when any of them is; they carry its name. */
export const isTicked = (part: DamagePointPart, chosen: DamagePointPart[]) =>
  chosen.some(
    (other) =>
      other.DamagePointID === part.DamagePointID &&
      (isSame(other, part) ||
        (!!part.OptionCount && !!part.Name1 && textOf(other.Name1).trim() === textOf(part.Name1).trim())),
  );

export const without = (part: DamagePointPart, chosen: DamagePointPart[]) =>
  chosen.filter((other) => !isSame(other, part));

/** Takes a part into the choice or out of it. */
export function toggle(part: DamagePointPart, chosen: DamagePointPart[]) {
  if (chosen.some((other) => isSame(other, part))) return without(part, chosen);
  return part.OptionCount === 0 ? [...chosen, part] : chosen;
}

/** The parts whose Arabic or English name holds the text as typed. */
export const search = (parts: DamagePointPart[], query: string) =>
  parts.filter(({ Name1, Name1English }) =>
    [Name1, Name1English].some((name) => !!name && textOf(name).trim().includes(query)),
  );
