/*
 * Draws a high van from the front, the rear, above and both sides, as one list of shapes. Panel
 * keys mark the parts that a report colours; fixed greys and white fill the rest. `symmetric`
 * mirrors the half outlines of the first three views, and `flank` lays one profile out on either
 * side of the plan. The bumpers have their colour in the side views alone, since front and rear
 * draw them as plain surface.
 */
import { fill, lines, symmetric, type Drawing } from '../outlines';
import { flank, type Finish, type Profile } from './flank';

const AXIS = 50;
const SURFACE = '#F8F8F8';
const TYRE = '#A5A4A4';
const SHADE = '#7A7A7B';
const ARM = '#DCDBDB';
const TYRE_LINE = { width: 11.1063 };
/**
 * Sets `aiWidth` and leaves the ordinary width alone, so the body keeps the default outline where
 * `width` applies.
 */
const BODY_LINE = { aiWidth: 12.8819 };
const { whole, across, pair, pairOpen, pairCircle } = symmetric(AXIS);

const frontMirrors = pair('14.4,11.4 15.8,11.2 16,12 15.9,14 14.5,14', 70);
/**
 * The tyres come before the body and show from 24.2, where it ends, down to 27. The long lines are
 * spread into a new object to add an `aiWidth`, as `lines` is given curves and no look. `as const`
 * keeps `side` to 0 or 1, which picks the same half of the mirror and of its arm; the arm comes
 * second and lies over the mirror.
 */
const front = [
  fill(SHADE, [whole('10.6,23 10.6,24.8'), whole('6,23 6,25.2')]),
  fill(TYRE, pair('10,20 13.4,20 13.4,26.4 12.8,27 10.6,27 10,26.4', 80), TYRE_LINE),
  fill(
    SURFACE,
    whole('0,7,700 9.6,7.2,200 11.4,9,200 13,14.6,200 14,18,200 14,22,200 13,24,140 0,24.2,700'),
    BODY_LINE,
  ),
  fill('white', pair('9.4,18.6 13,16.2 13.7,17.6 13.5,19.4 10.4,20', 120)),
  fill('fWindShield', whole('0,8,700 9.4,8.2,160 11,13.6,100 0,14.2,900')),
  {
    ...lines(
      pairOpen('9.6,7.3 10.8,8.6', 40),
      pairOpen('10.8,8.4 12,12 13.2,15.4', 160),
      pairOpen('13.2,15.4 9,18 8.6,20 0,20.4', 200),
      across('0,17.2,900 9,16.4'),
    ),
    aiWidth: 7.91339,
  },
  lines(
    whole('0,18.4,500 6,18.3,100 5.4,19.6,100 0,19.7,400'),
    whole('8.4,21.4 7.4,22.8', 100),
    pairCircle(11.4, 21.8, 60),
    whole('3.4,20.8 3.4,21.9', 30),
  ),
  ...([0, 1] as const).flatMap((side) => [
    fill(side ? 'rightMirror' : 'leftMirror', frontMirrors[side], { width: 8.5748 }),
    fill(ARM, pair('12.6,13.4 14.6,13 14.6,13.7 12.9,14.4', 20)[side], { join: 'miter' }),
  ]),
];

/**
 * The glass and the foot below it are separate pairs, and index 0 is the left mirror in both.
 */
const mirror = pairCircle(14.8, 86.8, 70, 92);
const mirrorFoot = pair('14.2,88 15.5,88 15.5,88.8 14.3,88.8', 40);
/**
 * A mirror and its foot are two curves of one shape, so one panel colour fills both. The two
 * shapes around 42.6 stand 7.4 to one side of the car's axis; the circle has offset 0, where both
 * halves of a pair coincide, so one is drawn.
 */
const rear = [
  fill(ARM, pair('12.4,87.8 14.2,87.2 14.2,88 12.6,88.6', 20), { join: 'miter' }),
  fill(TYRE, pair('13.9,85.8 15.8,85.8 16,86.4 15.8,89.2 14,89.2', 70)),
  ...([0, 1] as const).map((side) =>
    fill(side ? 'rightMirror' : 'leftMirror', [mirror[side], mirrorFoot[side]], { join: 'miter' }),
  ),
  fill(SHADE, whole('10.6,98 10.6,99.2')),
  fill(TYRE, symmetric(42.6).whole('1.5,98 1.5,99', 60), { width: 10.2008 }),
  fill('#504E4E', symmetric(42.6).pairCircle(0, 99.2, 44, 20)[1], { width: 6.91339 }),
  fill(TYRE, pair('10,95 13.4,95 13.4,100.6 12.8,101.2 10.6,101.2 10,100.6', 80), TYRE_LINE),
  fill(
    SURFACE,
    whole('0,82,700 9.6,82.2,200 11.6,84,200 13,89,200 13.8,94,200 13.6,97.4,120 12.6,98.2,100 0,98.4,600'),
    BODY_LINE,
  ),
  fill('tailGate', [
    whole('0,82.4,600 9.4,82.6,160 10.8,88,200 11,96.4,100 0,97,600'),
    whole('0,83.4,500 8.6,83.5,140 9.6,87.8,140 0,88.2,600'),
  ]),
  lines(
    whole('4.6,91.4 4.4,93', 50),
    across('0,90 9,89.8'),
    across('0,95.4 10.8,95.2'),
    pairOpen('11.2,83.2 12.2,88 13,92', 200),
  ),
  fill(TYRE, pair('11.2,84.6 11.8,84.6 12.9,88 12.9,93 11.4,93', 60)),
];

