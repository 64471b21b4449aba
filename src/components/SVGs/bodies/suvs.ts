/*
 * Draws the tall five-door body, once as an SUV and once as a wagon. Both use the same front, plan
 * and side profile; `make` builds them, and they differ in how the rear view colours its mirrors.
 * Shapes filled with a panel key take the report's colour, while the surface, tyres and lines stay
 * fixed. Within a view the list runs from the back to the front, so tyres precede the body and the
 * body precedes its panels.
 */
import { fill, lines, symmetric, type Drawing } from '../outlines';
import { flank, type Finish, type Profile } from './flank';

/**
 * The one axis for front, plan, rear and sides, so changing it moves the whole car sideways
 * together.
 */
const AXIS = 51;
const BODY_LINE = 13.7126;
const { whole, across, pair, pairOpen, pairCircle } = symmetric(AXIS);
const SURFACE = '#F8F8F8';
const TYRE = '#A5A4A4';

const frontMirrors = pairCircle(14.5, 10, 128, 120);
/**
 * The tyres reach down to 23 and the body after them ends at 20, which leaves their lower 3 in
 * sight. The front mirrors are coloured whole in both cars.
 */
const front = [
  lines(whole('11,19 11,21'), whole('7,19 7,21')),
  fill(TYRE, pair('10,14 14,14 14,22.4 13.4,23 10.6,23 10,22.4', 80), { width: BODY_LINE, aiWidth: 0 }),
  fill(SURFACE, whole('0,4,600 8.6,4.2,160 10.4,5.6,200 12,11,100 14,13.4,200 14,17.6,200 12.6,20,160'), {
    width: BODY_LINE,
    aiWidth: 0,
  }),
  fill('fWindShield', whole('0,5,700 8.4,5.2,120 11,9.6,80 0,10,900')),
  fill('hood', whole('0,10,900 11,9.6,40 11,11.6,200 7.6,13,120 0,13.2,500')),
  fill('white', pair('7.8,13.1 9.6,12.3 13,12 13,13.2 11.4,14 8.2,14', 90)),
  fill('rightMirror', frontMirrors[1]),
  fill('leftMirror', frontMirrors[0]),
  fill('white', pair('12.6,10.8 13.8,10.7 14.6,11.1 12.6,12', 20)),
  lines(whole('14,17.4 12.8,20', 160), pair('13.1,12 13.9,13.2 13.9,14 13.1,13.4', 20)),
  fill(
    'frontBumper',
    whole('0,13.2,500 7.6,13.1,40 8.2,14,40 11.4,14,60 13.2,13.3,60 14,14.6,100 14,17.6,160 12.6,19.8,160'),
  ),
  lines(
    whole('6.4,14 5.6,15.6', 80),
    across('0,14.5 6,14.5'),
    across('0,15 5.8,15'),
    whole('8.6,16.6 7.4,18.2', 100),
    pair('10,16.2 12.8,15.8 12.6,17 10.2,17.2', 80),
    across('0,18.8 10,18.8 13,17.6', 160),
  ),
];

const planMirrors = pair('12.8,43 15,42.2 16,42.8 15.6,44.4 13.2,44.8', 80);
/**
 * Panels meet on repeated points: '0,35,1600' and '11,38.6,60' end the bonnet and begin the
 * windscreen, and '9,70,60' with '0,70.4,500' joins roof and rear window. Edit both copies of a
 * point together. This is the one view with a shape for `rWindShield`.
 */
const plan = [
  fill(
    SURFACE,
    whole('0,25,700 8.6,25.4,300 13.6,29,400 14,40,400 14,68,500 13.2,75,300 10,78,300 0,78,500'),
    {
      width: BODY_LINE,
    },
  ),
  lines(
    across('0,25.6 7,25.8 8.4,26.6', 80),
    pair('8,26.9 11,27.2 12.8,30 12.4,33 11.4,31.4 9.6,28.4', 120),
    pairOpen('10.8,32 12.6,38 13.2,42.6', 200),
    pairOpen('11.4,32 13.6,36 13.8,43', 200),
    pair('10,46 11.8,40.4 12.2,53.8 10,54', 60),
    pair('10,55 12.2,55 12.2,63.8 10,64', 40),
    pair('10,64.8 12.2,64.6 11.6,69.6 10,69.8', 40),
  ),
  fill('hood', whole('0,26,700 7.6,26.4,200 10.4,29,300 11,38.6,60 0,35,1600')),
  fill('fWindShield', whole('0,35,1600 11,38.6,60 9.4,47.6,80 0,47,900')),
  fill('rWindShield', whole('0,70.4,500 9,70,60 8.6,72.6,120 0,73,500')),
  fill('roof', whole('0,47,900 9.2,47.6,80 9.2,60,300 9,70,60 0,70.4,500')),
  lines(
    whole('8.8,73.2 8.2,75.8', 100),
    pair('9.2,71.4 12.4,70.6 12.2,74.4 9,76.6', 100),
    across('0,77 8,76.9 12,75', 200),
    pairOpen('12.2,54.4 14,54.4'),
    pairOpen('12.2,64.2 13.9,65'),
  ),
  fill('rightMirror', planMirrors[1]),
  fill('leftMirror', planMirrors[0]),
  lines(pairCircle(13.3, 51.6, 22, 150), pairCircle(13.3, 62.4, 22, 150)),
];

