import type { PanelKey } from './panels';

/** The canvas of all drawings; places on it are given in percent. */
export const CANVAS = { width: 8500, height: 12000 };
const X = CANVAS.width / 100;
const Y = CANVAS.height / 100;

/**
 * A smooth curve through its places, "x,y x,y". A third number makes a corner there instead,
 * rounded by that many canvas units; a line between two corners is straight.
 */
export type Curve = string;

export type Shape = {
  d: string;
  /** A panel or headlamp, or the fixed colour of a part that is never scored. */
  fill: PanelKey | 'flLamp' | 'frLamp' | 'none' | 'white' | 'black' | `#${string}`;
  /** Other than the drawing's own; null draws no outline. */
  stroke?: string | null;
  width?: number;
  /** In the drawing of AI findings; 0 is the drawing's own width. */
  aiWidth?: number;
  join?: 'miter';
  /** The id of a group of its own. */
  group?: string;
};

export type Drawing = {
  /** The default outline colour. */
  stroke: string;
  shapes: Shape[];
  hasRoundJoins?: boolean;
  rule?: 'nonzero';
  /** The id of a second group around all shapes. */
  group?: string;
};

export type Look = Omit<Shape, 'd' | 'fill'>;

export const fill = (colour: Shape['fill'], paths: string | string[], look?: Look): Shape => ({
  d: typeof paths === 'string' ? paths : paths.join(''),
  fill: colour,
  ...look,
});
/** Lines over what is already drawn. */
export const lines = (...paths: (string | string[])[]): Shape => fill('none', paths.flat());

type Point = [x: number, y: number];
/** `corner` is the radius of its rounding. */
export type Place = { at: Point; corner?: number };

const mix = ([x0, y0]: Point, [x1, y1]: Point, part: number): Point => [
  x0 + (x1 - x0) * part,
  y0 + (y1 - y0) * part,
];
const write = (...points: Point[]) => points.map((point) => point.map(Math.round).join(' ')).join(' ');
const angle = ([x0, y0]: Point, [x1, y1]: Point) => Math.atan2(y1 - y0, x1 - x0);
const turn = (from: number, to: number) => Math.atan2(Math.sin(to - from), Math.cos(to - from));

type Cubic = [Point, Point, Point, Point];

/** The arc-like curve between two places, which leaves and arrives at these angles to the straight line. */
function bow(from: Point, to: Point, leave: number, arrive: number): Cubic {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  const straight = angle(from, to);
  const handle = ([x, y]: Point, off: number, way: 1 | -1): Point => {
    const reach = (way * length * 2) / 3 / (1 + Math.max(0, Math.cos(off)));
    return [x + Math.cos(straight + off) * reach, y + Math.sin(straight + off) * reach];
  };
  return [from, handle(from, leave, 1), handle(to, arrive, -1), to];
}

/** What is left of a curve after its first part. */
function after([a, b, c, d]: Cubic, part: number): Cubic {
  const [ab, bc, cd] = [mix(a, b, part), mix(b, c, part), mix(c, d, part)];
  const [abc, bcd] = [mix(ab, bc, part), mix(bc, cd, part)];
  return [mix(abc, bcd, part), bcd, cd, d];
}
const reversed = ([a, b, c, d]: Cubic): Cubic => [d, c, b, a];

export function through(places: Place[], isClosed: boolean) {
  const count = places.length;
  const place = (index: number) => places[(index + count) % count];
  const isCorner = (index: number) =>
    place(index).corner !== undefined || (!isClosed && (index === 0 || index === count - 1));
  /** Along the circle through a place and its neighbours. */
  const heading = (index: number) => {
    const [before, here, next] = [place(index - 1).at, place(index).at, place(index + 1).at];
    const incoming = angle(before, here);
    return incoming + turn(incoming, angle(here, next)) - turn(angle(before, next), angle(here, next));
  };

  const curves = Array.from({ length: isClosed ? count : count - 1 }, (_, index) => {
    const [from, to] = [place(index), place(index + 1)];
    const straight = angle(from.at, to.at);
    const [isFrom, isTo] = [isCorner(index), isCorner((index + 1) % count)];
    const leave = isFrom ? undefined : turn(straight, heading(index));
    const arrive = isTo ? undefined : turn(straight, heading(index + 1));
    const curve = bow(from.at, to.at, leave ?? -(arrive ?? 0), arrive ?? -(leave ?? 0));
    const length = Math.hypot(to.at[0] - from.at[0], to.at[1] - from.at[1]) || 1;
    const cut = (corner = 0) => Math.min(corner / length, 0.45);
    return reversed(after(reversed(after(curve, cut(from.corner))), cut(to.corner)));
  });

  const parts = curves.map(([from, ...rest], index) => {
    const { at, corner } = place(index);
    const start = index === 0 ? `M${write(from)}` : corner ? `Q${write(at, from)}` : '';
    return `${start}C${write(...rest)}`;
  });
  const close = places[0].corner ? `Q${write(places[0].at, curves[0][0])}z` : 'z';
  return parts.join('') + (isClosed ? close : '');
}

export const read = (curve: Curve) => curve.split(' ').map((place) => place.split(',').map(Number));

const places = (curve: Curve, axis: number, side: 1 | -1): Place[] =>
  read(curve).map(([x, y, corner]) => ({ at: [(axis + side * x) * X, y * Y], corner }));

/** Radii in canvas units. */
const ring = (x: number, y: number, across: number, down = across) =>
  `M${write([x * X - across, y * Y])}a${across} ${down} 0 1 0 ${2 * across} 0a${across} ${down} 0 1 0 ${-2 * across} 0z`;

/**
 * What a view is made of that is alike on both sides of its axis, from which `x` counts;
 * pairs are `[left, right]` as the viewer sees them.
 */
export function symmetric(axis: number, moved = 0) {
  const half = (curve: Curve, side: 1 | -1) =>
    places(curve, axis, side).map(({ at: [x, y], corner }): Place => ({ at: [x, y + moved * Y], corner }));
  const both = (curve: Curve) => {
    const left = half(curve, -1).reverse();
    return { left, right: half(curve, 1), isShared: (place: Place) => place.at[0] === axis * X };
  };
  return {
    /** A shape across the axis, by its right half from top to bottom. */
    whole: (curve: Curve) => {
      const { left, right, isShared } = both(curve);
      return through([...right, ...left.filter((place) => !isShared(place))], true);
    },
    /** A line across the axis, by its right half from the axis on. */
    across: (curve: Curve) => {
      const { left, right, isShared } = both(curve);
      return through([...left.filter((place) => !isShared(place)), ...right], false);
    },
    pair: (curve: Curve) => [through(half(curve, -1), true), through(half(curve, 1), true)],
    pairOpen: (curve: Curve) => [through(half(curve, -1), false), through(half(curve, 1), false)],
    pairCircle: (x: number, y: number, across: number, down?: number) => [
      ring(axis - x, y + moved, across, down),
      ring(axis + x, y + moved, across, down),
    ],
  };
}
