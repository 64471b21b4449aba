import { beside, CANVAS, fill, lines, type Corners, type Shape } from '../outlines';
import type { PanelKey } from '../panels';

/** Where the side views stand, in percent of the canvas; `x` counts from the plan's axis. */
export type Stand = {
  axis: number;
  /** Where the wheels touch the road. */
  road: number;
  front: number;
  length: number;
  /** The wheels stand towards the plan. */
  isTurned?: boolean;
};

/** Fixed colours, and the width of the outlines around them. */
export type Finish = { body: Shape['fill']; glass: Shape['fill']; tyre: Shape['fill']; width?: number };

/**
 * A car from its side. Its parts are placed by "along,up" in hundredths of its length,
 * from the nose and from the road.
 */
export type Profile = {
  /** Upper edge of the painted panels, from the nose to the tail. */
  shoulder: Corners;
  /** Upper edge of the whole car, likewise. */
  outline: Corners;
  sill: number;
  wheels: [front: number, rear: number];
  radius: number;
  /** Where the panels begin, and the last one ends. */
  seams: number[];
  windows: Corners[];
  /** Lamps, handles and the like. */
  details: Corners[];
  /** Parts under or behind the panels, drawn first. */
  under?: Corners[];
};

const read = (corners: Corners) => corners.split(' ').map((corner) => corner.split(',').map(Number));
const ARCH_GAP = 0.9;

/** The upper edge between two places along the car. */
function edge(corners: Corners, from: number, to: number) {
  const points = read(corners);
  const heightAt = (along: number) => {
    const next = Math.max(
      1,
      points.findIndex(([x]) => x >= along),
    );
    const [[x0, y0], [x1, y1]] = [points[next - 1], points[next]];
    return y0 + ((y1 - y0) * (along - x0)) / (x1 - x0);
  };
  const between = points.filter(([x]) => x > from + 0.5 && x < to - 0.5);
  return [[from, heightAt(from), 30], ...between, [to, heightAt(to), 30]];
}

/** The lower edge, from the rear to the front, cut out around the wheels. */
function underside({ sill, wheels, radius }: Profile, from: number, to: number, soft = 30) {
  const around = radius + ARCH_GAP;
  const end = Math.acos((sill - radius) / around);
  const arches = [...wheels].reverse().flatMap((wheel) =>
    Array.from({ length: 11 }, (_, step) => {
      const angle = end - (step * end) / 5;
      return [wheel + around * Math.sin(angle), radius + around * Math.cos(angle), 120];
    }),
  );
  const inside = arches.filter(([x]) => x > from && x < to);
  return [[to, sill, soft], ...inside, [from, sill, soft]];
}

export type FlankKeys = PanelKey[];

/** Draws on the side view in the places of a `Profile`. */
export function onFlank({ axis, road, front, length, isTurned }: Stand, side: 1 | -1) {
  const { closed, open, circle } = beside(axis, side);
  const unit = (length / 100) * (CANVAS.height / 100);
  const place = ([along, up, ...soft]: number[]) => {
    const x = road + (isTurned ? 1 : -1) * ((up * unit * 100) / CANVAS.width);
    return [x.toFixed(2), (front + (along * length) / 100).toFixed(2), ...soft].join();
  };
  const at = (points: number[][]): Corners => points.map(place).join(' ');
  return {
    shape: (corners: Corners | number[][], soft = 60) =>
      closed(at(typeof corners === 'string' ? read(corners) : corners), soft),
    line: (corners: Corners, soft = 60) => open(at(read(corners)), soft),
    wheel: (along: number, up: number, radius: number) => {
      const [x, y] = place([along, up]).split(',').map(Number);
      return circle(x, y, Math.round(radius * unit));
    },
  };
}

/** The side view on one side of the plan, front up. */
export function flank(stand: Stand, side: 1 | -1, car: Profile, keys: FlankKeys, finish: Finish): Shape[] {
  const { shape, wheel } = onFlank(stand, side);
  const { width } = finish;
  const outline = read(car.outline);
  const [first, last] = [outline[0][0], outline[outline.length - 1][0]];
  return [
    fill(
      finish.body,
      (car.under ?? []).map((corners) => shape(corners)),
    ),
    fill(finish.body, shape([...outline, ...underside(car, first, last, 200)], 200), { width }),
    ...keys.map((key, index) => {
      const [from, to] = [car.seams[index], car.seams[index + 1]];
      return fill(key, shape([...edge(car.shoulder, from, to), ...underside(car, from, to)], 200));
    }),
    fill(
      finish.glass,
      car.windows.map((corners) => shape(corners, 90)),
    ),
    lines(car.details.map((corners) => shape(corners))),
    ...car.wheels.flatMap((along) => [
      fill(finish.tyre, wheel(along, car.radius, car.radius), { width }),
      fill(finish.tyre === 'none' ? 'none' : 'white', wheel(along, car.radius, car.radius * 0.66)),
      lines(wheel(along, car.radius, car.radius * 0.16)),
    ]),
  ].filter(({ d }) => d);
}
