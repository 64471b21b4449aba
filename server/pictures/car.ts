/*
 * Turns a picture name into an SVG of a car, seen from outside or inside. The carPicture function
 * takes the name apart and hands its colours and scene number to the drawing for that view. Side
 * views are built here by carSide, which the banners use too, while ends and interiors come from
 * their own modules. Outside views are then enlarged and set on scenery.
 */
import type { BodyName } from '../data/options';
import { type CarShape, carShapes } from './carShapes';
import { carFront, carRear } from './carEnds';
import { dashboard, frontSeats, wheelCloseUp } from './carInside';
import { paintShades, photo, svg } from './paint';
import { ground } from './scenery';
import { wheel } from './wheel';

/**
 * The y on which tyres rest. Car drawings elsewhere use 290 as well, so changing it here alone
 * would separate them.
 */
export const GROUND = 290;

/** Cars in one picture need their own SVG ids for paint and outline. */
export function carSide(shape: CarShape, paint: string, style: number, name = ''): string {
  const shades = paintShades(paint);
  // Larger wheels get a higher centre so that they still touch the ground: a radius of 40 puts it
  // at 250.
  const axle = GROUND - shape.radius;
  // The arches are 7 units larger than the wheels and are drawn inside the shell's clip path, so
  // their dark discs never spill outside the body.
  const arches = shape.wheels
    .map((x) => `<circle cx="${x}" cy="${axle}" r="${shape.radius + 7}" fill="#14181c"/>`)
    .join('');
  const [mirrorX, mirrorY] = shape.mirror;
  // The order is the layering, from shadow through body, trim and glass to the wheels on top. The
  // glass gradient has no name in its id because its colours do not depend on the car.
  return (
    `<defs><clipPath id="shell${name}"><path d="${shape.shell}"/></clipPath>` +
    `<linearGradient id="paint${name}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${shades.light}"/><stop offset=".42" stop-color="${shades.base}"/><stop offset="1" stop-color="${shades.shade}"/></linearGradient>` +
    `<linearGradient id="glass" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#4a5b69"/><stop offset="1" stop-color="#1f2a33"/></linearGradient></defs>` +
    `<ellipse cx="${(shape.wheels[0] + shape.wheels[1]) / 2}" cy="${GROUND}" rx="${(shape.wheels[1] - shape.wheels[0]) * 0.86}" ry="9" fill="#10161c" opacity=".28"/>` +
    `<path d="${shape.shell}" fill="url(#paint${name})"/>` +
    `<g clip-path="url(#shell${name})"><rect x="60" y="243" width="520" height="40" fill="${shades.deep}"/>` +
    `<rect x="60" y="258" width="520" height="20" fill="#1b2025"/>${arches}</g>` +
    (shape.dark ?? []).map((path) => `<path d="${path}" fill="#242b31"/>`).join('') +
    shape.glass.map((path) => `<path d="${path}" fill="url(#glass)"/>`).join('') +
    `<g fill="none" stroke="${shades.line}" stroke-width="1.6" opacity=".55">${shape.lines.map((path) => `<path d="${path}"/>`).join('')}</g>` +
    shape.handles
      .map(
        ([x, y]) =>
          `<rect x="${x}" y="${y}" width="20" height="4" rx="2" fill="${shades.light}" stroke="${shades.line}" stroke-width=".8"/>`,
      )
      .join('') +
    `<path d="${shape.head}" fill="#fbf3d4"/><path d="${shape.tail}" fill="#c8282d"/>` +
    `<rect x="${mirrorX - 8}" y="${mirrorY}" width="18" height="12" rx="5" fill="${shades.shade}"/>` +
    shape.wheels.map((x) => wheel(x, axle, shape.radius, style)).join('')
  );
}

/** Draws a car larger around the place where it stands. */
const closer = (car: string, scale = 1.13) =>
  `<g transform="translate(${(320 * (1 - scale)).toFixed(1)} ${(GROUND * (1 - scale) + 8).toFixed(1)}) scale(${scale})">${car}</g>`;

/** "sedan-side-b9322f-2a2d31-4": body, view, paint, seats and a number for the scene. */
export function carPicture(name: string): string | null {
  // Only lowercase hex colours and a number of one to four digits pass, so the scene lies between
  // 0 and 9999.
  const match = /^([a-z]+)-([a-z]+)-([0-9a-f]{6})-([0-9a-f]{6})-(\d{1,4})$/.exec(name);
  const shape = match && carShapes[match[1] as BodyName];
  if (!shape) return null;
  const [, body, view, paint, trim] = match;
  const scene = Number(match[5]);
  // Enlarges around x 320 on the ground line, then moves the car down by 8, so the ground point
  // lands at y 298 at any scale. Without a scale, the default of 1.13 applies.
  const outside = (car: string, scale?: number) => photo(ground(scene) + closer(car, scale));
  switch (view) {
    case 'side':
      return outside(carSide(shape, paint, scene));
    case 'left':
      // Flips within the 640-wide frame, so x 100 becomes 540 and the car stays in the picture.
      return outside(`<g transform="translate(640 0) scale(-1 1)">${carSide(shape, paint, scene)}</g>`);
    case 'front':
      return outside(carFront(body as BodyName, paint, scene), 1.26);
    case 'rear':
      return outside(carRear(body as BodyName, paint, scene), 1.26);
    case 'dash':
      return photo(dashboard(trim, scene));
    case 'seats':
      return photo(frontSeats(trim));
    case 'wheel':
      return photo(wheelCloseUp(paint, scene));
    case 'cut':
      // No scenery here. The shift shows x 64 to 584 and y 84 to 304 of the drawing, which puts
      // the ground at 206 and leaves room for the shadow.
      return svg(520, 220, `<g transform="translate(-64 -84)">${carSide(shape, paint, scene)}</g>`);
    // The pattern accepts any lowercase word as a view, so unknown ones end here.
    default:
      return null;
  }
}
