/** How good a car's inspection score is; a score below 55 has no name. */
export function scoreBand(score: number | null | undefined) {
  if (score == null || score > 100) return undefined;
  if (score >= 87) return 'excellent';
  if (score >= 72) return 'veryGood';
  return score >= 55 ? 'average' : undefined;
}
