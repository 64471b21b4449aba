import type { ReportScore } from '@/data/types';

/** The parts of a car's shell that the drawings colour, with the report's id of each. */
export const PANEL_SCORES = {
  frDoor: 4,
  rrDoor: 5,
  rlDoor: 9,
  flDoor: 10,
  frFender: 3,
  rrFender: 6,
  rlFender: 8,
  flFender: 11,
  roof: 12,
  sunRoof: 166,
  tailGate: 164,
  frontBumper: 1,
  rBumper: 7,
  hood: 2,
  rWindShield: 14,
  fWindShield: 13,
  interiorCondition: 22,
  leftMirror: 16,
  rightMirror: 15,
  doorRubber: 18,
  windShieldRubber: 17,
} as const;
export type PanelKey = keyof typeof PANEL_SCORES;

export type ReportScores = readonly ReportScore[] | null;
export type PanelColors = Record<PanelKey, string>;

const GOOD = '#9DE6A3';
const AVERAGE = '#FFD696';
const BAD = '#FF5F5B';
const NOT_SCORED = '#777777';

/** The first finding that counts; ids may arrive as texts. */
const finding = (scores: ReportScores | undefined, id: number) =>
  scores?.find((row) => Number(row.ScoreID) === id && row.IsOptionIncluded === true);

/** A panel's colour by its inspection score. On an AI-assisted ad what has no finding is sound. */
export function panelColor(scores: ReportScores | undefined, id: number, isAi?: unknown) {
  const row = finding(scores, id);
  if (!row) return isAi ? GOOD : NOT_SCORED;
  if (row.Value == null) return NOT_SCORED;
  const value = Number(row.Value);
  if (value >= 75) return GOOD;
  if (value >= 50) return AVERAGE;
  return value < 50 ? BAD : NOT_SCORED;
}

/** A panel's colour by the damage report: any finding with a value is damage, whatever it says. */
export function aiPanelColor(scores: ReportScores | undefined, id: number) {
  return finding(scores, id)?.Value !== undefined ? BAD : GOOD;
}

export const panelColors = (color: (id: number) => string) =>
  Object.fromEntries(Object.entries(PANEL_SCORES).map(([key, id]) => [key, color(id)])) as PanelColors;
