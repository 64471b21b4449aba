/*
 * Draws pictures of service places: a full scene, or a square sign when the name ends in -sign.
 * providerPicture splits the name into a kind and a number, and the number settles the tone, the
 * cars and small shifts in the layout, so a place keeps its look between requests. Each scene is a
 * string of shapes laid over the ground from back to front, and moving a piece in that order
 * changes what hides what. The sign takes its tone from the same number and so matches its scene.
 */
import { carSide } from './car';
import { carShapes } from './carShapes';
import { icons } from './icons';
import { mix, svg } from './paint';
import { ground } from './scenery';
import { wheel } from './wheel';

const tones = ['0b6e75', 'b8562f', '2f6296', '3e6b50', '7a4b8f', '8f2a2c', '54616c', 'a8792a'];
const paints = ['f4f4f1', 'b9322f', '2f6296', '7b848c', 'd9722e', '3e6b50', 'bfc5ca'];
const bodies = Object.values(carShapes);

/** A car with its wheels on the line `y`. */
const car = (number: number, x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y - 290 * scale}) scale(${scale})">${carSide(
    bodies[number % 8],
    paints[number % paints.length],
    number,
    String(x),
  )}</g>`;

/**
 * Rescales a path from the 24 grid to the wanted size. The stroke grows with it: at size 88 the
 * factor is about 3.67 and a width of 1.9 shows as nearly 7. The name must be a key of icons,
 * because a missing one would put the word undefined into the path.
 */
const icon = (name: string, x: number, y: number, size: number, color = '#fff') =>
  `<path transform="translate(${x} ${y}) scale(${size / 24})" d="${icons[name]}" fill="none" stroke="${color}" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Two bays under a sign: one car on the lift, one leaving. */
function workshop(number: number, tone: string) {
  const wall = mix(tone, 'ffffff', 0.84);
  const bay = (x: number) =>
    `<rect x="${x}" y="104" width="250" height="150" fill="#2b343b"/><rect x="${x}" y="104" width="250" height="22" fill="#8c959d"/><path d="M${x} 111h250M${x} 118h250" stroke="#59636c" stroke-width="2"/>`;
  // The sign icons move left by 0, 6 or 12 with the number: for number 2 they stand at 250, 296
  // and 342. The lift's bar has its top at 206, the same line the small car's wheels are given, so
  // the two must be changed together. Both cars follow their bays, or the dark openings would
  // cover them.
  return (
    `<rect x="30" y="42" width="580" height="212" fill="#${wall}"/><rect x="18" y="34" width="604" height="52" rx="6" fill="#${tone}"/>` +
    ['wrench', 'oil', 'wheel']
      .map((name, place) => icon(name, 262 + place * 46 - (number % 3) * 6, 46, 28))
      .join('') +
    bay(52) +
    bay(338) +
    '<path d="M92 130v124M262 130v124" stroke="#e3b430" stroke-width="9"/><rect x="86" y="206" width="182" height="8" rx="3" fill="#e3b430"/>' +
    car(number + 2, 76, 206, 0.32) +
    '<path d="M366 176h70M366 204h70" stroke="#59636c" stroke-width="5"/><g fill="#b9c1c8"><rect x="372" y="156" width="10" height="18"/><rect x="390" y="150" width="10" height="24"/><rect x="410" y="160" width="16" height="14"/></g>' +
    car(number, 262, 312, 0.56)
  );
}

/** Posts under a roof, and a car at one of them. */
function station(number: number, tone: string) {
  // The icon is inside the post's own group, so its position counts from the post's corner and
  // moves along with it.
  const post = (x: number) =>
    `<g transform="translate(${x} 138)"><rect width="42" height="126" rx="9" fill="#${tone}"/><rect x="7" y="10" width="28" height="34" rx="5" fill="#dff2f2"/>${icon('charge', 10, 15, 22, `#${tone}`)}<circle cx="21" cy="62" r="6" fill="#7fe0a2"/></g>`;
  // The cable begins at x 152, the right edge of the first post (110 + 42), so moving that post
  // means moving the cable as well. The car is painted last and covers the cable where they cross.
  return (
    `<g fill="#8c959d"><rect x="70" y="70" width="12" height="194"/><rect x="558" y="70" width="12" height="194"/></g><path d="M24 44H616L600 84H40Z" fill="#${tone}"/><rect x="40" y="80" width="560" height="6" fill="#fff" opacity=".7"/>` +
    post(110) +
    post(number % 2 ? 300 : 330) +
    post(496) +
    '<path d="M152 190c46 0 20 74 66 62" fill="none" stroke="#1b2025" stroke-width="6" stroke-linecap="round"/>' +
    car(number, 150, 316, 0.66)
  );
}

/** A truck that carries a car. */
function helper(number: number, tone: string) {
  const dark = mix(tone, '10161c', 0.35);
  // The carried car comes first with its wheels on 226, the top of the bed. The truck's own wheels
  // come last, so that they lie over the chassis.
  return (
    car(number + 1, 28, 226, 0.62) +
    `<path d="M26 226H430V250H14Z" fill="#${dark}"/><path d="M30 250H580V276H30Z" fill="#2b343b"/>` +
    `<path d="M428 258V128q0-12 12-12h76q12 0 18 10l34 62 22 10q12 6 12 18v42z" fill="#${tone}"/><path d="M456 136h54l30 52h-84z" fill="#2b3b46"/><rect x="452" y="102" width="58" height="14" rx="6" fill="#f0a020"/><rect x="584" y="214" width="18" height="16" rx="4" fill="#fbf3d4"/><path d="M428 206h170" stroke="#fff" stroke-width="6" opacity=".8"/>` +
    [112, 190, 520].map((x) => wheel(x, 282, 32, 1)).join('')
  );
}

const kinds = {
  workshop: { draw: workshop, icon: 'wrench' },
  station: { draw: station, icon: 'charge' },
  helper: { draw: helper, icon: 'tow' },
};

const frames = [
  '<circle cx="100" cy="100" r="74"/>',
  '<rect x="28" y="28" width="144" height="144" rx="40"/>',
  '<path d="M100 22L168 60V140L100 178L32 140V60Z" stroke-linejoin="round" stroke-width="10"/>',
  '<path d="M100 22L170 48V104C170 146 138 168 100 180C62 168 30 146 30 104V48Z"/>',
];

/** "workshop-12": the place itself; "workshop-12-sign": its sign. */
export function providerPicture(name: string): string | null {
  // A name that doesn't fit the pattern gives an empty list, so kind is undefined, the lookup
  // finds nothing and the result is null.
  const [, kind, digits, sign] = /^([a-z]+)-(\d{1,4})(-sign)?$/.exec(name) ?? [];
  const look = kinds[kind as keyof typeof kinds];
  if (!look) return null;
  const number = Number(digits);
  // For workshop-12 this is tone 4, 7a4b8f, and the sign gets frame 0, the circle.
  const tone = tones[number % tones.length];
  if (!sign) return svg(640, 360, ground(number) + look.draw(number, tone));
  // The icon is centred by 56 + 88 + 56 = 200 and is drawn after the filled frame, so its white
  // lines stay visible.
  return svg(
    200,
    200,
    `<rect width="200" height="200" fill="#${mix(tone, 'ffffff', 0.86)}"/><g fill="#${tone}" stroke="#${tone}">${frames[number % 4]}</g>${icon(look.icon, 56, 56, 88)}`,
  );
}
