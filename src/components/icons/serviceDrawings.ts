/*
 * Path data for the service icons, each split into three layers: `ground` for the surface, `lines`
 * for the outline and `accent` for the detail that tells the service apart. Four entries share one
 * car, built by `car` and `carBody` at a chosen height, which leaves room for the accent above or
 * below it. The rest are written out by hand.
 */
import type { Tones } from './ToneDrawing';

/**
 * `y` is the height of the car's lower edge. The roof lies 9.3 above it and the wheels reach 2.2
 * below: 24.5 gives 15.2 and 26.7. The lower edge is drawn in pieces, with gaps such as x 6.4 to
 * 11.6 for the wheel at 9. Both strings start with an absolute `M`, so they join without a
 * separator.
 */
const car = (y: number) =>
  `M5 ${y}v-4.2l3.6-1.3 2.6-3.8h7.6l3.2 3.8 4.4 1.3v4.2h-2.2M11.6 ${y}h8.4M5 ${y}h1.4` +
  `M9 ${y + 2.2}a2.3 2.3 0 100-4.6 2.3 2.3 0 000 4.6zM22.2 ${y + 2.2}a2.3 2.3 0 100-4.6 2.3 2.3 0 000 4.6z`;
/**
 * The same outline as in `car`, but closed and without wheels, to be filled. Give both the same
 * `y`, and change both when the shape changes, or the surface slips out from under its lines.
 */
const carBody = (y: number) => `M5 ${y}v-4.2l3.6-1.3 2.6-3.8h7.6l3.2 3.8 4.4 1.3v4.2z`;

/**
 * The layers of an entry share one coordinate system. `ground` is closed even where `lines` stay
 * open, as in `myCar`, where the accent stands in the open side. Lines also stop short of an
 * accent: the third pillar of `finance` ends at y 17, above the circle that starts at 18. Strokes
 * of 0.1, as in `parts`, need round caps to show as dots.
 */
