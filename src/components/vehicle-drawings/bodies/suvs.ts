/*
 * Draws one car from the front, above, behind and both sides, and puts the views together as three
 * drawings that differ only in details. What is alike in all of them is built once when the module
 * loads; the plan and the rear view are functions of a flag each. `make` joins them in painting
 * order, where later shapes cover earlier ones. The drawings share the shape objects of the front
 * and the sides, so changing one in place would change it in all three.
 */
import { fill, lines, symmetric, type Curve, type Drawing, type Look } from '../outlines';
import { flanks, type Part } from './flank';
import { SURFACE, TYRE, arc, slot, tyres, wheel } from './parts';

const AXIS = 51;
const BOLD = 13.7126;
/**
 * The bold outline applies outside the AI findings; there `aiWidth` 0 means the drawing's own
 * width.
 */
const BODY: Look = { width: BOLD, aiWidth: 0 };
/**
 * No shift is given here, so the rear view's places, from 81 down, are already final.
 */
const { whole, across, pair, pairOpen, pairCircle } = symmetric(AXIS);

const frontMirrors = pairCircle(14.5, 10, 128, 112);
/**
 * The small boxes and the tyres come before the body, which ends at 20: of tyres reaching from 14
 * to 23 only the lowest part stays visible. Grille, lamp rings and creases are unfilled and have
 * to follow the panels they lie on.
 */
const front = [
  lines(whole('11,19,30 11,21,30'), whole('7,19,30 7,21,30')),
  ...tyres(AXIS, [10, 14], 14, 9, BODY),
  fill(
    SURFACE,
    whole('0,4 5.4,4.2 8.6,4.6,40 10.4,6.8 11.9,10.4 13.4,11.8 14,14 14,17.4 13.2,19.4,80 8,19.82 0,20'),
    BODY,
  ),
  fill('fWindShield', whole('0,5 8.2,5.2,60 9.8,7.2 11,9.6,50 6,10 0,10.1')),
  fill('hood', whole('0,10.3 6,10.2 11.1,9.9,20 11.2,11.4,20 9.4,12.2 7.4,13.2,20 0,13.3')),
  fill('white', pair('7.7,13.3,20 9.6,12.4 11.6,11.8 13.2,12.1,20 13.2,13.5,30 10.8,14 8.2,14,30')),
  fill('leftMirror', frontMirrors[0]),
  fill('rightMirror', frontMirrors[1]),
  fill('white', pair('12.4,10.8,10 13.6,10.5,10 14.4,10.9,10 12.9,11.5,10'), { join: 'miter' }),
  lines(across('0,20 8,19.82 13.2,19.4,80 14,17.4')),
  fill(
    'frontBumper',
    whole('0,13.4 7.5,13.4,20 8,14.1,20 10.8,14.2 13.3,13.7,20 14,14.6,30 14,17.2 13,18.9,80 8,19.38 0,19.6'),
  ),
  lines(
    pair('13.3,12.2,10 13.8,13,20 13.9,14,10 13.3,13.4,10'),
    whole('0,13.9 6.3,14,50 5.8,15.8,50 0,16'),
    [14.4, 14.95, 15.5].flatMap((y) => across(`0,${y} 6,${y}`)),
    whole('0,14.4 1.1,14.9 0,15.4'),
    pairCircle(9.6, 13.25, 50),
    pairCircle(11.6, 12.95, 50),
    whole('3.3,16.5,20 3.3,17.5,20'),
    whole('0,17.9 7.6,17.8,50 7,18.8,50 0,18.8'),
    pair('9,16.2,40 12.9,15.6,40 12.6,17.2,40 9.5,17.5,40'),
    pairCircle(11, 16.6, 46),
    pairOpen('8.6,4.8 10.6,7.6 12.2,10.8'),
    pairOpen('6.4,10.4 5.6,12 5.4,13.2'),
    across('0,9.8 5,9.7 9.6,9.2'),
  ),
];

/**
 * Used for both the filling and the bold line of the plan, so a change here keeps the two
 * together.
 */
