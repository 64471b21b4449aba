/*
 * Holds small simplified flags as SVG markup in a frame of 90 by 60 and returns one by its key.
 * Helpers produce stripes, wedges, stars and toothed edges, and the table joins their output with
 * hand-drawn paths. Joined parts are painted in order, so the stripes come first and emblems after
 * them. The table is filled when the module loads, so the helpers and colours it uses must be
 * defined above it.
 */
import { svg } from './paint';

/**
 * Three colours give stripes at y 0, 20 and 40. Each is half a unit taller than its share, so no
 * thin gap shows between neighbours, and the next stripe covers the excess.
 */
const rows = (...colors: string[]) =>
  colors
    .map(
      (color, index) =>
        `<rect y="${(index * 60) / colors.length}" width="90" height="${60 / colors.length + 0.5}" fill="${color}"/>`,
    )
    .join('');
const columns = (...colors: string[]) =>
  colors
    .map(
      (color, index) =>
        `<rect x="${(index * 90) / colors.length}" width="${90 / colors.length + 0.5}" height="60" fill="${color}"/>`,
    )
    .join('');
/**
 * The reach is the x of the tip, by default half the flag's width.
 */
const wedge = (color: string, reach = 45) => `<path d="M0 0L${reach} 30L0 60Z" fill="${color}"/>`;
/**
 * Goes round twice as many corners as there are points, switching between the full radius and 0.42
 * of it. Starting at minus a quarter turn puts the first point at the top: a star at 15, 30 with
 * radius 6 begins at 15, 24.
 */
const star = (x: number, y: number, radius: number, color: string, points = 5) =>
  `<path fill="${color}" d="M${Array.from({ length: points * 2 }, (_, index) => {
    const reach = index % 2 ? radius * 0.42 : radius;
    const angle = (index * Math.PI) / points - Math.PI / 2;
    return `${(x + Math.cos(angle) * reach).toFixed(1)} ${(y + Math.sin(angle) * reach).toFixed(1)}`;
  }).join('L')}Z"/>`;
/**
 * Fills the left side up to x, with tips reaching 11 further. With 5 teeth each is 12 high, so the
 * first tip is at y 6 and the edge is back at x when y is 12.
 */
const teeth = (x: number, color: string, count: number) =>
  `<path fill="${color}" d="M0 0H${x}${Array.from({ length: count }, (_, index) => `L${x + 11} ${((index + 0.5) * 60) / count}L${x} ${((index + 1) * 60) / count}`).join('')}H0Z"/>`;

/**
 * Shared by several flags, so a new value changes all of them.
 */
const RED = '#ce1126';
const GREEN = '#007a3d';
/**
 * A shape without a fill is painted black, the SVG default, and the dark shape at the left of kw
 * relies on that.
 */
const flags: Record<string, string> = {
  jo: rows('#000', '#fff', GREEN) + wedge(RED) + star(15, 30, 6, '#fff', 7),
  sa: `<rect width="90" height="60" fill="#165d31"/><path d="M22 42h42M60 39v6" stroke="#fff" stroke-width="2.5"/><path d="M22 26c4-8 8-8 10 0m4 0c2-10 6-10 8 0m4 0c4-8 8-8 10 0M24 30h40" fill="none" stroke="#fff" stroke-width="2.6"/>`,
  ae: rows(GREEN, '#fff', '#000') + `<rect width="23" height="60" fill="${RED}"/>`,
  ps: rows('#000', '#fff', GREEN) + wedge(RED, 30),
  iq:
    rows(RED, '#fff', '#000') +
    `<path d="M30 33h6v-6m5 6h8v-5m5 5h6v-6" fill="none" stroke="${GREEN}" stroke-width="2.6"/>`,
  kw: rows(GREEN, '#fff', RED) + '<path d="M0 0L22 20V40L0 60Z"/>',
  qa: `<rect width="90" height="60" fill="#8a1538"/>${teeth(26, '#fff', 9)}`,
  bh: `<rect width="90" height="60" fill="${RED}"/>${teeth(26, '#fff', 5)}`,
  om:
    rows('#fff', RED, GREEN) +
    `<rect width="23" height="60" fill="${RED}"/><path d="M7 8l9 9m0-9l-9 9" stroke="#fff" stroke-width="2.5"/>`,
  eg: rows(RED, '#fff', '#000') + '<path d="M45 23l5 4-2 10h-6l-2-10z" fill="#c09300"/>',
  lb:
    `<rect width="90" height="60" fill="#fff"/><path d="M0 0h90v15H0zM0 45h90v15H0z" fill="${RED}"/>` +
    '<path d="M45 17l5 7h-3l6 7h-4l7 8H34l7-8h-4l6-7h-3zM43.5 39h3v4h-3z" fill="#00a651"/>',
  tr: `<rect width="90" height="60" fill="#e30a17"/><circle cx="34" cy="30" r="15" fill="#fff"/><circle cx="38" cy="30" r="12" fill="#e30a17"/>${star(55, 30, 7, '#fff')}`,
  de: rows('#000', '#d00', '#ffce00'),
  gb:
    '<rect width="90" height="60" fill="#012169"/><path d="M0 0L90 60M90 0L0 60" stroke="#fff" stroke-width="12"/><path d="M0 0L90 60M90 0L0 60" stroke="#c8102e" stroke-width="5"/>' +
    '<path d="M45 0V60M0 30H90" stroke="#fff" stroke-width="20"/><path d="M45 0V60M0 30H90" stroke="#c8102e" stroke-width="12"/>',
  us:
    rows('#b22234', '#fff', '#b22234', '#fff', '#b22234', '#fff', '#b22234') +
    `<rect width="40" height="34" fill="#3c3b6e"/>${[8, 20, 32].flatMap((x) => [7, 17, 27].map((y) => star(x, y, 3, '#fff'))).join('')}`,
  fr: columns('#0055a4', '#fff', '#ef4135'),
};

/**
 * The type promises a string for any key, but an unlisted one such as xx gives undefined at run
 * time, hence the test that returns null.
 */
export const flagPicture = (name: string) => (flags[name] ? svg(90, 60, flags[name]) : null);
