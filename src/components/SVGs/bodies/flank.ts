import { CANVAS, fill, read, through, type Curve, type Look, type Place, type Shape } from '../outlines';
import type { PanelKey } from '../panels';

/** Where the side views stand, in percent of the canvas. */
export type Stand = {
  /** The plan's, to either side of which they stand. */
  axis: number;
  /** From the axis to where the wheels touch the road. */
  road: number;
  front: number;
  length: number;
  /** The wheels stand towards the plan. */
  isTurned?: boolean;
};

/**
 * A part of the car's left side. Places are "along,up" in hundredths of its length, from the nose
 * and from the road.
 */
export type Part = [fill: Shape['fill'] | 'line', curves: Curve | Curve[], look?: Look];

/** The panel in the same place on the car's other side. */
export const opposite = (key: string) =>
  key.replace(/^(f|r)l(?=[A-Z])/, '$1r').replace('leftM', 'rightM') as PanelKey;

/** Both side views, front up: the car's left on the viewer's left. */
export function flanks(stand: Stand, parts: Part[]) {
  const unit = (stand.length * CANVAS.height) / 1e4;
  const draw = (side: 1 | -1) => {
    const place = ([along, up, corner]: number[]): Place => {
      const out = (stand.road * CANVAS.width) / 100 + (stand.isTurned ? 1 : -1) * up * unit;
      return {
        at: [
          (stand.axis * CANVAS.width) / 100 + side * out,
          (stand.front * CANVAS.height) / 100 + along * unit,
        ],
        corner,
      };
    };
    return parts.map(([colour, curves, look]) =>
      fill(
        colour === 'line' ? 'none' : side === 1 ? (opposite(colour) as Shape['fill']) : colour,
        [curves].flat().map((curve) => through(read(curve).map(place), colour !== 'line')),
        look,
      ),
    );
  };
  return { left: draw(-1), right: draw(1) };
}

const point = (along: number, up: number, radius: number, degrees: number, corner?: number) => {
  const angle = (degrees * Math.PI) / 180;
  const at = [along + Math.sin(angle) * radius, up + Math.cos(angle) * radius].map((n) => n.toFixed(2));
  return [...at, ...(corner === undefined ? [] : [corner])].join();
};

/** Along a circle, by angles from its top towards the tail; both ends are corners. */
export const arc = (along: number, up: number, radius: number, from: number, to: number): Curve =>
  [0, 1, 2, 3, 4]
    .map((step) => point(along, up, radius, from + ((to - from) * step) / 4, step % 4 ? undefined : 12))
    .join(' ');

export const circle = (along: number, up: number, radius: number): Curve =>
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
  return [
    [tyre, circle(along, radius, radius), look],
    [tyre === 'none' ? 'none' : 'white', circle(along, radius, radius * rim)],
    [tyre, openings],
    ['none', circle(along, radius, radius * rim * 0.17)],
  ];
}
