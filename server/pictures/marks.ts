/*
 * Draws make logos, profile portraits, showroom covers and article covers, with the choices of
 * colour and car taken from a number in the name, so the same name gives the same picture. Cars
 * come from carSide and are set into each scene with a translate and a scale; later elements cover
 * earlier ones, which decides what stands in front. Colours are kept as six digits without the #
 * sign, since mix and carSide take them that way, and the sign is added where a colour is written
 * into the SVG. The percent signs in the themes are lettered once, when the module loads.
 */
import { makeOf } from '../data/catalogue';
import { carShapes } from './carShapes';
import { carSide } from './car';
import { lettering } from './lettering';
import { mix, svg } from './paint';
import { ground } from './scenery';

const tones = ['0b6e75', '0a4f55', '7a4b8f', '2f6296', 'b8562f', '3e6b50', '8f2a2c', '54616c'];
/**
 * Takes the first run of digits and falls back to 0, so garage-2-tall gives 2 and a name without
 * digits still gets a picture.
 */
const numberIn = (name: string) => Number(/\d+/.exec(name)?.[0] ?? 0);

/** A make's initials in a plain frame; no real logo is drawn. */
export function makeLogo(name: string): string | null {
  const make = makeOf(Number(name));
  if (!make) return null;
  const words = make.MakeName.split(/[ -]+/);
  // A name of several words gives the first letter of each, so North-Star becomes NS; a single
  // word gives its first two letters as written, so Abcde becomes Ab.
  const initials = words.length > 1 ? words.map((word) => word[0]).join('') : make.MakeName.slice(0, 2);
  // Tone and frame both come from MakeID. Id 13 gets tone 5 and frame 1; because 4 divides 8, a
  // given tone is paired with the same frame each time.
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
      lettering(initials, { x: 60, y: 74, size: 38, fill: tone, anchor: 'middle' }),
  );
}

/**
 * Returns a picture for whatever name comes in: a head and shoulders if it starts with person,
 * otherwise a car in a white circle.
 */
export function portrait(name: string): string {
  const number = numberIn(name);
  const tone = tones[number % tones.length];
  // Mostly white with a little of the tone: 0b6e75 at a share of 0.78 becomes c9dfe1.
  const back = `<rect width="200" height="200" fill="#${mix(tone, 'ffffff', 0.78)}"/>`;
  if (!name.startsWith('person')) {
    const body = Object.values(carShapes)[number % 5];
    return svg(
      200,
      200,
      `${back}<circle cx="100" cy="100" r="74" fill="#fff"/><g transform="translate(15 42) scale(.262)">${carSide(body, tone, number)}</g>`,
    );
  }
  return svg(
    200,
    200,
    `${back}<circle cx="100" cy="80" r="36" fill="#${tone}"/><path d="M28 200C28 152 58 130 100 130S172 152 172 200Z" fill="#${tone}"/>`,
  );
}

/** Cars in a row before a showroom. */
export function coverPicture(name: string): string {
  const number = numberIn(name);
  const paints = ['f4f4f1', 'b9322f', '2f6296', '7b848c', '23272b'];
  const bodies = Object.values(carShapes);
  // Steps the body by one and the paint by two per place, so the three cars differ in both. With
  // number 1, places 1, 2 and 3 take bodies 2, 3, 4 and paints 3, 0, 2. The fixed 8 relies on
  // carShapes holding at least eight bodies; with fewer, carSide could be handed undefined.
  const car = (place: number, x: number, y: number, scale: number) => {
    const body = bodies[(number + place) % 8];
    return `<g transform="translate(${x} ${y}) scale(${scale})">${carSide(body, paints[(number + place * 2) % 5], number, String(place))}</g>`;
  };
  // The third car comes last and is larger, so it overlaps the other two and looks nearer.
  return svg(
    640,
    360,
    ground(number % 4) + car(1, -70, 116, 0.55) + car(2, 340, 116, 0.55) + car(3, 110, 116, 0.68),
  );
}

