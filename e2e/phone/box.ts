/**
 * Rectangle arithmetic for the layout checks, where `x` and `y` mark the top left corner and `y`
 * grows downwards.
 */
export type Point = { x: number; y: number };
export type Box = Point & { width: number; height: number };

/**
 * Clamped separately, as -3 × -4 would otherwise count as an area of 12.
 */
export const areaOf = ({ width, height }: Box) => Math.max(0, width) * Math.max(0, height);

export const centreOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/**
 * The right and bottom edges lie outside, so adjoining boxes share no point.
 */
export const contains = (box: Box, { x, y }: Point) =>
  x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height;

/** Its width or height is negative where the two lie apart. */
export function overlapOf(a: Box, b: Box): Box {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const right = Math.min(a.x + a.width, b.x + b.width);
  const bottom = Math.min(a.y + a.height, b.y + b.height);
  return { x, y, width: right - x, height: bottom - y };
}