export const serviceDrawings = {
  dealerships: {
    ground: 'M5 12l11-7 11 7v15H5z',
    lines: 'M5 27V12l11-7 11 7v15M3 27h26M9.5 27v-6.5h13V27',
    accent: 'M11.5 14.5h9M12.5 23.8h7',
  },
  showrooms: {
    ground: 'M6 5h20l3 7H3z',
    lines:
      'M6 5h20l3 7a3.2 3.2 0 01-6.5 0 3.2 3.2 0 01-6.5 0 3.2 3.2 0 01-6.5 0A3.2 3.2 0 013 12zM5.5 15v12h21V15M3 27h26',
    accent: 'M10.5 23.5v-2.3l1.6-2.7h7.8l1.6 2.7v2.3z',
  },
  freeZone: {
    ground: 'M3.5 20h25l-3.5 7H7z',
    lines: 'M3.5 20h25l-3.5 7H7zM7.5 20v-5.5h8.5V20M16 14.5h8.5V20',
    accent: 'M11.5 14.5V9H20v5.5M15.8 9V5',
  },
  finance: {
    ground: 'M4 12l10-7 10 7v3H4z',
    lines: 'M4 12l10-7 10 7zM7.5 15.5V22M12.5 15.5V22M17 15.5V17M4 26h11',
    accent: 'M22.5 28a5 5 0 100-10 5 5 0 000 10zM22.5 20.8v4.4',
  },
  workshops: {
    ground: carBody(16.5),
    lines: car(16.5),
    accent: 'M16 28v-5.5M8 22.5h16M11 28h10',
  },
  electricCars: {
    ground: carBody(24.5),
    lines: car(24.5),
    accent: 'M17 3.5l-4 5.4h4.4l-1 4.1',
  },
  parts: {
    ground: 'M15 27a11 11 0 100-22 11 11 0 000 22z',
    lines:
      'M15 27a11 11 0 100-22 11 11 0 000 22zM15 20a4 4 0 100-8 4 4 0 000 8zM15 8.6v.1M8.7 12.2v.1M8.7 19.7v.1M15 23.3v.1',
    accent: 'M22.5 8.5c4.8 3.4 4.8 11.6 0 15l-2.8-3.6c2.2-1.9 2.2-5.9 0-7.8z',
  },
  chargePoints: {
    ground: 'M6 6.5a2 2 0 012-2h9a2 2 0 012 2V27H6z',
    lines:
      'M6 27V6.5a2 2 0 012-2h9a2 2 0 012 2V27M3.5 27h18M19 16h2a2 2 0 012 2v3.5a2.2 2.2 0 004.4 0V13.5M24.5 10v3.5h5.5V10M25.8 10V7.5M28.7 10V7.5',
    accent: 'M13.5 9l-3.5 5.2h5L11.5 19.5',
  },
  myCar: {
    ground: 'M4 13L16 5l12 8v14H4z',
    lines: 'M4 27V13L16 5l12 8v14',
    accent: 'M9.5 25v-4l1.7-1 1.5-3.5h6.6l1.5 3.5 1.7 1v4zM11.5 25v2M20.5 25v2M12.5 22.5h.1M19.5 22.5h.1',
  },
  compare: {
    ground: 'M2.5 17.5h10a5 5 0 01-10 0zM19.5 17.5h10a5 5 0 01-10 0z',
    lines: 'M16 5v22M10.5 27h11M7.5 9h17M7.5 9l-5 8.5h10zM24.5 9l-5 8.5h10z',
    accent: 'M2.5 17.5a5 5 0 0010 0M19.5 17.5a5 5 0 0010 0',
  },
  roadAssistance: {
    ground: 'M17 12h5.5l5.5 6v6H17z',
    lines:
      'M5.5 24H3.5v-4H17M17 24V12h5.5l5.5 6v6h-1.7M12 24h8M8.7 26.5a2.5 2.5 0 100-5 2.5 2.5 0 000 5zM23.2 26.5a2.5 2.5 0 100-5 2.5 2.5 0 000 5z',
    accent: 'M14 20L5 8.5M5 8.5v4.2a1.8 1.8 0 003.6 0',
  },
  inspection: {
    ground: 'M14 23a9.5 9.5 0 100-19 9.5 9.5 0 000 19z',
    lines: 'M14 23a9.5 9.5 0 100-19 9.5 9.5 0 000 19zM21 20.5l7 7',
    accent: 'M9.7 13.8l3.1 3 5.6-6.2',
  },
  maintenanceRecords: {
    ground: carBody(24.5),
    lines: car(24.5),
    accent: 'M10 8.5c3-4.3 9-4.3 12 0-3 4.3-9 4.3-12 0zM16 8.5v.1',
  },
  marketValue: {
    ground: carBody(24.5),
    lines: car(24.5),
    accent: 'M11 11.5V9M16 11.5V6.5M21 11.5V4',
  },
  bodyParts: {
    ground: 'M5.5 27V14.5L13 5h13.5v22z',
    lines: 'M5.5 27V14.5L13 5h13.5v22zM5.5 14.5h21',
    accent: 'M19.5 18.5h3.5M9.5 19.5l3.5 1.5-2 3 3.5 1',
  },
  tyres: {
    ground: 'M16 28a12 12 0 100-24 12 12 0 000 24z',
    lines: 'M16 28a12 12 0 100-24 12 12 0 000 24zM16 4v3M16 25v3M4 16h3M25 16h3',
    accent: 'M16 21.5a5.5 5.5 0 100-11 5.5 5.5 0 000 11zM16 16v.1',
  },
  licence: {
    ground: 'M3.5 8h25v17h-25z',
    lines:
      'M5.5 7h21a2 2 0 012 2v14a2 2 0 01-2 2h-21a2 2 0 01-2-2V9a2 2 0 012-2zM3.5 12h25M8 16.5h6M8 20.5h4',
    accent: 'M21.5 21.5a3.3 3.3 0 100-6.6 3.3 3.3 0 000 6.6z',
  },
} satisfies Record<string, Tones>;

/**
 * Follows the keys above, so a new entry extends it by itself. This works because the object is
 * checked with `satisfies`: an annotation as a `Record` would turn the names into plain `string`.
 */
export type ServiceName = keyof typeof serviceDrawings;
