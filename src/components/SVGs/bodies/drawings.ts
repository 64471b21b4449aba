import type { Drawing } from '../outlines';
import { cityCar } from './cityCar';
import { convertible } from './convertible';
import { cabPickup, openPickup } from './pickups';
import { sedan } from './sedan';
import { suv, wagon, wagonOfPhotos } from './suvs';
import { van } from './van';

/** By the report's kind of body. */
export const drawings = {
  1: sedan,
  2: suv,
  3: openPickup,
  4: wagon,
  5: cabPickup,
  6: van,
  7: convertible,
  8: cityCar,
} satisfies Record<number, Drawing>;

/** The same for the findings of photos, which colour the faces of a wagon's mirrors alone. */
export const aiDrawings = { ...drawings, 4: wagonOfPhotos };

export type BodyType = keyof typeof drawings;
