/*
 * Holds the path data of the payment pictures, each split into the ground, lines and accent that
 * Tones asks for. Outlines needed in more than one place are constants, so the layers built from
 * them stay aligned.
 */
import type { Tones } from '@/components/icons/ToneDrawing';

const card =
  'M5.5 7h21A2.5 2.5 0 0129 9.5v13a2.5 2.5 0 01-2.5 2.5h-21A2.5 2.5 0 013 22.5v-13A2.5 2.5 0 015.5 7z';
const bill = 'M7 4h18v24l-3-2-3 2-3-2-3 2-3-2-3 2z';
/**
 * Starts at 16,28 and arcs up 24 and back, a circle of radius 12 around 16,16.
 */
const disc = 'M16 28a12 12 0 100-24 12 12 0 000 24z';

export const drawings = {
  wallet: {
    ground: 'M4 11h24v16H4z',
    lines: 'M24 11V6H7a2.5 2.5 0 000 5h19a2 2 0 012 2v12a2 2 0 01-2 2H7a2.5 2.5 0 01-2.5-2.5v-16',
    accent: 'M28 16h-5a3 3 0 000 6h5',
  },
  transfer: {
    ground: disc,
    lines: `${disc}M10 13h11.5M18.5 10l3 3-3 3`,
    accent: 'M22 19.5H10.5M13.5 16.5l-3 3 3 3',
  },
  stripedCard: { ground: card, lines: `${card}M3 12.5h26`, accent: 'M7 20h6' },
  ringedCard: {
    ground: card,
    lines: card,
    accent: 'M13.7 19.7a3.7 3.7 0 100-7.4 3.7 3.7 0 000 7.4zM18.3 19.7a3.7 3.7 0 100-7.4 3.7 3.7 0 000 7.4z',
  },
  bill: { ground: bill, lines: `${bill}M11 10h10M11 14h10`, accent: 'M12 19.5l2.5 2.5 5-5' },
} satisfies Record<string, Tones>;
