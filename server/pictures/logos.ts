/*
 * Draws bank logos, offer strips and the step cards of the app as SVG, in Arabic or English.
 * logoPicture picks a drawing function by folder, and that function reads the rest from the name,
 * including the language. Text goes through lettering, which takes x as the right edge for Arabic
 * and the left edge for Latin script, so each layout has its own set of positions per language. A
 * folder or name that isn't known gives null.
 */
import { carSide } from './car';
import { carShapes } from './carShapes';
import { lettering } from './lettering';
import { svg } from './paint';

const banks: Record<string, { en: string; ar: string; tone: string; mark: string }> = {
  '1': {
    en: 'Safwa Bank',
    ar: 'بنك صفوة',
    tone: '#6b7f2a',
    mark: 'M24 8C34 18 40 26 40 36A16 16 0 0 1 8 36C8 26 14 18 24 8Z',
  },
  '2': {
    en: 'Capital Bank',
    ar: 'كابيتال بنك',
    tone: '#5b2a86',
    mark: 'M38 18A17 17 0 1 0 38 42M24 24L40 30L24 36Z',
  },
  '3': {
    en: 'Arab Islamic',
    ar: 'العربي الإسلامي',
    tone: '#0f3e7a',
    mark: 'M24 10L31 23L44 30L31 37L24 50L17 37L4 30L17 23Z',
  },
};

const offers: Record<string, { en: [string, string]; ar: [string, string]; tone: string }> = {
  finance: {
    en: ['Own it from 4.5% a year', 'Apply now'],
    ar: ['امتلكها بنسبة 4.5% سنويا', 'قدّم الآن'],
    tone: '#1e3352',
  },
  inspection: {
    en: ['25% off the full inspection', 'Book now'],
    ar: ['خصم 25% على الفحص الكامل', 'احجز الآن'],
    tone: '#0a4f55',
  },
};

function bankLogo(name: string): string | null {
  // 1-ar gives bank 1 in Arabic; a missing or different language part falls back to English.
  const [id, language] = name.split('-');
  const bank = banks[id];
  if (!bank) return null;
  const arabic = language === 'ar';
  // Mark 2 has an open arc, so it is stroked with a width of 6 and left unfilled, while the others
  // are filled with no stroke. The limit of 178 keeps the name inside the 240 units: English runs
  // from 58 to at most 236, Arabic from 180 back to 2.
  return svg(
    240,
    60,
    `<path d="${bank.mark}" fill="${id === '2' ? 'none' : bank.tone}" stroke="${bank.tone}" stroke-width="${id === '2' ? 6 : 0}" transform="translate(${arabic ? 188 : 4} 0)"/>` +
      lettering(arabic ? bank.ar : bank.en, {
        x: arabic ? 180 : 58,
        y: 39,
        size: 25,
        fill: bank.tone,
        maxWidth: 178,
      }),
  );
}

function offerStrip(name: string): string | null {
  const [key, language] = name.split('-');
  const offer = offers[key];
  if (!offer) return null;
  const arabic = language === 'ar';
  const [title, action] = arabic ? offer.ar : offer.en;
  // Car and title share the width: a scene of 640 at .36 takes about 230, so in Arabic it ends
  // near 250 and the title, starting at 690 and at most 430 wide, stops at 260. The English layout
  // swaps the sides. The action is centred on its button: 540 + 75 = 615, or 30 + 75 = 105.
  return svg(
    720,
    160,
    `<rect width="720" height="160" rx="16" fill="${offer.tone}"/>` +
      `<g transform="${arabic ? 'translate(20 20) scale(.36)' : 'translate(470 20) scale(.36)'}">${carSide(carShapes.crossover, 'f4f4f1', 1)}</g>` +
      lettering(title, { x: arabic ? 690 : 30, y: 72, size: 34, maxWidth: 430 }) +
      `<rect x="${arabic ? 540 : 30}" y="94" width="150" height="42" rx="21" fill="#fff"/>` +
      lettering(action, { x: arabic ? 615 : 105, y: 122, size: 20, fill: offer.tone, anchor: 'middle' }),
  );
}

/** The three steps of an ad made with photos. */
function steps(name: string): string | null {
  const arabic = name.endsWith('Ar');
  if (!name.startsWith('AI-Step')) return null;
  const texts = arabic
    ? ['صوّر السيارة', 'يفحصها الذكاء الاصطناعي', 'انشر إعلانك']
    : ['Take the photos', 'AI inspects', 'Publish'];
  // Drawn around the point 0, 0, so that the translate below puts their middle on the centre of
  // the white circle.
  const marks = [
    'M-18-8h8l4-6h12l4 6h8v22h-36zM0-3a7 7 0 1 0 .1 0z',
    'M-16 14V-2l6-10h20l6 10v16zM-9 0h18M-6 8h12',
    'M0 16V-12M-12 0L0-12 12 0',
  ];
  return svg(
    720,
    800,
    texts
      .map((text, index) => {
        // Cards are 248 high with gaps of 28, so they start at 0, 276 and 552 and the last one
        // ends exactly at the height of 800.
        const y = index * 276;
        const x = arabic ? 596 : 124;
        // The step number is a Latin digit even in the Arabic layout, so lettering starts it at
        // its left edge. That is why it stands at 465 and not at 484, the right edge of the Arabic
        // text below it.
        return (
          `<rect y="${y}" width="720" height="248" rx="25" fill="#eeeafd"/><circle cx="${x}" cy="${y + 124}" r="76" fill="#fff"/>` +
          `<path transform="translate(${x} ${y + 124}) scale(2.1)" d="${marks[index]}" fill="none" stroke="#6d4ae8" stroke-width="2.4" stroke-linejoin="round" stroke-linecap="round"/>` +
          lettering(String(index + 1), { x: arabic ? 465 : 236, y: y + 106, size: 32, fill: '#6d4ae8' }) +
          lettering(text, { x: arabic ? 484 : 236, y: y + 158, size: 42, fill: '#4b2fb8', maxWidth: 440 })
        );
      })
      .join(''),
  );
}

const kinds: Record<string, (name: string) => string | null> = {
  banks: bankLogo,
  offers: offerStrip,
  MobileApp: steps,
};
export const logoPicture = (folder: string, name: string) => kinds[folder]?.(name) ?? null;