const outline = whole(
  '0,25 6,25.46 10.6,26.8 13,30 13.8,36 13.8,46 14,58 13.9,68 13.2,74 11.6,76.7 7,77.8 0,78.1',
);
const planMirrors = pair('12.9,42.9,30 14.6,42 15.8,42.2 16,43 15.4,44.3 13,44.5,30');
/** Marks at the door gaps, and on which sides they are fine. */
const gaps: [Curve, isLeftFine: boolean, isRightFine: boolean][] = [
  ['12.4,53.4 12.4,55.4', true, true],
  ['9.9,53.4 10.2,54.5 9.9,55.6', false, true],
  ['10.2,54.4 14,55.6', true, false],
  ['12.4,63 12.4,64.8', true, true],
  ['9.9,63 9.9,64.8', true, true],
  ['12.4,63.9 13.2,64,9 14,65.2', false, false],
];

/**
 * The surface is filled without an outline and the same path is then drawn as a bold line. With
 * `hasFineGaps`, a mark gets width 6 on the sides its row names: the second row is fine on the
 * right only, as `pairOpen` gives left before right. Without the flag every mark has the default
 * width, while the long line around the tail turns bold.
 */
const plan = (hasFineGaps: boolean) => [
  fill(SURFACE, outline, { stroke: null }),
  fill('none', outline, { width: BOLD }),
  lines(
    across('0,25.9 4.6,26.1 7,26.4,20 7.6,25.7'),
    pair('7.6,26.9,20 10,27.4 12.2,30.4 12.4,32.8,20 10.8,31 9.2,28.6'),
    pairOpen('8.8,27.4 10.6,29.4 11.7,31.6'),
    pairOpen('11,32 12.3,37 12.6,42.6'),
    pairOpen('12.9,32.6 13.4,37 13.4,42'),
    pair('9.9,46.8 11.7,40.3,20 12.3,46 12.4,53.8,20 9.9,54,20'),
    pair('9.9,55,20 12.4,54.9,20 12.4,63.4,20 9.9,63.6,20'),
    pair('9.9,64.4,20 12.4,64.2,20 12,67 11.4,69.8,20 9.8,69.6,20'),
  ),
  fill('hood', whole('0,26.3 7,26.7,30 9.2,29.4 10.4,32.6 11,38.5,40 6,36.1 0,35.2')),
  lines(pairOpen('4,27.8 5.4,32 7.4,36.4'), across('0,36.5 5,37.1 10.3,39.6')),
  fill('fWindShield', whole('0,35.6 6,36.5 11,38.9,40 9.9,42.6 9.2,47.5,40 4,47.1 0,47')),
  fill('rWindShield', whole('0,70.6 9,70.3,30 8.7,72.6,40 0,73')),
  fill('roof', whole('0,47.4 4,47.5 9.3,47.9,40 9.6,58 9.2,70,40 0,70.3')),
  ...gaps.flatMap(([mark, ...isFine]) =>
    pairOpen(mark).map((path, side) => fill('none', path, hasFineGaps && isFine[side] ? { width: 6 } : {})),
  ),
  lines(
    pairOpen('8.1,49.4 8.3,58 8,68.6'),
    pairOpen('8.7,49.4 8.9,58 8.6,68.6'),
    whole('0,73.4 8.6,73,40 8.2,75.6,40 0,76'),
    pair('9.2,71.2,20 11.6,70.6,20 12.4,72.6 11.4,75.4 9,76.6,30'),
    across('0,77 5,76.87 8,76.6'),
    pairOpen('12.8,63.4 13.2,68 12.4,73'),
  ),
  fill('none', across('0,77.5 6.8,77.2 11,76.1 12.8,73 13.4,63.4'), hasFineGaps ? {} : BODY),
  fill('leftMirror', planMirrors[0]),
  fill('rightMirror', planMirrors[1]),
  lines(pairCircle(13.3, 51.6, 23, 153), pairCircle(13.3, 62.7, 23, 153)),
];

