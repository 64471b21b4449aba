/* eslint-disable @typescript-eslint/no-require-imports -- The curves of a body take time: only one that shows is worked out. */
import type { Drawing } from '../outlines';

const pickups = () => require('./pickups') as typeof import('./pickups');
const suvs = () => require('./suvs') as typeof import('./suvs');

/** By the report's kind of body. */
export const drawings = {
  1: () => (require('./sedan') as typeof import('./sedan')).sedan,
  2: () => suvs().suv,
  3: () => pickups().openPickup,
  4: () => suvs().wagon,
  5: () => pickups().cabPickup,
  6: () => (require('./van') as typeof import('./van')).van,
  7: () => (require('./convertible') as typeof import('./convertible')).convertible,
  8: () => (require('./cityCar') as typeof import('./cityCar')).cityCar,
} satisfies Record<number, () => Drawing>;

/** The same for the findings of photos, which colour the faces of a wagon's mirrors alone. */
export const aiDrawings = { ...drawings, 4: () => suvs().wagonOfPhotos };

export type BodyType = keyof typeof drawings;
