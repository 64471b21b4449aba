/*
 * Draws an open car from above, from both sides, from the front and from the rear, as one list of
 * shapes. A shape filled with a panel key takes that panel's colour; the rest are plain fills or
 * lines. Front, plan and rear are written as half a car, in distances from an axis that
 * `symmetric` mirrors. The sides come from one profile that `side` places to the left and right of
 * the plan. The views share a canvas, so moving one means checking its neighbours.
 */
import { fill, lines, symmetric, type Drawing } from '../outlines';
import type { PanelKey } from '../panels';
import { flank, onFlank, type Finish, type Profile } from './flank';

/**
 * The middle of the front view and the plan, in percent of the canvas width. A mirror point at
 * 14.2 lands at 33.3 and 61.7.
 */
const AXIS = 47.5;
const { whole, across, pair, pairOpen, pairCircle } = symmetric(AXIS);

/**
 * A pair lists the left mirror's half first and the right one's second; the three views here rely
 * on that order.
 */
const frontMirrors = pair('14.2,3.4 16.6,3.2 17.4,3.7 17,4.8 14.4,4.7', 70);
/**
 * The seven bars sit 0.27 apart, from 8 down to 9.62, while their half-width shrinks by 0.6 a step
 * from 6.6 to 3, following the narrowing opening.
 */
const front = [
  fill(
    'frontBumper',
    whole('0,10.4,700 7,10.3,200 11.6,9.9,120 14.4,10,100 14.5,12.2,140 12.8,13.8,160 0,14,700'),
  ),
  lines(
    whole('0,0,700 10,0.2,160 11.8,4.4,120 0,4.8,900'),
    whole('2.4,0.5 2.2,1.6', 60),
    across('0,9.9,300 4,9.4 9.6,5.2', 200),
    pair('9.8,5 12.2,5.2 14.2,7.6 14.4,9.8 11.8,9.7 11,7', 140),
    pairOpen('11.8,4.4 13.4,6.4 14.4,9', 200),
    pairOpen('12.6,4.9 14.4,4.5'),
    pair('7.8,8.2 10.4,6.9 12.8,8 12.4,9.4 9.4,9.7', 140),
    pair('8.8,8.4 10.4,7.6 12,8.4 11.6,9.1 9.6,9.3', 100),
    [0, 1, 2, 3, 4, 5, 6].flatMap((bar) =>
      across(`0,${8 + bar * 0.27} ${6.6 - bar * 0.6},${8 + bar * 0.27}`),
    ),
    whole('7.8,11.2 6.8,12.8', 120),
    across('0,12 7.3,12'),
    pairOpen('3.6,11.2 3,12.8'),
    pairCircle(10, 12, 30),
    pairOpen('11.8,11.4 14.4,11.2'),
    across('0,13.2,500 13.4,13'),
    whole('9.6,14 8.8,14.5', 40),
    pairOpen('9.6,13.9 9.7,15.5 10.2,16 14,16 14.6,15.5 14.7,12', 80),
  ),
  fill('fWindShield', whole('0,0.5,700 9.4,0.7,140 11,4,100 0,4.3,900')),
  fill('leftMirror', frontMirrors[0]),
  fill('rightMirror', frontMirrors[1]),
];

/**
 * The rear view stands half a percent further right than the others, so its shapes must go through
 * `view`; the helpers of `AXIS` would set them off centre.
 */
const view = symmetric(48);
const rearMirrors = view.pair('13.6,84.1 16,84 16.8,84.4 16.4,85.3 13.8,85.2', 60);
const rear = [
  fill('rBumper', view.whole('0,89.4,800 11,89.2,160 14.8,89,100 15,91.6,160 12.8,94,160 0,94,400')),
  lines(
    view.whole('0,81,700 9.6,81.2,160 11.6,85.4,160 14.4,87,160 14.8,89,40 0,89.2,900'),
    view.whole('0,81.5,600 9,81.7,120 10.6,85.2,60 0,85.4,700'),
    view.whole('2.4,81.6 2.2,82.5', 50),
    view.across('0,86.6,900 11,86 13,87.4', 200),
    view.pair('9.6,87.2 13.6,86.9 14.2,88.6 10,88.7', 120),
    view.whole('12,90.2 11.4,91', 60),
    view.whole('4,92 3.6,93', 50),
    view.pairCircle(9, 93, 88),
    view.pairCircle(9, 93, 48),
    view.whole('7,93 6,93.8', 40),
    view.whole('10,94.1 9,94.9', 40),
    view.pairOpen('9.8,94 9.9,96.5 10.4,97 14.2,97 14.8,96.5 14.9,91.8', 80),
  ),
  fill('leftMirror', rearMirrors[0]),
  fill('rightMirror', rearMirrors[1]),
];

const planMirrors = pair('14,39.6 16.2,39.2 17,39.9 16.4,40.9 14.2,40.9', 70);
/**
 * With no roof to colour, the space between windscreen and tailgate belongs to
 * `interiorCondition`, and the seats are lines over it. The round shape at `AXIS - 6` has offset
 * 0, where both halves of a pair coincide, so one of them is enough.
 */
