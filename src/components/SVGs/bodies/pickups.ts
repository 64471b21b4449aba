/*
 * Draws two pickups, one with an open and one with a closed cab, from a single set of outlines.
 * `pickup` takes the differences as a `Build`, works out fills, line widths and windows from it,
 * and gathers plan, front, rear and both sides into one drawing. A fill is either a panel key,
 * coloured by the report, or a fixed colour. List order matters: tyres and surfaces come before
 * the parts that lie on them. The side profile is shared, with the windows swapped for the closed
 * cab.
 */
import { fill, lines, symmetric, type Drawing, type Shape } from '../outlines';
import { flank, type Finish, type Profile } from './flank';

const SURFACE = '#F8F8F8';
const TYRE = '#A5A4A4';
/**
 * `as const` keeps 'miter' a literal type; as a plain string it would not fit a look that accepts
 * certain joins.
 */
const PANEL_LINE = { stroke: 'black', width: 6.94489, aiWidth: 0, join: 'miter' } as const;
const BARE = { stroke: null };

/**
 * The values that set one pickup apart; a change to an outline inside `pickup` alters both cars.
 */
type Build = {
  axis: number;
  /** How much lower the rear view stands. */
  rearMoved: number;
  tyreWidth: number;
  /** One long side window, all details white, and more panels of their own. */
  isClosedCab: boolean;
};

