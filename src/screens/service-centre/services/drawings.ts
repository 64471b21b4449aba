/*
 * Holds the services' pictures as SVG path data, which `ServicePicture` looks up by `ServiceID`.
 * Each picture is made of three paths, `ground`, `lines` and `accent`, that are handed to
 * `ToneDrawing` together. The keys run from 1 to 12, and any other number gives undefined, which
 * the record's type makes the reader check. A new service therefore needs an entry under the
 * server's number before it has a picture.
 */
import type { Tones } from '@/components/icons/ToneDrawing';

/**
 * Left open on purpose of reuse: both ends lie at y = 25, so adding `z` closes the body along the
 * bottom for `ground`, while `lines` continues with the wheels.
 */
const car = 'M5 25v-4.2l3.6-1.3 2.6-3.8h7.6l3.2 3.8 4.4 1.3V25';
/**
 * Begins with an absolute move, so it can follow the body without a line joining them.
 */
const wheels =
  'M9 27.2a2.3 2.3 0 100-4.6 2.3 2.3 0 000 4.6zM22.2 27.2a2.3 2.3 0 100-4.6 2.3 2.3 0 000 4.6zM11.6 25h8.4';

/** By the number that the centre gives a service. */
export const serviceDrawings: Record<number, Tones | undefined> = {
  // Periodic service
  1: { ground: 'M8 6h16v21H8z', lines: 'M12 6H8v21h16V6h-4M12 4h8v4h-8z', accent: 'M12 17.5l3 3 5.5-6' },
  // Oil
  2: {
    ground: 'M16 4c5 6.5 8 10.5 8 15a8 8 0 01-16 0c0-4.5 3-8.5 8-15z',
    lines: 'M16 4c5 6.5 8 10.5 8 15a8 8 0 01-16 0c0-4.5 3-8.5 8-15z',
    accent: 'M12 19.5a4 4 0 004 3.8',
  },
  // Brakes
  3: {
    ground: 'M15 27a11 11 0 100-22 11 11 0 000 22z',
    lines: 'M15 27a11 11 0 100-22 11 11 0 000 22zM15 20a4 4 0 100-8 4 4 0 000 8z',
    accent: 'M22.5 8.5c4.8 3.4 4.8 11.6 0 15l-2.8-3.6c2.2-1.9 2.2-5.9 0-7.8z',
  },
  // Tyres
  4: {
    ground: 'M16 28a12 12 0 100-24 12 12 0 000 24z',
    lines: 'M16 28a12 12 0 100-24 12 12 0 000 24zM16 22.5a6.5 6.5 0 100-13 6.5 6.5 0 000 13z',
    accent: 'M16 9.5v4M16 18.5v4M9.5 16h4M18.5 16h4',
  },
  // Battery
  5: {
    ground: 'M5 10h22v15H5z',
    lines: 'M5 10h22v15H5zM8.5 10V7h4.5v3M19 10V7h4.5v3',
    accent: 'M9 17.5h4M19 17.5h4M21 15.5v4',
  },
  // Air conditioning
  6: {
    ground: 'M16 28a12 12 0 100-24 12 12 0 000 24z',
    lines: 'M16 4v24M5.6 10l20.8 12M26.4 10L5.6 22',
    accent: 'M13 6.5l3 3 3-3M13 25.5l3-3 3 3',
  },
  // Suspension
  7: {
    ground: 'M10 8h12v16H10z',
    lines: 'M9 5h14M9 27h14M16 5v3M16 24.5V27',
    accent: 'M16 8l6 2-12 4 12 4-12 4 6 2.5',
  },
  // Diagnosis
  8: {
    ground: 'M4 6h24v16H4z',
    lines: 'M4 6h24v16H4zM11 27h10M16 22v5',
    accent: 'M8 14.5h4l2-4 3.5 7.5 2-3.5H24',
  },
  // Gearbox
  9: {
    ground: 'M5 5h22v22H5z',
    lines: 'M5 5h22v22H5zM10.5 10v12M16 10v12M21.5 10v6h-11',
    accent: 'M21.5 20v2M21.5 10h.1M16 10h.1M10.5 10h.1',
  },
  // Hybrid battery
  10: {
    ground: 'M4 9h21v14H4z',
    lines: 'M4 9h21v14H4zM25 13.5h3.5v5H25',
    accent: 'M15.5 11.5l-4 5h5l-3.5 4.5',
  },
  // Body and paint
  11: { ground: 'M5 5h18v7H5z', lines: 'M5 5h18v7H5zM23 8.5h4v7H16V19', accent: 'M14 19h4v9h-4z' },
  // Car wash
  12: {
    ground: `${car}z`,
    lines: `${car}${wheels}`,
    accent: 'M8 5v3.5M15 4v4.5M22 5v3.5M11.5 9.5v.1M18.5 9.5v.1',
  },
};