const plan = [
  lines(
    whole(
      '0,20.4,800 8,20.8,300 14,25.6,400 15,34,300 14.6,48,500 15.4,62,400 14.6,72,300 9.6,76.4,300 0,77,800',
    ),
    pair('8.8,22.4 12,24 13.6,27.4 11.8,27 9.6,24.6', 120),
  ),
  fill('hood', whole('0,21.6,700 7.4,22.4,300 11.8,28.4,400 13,38.4,100 0,36.2,1500')),
  lines(pairOpen('3.4,23.6 6.4,36.4', 300)),
  fill('fWindShield', whole('0,36.6,1500 12.4,38.8,60 11,43.4,80 0,42,1100')),
  fill('interiorCondition', whole('0,42.4,1100 11.4,44,120 11.8,56,300 11,61.4,200 0,62,700')),
  lines(
    pair('2.4,47 9.4,47 9.4,53.4 2.4,53.4', 160),
    pair('2.6,53.6 9.2,53.6 8.8,55.6 3,55.6', 100),
    pair('4.2,55.8 7.6,55.8 7.4,57 4.4,57', 60),
    whole('1.4,46 1.4,56', 60),
    symmetric(AXIS - 6).pairCircle(0, 45.6, 230, 90)[1],
    pairOpen('12.6,43.6 14.6,43.4'),
    pairOpen('12.6,57 14.9,57'),
  ),
  fill('tailGate', whole('0,63,800 11,62.4,160 12,69,300 9.4,74.6,300 0,75.4,800')),
  fill('leftMirror', planMirrors[0]),
  fill('rightMirror', planMirrors[1]),
];

/**
 * Four seams bound three panels: fender 5.2 to 32, door 32 to 61, quarter 61 to 92. Adding a seam
 * calls for another panel name in `side`.
 */
const car: Profile = {
  outline: '0,9,160 1,14,200 7,17.4,300 32,20,300 62,20.2,300 88,20.4,300 97,18.6,200 100,10,160',
  shoulder: '0,12 2,14.4 7,16.4 31,18.9 62,19.2 96,18.8 100,14',
  sill: 5.4,
  wheels: [17.5, 79],
  radius: 7.5,
  seams: [5.2, 32, 61, 92],
  windows: [],
  details: [
    '31,20.2 45,28 46.6,28 34,20.4',
    '33.6,20.5 45.2,27 44,20.5',
    '56.6,16.4 60,16.4 60,17.3 56.6,17.3',
    '56.8,20.4 59.6,20.4 59.6,25 57.2,25',
    '73.6,20.6 76.4,20.6 76.4,24 74,24',
    '66,20.8 87,20.9 87,21.6 66,21.5',
    '94,17.8 98,17 98.4,13.4 94,14',
    '32,6.8 62,6.8 62,6 32,6',
    '92.6,5.4 97,5.4 97,6.6 92.6,6.6',
  ],
};
/**
 * The nose lies at 20 and the tail at 20 + 57 = 77, level with the plan's 20.4 to 77. Being
 * turned, the wheels are the inner edge, at 47.5 - 24.4 = 23.1 and at 71.9, clear of the plan's
 * mirrors, which reach 17 from the axis.
 */
const STAND = { axis: AXIS, road: 24.4, front: 20, length: 57, isTurned: true };
const finish: Finish = { body: 'none', glass: 'none', tyre: 'none' };

type Side = { mirror: PanelKey; fender: PanelKey; door: PanelKey; quarter: PanelKey };
/**
 * `at` is -1 for the car's left and 1 for its right, and the panel names must match it. The
 * quarter is filled a second time after `flank`, because its upper strip runs on to 96, past the
 * last seam at 92. The long line then traces the lower edge of that strip.
 */
function side(at: 1 | -1, { mirror, fender, door, quarter }: Side) {
  const { shape, line } = onFlank(STAND, at);
  return [
    ...flank(STAND, at, car, [fender, door, quarter], finish),
    fill(quarter, shape('61,15.6 61,19.2 92,19.1 96,18.4 95,15.4', 40)),
    fill('white', shape('3,13 7.6,15.8 9.6,14.8 5,11', 100)),
    lines(line('28,15.9 61,15.6 95,15.4', 300)),
    fill(mirror, shape('39,20.2 42.4,20.2 42.4,22.4 40,22.4', 70)),
  ];
}

export const convertible: Drawing = {
  stroke: 'black',
  rule: 'nonzero',
  shapes: [
    ...side(-1, { mirror: 'leftMirror', fender: 'flFender', door: 'flDoor', quarter: 'rlFender' }),
    ...side(1, { mirror: 'rightMirror', fender: 'frFender', door: 'frDoor', quarter: 'rrFender' }),
    ...plan,
    ...front,
    ...rear,
  ],
};
