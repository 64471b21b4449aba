import { CANVAS, fill, read, through, type Curve, type Look, type Place, type Shape } from '../outlines';
import type { PanelKey } from '../panels';

/** Where the side views stand, in percent of the canvas. */
type Stand = {
  /** The axis of the top view, which lies between the side views. */
  axis: number;
  /** From the axis to where the wheels touch the road. */
  road: number;
  front: number;
  length: number;
  /** The wheels point towards the top view. */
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
