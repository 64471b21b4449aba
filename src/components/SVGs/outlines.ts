import type { PanelKey } from './panels';

/** The canvas of all drawings; places on it are given in percent. */
export const CANVAS = { width: 8500, height: 12000 };
const X = CANVAS.width / 100;
const Y = CANVAS.height / 100;

/**
 * Corners as "x,y x,y", across and down in percent of the canvas; a third number rounds the corner,
 * in canvas units.
 */
export type Corners = string;

export type Shape = {
  d: string;
  /** A panel, or the fixed colour of a part that is never scored. */
  fill: PanelKey | 'none' | 'white' | 'black' | `#${string}`;
  /** Other than the drawing's own; null draws no outline. */
  stroke?: string | null;
  width?: number;
  /** In the drawing of AI findings; 0 is the drawing's own width. */
  aiWidth?: number;
  join?: 'miter';
};

export type Drawing = {
  /** Of every outline that names no other. */
  stroke: string;
  shapes: Shape[];
  hasRoundJoins?: boolean;
  rule?: 'nonzero';
};

type Look = Omit<Shape, 'd' | 'fill'>;

export const fill = (colour: Shape['fill'], paths: string | string[], look?: Look): Shape => ({
  d: typeof paths === 'string' ? paths : paths.join(''),
  fill: colour,
  ...look,
});
/** Lines over what is already drawn. */
export const lines = (...paths: (string | string[])[]): Shape => fill('none', paths.flat());

type Place = { x: number; y: number; soft: number };
const write = (n: number) => String(Math.round(n));

function through(places: Place[], isClosed: boolean) {
  const count = places.length;
  const corner = ({ x, y, soft }: Place, index: number) => {
    const isEnd = !isClosed && (index === 0 || index === count - 1);
    if (!soft || isEnd) return `${index ? 'L' : 'M'}${write(x)} ${write(y)}`;
    const towards = (other: Place) => {
      const length = Math.hypot(other.x - x, other.y - y) || 1;
      const part = Math.min(soft, length / 2) / length;
      return `${write(x + (other.x - x) * part)} ${write(y + (other.y - y) * part)}`;
    };
    const before = towards(places[(index + count - 1) % count]);
    const after = towards(places[(index + 1) % count]);
    return `${index ? 'L' : 'M'}${before}Q${write(x)} ${write(y)} ${after}`;
  };
  return places.map(corner).join('') + (isClosed ? 'z' : '');
}

const places = (corners: Corners, soft = 0, axis = 0, side = 1, down = 0): Place[] =>
  corners.split(' ').map((corner) => {
    const [x, y, own] = corner.split(',').map(Number);
    return { x: (axis + side * x) * X, y: (down + y) * Y, soft: own ?? soft };
  });

const ring = (x: number, y: number, across: number, down: number) => {
  const [left, middle] = [x * X - across, y * Y].map(write);
  return `M${left} ${middle}a${across} ${down} 0 1 0 ${2 * across} 0a${across} ${down} 0 1 0 ${-2 * across} 0z`;
};

/** Draws on one side of an axis, from which `x` counts: 1 is the viewer's right, -1 the left. */
export const beside = (axis: number, side: 1 | -1, moved = 0) => ({
  closed: (corners: Corners, soft?: number) => through(places(corners, soft, axis, side, moved), true),
  open: (corners: Corners, soft?: number) => through(places(corners, soft, axis, side, moved), false),
  /** Radii in canvas units. */
  circle: (x: number, y: number, across: number, down = across) =>
    ring(axis + side * x, moved + y, across, down),
});

/** Corners along a circle; the angles count clockwise from its top, in degrees. */
export function arc(x: number, y: number, radius: number, from: number, to: number): Corners {
  const steps = Math.ceil(Math.abs(to - from) / 22.5);
  return Array.from({ length: steps + 1 }, (_, step) => {
    const angle = ((from + ((to - from) * step) / steps) * Math.PI) / 180;
    const corner = [x + (Math.sin(angle) * radius) / X, y - (Math.cos(angle) * radius) / Y];
    return `${corner.map((n) => n.toFixed(2)).join()},${write(radius / 4)}`;
  }).join(' ');
}

/**
 * What a view that is alike on both sides of its axis is made of; `x` counts from the axis,
 * and all is moved down by `moved`.
 */
export function symmetric(axis: number, moved = 0) {
  const [left, right] = [beside(axis, -1, moved), beside(axis, 1, moved)];
  const halves = (half: Corners, soft?: number) => ({
    toRight: places(half, soft, axis, 1, moved),
    toLeft: places(half, soft, axis, -1, moved)
      .filter(({ x }) => x !== axis * X)
      .reverse(),
  });
  return {
    /** A shape across the axis, by its right half from top to bottom. */
    whole: (half: Corners, soft?: number) => {
      const { toRight, toLeft } = halves(half, soft);
      return through([...toRight, ...toLeft], true);
    },
    /** A line across the axis, by its right half from the axis on. */
    across: (half: Corners, soft?: number) => {
      const { toRight, toLeft } = halves(half, soft);
      return through([...toLeft, ...toRight], false);
    },
    /** The same on either side: `[left, right]`. */
    pair: (corners: Corners, soft?: number) => [left.closed(corners, soft), right.closed(corners, soft)],
    pairOpen: (corners: Corners, soft?: number) => [left.open(corners, soft), right.open(corners, soft)],
    pairCircle: (x: number, y: number, across: number, down?: number) => [
      left.circle(x, y, across, down),
      right.circle(x, y, across, down),
    ],
  };
}
