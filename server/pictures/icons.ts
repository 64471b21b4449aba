/** Line icons on a 24 grid, by name. */
const icons: Record<string, string> = {
  air: 'M12 3v18M4.200 7.500l15.600 9M19.800 7.500L4.200 16.500M9.500 4.500L12 7l2.500-2.500M9.500 19.500L12 17l2.500 2.500',
  seat: 'M7 3.500c2.500 0 2.500 3 3 6l.8 4.500H17a2 2 0 0 1 2 2v1.500H9.500A3 3 0 0 1 6.600 15L5 6c-.3-1.500.5-2.500 2-2.500zM10 17.500V21M17 17.500V21',
  heat: 'M7 20c-3-3 3-5 0-8s3-5 0-8M13 20c-3-3 3-5 0-8s3-5 0-8M19 20c-3-3 3-5 0-8s3-5 0-8',
  key: 'M8 12a4 4 0 1 0 0 .1zM8 12h13v4M17 12v3',
  speed: 'M4 18a9 9 0 1 1 16 0M12 14l4-5M12 14.010v0M4 18h2M18 18h2',
  window: 'M3 17V11l5-5h13v11zM3 11h18M12 6v11',
  boot: 'M3 16v-4l3-1 4-4h7l4 4v5zM7 16a2 2 0 1 0 .1 0M16 16a2 2 0 1 0 .1 0M10 11h9',
  shield: 'M12 3l8 3v6c0 5-3.500 7.500-8 9-4.500-1.500-8-4-8-9V6zM8.500 12l2.500 2.500 4.500-5',
  brake: 'M12 5a7 7 0 1 0 .1 0zM12 8.500v4M12 15.500v.1M3 7a10 10 0 0 0 0 10M21 7a10 10 0 0 1 0 10',
  lane: 'M6 21L9 3M18 21L15 3M12 4v3M12 10.500v3M12 17v3',
  eye: 'M2.500 12S6 5.500 12 5.500 21.500 12 21.500 12 18 18.500 12 18.500 2.500 12 2.500 12zM12 9a3 3 0 1 0 .1 0z',
  sensor: 'M5 19h14M8 15.500a6 6 0 0 1 8 0M5.500 12a10 10 0 0 1 13 0M3 8.500a14 14 0 0 1 18 0',
  camera: 'M3 8h4l1.500-2.500h7L17 8h4v11H3zM12 10a3.500 3.500 0 1 0 .1 0z',
  screen: 'M3 5h18v12H3zM8 21h8M12 17v4',
  wave: 'M7 7.500l10 9-5 4.500V3l5 4.500-10 9',
  pin: 'M12 21s7-6.500 7-11.500a7 7 0 0 0-14 0C5 14.500 12 21 12 21zM12 7a2.500 2.500 0 1 0 .1 0z',
  sound: 'M4 9.500v5h4l5 4v-13l-5 4zM16 9a4.500 4.500 0 0 1 0 6M18.500 6.500a8 8 0 0 1 0 11',
  charge: 'M13 2.500L5 13.500h6l-1 8 8-11h-6z',
  wheel:
    'M12 3a9 9 0 1 0 .1 0zM12 9.500a2.500 2.500 0 1 0 .1 0zM12 3v6.500M12 14.500V21M3.500 9.500l6 1.700M20.500 9.500l-6 1.700',
  light: 'M12 6c-5 0-8 2.500-8 6s3 6 8 6c2-3 2-9 0-12zM16 8l5-1.500M16.500 12H21M16 16l5 1.500',
  wrench:
    'M14.500 6.500a4.500 4.500 0 0 1 6-2l-3 3 1 2 2 1 3-3M14.500 6.500a4.500 4.500 0 0 0 .8 4.800L4 18l2 2 6.700-7.300',
  battery: 'M3 8h18v11H3zM6 8V5.500h3V8M15 8V5.500h3V8M6.500 13.500h4M8.500 11.500v4M14 13.500h3.500',
  oil: 'M12 3s6.500 7 6.500 11.500a6.500 6.500 0 0 1-13 0C5.500 10 12 3 12 3z',
  tow: 'M3 17V9h9v8M12 12h5l4 3v2h-2M7 17a2 2 0 1 0 .1 0M17 17a2 2 0 1 0 .1 0M5 9l8-5',
  plug: 'M8 3v5M16 3v5M6 8h12v3a6 6 0 0 1-12 0zM12 17v4',
};

export function iconPicture(name: string): string | null {
  const violet = name.endsWith('-ai');
  const path = icons[violet ? name.slice(0, -3) : name];
  if (!path) return null;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="${violet ? '#6d4ae8' : '#0a4f55'}" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`;
}
