/** A tyre with its rim; the style chooses the spokes. */
export function wheel(x: number, y: number, radius: number, style: number): string {
  const rim = radius * 0.68;
  // The remainder wraps, so style 5 gives 7 spokes.
  const spokes = [5, 7, 10, 6][style % 4];
  const arms = Array.from({ length: spokes }, (_, index) => {
    // The quarter turn back stands the first spoke upright, since y grows downwards in SVG; 5
    // spokes are then 72 degrees apart.
    const angle = (index / spokes) * Math.PI * 2 - Math.PI / 2;
    const end = (value: number, part: number) => (value + part * rim * 0.84).toFixed(1);
    return `M${x} ${y}L${end(x, Math.cos(angle))} ${end(y, Math.sin(angle))}`;
  }).join('');
  // Later shapes cover earlier ones, so the hub comes last and hides the point where the spokes
  // meet.
  return (
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="#1b2025"/>` +
    `<circle cx="${x}" cy="${y}" r="${rim}" fill="#4a545d"/>` +
    `<path d="${arms}" stroke="#d7dde2" stroke-width="${((radius * 1.2) / spokes).toFixed(1)}" stroke-linecap="round"/>` +
    `<circle cx="${x}" cy="${y}" r="${rim}" fill="none" stroke="#e4e8eb" stroke-width="${(radius * 0.075).toFixed(1)}"/>` +
    `<circle cx="${x}" cy="${y}" r="${(radius * 0.13).toFixed(1)}" fill="#8c959d"/>`
  );
}
