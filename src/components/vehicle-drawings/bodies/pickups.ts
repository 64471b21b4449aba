/*
 * Draws a pickup from the front, above, behind and both sides, as one list of shapes in painting
 * order. `pickup` takes the few settings in which the two models differ and builds each view from
 * half outlines mirrored at the axis. The sides come from `side`, whose parts are measured along
 * the car and upwards, and `flanks` turns them into left and right shapes. Later shapes cover
 * earlier ones, so the order within each list is part of the drawing. Both drawings are built
 * once, when the module loads.
 */
import { fill, lines, symmetric, type Drawing, type Shape } from '../outlines';
import { flanks, type Part } from './flank';
import { SURFACE, TYRE, arc, slot, tyres, wheel } from './parts';

/**
 * Used on the closed cab only; `aiWidth` 0 falls back to the drawing's own width among AI
 * findings.
 */
const PANEL_LINE = { stroke: 'black', width: 6.94489, aiWidth: 0, join: 'miter' } as const;

type Build = {
  axis: number;
  /** How much lower the rear view stands. */
  rearMoved: number;
  /**
   * The width of the outline in canvas units, not the breadth of the tyre, which is fixed in
   * `tyresAt`. The closed cab's body is outlined with it too.
   */
  tyreWidth: number;
  /** One long side window, all details white, and more panels of their own. */
  isClosedCab: boolean;
};

/**
 * Wheel centres along the car, then the wheel's radius and the height of the body's lower edge. An
 * axle is as high as the radius, so the wheels stand at height 0.
 */
const [FRONT, REAR, RADIUS, SILL] = [17.4, 78, 7.7, 8.2];
const arch = (along: number, from: number, to: number) => arc(along, RADIUS, 9.1, from, to);
/**
 * A closed band: the outer arc runs towards the tail and the inner one back again. With both in
 * the same direction the outline would cross itself.
 */
const flare = (along: number) => `${arc(along, RADIUS, 10.4, -86, 86)} ${arch(along, 86, -86)}`;

/**
 * The body's lower edge runs from tail to nose, so its arches go from 87 to -87 degrees. Their
 * ends lie at 7.7 + 9.1 × cos 87° = 8.18, practically on `SILL`, which lets the edge run on
 * straight; a new radius or sill needs new angles. The fenders leave the arch earlier: at 58
 * degrees the rear one is 12.52 high and meets the panel's edge at 12.6. The wheels come last,
 * over the body. Panel names are those of the left side only.
 */
const side = (width: number, isClosedCab: boolean): Part[] => [
  [
    'white',
    `5.6,${SILL + 1},40 ${arch(FRONT, -86, 86)} ${arch(REAR, -86, 86)} 98,${SILL + 1},40 98,${SILL - 1.4},50 5.6,${SILL - 1.4},50`,
  ],
  ['none', [slot(29.4, 4.9, 37, 1.4), '33,6.2,9 35,6.2,9 35,8,9 33,8,9', '60,6.2,9 62,6.2,9 62,8,9 60,8,9']],
  [
    SURFACE,
    `1.4,${SILL},60 0.3,11 0.4,17 1.4,21.4,50 10,23.4 23.6,24.8,60 30,29.6 36,32.8,80 46,33.9 56,33.4,70 60.4,25.2,40 99,25.4,40 99.6,14,30 99.6,${SILL},30 ${arch(REAR, 87, -87)} ${arch(FRONT, 87, -87)}`,
    { width: isClosedCab ? width : undefined },
  ],
  [
    'flFender',
    `9.4,22,20 18,23.5 28,24.4,20 27.4,16 28,${SILL},20 ${arch(FRONT, 87, -62)} 7.4,12.4,20 7.6,17.6,20 9.6,18,20`,
  ],
  ['flDoor', `28.5,24.5,20 38,24.7 48.6,24.8,20 48.4,16 48.8,${SILL},20 28.5,${SILL},20 27.9,16`],
  ['rlDoor', `49.1,24.8,20 59.4,24.9,20 59.6,${SILL},20 49.2,${SILL},20 48.9,16`],
  ['rlFender', `60.8,24.6,20 96.2,24.8,20 96.2,12.6,20 ${arch(REAR, 58, -87)} 60.8,${SILL},20`],
  ...(isClosedCab ? [] : ([['tailGate', '96.8,24.8,20 99,24.8,30 99.2,12.6,20 96.8,12.6,20']] as Part[])),
  ['doorRubber', '28.6,25.2,40 33,28.6 37,31.6,70 46,32.6 55.4,32.2,60 58.6,25.6,40'],
  [
    'white',
    isClosedCab
      ? '31.8,26.2,30 34.6,28.4 38,30.8,50 46,31.6 54.6,31.2,50 57,26.5,40'
      : [
          '31.8,26.2,30 34.6,28.4 38,30.8,50 42,31.4 47.4,31.5,30 47.4,26.4,30',
          '49.4,26.4,30 49.4,31.5,30 54.6,31.2,50 57,26.5,40',
        ],
  ],
  [
    'white',
    ['30.4,25.4,30 34.4,25.4,40 34.6,28.4 32.6,29 30.6,28', '2,17.6,30 8.8,18.4,20 8.2,21.8,20 1.8,21,30'],
  ],
  ['white', '3.2,12.6,30 6,12.6,30 6,14.6,30 3.2,14.6,30'],
  [
    'none',
    [
      '2.4,12,30 6.8,12,30 6.8,15.2,30 2.4,15.2,30',
      slot(isClosedCab ? 52 : 42.8, 21.4, 4.6, 1),
      '96.8,20.6,20 99.2,20.6,20 99.2,14.6,20 96.8,14.6,20',
      '66,19.6,40 69,19.6,40 69,22.4,40 66,22.4,40',
      flare(FRONT),
      flare(REAR),
    ],
  ],
  [
    'line',
    [
      '9.6,19.6 28,20.4 48,20.6 59.4,20.6',
      '61,20.6 96,20.6',
      '0.4,11.4 7.2,11.4',
      '96.4,12 99.6,12',
      '23.6,24.8 30,25.4 36,32.4',
      '60.6,23.8 99,23.9',
    ],
  ],
  ...wheel(FRONT, RADIUS, TYRE, { width }),
  ...wheel(REAR, RADIUS, TYRE, { width }),
];

