/*
 * Checks each body's drawing as data, without rendering it: the path syntax, the presence of the
 * main panels and their place on the canvas.
 */
import { drawings } from './drawings';
import { CANVAS, type Shape } from '../outlines';
import { PANEL_SCORES, type PanelKey } from '../panels';

const isPanel = ({ fill }: Shape) => fill in PANEL_SCORES;

/** The middle of a shape, across the canvas. */
function middle({ d }: Shape) {
  // Arcs are cut up to the next "M", as their radii and flags are not places. Control points
  // count: "M10 20Q30 40 50 60" gives 10, 30 and 50, so a middle of 30.
  const points = d.replace(/a[^M]*/g, '').matchAll(/(-?\d+) -?\d+/g);
  const across = [...points].map(([, x]) => Number(x));
  return (Math.min(...across) + Math.max(...across)) / 2;
}

const sides: [PanelKey, PanelKey][] = [
  ['flFender', 'frFender'],
  ['flDoor', 'frDoor'],
  ['rlFender', 'rrFender'],
];

test.each(Object.entries(drawings))('body type %s can be read', (type, draw) => {
  const { shapes } = draw();
  for (const { d } of shapes) expect(d).toMatch(/^M[-\d .MCQaz]+$/);

  // Every panel that a report can flag shows somewhere, the left ones on the left.
  const drawn = (key: PanelKey) => shapes.filter(({ fill }) => fill === key);
  for (const [left, right] of sides) {
    expect(drawn(left).length).toBeGreaterThan(0);
    expect(drawn(right)).toHaveLength(drawn(left).length);
    // The rightmost left shape must still lie left of the leftmost right one.
    expect(Math.max(...drawn(left).map(middle))).toBeLessThan(Math.min(...drawn(right).map(middle)));
  }
  for (const key of ['fWindShield', 'hood', 'leftMirror', 'rightMirror', 'rBumper'] as const) {
    expect(drawn(key).length).toBeGreaterThan(0);
  }

  // Only the middle must be inside; edges may stand out. A shape without readable points gives
  // `NaN` and fails.
  for (const shape of shapes.filter(isPanel)) {
    expect(middle(shape)).toBeGreaterThan(0);
    expect(middle(shape)).toBeLessThan(CANVAS.width);
  }
});