/** `isFaceOnly`: the colour leaves out the mirrors' rims. */
function rear(isFaceOnly: boolean) {
  // The larger circle of each mirror, with the face inside it and 0.4 lower.
  const rims = pairCircle(14.5, 86, 128, 120);
  const faces = pairCircle(14.5, 86.4, 92, 72);
  // True colours the faces and leaves the rims as lines; false colours the rims and draws the
  // faces as lines.
  const [coloured, plain] = isFaceOnly ? [faces, rims] : [rims, faces];
  const mirrors = [fill('leftMirror', coloured[0]), fill('rightMirror', coloured[1])];
  // The mirrors change order with the flag so that the rim is drawn first either way; a coloured
  // rim drawn last would hide the face's outline. The body follows both and covers what overlaps
  // it.
  return [
    lines(whole('10.4,95 10.4,97')),
    fill(TYRE, pair('10,91 14,91 14,99.4 13.4,100 10.6,100 10,99.4', 80), { width: BODY_LINE, aiWidth: 0 }),
    fill('white', pair('12.8,87.2 13.6,86.8 14.2,87.2 13,88.2', 20)),
    ...(isFaceOnly ? [lines(plain), ...mirrors] : [...mirrors, lines(plain)]),
    fill(SURFACE, whole('0,81,600 8.4,81.3,160 10.6,83,200 12.4,88,160 14,91,200 14,93.4,160 13,95,120'), {
      width: BODY_LINE,
      aiWidth: 0,
    }),
    lines(
      whole('0,82.2,500 8,82.4,120 9.8,86.4,120 0,87,700'),
      pairOpen('9,82.4 10.8,87.4 10.6,92', 160),
      pair('10.8,87.2 12.2,87.8 13.6,91 10.8,91', 100),
      whole('4.4,88.4 4,90.4', 50),
    ),
    fill('rBumper', whole('0,92.2,500 10,92,60 14,91.6,60 14,94,160 12.8,96,160')),
    lines(pair('9.4,93 12.8,92.8 12.6,93.8 9.6,94', 60), pair('4.4,95 7.4,95 7.4,95.8 4.4,95.8', 60)),
    fill('#636161', pairCircle(5.9, 95.4, 49, 44)),
  ];
}

/**
 * Six seams bound five panels: front fender 5 to 31, front door to 53, rear door to 71.6, rear
 * fender to 93.6, tailgate to 98.6. The gaps between the windows, 51.8 to 54 and 70.4 to 72.4,
 * straddle the door seams, so a moved seam needs its windows moved too.
 */
const car: Profile = {
  outline:
    '0,9,150 0.6,17,150 3,20.4,200 22,23,200 37,32,300 55,33,400 82,32,300 95,26.4,200 99.4,20,200 100,10,150',
  shoulder: '0,14 1,17.6 4,20 23,22.2 60,22.8 97,23 100,22',
  sill: 5,
  wheels: [20.7, 81],
  radius: 7.4,
  seams: [5, 31, 53, 71.6, 93.6, 98.6],
  windows: [
    '30.4,23.8 38,30.4 51.8,31.4 51.8,24',
    '54,24 54,31.4 70,31 70.4,24',
    '72.4,24 72,30.8 82,29.8 88.6,24.6',
  ],
  details: [
    '1.2,17 5,17.4 10,19.6 4,19.4',
    '95,20.4 98,20 98.6,15 96,16',
    '46.6,19.8 51,19.8 51,20.8 46.6,20.8',
    '65,19.8 69.4,19.8 69.4,20.8 65,20.8',
    '31,23 35,23 35,26 32,26',
    '32,7.4 70,7.4 70,6.6 32,6.6',
  ],
};
/**
 * The sides run from 24 to 24 + 53 = 77, beside the plan's 25 to 78. The wheels touch the road at
 * 51 - 43.6 = 7.4 and at 94.6, with the roofs towards the plan.
 */
const STAND = { axis: AXIS, road: 43.6, front: 24, length: 53 };
const finish: Finish = { body: SURFACE, glass: 'white', tyre: TYRE, width: BODY_LINE };

/**
 * `front` and `plan` are built once and their shapes are shared by both drawings, so changing a
 * shape in place would show in both. 'tailGate' is named on both sides and has no shape in the
 * rear view, so a finding there appears on the two side views.
 */
const make = (isFaceOnly: boolean): Drawing => ({
  stroke: '#282828',
  hasRoundJoins: true,
  shapes: [
    ...front,
    ...plan,
    ...rear(isFaceOnly),
    ...flank(STAND, -1, car, ['flFender', 'flDoor', 'rlDoor', 'rlFender', 'tailGate'], finish),
    ...flank(STAND, 1, car, ['frFender', 'frDoor', 'rrDoor', 'rrFender', 'tailGate'], finish),
  ],
});

export const suv = make(true);
/** The wagon shares its outlines; here the whole mirror is coloured. */
export const wagon = make(false);