function pickup({ axis, rearMoved, tyreWidth, isClosedCab }: Build): Drawing {
  // 'none' leaves a detail see-through, so in the open build the surface beneath it shows; the
  // closed cab paints it white.
  const detail: Shape['fill'] = isClosedCab ? 'white' : 'none';
  // In the open build the width is undefined, which leaves the choice to `fill` and the drawing's
  // defaults.
  const bodyLine = { width: isClosedCab ? tyreWidth : undefined };
  const bare = isClosedCab ? BARE : undefined;

  const { whole, across, pair, pairOpen, pairCircle } = symmetric(axis);
  // Kept out of `front` so that it can head the list of shapes. The tyres run from 9 to 18 and the
  // body, drawn later, ends at 14.1, so the part below that stays visible.
  const frontTyres = fill(TYRE, pair('8.4,9 13,9 13,17.4 12.4,18 9,18 8.4,17.4', 80), { width: tyreWidth });
  const frontMirrors = pairCircle(13.5, 4.2, 128, 108);
  const front = [
    fill(detail, [whole('9,14.2 9,14.9', 20), whole('11,14 11,15', 30)]),
    fill(
      detail,
      whole('0,0,600 8.4,0.2,160 10.6,4.8,120 12.8,6.4,160 13,9,100 13,12.8,140 12,14,100 0,14.1,600'),
      bodyLine,
    ),
    fill('rightMirror', frontMirrors[1]),
    fill('leftMirror', frontMirrors[0]),
    fill('white', pair('12,5.2 13.4,5 13.8,5.4 12,6.2', 20)),
    fill('fWindShield', whole('0,0.9,600 8.2,1.1,120 10.6,4.9,80 0,5.2,800')),
    fill('hood', whole('0,5.3,800 10.8,5,60 11.2,6,100 9,6.8,140 0,7,700')),
    fill('white', pair('8.8,7.2 11.4,6.1 12.8,6.5 12.9,8.6 9,8.6', 90)),
    fill(
      'frontBumper',
      whole('0,7.1,700 8.4,7,60 9,8.8,80 12.9,8.8,60 13,12.8,140 12,14,100 0,14.1,600'),
      bare,
    ),
    lines(
      whole('7.6,7.6 7.2,9.6', 90),
      across('0,8.2 7.5,8.2'),
      across('0,8.9 7.3,8.9'),
      across('0,10.4,500 12.9,10'),
      whole('7,11.2 6.4,12.6', 80),
      pair('9.2,11.2 11.4,11 11.4,12.4 9.4,12.4', 60),
      pairCircle(10.4, 11.7, 52),
    ),
  ];

  const planMirrors = pair('11.6,38.4 13.6,37.2 15,37.6 14.8,39.4 12,40', 80);
  // The closed cab has one window a side, from 37.4 to 51.8. The open one has two a side, with a
  // gap at about 46 for the pillar, so this holds two curves or four.
  const sideWindows = isClosedCab
    ? pair('9,42 11.2,37.4 11.4,51.4 9,51.8', 60)
    : [...pair('9,42 11.2,37.6 11.4,45.4 9,45.6', 60), ...pair('9,47 11.4,46.8 11.2,51 9,51', 60)];
  // The handle is 2 long: 50 to 52 on the closed cab, 43 to 45 on the open one.
  const handleAt = isClosedCab ? 50 : 43;
  // The body surface comes first, and roof and mirrors last. Neighbouring panels repeat their
  // common points, such as '0,33.4,1300' in bonnet and windscreen; move such a point in both, or a
  // gap or an overlap appears.
  const plan = [
    fill(
      SURFACE,
      [
        whole('0,21,700 8,21.2,300 12.4,23.6,300 13,30,200 13,66,200 12.6,71,200 10,72,200 0,72.2,600'),
        ...pair('12.8,26 13.4,27 13.4,35 12.8,36', 60),
      ],
      bodyLine,
    ),
    fill(detail, whole('0,21.3,600 8,21.5,200 11.8,23.2,100 10.6,24.2,160 7,23.7,200 0,23.5,500')),
    lines(across('0,22,400 6.6,22.2')),
    fill(
      isClosedCab ? 'white' : 'black',
      whole('0,71.4,600 9.4,71.3,160 12,70.8,60 12,72.2,160 9,73,200 0,73.1,600'),
    ),
    fill('fWindShield', whole('0,33.4,1300 10.8,35.6,60 8.4,41.4,60 0,40.8,900')),
    fill('white', pair('6.4,22.4 9,22.9 11,25.4 10.2,26 8.4,24.8', 100)),
    fill('hood', whole('0,22.2,600 6,22.5,160 8.6,26,300 9.4,35.2,60 0,33.4,1300')),
    ...(isClosedCab ? [fill('white', pair('9,26.4 10.6,26 12.6,28 12.6,36 10.2,35', 120), PANEL_LINE)] : []),
    lines(
      pairOpen('9.4,25.4 10.4,30 10.6,36.6', 300),
      pairOpen('11.8,36.4 12.4,44 12.2,51.8', 300),
      across('0,52.4 12.6,52.4'),
      pairOpen('13,57 13.3,62 13,67', 300),
    ),
    fill(detail, whole('10.4,53 10.4,71', 100)),
    lines([56, 59, 62, 65, 68].flatMap((y) => across(`0,${y} 7.6,${y}`))),
    fill(detail, pair('7.6,58 10.2,57.6 10.2,66.4 7.6,66', 80)),
    fill(detail, sideWindows),
    fill(detail, pair(`12.5,${handleAt} 13,${handleAt} 13,${handleAt + 2} 12.5,${handleAt + 2}`, 20)),
    fill('roof', whole('0,40.8,900 8.2,41.4,100 8,52,100 0,52.2,500')),
    fill('rightMirror', planMirrors[1]),
    fill('leftMirror', planMirrors[0]),
  ];

  // The numbers of the rear view are written unmoved, and `rearMoved` is added here: 79.4 becomes
  // 80.4 for the closed cab. A rear shape made with the unshifted helpers would come apart from
  // the others there.
  const view = symmetric(axis, rearMoved);
  // An axis of its own, 6.3 to one side of the car's, for a part that has no twin. It needs the
  // same shift as `view` to stay attached to the body.
  const exhaust = symmetric(axis + 6.3, rearMoved);
  // Rim and face have the same centre. The larger rim is filled first and the face, which carries
  // the panel key, on top, so a finding colours the mirror within its rim.
  const rims = view.pairCircle(13.5, 79.4, 134, 104);
  const faces = view.pairCircle(13.5, 79.4, 112, 84);
  // The tailgate takes a colour in the closed cab alone; the open build draws the same outline
  // with 'none', so a finding there has no shape to show on.
  const rear = [
    fill(detail, view.whole('9.4,87.6 8.4,90', 80)),
    fill(TYRE, view.pair('8.4,85 13,85 13,92.4 12.4,93 9,93 8.4,92.4', 80), { width: tyreWidth }),
    fill(detail, view.pair('8.2,86 12.8,86 12.4,88.8 8.6,89', 40)),
    fill('white', view.pair('11.4,80.4 13,80.1 13.4,80.5 11.4,81.2', 20)),
    ...([0, 1] as const).flatMap((side) => [
      fill(isClosedCab ? 'white' : 'black', rims[side]),
      fill(side ? 'rightMirror' : 'leftMirror', faces[side]),
    ]),
    fill(
      SURFACE,
      view.whole('0,75,600 8.2,75.2,160 10.6,79.4,100 12.8,80,100 13,84,100 12.8,87,100 0,87.2,500'),
      bodyLine,
    ),
    lines(view.across('0,79.4 12,79.4')),
    fill(detail, view.pair('10.4,81 12.4,81 12.4,85 10.4,85', 60)),
    fill('rWindShield', view.whole('0,76,500 8,76.1,120 9.8,79,100 0,79.1,600'), bare),
    fill('rBumper', view.whole('5.6,87 6,86,40 11.8,86,80 11.8,87.6,80 11,88,60')),
    fill(isClosedCab ? 'tailGate' : 'none', view.whole('10,79.8 10,85.4', 60), isClosedCab ? PANEL_LINE : {}),
    lines(
      view.pairOpen('10.4,83 12.4,83'),
      view.whole('1.8,80.8 1.8,81.6', 40),
      view.across('0,84.2 10,84.2'),
      view.whole('1.8,75.4 1.8,75.7', 15),
    ),
    fill(detail, [view.whole('5.6,88.3 5.6,89.1', 90)]),
    lines(view.whole('4.4,88.5 4.4,88.9', 50)),
    fill(detail, exhaust.whole('1.9,88.4 1.9,89.6', 70)),
    fill('#636161', exhaust.pairCircle(0.4, 89, 46)[1]),
  ];

  // Nose at 21 and tail at 73, matching the plan. The wheels are the outer edge and the roof
  // points to the plan: with axis 43 the road lines fall at 0.4 and 85.6, with axis 44 at 1.4 and
  // 86.6.
  const stand = { axis, road: 42.6, front: 21, length: 52 };
  const finish: Finish = { body: SURFACE, glass: 'white', tyre: TYRE, width: tyreWidth };
  // A copy, so that replacing the windows for one build leaves `profile` as it is for the other.
  const car = { ...profile, windows: isClosedCab ? [LONG_WINDOW] : profile.windows };
  // Later shapes lie over earlier ones, which is why the front tyres lead. The four panel names a
  // side answer to the five seams of the profile, from nose to tail.
  return {
    stroke: '#282828',
    hasRoundJoins: true,
    shapes: [
      frontTyres,
      ...plan,
      ...front,
      ...rear,
      ...flank(stand, -1, car, ['flFender', 'flDoor', 'rlDoor', 'rlFender'], finish),
      ...flank(stand, 1, car, ['frFender', 'frDoor', 'rrDoor', 'rrFender'], finish),
    ],
  };
}