/** `isFaceOnly`: the colour leaves out the mirrors' rims. */
function rear(isFaceOnly: boolean) {
  const rims = pairCircle(14.5, 86, 128, 112);
  const faces = pairCircle(14.6, 86.3, 98, 74);
  // Whichever ring is coloured gets the panel's name, and the other becomes a mere line. The
  // larger rim must be painted before the face in either case, since a coloured rim would hide the
  // face's line; hence the two orders below.
  const [coloured, plain] = isFaceOnly ? [faces, rims] : [rims, faces];
  const mirrors = [fill('leftMirror', coloured[0]), fill('rightMirror', coloured[1])];
  // The tyres begin at 91 and are 9 high, so they end at 100, the canvas's lower edge; the view
  // cannot move further down.
  return [
    lines(whole('10.5,95,30 10.5,97,30')),
    ...tyres(AXIS, [10, 14], 91, 9, BODY),
    fill('white', pair('12.4,87.4,10 13.8,86.8,10 14.3,87.2,10 12.8,88,10'), { join: 'miter' }),
    ...(isFaceOnly ? [lines(plain), ...mirrors] : [...mirrors, lines(plain)]),
    fill(
      SURFACE,
      whole('0,81 5.4,81.2 8.6,81.6,40 10.4,83.8 12,87.4 13.4,89 14,91 14,93.6 13.2,94.9,80 8,95.25 0,95.4'),
      BODY,
    ),
    lines(
      whole('0,82 5,82.13 8,82.4,30 8.3,82.9,20 0,82.7'),
      whole('0,83.1 8.4,83.3,60 9.6,85.4 10,87,60 0,87.4'),
      pairOpen('8.6,81.8 10.4,85 11,88 10.9,92'),
      pair('9,87.9,30 11.6,87.6 13.3,89.2,30 13.7,91 11.2,91.1 9.3,90.2,30'),
      pairOpen('9.4,89 12,88.9 13.5,90'),
      pairOpen('9.2,90.6 10,92'),
      whole('3.6,88.8,20 3.6,90.2,20'),
      across('0,88.2 8.8,88'),
      across('0,87 3,86.4'),
    ),
    fill('rBumper', whole('0,92.2 10,92,20 13.9,91.4,30 14,93.4 13,95.2,80 8,95.68 0,95.9')),
    lines(
      pair('9.7,93.2,20 13,92.8,20 12.8,93.5,20 9.8,93.9,20'),
      across('0,94.4 8,94.3 13.4,94'),
      pair('4.5,94.9,50 7.6,94.9,50 7.6,95.9,50 4.5,95.9,50'),
    ),
    fill('#636161', pairCircle(6, 95.4, 49, 54)),
  ];
}

const [FRONT, REAR, RADIUS, SILL] = [20.8, 81, 8.1, 6.8];
/**
 * The sill, at 6.8, is lower than the axle at 8.1, so arches go past 90 degrees. At 98 degrees an
 * end lies at 8.1 + 9.3 × cos 98° = 6.81, on the sill; the body's outer ends stop at 94 degrees,
 * or 7.45.
 */
const arch = (along: number, from: number, to: number) => arc(along, RADIUS, 9.3, from, to);
/**
 * Only ever part of an unfilled line: from the front arc along height 10.6 to the rear arc, in one
 * stroke.
 */
const cladding = (along: number, from: number, to: number) => arc(along, RADIUS, 10.6, from, to);
/**
 * The body comes before its panels and the wheels come last. Panels bear left-hand names only,
 * although `flanks` returns a list for either side. The body's lower edge is traced from tail to
 * nose, which is why its arches run from positive to negative angles.
 */