/** What stands beside the car on the cover of an article, by its theme; narrow cards cut 70 off both ends. */
const themes: Record<string, string> = {
  electric:
    '<g transform="translate(508 118)"><rect width="52" height="164" rx="12" fill="#0b6e75"/><rect x="9" y="12" width="34" height="44" rx="6" fill="#cfe9ea"/><path d="M29 18L17 38h9l-3 13 12-20h-9z" fill="#0b6e75"/><path d="M0 90C-34 90-30 150-58 118" fill="none" stroke="#1b2025" stroke-width="6" stroke-linecap="round"/></g>',
  garage:
    '<g><rect x="36" y="52" width="14" height="240" fill="#54616c"/><rect x="590" y="52" width="14" height="240" fill="#54616c"/><rect x="36" y="44" width="568" height="14" rx="4" fill="#3b4650"/><g fill="#e3b430"><rect x="50" y="276" width="60" height="10" rx="4"/><rect x="530" y="276" width="60" height="10" rx="4"/></g></g>',
  money:
    '<g><g fill="#e3b430" stroke="#b97f17" stroke-width="3" transform="translate(-48 14)"><ellipse cx="566" cy="270" rx="38" ry="12"/><ellipse cx="566" cy="256" rx="38" ry="12"/><ellipse cx="566" cy="242" rx="38" ry="12"/><ellipse cx="500" cy="278" rx="32" ry="10"/></g><circle cx="134" cy="64" r="44" fill="#0a4f55"/>' +
    lettering('%', { x: 134, y: 78, size: 40, anchor: 'middle' }) +
    '</g>',
  offer:
    '<g transform="translate(44 -26) rotate(-12 92 96)"><path d="M40 60H124L156 96L124 132H40Z" fill="#d92d35"/><circle cx="128" cy="96" r="8" fill="#fff"/>' +
    lettering('%', { x: 78, y: 110, size: 38, anchor: 'middle' }) +
    '</g>',
  city: '<g fill="#8fa3b3" opacity=".6"><rect x="40" y="70" width="70" height="170"/><rect x="126" y="110" width="54" height="130"/><rect x="470" y="60" width="60" height="180"/><rect x="546" y="98" width="66" height="142"/></g><g fill="#fff" opacity=".7"><path d="M52 86h14v14H52zM82 86h14v14H82zM52 116h14v14H52zM82 116h14v14H82zM482 78h12v14h-12zM506 78h12v14h-12zM482 110h12v14h-12zM506 110h12v14h-12z"/></g>',
  road: '<circle cx="520" cy="84" r="34" fill="#f6d488"/><path d="M0 322H90M150 322H240M300 322H390M450 322H540M600 322H640" stroke="#fff" stroke-width="7"/>',
};

/** "garage-2": a theme and a number that chooses the car; "garage-2-tall" has more sky and street. */
export function articlePicture(name: string): string | null {
  // Only the part before the first hyphen chooses the theme; an unknown one gives null before a
  // car is drawn.
  const theme = themes[name.split('-')[0]];
  if (!theme) return null;
  const number = numberIn(name);
  const bodies = Object.values(carShapes);
  const paints = ['0b6e75', 'b9322f', 'f4f4f1', '2f6296'];
  const car = carSide(bodies[number % 8], paints[number % 4], number);
  // The theme goes in before the car, so the car covers it where they meet, and it stays outside
  // the car's scaling because its coordinates are those of the full scene.
  const scene = `${theme}<g transform="translate(34 30) scale(.86 .9)">${car}</g>`;
  // Only the ground is stretched to the taller format: 360 times 1.333 fills the 480. Car and
  // theme are moved down by 76 instead, as stretching them would distort their shape.
  return name.endsWith('-tall')
    ? svg(
        640,
        480,
        `<g transform="scale(1 1.333)">${ground(number)}</g><g transform="translate(0 76)">${scene}</g>`,
      )
    : svg(640, 360, ground(number) + scene);
}
