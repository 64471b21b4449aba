/*
 * Draws a close-up of one damaged spot on a car from a name that holds all the inputs. The name is
 * split by a pattern, the body gives a CarShape, and spotOf turns the part id into a view and a
 * point on the 640 by 360 scene. The car is drawn from that view, then the whole scene is enlarged
 * and shifted so that the point comes as near the middle as the edges allow. An unknown body or
 * part id gives null.
 */
import type { BodyName } from '../data/options';
import { carSide, GROUND } from './car';
import { carFront, carRear } from './carEnds';
import { type CarShape, carShapes } from './carShapes';
import { svg } from './paint';
import { ground } from './scenery';

const ZOOM = 2.2;
const [WIDTH, HEIGHT] = [640, 360];

type View = 'right' | 'left' | 'front' | 'rear';
type Spot = [view: View, x: number, y: number];

/** Where a part of the shell is seen; the parts go by their ids in the report. */
function spotOf(id: number, { wheels: [rear, front], radius, mirror }: CarShape): Spot | null {
  // Runs from the rear wheel at 0 to the front wheel at 1: with wheels at 100 and 500, a share of
  // 0.6 lands at 340.
  const along = (share: number) => rear + (front - rear) * share;
  const door = GROUND - radius * 1.9;
  const arch = GROUND - radius * 2.45;
  const spots: Record<number, Spot> = {
    1: ['front', 270, 244],
    2: ['front', 345, 192],
    3: ['right', front - 6, arch],
    4: ['right', along(0.6), door],
    5: ['right', along(0.26), door],
    6: ['right', rear - 8, arch],
    7: ['rear', 365, 248],
    8: ['left', rear - 8, arch],
    9: ['left', along(0.26), door],
    10: ['left', along(0.6), door],
    11: ['left', front - 6, arch],
    13: ['front', 300, 160],
    14: ['rear', 340, 160],
    15: ['right', mirror[0], mirror[1] + 6],
    16: ['left', mirror[0], mirror[1] + 6],
    164: ['rear', 252, 208],
  };
  return spots[id] ?? null;
}

const scratches =
  '<g fill="none" stroke-linecap="round"><path d="M-22 5q18-9 40-7M-16 10q14-7 30-6M-6 14q8-4 18-4" stroke="#f4f6f7" stroke-width="1.7"/><path d="M-22 6q18-9 40-7M-16 11q14-7 30-6" stroke="#20262b" stroke-width=".6" opacity=".6"/></g>';
const dent =
  '<defs><radialGradient id="dent" cx=".42" cy=".35"><stop offset="0" stop-color="#0d1216" stop-opacity=".75"/><stop offset=".65" stop-color="#0d1216" stop-opacity=".3"/><stop offset="1" stop-color="#fff" stop-opacity=".35"/></radialGradient></defs><ellipse rx="19" ry="13" fill="url(#dent)"/>';
const mark =
  '<ellipse rx="34" ry="25" fill="none" stroke="#d92d35" stroke-width="2.4" stroke-dasharray="7 4"/>';

/** "sedan-4-b9322f-dent-3": body, part of the shell, paint, damage and a number for the scene. */
export function inspectionPicture(name: string): string | null {
  const match = /^([a-z]+)-(\d{1,3})-([0-9a-f]{6})-(dent|scratch)-(\d{1,4})$/.exec(name);
  const shape = match && carShapes[match[1] as BodyName];
  const spot = shape && spotOf(Number(match[2]), shape);
  if (!shape || !spot) return null;
  const [, body, , paint, damage] = match;
  const scene = Number(match[5]);
  const [view, place, y] = spot;
  // The car is drawn facing one way and flipped for the left view, so the point has to move to the
  // mirrored place: 200 becomes 440.
  const x = view === 'left' ? WIDTH - place : place;
  const car =
    view === 'front'
      ? carFront(body as BodyName, paint, scene)
      : view === 'rear'
        ? carRear(body as BodyName, paint, scene)
        : carSide(shape, paint, scene);
  // Keeps the enlarged scene over the whole frame. At a zoom of 2.2 the horizontal shift stays
  // between -768 and 0 and the vertical one between -432 and 0. For part 1 at 270, 244 the shifts
  // are 320 - 594 = -274 and 180 - 536.8 = -356.8, both within range, so the spot sits exactly in
  // the middle.
  const within = (from: number, size: number) => Math.min(0, Math.max(size * (1 - ZOOM), from));
  const left = within(WIDTH / 2 - x * ZOOM, WIDTH).toFixed(1);
  const top = within(HEIGHT / 2 - y * ZOOM, HEIGHT).toFixed(1);
  // The damage is placed outside the flipped group because x is already mirrored; inside it the
  // point would be mirrored twice.
  return svg(
    WIDTH,
    HEIGHT,
    `<g transform="translate(${left} ${top}) scale(${ZOOM})">${ground(scene)}` +
      (view === 'left' ? `<g transform="translate(${WIDTH} 0) scale(-1 1)">${car}</g>` : car) +
      `<g transform="translate(${x} ${y})">${damage === 'dent' ? dent + scratches : scratches}${mark}</g></g>`,
  );
}
