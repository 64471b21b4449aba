/*
 * Checks, for one panel id, which colour a list of findings gives in a plain inspection, on an
 * AI-assisted ad and in the damage report.
 */
import { aiPanelColor, panelColor } from './panels';

const GOOD = '#9DE6A3';
const AVERAGE = '#FFD696';
const BAD = '#FF5F5B';
const NONE = '#777777';
/**
 * Without an argument the `Value` key is left out, while null keeps it. The damage report tells
 * the two apart: GOOD for the first, BAD for null.
 */
const row = (Value?: number | string | null, more = {}) => ({
  ScoreID: 2,
  IsOptionIncluded: true,
  ...(Value !== undefined && { Value }),
  ...more,
});

test.each([
  ['no report', undefined, NONE, GOOD, GOOD],
  ['no finding', [row(10, { ScoreID: 3 })], NONE, GOOD, GOOD],
  ['a finding that does not count', [row(10, { IsOptionIncluded: 1 })], NONE, GOOD, GOOD],
  ['one without a value', [row()], NONE, NONE, GOOD],
  ['an empty value', [row(null)], NONE, NONE, BAD],
  ['75', [row(75)], GOOD, GOOD, BAD],
  ['74.9', [row(74.9)], AVERAGE, AVERAGE, BAD],
  ['50 as text', [row('50')], AVERAGE, AVERAGE, BAD],
  ['49.9', [row(49.9)], BAD, BAD, BAD],
  ['the first of two that count', [row(90, { IsOptionIncluded: false }), row(40), row(90)], BAD, BAD, BAD],
  ['an id as text', [row(40, { ScoreID: '2' })], BAD, BAD, BAD],
])('a panel with %s', (_, scores, inspected, aiAssisted, damage) => {
  expect(panelColor(scores, 2)).toBe(inspected);
  expect(panelColor(scores, 2, true)).toBe(aiAssisted);
  expect(aiPanelColor(scores, 2)).toBe(damage);
});
