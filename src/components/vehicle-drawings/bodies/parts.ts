/*
 * Works out curve texts and shapes that several bodies share: tyres seen end-on, arcs, slots and
 * spoked wheels. The end-on tyres are finished shapes in percent of the canvas. Arcs, slots and
 * wheels are instead given by distance along the car and height, and the bodies pass them on to
 * `flanks`. No state is kept, so painting order is settled by the lists returned and by the
 * caller.
 */
import { fill, lines, symmetric, type Curve, type Look, type Shape } from '../outlines';
import type { Part } from './flank';

export const SURFACE = '#F8F8F8';
export const TYRE = '#A5A4A4';

/** Both tyres as seen from the front or behind, below a body that covers their upper part. */
export function tyres(axis: number, [inner, outer]: number[], top: number, height: number, look?: Look) {
  const { pair, pairOpen } = symmetric(axis, top);
  const shoulder = height - 0.8;
  // Lines at a quarter, half and three quarters of the breadth: 8.4 to 13 gives 9.55, 10.7 and
  // 11.85.
  const treads = [0.25, 0.5, 0.75].map((part) => inner + (outer - inner) * part);
  return [
    fill(
      TYRE,
      pair(
        `${inner},0,9 ${outer},0,9 ${outer + 0.1},${shoulder},70 ${outer - 0.6},${height},50 ${inner + 0.6},${height},50 ${inner - 0.1},${shoulder},70`,
      ),
      look,
    ),
    lines(treads.flatMap((x) => pairOpen(`${x},${height / 2} ${x},${height - 0.1}`))),
  ];
}

const point = (along: number, up: number, radius: number, degrees: number, corner?: number) => {
  const angle = (degrees * Math.PI) / 180;
  const at = [along + Math.sin(angle) * radius, up + Math.cos(angle) * radius].map((n) => n.toFixed(2));
  // The third number has to be absent for a smooth place; even 0 there would make it a corner.
  return [...at, ...(corner === undefined ? [] : [corner])].join();
};

/** Along a circle, by angles from its top towards the tail; both ends are corners. */
export const arc = (along: number, up: number, radius: number, from: number, to: number): Curve =>
  [0, 1, 2, 3, 4]
    .map((step) => point(along, up, radius, from + ((to - from) * step) / 4, step % 4 ? undefined : 12))
    .join(' ');

const circle = (along: number, up: number, radius: number): Curve =>
  [0, 90, 180, 270].map((degrees) => point(along, up, radius, degrees)).join(' ');

/** A slot with round ends, lengthwise. */
export const slot = (along: number, up: number, length: number, height: number): Curve => {
  const [end, top] = [along + length, up + height];
  return `${along},${up},40 ${end},${up},40 ${end},${top},40 ${along},${top},40`;
};

/** A wheel with five spokes. */
export function wheel(along: number, radius: number, tyre: Shape['fill'], look?: Look, rim = 0.7): Part[] {
  const at = (part: number, degrees: number, corner?: number) =>
    point(along, radius, radius * part, degrees, corner);
  const openings = [0, 72, 144, 216, 288].map((turn) =>
    [
      at(rim * 0.86, turn - 25, 30),
      at(rim * 0.88, turn),
      at(rim * 0.86, turn + 25, 30),
      at(rim * 0.36, turn + 14, 20),
      at(rim * 0.36, turn - 14, 20),
    ].join(' '),
  );
  // The order matters: the rim covers the tyre's middle, and the openings then show the tyre's
  // colour on it.
  return [
    [tyre, circle(along, radius, radius), look],
    [tyre === 'none' ? 'none' : 'white', circle(along, radius, radius * rim)],
    [tyre, openings],
    ['none', circle(along, radius, radius * rim * 0.17)],
  ];
}
