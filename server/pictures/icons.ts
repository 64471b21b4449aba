/** Line icons on a 24 grid, by name. */
export const icons: Record<string, string> = {
  air: 'M12 3v18M4.2 7.5l15.6 9M19.8 7.5L4.2 16.5M9.5 4.5L12 7l2.5-2.5M9.5 19.5L12 17l2.5 2.5',
  seat: 'M7 3.5c2.5 0 2.5 3 3 6l.8 4.5H17a2 2 0 0 1 2 2v1.5H9.5A3 3 0 0 1 6.6 15L5 6c-.3-1.5.5-2.5 2-2.5zM10 17.5V21M17 17.5V21',
  heat: 'M7 20c-3-3 3-5 0-8s3-5 0-8M13 20c-3-3 3-5 0-8s3-5 0-8M19 20c-3-3 3-5 0-8s3-5 0-8',
  key: 'M10 12a3.5 3.5 0 1 0 0 .1zM10 12h11v4M17 12v3',
  speed: 'M4 18a9 9 0 1 1 16 0M12 14l4-5M12 14.010v0M4 18h2M18 18h2',
  window: 'M3 17V11l5-5h13v11zM3 11h18M12 6v11',
  boot: 'M3 16v-4l3-1 4-4h7l4 4v5zM7 16a2 2 0 1 0 .1 0M16 16a2 2 0 1 0 .1 0M10 11h9',
  shield: 'M12 3l8 3v6c0 5-3.5 7.5-8 9-4.5-1.5-8-4-8-9V6zM8.5 12l2.5 2.5 4.5-5',
  brake: 'M12 5a7 7 0 1 0 .1 0zM12 8.5v4M12 15.5v.1M3 7a10 10 0 0 0 0 10M21 7a10 10 0 0 1 0 10',
  lane: 'M6 21L9 3M18 21L15 3M12 4v3M12 10.5v3M12 17v3',
  eye: 'M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12zM12 9a3 3 0 1 0 .1 0z',
  sensor: 'M5 19h14M8 15.5a6 6 0 0 1 8 0M5.5 12a10 10 0 0 1 13 0M3 8.5a14 14 0 0 1 18 0',
  camera: 'M3 8h4l1.5-2.5h7L17 8h4v11H3zM12 10a3.5 3.5 0 1 0 .1 0z',
  screen: 'M3 5h18v12H3zM8 21h8M12 17v4',
  wave: 'M7 7.5l10 9-5 4.5V3l5 4.5-10 9',
  pin: 'M12 21s7-6.5 7-11.5a7 7 0 0 0-14 0C5 14.5 12 21 12 21zM12 7a2.5 2.5 0 1 0 .1 0z',
  sound: 'M4 9.5v5h4l5 4v-13l-5 4zM16 9a4.5 4.5 0 0 1 0 6M18.5 6.5a8 8 0 0 1 0 11',
  charge: 'M13 2.5L5 13.5h6l-1 8 8-11h-6z',
  wheel: 'M12 3a9 9 0 1 0 .1 0zM12 9.5a2.5 2.5 0 1 0 .1 0zM12 3v6.5M12 14.5V21M3.5 9.5l6 1.7M20.5 9.5l-6 1.7',
  light: 'M12 6c-5 0-8 2.5-8 6s3 6 8 6c2-3 2-9 0-12zM16 8l5-1.5M16.5 12H21M16 16l5 1.5',
  wrench: 'M20 7.5a4.5 4.5 0 0 1-6 5.2L7 19.7a2 2 0 0 1-2.8-2.8l7-7A4.5 4.5 0 0 1 16.5 4L14 6.5l.5 3 3 .5z',
  battery: 'M3 8h18v11H3zM6 8V5.5h3V8M15 8V5.5h3V8M6.5 13.5h4M8.5 11.5v4M14 13.5h3.5',
  oil: 'M12 3s6.5 7 6.5 11.5a6.5 6.5 0 0 1-13 0C5.5 10 12 3 12 3z',
  tow: 'M3 17V9h9v8M12 12h5l4 3v2h-2M7 17a2 2 0 1 0 .1 0M17 17a2 2 0 1 0 .1 0M5 9l8-5',
  plug: 'M8 3v5M16 3v5M6 8h12v3a6 6 0 0 1-12 0zM12 17v4',
};

/**
 * Wraps one path from the table in a complete SVG. The ending -ai is not part of an icon's name
 * but asks for the violet stroke: seat-ai is looked up as seat and drawn in #6d4ae8, while plain
 * seat gets #0a4f55.
 */
export function iconPicture(name: string): string | null {
  const violet = name.endsWith('-ai');
  // Cuts exactly the three characters of -ai, so a table key that itself ended in -ai could not be
  // reached.
  const path = icons[violet ? name.slice(0, -3) : name];
  if (!path) return null;
  // The paths are centre lines, so they are stroked and not filled; a fill would close shapes such
  // as seat into blots. The round caps carry part of the drawing: the dot in brake is a stroke
  // only .1 long, which shows as a dot because the caps add half the line width at both ends.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="${violet ? '#6d4ae8' : '#0a4f55'}" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`;
}