const side: Part[] = [
  ['none', `4,6.2,40 96.6,6.2,40 96.6,9,40 ${arch(REAR, 96, -96)} ${arch(FRONT, 96, -96)} 4,9,40`],
  [
    SURFACE,
    `1.8,7.4,60 0.4,11 0.4,17 2.4,21 10,23.2 27,25,60 33.4,29.4 40,33 50,34.5 66,34.6 82,33.8 93.8,32,50 96.6,28 98.6,23 99.7,17 99.5,11 98.6,7.6,60 ${arch(REAR, 94, -98)} ${arch(FRONT, 98, -94)}`,
    { width: BOLD },
  ],
  [
    'flFender',
    `8.6,21.7,20 18,23.4 28.4,24.6,10 31.4,24.7,20 30.8,16 31.4,${SILL},20 ${arch(FRONT, 98, -50)} 11,16,20 11.2,19.6,20`,
  ],
  ['flDoor', `31.8,24.8,20 42,25.2 53,25.4,20 52.6,16 53,${SILL},20 31.8,${SILL},20 31.2,16`],
  ['rlDoor', `53.4,25.4,20 63,25.7 72.6,25.9,20 73.2,20 71,13.6 69.6,${SILL},20 53.4,${SILL},20 53,16`],
  [
    'rlFender',
    `73,25.9,20 82,26.2 89.2,26.4,20 82.6,30.6 80,32.8,20 87,32.3 92,31.3,20 94.6,27.4 95.4,25,10 91.6,23.6,20 91,16,20 ${arch(REAR, 50, -98)} 70,${SILL},10 71.4,13.4 73.6,20`,
  ],
  ['tailGate', '94.2,31.2,20 96.4,28 98.2,23.4,10 96,24.8,10 95,27.4'],
  ['doorRubber', '32.2,25.4,40 38,29.8 42,32.2 52,33.2 66,33.2 79,32.4,40 85,29.2 88.4,26.9,50 60,26.2'],
  [
    'white',
    [
      '35.8,26.2,30 39.4,29.3 42.6,31.4 52,32.4,30 52.2,26.7,30',
      '54,26.7,30 54,32.5,30 63,32.5 70.4,32.2,30 71.4,27.1,30',
      '72.8,27.1,30 71.8,32.2,30 78.6,31.7,30 83.4,29 85.8,27.4,40',
    ],
  ],
  ['white', '33.4,25.6,30 37.4,25.6,40 37.6,27.8 35.8,28.7 33.8,27.7'],
  [
    'none',
    [
      '1.2,17.4,20 5.4,17.9 11,19.8,30 8.6,21.2,20 3,20.4,20',
      '92,19.6,20 95,19.3 99.2,19.2,20 98,23.2,20 95.4,24.4 92,23.2,20',
      slot(46.8, 21.8, 4.2, 1),
      slot(65.6, 22.2, 4.2, 1),
      '84,20.6,40 87,20.6,40 87,23.6,40 84,23.6,40',
      '44,34.5,20 46,35.3,20 78,35,20 80,33.9,20 78,34.5,10 46,34.8,10',
      '2.4,11,20 6.2,11.2,30 6,13,30 2.2,13.2,20',
    ],
  ],
  [
    'line',
    [
      '12,19.4 30,20.4 52,20.7 72,21.2 91,21',
      `${cladding(FRONT, -72, 74)} 31.4,10.6,10 69.4,10.6,10 ${cladding(REAR, -74, 72)}`,
      '0.6,15.2 5,15.7 10.8,16',
      '91.2,16 95,15.7 99.6,15.8',
      '1,9.8 11.6,10',
      '91,10 99.2,9.8',
    ],
  ],
  ...wheel(FRONT, RADIUS, TYRE, { width: BOLD }),
  ...wheel(REAR, RADIUS, TYRE, { width: BOLD }),
];
const { left, right } = flanks({ axis: AXIS, road: 45, front: 24, length: 53 }, side);

/**
 * The flags are independent: the first concerns the rear view's mirrors, the second the plan's
 * line widths.
 */
const make = (isFaceOnly: boolean, hasFineGaps: boolean): Drawing => ({
  stroke: '#282828',
  hasRoundJoins: true,
  shapes: [...front, ...plan(hasFineGaps), ...rear(isFaceOnly), ...left, ...right],
});

export const suv = make(true, true);
/** The wagon shares its outlines; here the whole mirror is coloured. */
export const wagon = make(false, false);
/**
 * Mirrors as on `suv`, with only the face coloured, but line widths as on `wagon`.
 */
export const wagonOfPhotos = make(true, false);