const planMirrors = pair('13.4,42.2 15.2,42 15.4,42.6 15,43.4 13.4,43.4', 60);
/**
 * Gives a handle on both sides of the car at the height `y` of the plan.
 */
const handles = (y: number) => pairCircle(14.2, y, 15, 138);
/**
 * The handles at 51 and 54.8 lie on either side of the line at 53, which parts the front door from
 * the rear one. The windscreen follows the bonnet and meets the roof at '0,46,900', a point that
 * both repeat. The roof comes last, with a stroke of its own.
 */
const plan = [
  fill(
    SURFACE,
    whole('0,32,700 8.4,32.4,300 12.8,36,400 14.4,44,400 14.6,60,400 14.4,76,200 13.6,79.6,200 0,80,800'),
    BODY_LINE,
  ),
  fill('white', pair('6.6,33 10,33.8 12,36.8 10.6,37 8.4,35', 120), { aiWidth: 8.56693 }),
  fill('hood', whole('0,32.8,600 6.4,33.1,200 8.4,37.6,60 0,36.8,1200'), { aiWidth: 8.56693 }),
  lines(
    pairOpen('8.8,36 10.4,38.4', 60),
    pairOpen('11.8,37 13.2,42 13.4,50', 300),
    pair('10.4,46 12.6,40.6 12.9,51.4 10.4,52', 80),
    pair('10.2,53 12.4,53 12.4,63.6 10.2,63.6', 60),
    pair('10.2,64.6 12.4,64.6 12.2,76 10.2,76', 60),
    pairOpen('9.4,53 14.5,53'),
    pairOpen('9.4,64.1 14.5,64.1'),
  ),
  fill('fWindShield', whole('0,36.9,1200 8.6,37.7,100 10.2,39.6,160 9.2,46.4,60 0,46,900')),
  fill(ARM, pair('12.8,42.4 13.6,42.3 13.6,43.2 12.9,43.2', 20), { join: 'miter' }),
  fill('rightMirror', planMirrors[1], { width: 7.3622 }),
  fill('leftMirror', planMirrors[0], { width: 7.3622 }),
  fill('none', [...handles(51), ...handles(54.8)], { width: 5.85039 }),
  lines(
    across('0,77.6 9,77.5 12.6,76.6', 100),
    across('0,78.6 10,78.4 13.8,77.6', 160),
    across('0,79.2 2.6,79.2'),
  ),
  fill('roof', whole('0,46,900 9,46.6,80 9.2,60,300 9,77,80 0,77.2,600'), {
    stroke: 'black',
    width: 6.94488,
    aiWidth: 0,
    join: 'miter',
  }),
];

/**
 * Seven seams bound six panels: front bumper 1 to 5, front fender to 29, front door to 46.4, rear
 * door to 68, rear fender to 95.4, rear bumper to 99. Seams and names in `van` have to change
 * together, or the panels after the change take a neighbour's colour.
 */
const car: Profile = {
  outline:
    '0,12,160 0.6,19,200 5,23.6,300 18,28,300 33,40.6,400 47,44.4,500 91,44.4,260 96,40,260 99.4,24,300 100,12,120',
  shoulder: '0,16 1.4,20.4 6,23 20,26.4 50,27 100,27',
  sill: 7.2,
  wheels: [19, 80.8],
  radius: 7.5,
  seams: [1, 5, 29, 46.4, 68, 95.4, 99],
  windows: [
    '25,28.6 34.4,38.4 45.4,41.8 45.4,28.8',
    '48,28.8 48,42 67,42 67,28.8',
    '69.6,28.8 69.6,42 90,42 94,28.8',
  ],
  details: [
    '1.2,18.6 5,19.4 10.4,23.4 4,22',
    '41,22.6 45,22.6 45,23.6 41,23.6',
    '48,22.6 52,22.6 52,23.6 48,23.6',
    '46.4,25.2 68,25.2 68,24.6 46.4,24.6',
    '30,27.4 34,27.4 34,32.4 31,32.4',
    '96,36 97.2,36 98.6,28 96,28',
  ],
};
/**
 * No `width` here, so the side views fall back on the default line.
 */
const finish: Finish = { body: SURFACE, glass: 'white', tyre: TYRE };
/**
 * The sides run from 33 to 33 + 47 = 80, where the plan ends as well. The road lines fall at 50 -
 * 47.6 = 2.4 and at 97.6, which leaves little room to widen the stand before the wheels leave the
 * canvas.
 */
const STAND = { axis: AXIS, road: 47.6, front: 33, length: 47 };

/**
 * The two calls differ in the sign and in the l or r of the middle four names. Both name the same
 * bumpers, so one finding on a bumper colours it on either side.
 */
export const van: Drawing = {
  stroke: '#282828',
  hasRoundJoins: true,
  shapes: [
    ...front,
    ...rear,
    ...plan,
    ...flank(STAND, -1, car, ['frontBumper', 'flFender', 'flDoor', 'rlDoor', 'rlFender', 'rBumper'], finish),
    ...flank(STAND, 1, car, ['frontBumper', 'frFender', 'frDoor', 'rrDoor', 'rrFender', 'rBumper'], finish),
  ],
};
