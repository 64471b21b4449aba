/*
 * Renders the drawing of each body type and counts the shapes that take each panel's colour, which
 * catches a shape tied to the wrong panel. Three renders give the panels colour sequences of their
 * own, and the sequence seen at each `Path` is matched against them. The damage drawings get a
 * shorter check with a single panel. Expected counts stand in `shown`, written as changes to
 * `usual`.
 */
import { render } from '@testing-library/react-native';

import { Path } from '@/platform/svg';

import { opposite } from './bodies/flank';
import { PANEL_SCORES, type PanelKey } from './panels';
import { aiVehicleDiagrams, vehicleDiagrams } from './vehicleDiagrams';

const GOOD = '#9DE6A3';
const AVERAGE = '#FFD696';
const BAD = '#FF5F5B';
const NONE = '#777777';

const usual: Partial<Record<PanelKey, number>> = {
  hood: 2,
  frontBumper: 1,
  rBumper: 1,
  tailGate: 2,
  roof: 1,
  fWindShield: 2,
  rWindShield: 1,
  leftMirror: 3,
  flFender: 1,
  flDoor: 1,
  rlDoor: 1,
  rlFender: 1,
  doorRubber: 2,
};
/**
 * Spread after `usual`, so these counts replace the ones there; a 0 states that the panel must not
 * be drawn at all.
 */
const noCabin = { rlDoor: 0, doorRubber: 0, hood: 1, tailGate: 1 };

/** How many shapes show each panel; those on the car's right are as many as on its left. */
const shown: Record<keyof typeof vehicleDiagrams, typeof usual> = {
  1: {
    ...usual,
    frontBumper: 2,
    rBumper: 2,
    tailGate: 3,
    roof: 2,
    sunRoof: 1,
    rWindShield: 2,
    leftMirror: 1,
  },
  2: usual,
  3: { ...usual, tailGate: 3 },
  4: usual,
  5: { ...usual, tailGate: 1 },
  6: { ...usual, hood: 1, frontBumper: 2, rBumper: 2, tailGate: 1, rWindShield: 0, leftMirror: 4 },
  7: { ...usual, ...noCabin, roof: 0, rWindShield: 0, leftMirror: 4, rlFender: 2, interiorCondition: 1, windShieldRubber: 1 }, // prettier-ignore
  8: { ...usual, ...noCabin, frontBumper: 2 },
};

const keys = Object.keys(PANEL_SCORES) as PanelKey[];
/**
 * `digits` and `values` run in parallel: the value at a position must give the colour at the same
 * position, such as 60 and AVERAGE at 2.
 */
const digits = [NONE, GOOD, AVERAGE, BAD];
const values = [undefined, 90, 60, 20];

test.each(Object.entries(shown))('body type %s colours the shapes of each panel', async (type, counts) => {
  const body = Number(type) as keyof typeof shown;
  // A panel without a count of its own takes that of its opposite; one that is missing on both
  // sides counts as 0.
  const count = (key: PanelKey) =>
    counts[keys.find((left) => left in counts && [left, opposite(left)].includes(key)) ?? key] ?? 0;

  // In three drawings each panel goes through colours of its own, by which its shapes are told apart.
  const seen: string[] = [];
  // The places are those of a base-4 number, so three renders tell up to 64 panels apart. Panel 6
  // gets the digits 2, 1, 0: average, then good, then no colour.
  for (const place of [1, 4, 16]) {
    const Diagram = vehicleDiagrams[body];
    const scores = keys.map((key, index) => {
      const Value = values[Math.floor(index / place) % 4];
      return { ScoreID: PANEL_SCORES[key], IsOptionIncluded: Value !== undefined, Value };
    });
    const view = await render(<Diagram reportScores={scores} />);
    // Relies on the shapes coming in the same order in each render, as a shape is known only by
    // its index.
    view.UNSAFE_getAllByType(Path).forEach(({ props }, index) => {
      seen[index] = (seen[index] ?? '') + digits.indexOf(props.fill);
    });
  }
  const drawn = keys.map((key, index) => {
    const own = [1, 4, 16].map((place) => Math.floor(index / place) % 4).join('');
    return [key, seen.filter((colours) => colours === own).length];
  });
  expect(drawn).toEqual(keys.map((key) => [key, count(key)]));

  const Damage = aiVehicleDiagrams[body];
  // On the damage scale a value of 100 is bad, whereas the inspection drawings above show 90 as
  // good.
  const row = { ScoreID: PANEL_SCORES.flDoor, IsOptionIncluded: true, Value: 100 };
  const view = await render(<Damage reportScores={[row]} />);
  const bad = view.UNSAFE_getAllByType(Path).filter(({ props }) => props.fill === BAD);
  expect(bad).toHaveLength(count('flDoor'));
});