function pickup({ axis, rearMoved, tyreWidth, isClosedCab }: Build): Drawing {
  // With 'none' the body's surface shows through the details; white covers whatever was painted
  // before them.
  const detail: Shape['fill'] = isClosedCab ? 'white' : 'none';
  const bodyLine = { width: isClosedCab ? tyreWidth : undefined };
  const bare = isClosedCab ? { stroke: null } : undefined;
  const { whole, across, pair, pairOpen, pairCircle } = symmetric(axis);

  const tyresAt = (top: number) => tyres(axis, [8.4, 13], top, 9, { width: tyreWidth });

  const frontMirrors = pairCircle(13.5, 4, 128, 120);
  // The body hides the upper part of the tyres, which are painted earlier: they reach from 9 to
  // 18, the body only down to 14. The unfilled lines come last, since the hood, lamps and bumper
  // would cover them.
  const front = [
    fill(detail, whole('9,14,20 9,15,40')),
    fill(detail, whole('11,14,20 10.8,14.7,40')),
    fill(
      detail,
      whole('0,0 5,0.14 8.4,0.5,40 9.8,2.4 11.2,5 12.6,5.9 13,8 13,12.6 12.4,13.8,60 7,13.95 0,14'),
      bodyLine,
    ),
    fill('leftMirror', frontMirrors[0]),
    fill('rightMirror', frontMirrors[1]),
    fill('white', pair('11.4,5.1,10 12.9,4.9,10 13.7,5.1,10 12,5.7,10')),
    fill('fWindShield', whole('0,1 8,1.2,60 9.4,3 10.4,4.8,40 5,5.1 0,5.2')),
    fill('hood', whole('0,5.4 5,5.3 10.7,5,20 11,5.6,30 8.8,6.3 8.4,6.9,20 0,7')),
    fill('white', pair('8.8,6.6,20 10.4,6 12.4,5.9,30 12.9,7.4 12.8,8.4,30 9,8.3,30')),
    fill(
      'frontBumper',
      whole('0,7.2 8.4,7.1,10 8.7,8.6,30 12.9,8.7,20 13,10.6 12.9,12.6 12.3,13.7,60 7,13.85 0,13.9'),
      bare,
    ),
    lines(
      whole('0,7.6 7.2,7.6,50 7.5,8.6 7.2,9.9,50 0,9.9'),
      [8.2, 8.8, 9.4].flatMap((y) => across(`0,${y} 7.3,${y}`)),
      whole('0,8.2 1.4,8.8 0,9.4'),
      pairCircle(11, 7.2, 62),
      across('0,10.6 8,10.47 12.9,10.2'),
      whole('3,10.9,20 3,11.9,20'),
      whole('6.6,12.3,40 6,13.3,40'),
      pair('8.9,11.2,40 11.9,11,40 11.7,12.6,40 9.2,12.7,40'),
      pairCircle(10.4, 11.9, 50),
      pairOpen('8.6,0.6 10.2,2.8 11.8,5.4'),
      pairOpen('6.4,5.4 5.8,6.9'),
      across('0,4.9 5,4.8 9,4.5'),
    ),
  ];

  const planMirrors = pair('11.8,38.4,30 13.2,37.3 14.6,37.3 15,38.2 14.6,39.5 12,39.7,30');
  // The open model has two windows on each side, with a gap from 46 to 47.1; a line at 46.5 is
  // drawn into it further down. The closed cab gets a single path per side.
  const sideWindows = isClosedCab
    ? pair('8.8,42.4,20 10.8,37.2,20 11.3,42 11.3,51.4,20 8.9,51.2,20')
    : [
        ...pair('8.8,42.4,20 10.8,37.2,20 11.3,42 11.3,46,20 8.9,46,20'),
        ...pair('8.9,47.1,20 11.3,47.1,20 11.3,51.2,20 8.9,51,20'),
      ];
  const handle = isClosedCab ? 50 : 43;
  const bed = [0, 1, 2, 3, 4, 5, 6].flatMap((rib) => {
    const y = 55 + rib * 2.4;
    // Ribs lie at 55, 57.4 and so on to 69.4. The four from 57.4 to 64.6 end at 6.6 instead of
    // 9.2, short of the shapes that reach inwards to 7.4. Those shapes are unfilled on the open
    // model and would not hide longer ribs.
    return across(`0,${y} ${y > 57 && y < 66.6 ? 6.6 : 9.2},${y}`);
  });
  // The surface comes first because it would cover everything else. `bodyLine` leaves the open
  // model's outline at the drawing's own width.
  const plan = [
    fill(
      SURFACE,
      whole('0,21 6,21.32 10.4,22.2 12.5,24.6 12.9,30 12.9,44 12.9,70,40 12.6,72,70 0,72.2'),
      bodyLine,
    ),
    fill(SURFACE, pair('12.7,25.8,20 13.4,27.4 13.4,33.6 12.7,35.4,20'), bodyLine),
    fill(detail, whole('0,21.3 6,21.65 10,22.5 11.8,24.4,20 9.6,23.7 6.6,22.87 0,22.3')),
    fill(detail, whole('0,21.6 6.4,21.7,20 6.5,22.1,20 0,22')),
    fill(isClosedCab ? 'white' : 'black', whole('0,71.7 11.9,71.5,20 12.3,72.2,30 10,72.55 0,73.1')),
    fill('fWindShield', whole('0,33.3 6,33.9 10.8,35.8,40 9.4,38.6 8.4,41.2,40 4,40.8 0,40.7')),
    fill('white', pair('7,22.9,20 9.8,23.7 11.6,24.7,30 11.8,26,20 9.4,25.4 8,24.3')),
    fill('hood', whole('0,22.4 6.4,22.7,30 8.2,24.8 9.2,28 9.4,34.8,30 6,33.5 0,32.9')),
    lines(pairOpen('9.6,26 10.2,30 10.4,35.6'), pairOpen('11.2,26.4 11.8,30 11.6,36.6')),
    ...(isClosedCab
      ? [
          fill(
            'white',
            pair('9.7,25.8,10 11.9,26.2,20 12.6,29 12.6,35.8,20 10.5,35.5,20 10.3,30'),
            PANEL_LINE,
          ),
        ]
      : []),
    lines(pairOpen('4.4,24.6 5,29 6.6,33.5'), across('0,34.2 5,34.7 10,36.5')),
    lines(pairOpen('8.5,41.8 10.9,36.4 11.9,39 12,51.8 8.4,52.2'), across('0,52.5 12.8,52.5')),
    fill(detail, whole('0,53.1 10.3,53.1,50 10.3,71.3,50 0,71.3')),
    lines(bed),
    fill(detail, pair('10.3,57.9,20 7.6,58.4,60 7.4,65.6,60 10.3,66.2,20')),
    fill(detail, sideWindows),
    ...(isClosedCab ? [] : [lines(pairOpen('8.7,46.5 11.8,46.5'))]),
    lines(pairOpen('13,57 13.4,59 13.4,65.4 13,67.2')),
    fill(detail, pair(`12.4,${handle},10 12.9,${handle},10 12.9,${handle + 2},10 12.4,${handle + 2},10`)),
    fill('roof', whole('0,41.1 4,41.2 8.2,41.6,40 8.5,46 8.1,52,40 0,52.2')),
    lines(pairOpen('7.5,42.8 7.7,46 7.4,51')),
    fill('leftMirror', planMirrors[0]),
    fill('rightMirror', planMirrors[1]),
  ];

  // Places in the rear view are written as if it were not moved; this adds `rearMoved` to each of
  // them. `tyres` makes its own axis, so there the shift has to be added to `top` by hand.
  const view = symmetric(axis, rearMoved);
  // An axis of its own, 6.3 to the right, gives a mirrored shape off the centre. On axis 43 the
  // box reaches from 47.6 to 51, and of the pair of circles only the left one, at 48.8, is used.
  const exhaust = symmetric(axis + 6.3, rearMoved);
  const rims = view.pairCircle(13.5, 79.2, 132, 118);
  const faces = view.pairCircle(13.5, 79.2, 104, 90);
  // The tyres come after the first shape but before the body, which hides their upper part. Each
  // mirror is painted as arm, rim and face, so that the smaller face leaves a border of the rim.
  // The body follows and covers the inner ends of the arms.
  const rear = [
    fill(detail, view.whole('0,90 3,89.9 4,89.8 9.4,89.2,30 9.4,87.2,20 0,87.2')),
    ...tyresAt(84 + rearMoved),
    fill(detail, view.pair('8.2,86,20 12.6,86,20 12.4,88.6,30 8.6,88.8,30')),
    ...([0, 1] as const).flatMap((mirror) => [
      fill('white', view.pair('11.2,80.4,10 12.9,80,10 13.7,80.2,10 11.6,81,10')[mirror]),
      fill(isClosedCab ? 'white' : 'black', rims[mirror]),
      fill(mirror ? 'rightMirror' : 'leftMirror', faces[mirror]),
    ]),
    fill(
      SURFACE,
      view.whole('0,75 5,75.15 8.2,75.5,40 9.6,77.4 10.8,79.7,40 12.7,80,50 13,83.6 12.8,87,50 0,87.2'),
      bodyLine,
    ),
    lines(view.across('0,79.6 10.8,79.7'), view.pairOpen('7.4,75.7 8.6,75.9 9.2,76.9')),
    fill(detail, view.pair('10.5,80.4,10 12.6,80.4,30 12.8,83 12.6,85.8,20 10.5,85.8,10')),
    fill(detail, view.pair('10.6,81,30 12.4,81,30 12.5,84.9,30 10.6,84.9,30')),
    lines([82.3, 83.6].flatMap((y) => view.pairOpen(`10.6,${y} 12.5,${y}`))),
    fill('rWindShield', view.whole('0,76.1 7.8,76.3,50 9.6,79,50 0,79.2'), bare),
    fill('rBumper', view.whole('0,87.1 5.4,87.1,30 6,86.1,30 12,86.1,40 12.2,87.4 11.6,88.2,40 0,88.3')),
    fill('tailGate', view.whole('0,80 10.1,80,30 10.1,85.6,50 0,85.6'), isClosedCab ? PANEL_LINE : {}),
    lines(
      view.whole('8.6,81.2,40 8.6,84.2,40'),
      view.whole('1.8,80.6,30 1.8,81.6,30'),
      view.pairOpen('10.2,80.4 10.2,82'),
    ),
    ...(isClosedCab
      ? [
          fill('white', view.whole('0,84.9 10.1,84.9,10 10,85.7,50 0,85.7')),
          fill('white', view.whole('0,86.2 5.4,86.2,20 5,87.6,30 0,87.7'), PANEL_LINE),
        ]
      : []),
    lines(view.whole('2.8,86.2,20 2.8,87.3,20')),
    fill(detail, view.pairCircle(0, 88.8, 460, 54)[0]),
    fill(detail, view.pairCircle(0, 88.8, 360, 34)[0]),
    lines(view.whole('2.4,75.5,15 2.4,75.8,15')),
    fill(detail, exhaust.whole('1.7,88.5,40 1.7,89.5,40')),
    fill('#636161', exhaust.pairCircle(0.5, 89, 48)[0]),
  ];

  // `front` and `length` add up to 73, about where the plan's outline ends, so keep them in step
  // with the plan.
  const stand = { axis, road: 42.8, front: 21, length: 52 };
  const { left, right } = flanks(stand, side(tyreWidth, isClosedCab));
  return {
    stroke: '#282828',
    hasRoundJoins: true,
    group: isClosedCab ? '_1714636021936' : undefined,
    shapes: [...tyresAt(9), ...plan, ...front, ...rear, ...left, ...right],
  };
}

export const openPickup = pickup({ axis: 43, rearMoved: 0, tyreWidth: 13, isClosedCab: false });
/**
 * Stands 85 canvas units further right than the open model, with its rear view 120 units lower.
 */
export const cabPickup = pickup({ axis: 44, rearMoved: 1, tyreWidth: 14, isClosedCab: true });
