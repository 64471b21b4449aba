import { makeOf } from '../data/catalogue';
import { carShapes } from './carShapes';
import { carSide } from './car';
import { escapeText, mix, svg } from './paint';
import { ground } from './scenery';

const tones = ['0b6e75', '0a4f55', '7a4b8f', '2f6296', 'b8562f', '3e6b50', '8f2a2c', '54616c'];
const numberIn = (name: string) => Number(/\d+/.exec(name)?.[0] ?? 0);

/** The initials of a make in a quiet frame; no make's own sign is drawn. */
export function makeLogo(name: string): string | null {
  const make = makeOf(Number(name));
  if (!make) return null;
  const words = make.MakeName.split(/[ -]+/);
  const initials = words.length > 1 ? words.map((word) => word[0]).join('') : make.MakeName.slice(0, 2);
  const tone = `#${tones[make.MakeID % tones.length]}`;
  const frames = [
    '<circle cx="60" cy="60" r="50"/>',
    '<rect x="12" y="20" width="96" height="80" rx="26"/>',
    '<path d="M60 8L108 34V86L60 112L12 86V34Z" stroke-linejoin="round"/>',
    '<ellipse cx="60" cy="60" rx="54" ry="40"/>',
  ];
  return svg(
    120,
    120,
    `<g fill="#fff" stroke="${tone}" stroke-width="5">${frames[make.MakeID % frames.length]}</g>` +
      `<text x="60" y="74" text-anchor="middle" font-family="Almarai,Arial,sans-serif" font-weight="800" font-size="38" fill="${tone}">${escapeText(initials)}</text>`,
  );
}

export function portrait(name: string): string {
  const number = numberIn(name);
  const tone = tones[number % tones.length];
  const back = `<rect width="200" height="200" fill="#${mix(tone, 'ffffff', 0.78)}"/>`;
  if (!name.startsWith('person')) {
    const body = Object.values(carShapes)[number % 5];
    return svg(
      200,
      200,
      `${back}<circle cx="100" cy="100" r="74" fill="#fff"/><g transform="translate(34 54) scale(.205)">${carSide(body, tone, number)}</g>`,
    );
  }
  const skin = ['e8b98f', 'd9a074', 'c68a5e'][number % 3];
  const hair = ['2a2320', '4a3528', '1c1c20'][number % 3];
  return svg(
    200,
    200,
    `${back}<path d="M30 200C30 150 60 134 100 134S170 150 170 200Z" fill="#${tone}"/><rect x="84" y="106" width="32" height="40" rx="14" fill="#${mix(skin, '000000', 0.12)}"/>` +
      `<circle cx="100" cy="84" r="36" fill="#${skin}"/><path d="M62 84C58 44 84 36 102 38C130 38 142 58 138 84C132 70 118 62 100 64C82 62 68 70 62 84Z" fill="#${hair}"/>`,
  );
}

/** Cars in a row before a showroom. */
export function coverPicture(name: string): string {
  const number = numberIn(name);
  const paints = ['f4f4f1', 'b9322f', '2f6296', '7b848c', '23272b'];
  const bodies = Object.values(carShapes);
  const car = (place: number, x: number, y: number, scale: number) =>
    `<g transform="translate(${x} ${y}) scale(${scale})">${carSide(
      bodies[(number + place) % 8],
      paints[(number + place * 2) % 5],
      number,
    )
      .replaceAll('"paint"', `"paint${place}"`)
      .replaceAll('#paint', `#paint${place}`)
      .replaceAll('"shell"', `"shell${place}"`)
      .replaceAll('#shell', `#shell${place}`)}</g>`;
  return svg(
    640,
    360,
    ground(number % 4) + car(1, -70, 116, 0.55) + car(2, 340, 116, 0.55) + car(3, 110, 116, 0.68),
  );
}

export function articlePicture(name: string): string {
  const number = numberIn(name);
  const bodies = Object.values(carShapes);
  const paints = ['0b6e75', 'b9322f', 'f4f4f1', '2f6296'];
  return svg(640, 360, ground(number) + carSide(bodies[number % 8], paints[number % 4], number));
}
