export function severityColor(score: number) {
  if (score <= 20) return 'green';
  return score <= 80 ? 'orange' : 'red';
}