/**
 * Spans both windows of `profile`, from 30 to 58.6, without the pillar between 47 and 49.
 */
const LONG_WINDOW = '30,23.4 38,31 57.4,31.2 58.6,23.6';
/**
 * Places are "along,up" in hundredths of the car's length. The five seams bound four panels: 5 to
 * 29.6, 29.6 to 47.6, 47.6 to 60.4 and 60.4 to 95.
 */
const profile: Profile = {
  outline:
    '0,10,150 0.6,17.4,160 4,20.4,200 24,22.6,200 37,32.6,260 54,33.2,200 59.6,32,160 61,23,80 99.4,22.6,60 100,10,100',
  shoulder: '0,14 1,18 5,19.8 24,21.6 60.6,22 100,22',
  sill: 7.6,
  wheels: [17.3, 78],
  radius: 7.5,
  seams: [5, 29.6, 47.6, 60.4, 95],
  windows: ['30,23.4 38,31 47,31.4 47,23.6', '49,23.6 49,31.4 57.4,31.2 58.6,23.6'],
  details: [
    '1.4,16.6 4.6,17 9,19.4 3.6,19',
    '42.4,18.4 46.6,18.4 46.6,19.4 42.4,19.4',
    '30.6,22.6 34.6,22.6 34.6,25.6 31.6,25.6',
    '96.4,20.4 98.6,20.4 98.6,14 96.4,14',
    '1.6,11 4,11 4,13 1.6,13',
  ],
  under: ['28.6,6.8 67.4,6.8 67.4,5.4 28.6,5.4'],
};

/**
 * These calls must stay below `LONG_WINDOW` and `profile`: `pickup` reads both constants as it
 * runs, and earlier they would not yet be initialised.
 */
export const openPickup = pickup({ axis: 43, rearMoved: 0, tyreWidth: 13, isClosedCab: false });
export const cabPickup = pickup({ axis: 44, rearMoved: 1, tyreWidth: 14, isClosedCab: true });
