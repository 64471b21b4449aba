import type { BodyName } from '../data/options';
import { type CarShape, carShapes } from './carShapes';
import { paintShades, svg } from './paint';
import { ground } from './scenery';

function wheel(x: number, y: number, radius: number, style: number): string {
  const rim = radius * 0.66;
  const spokes = [5, 6, 7, 10][style % 4];
  const arms = Array.from({ length: spokes }, (_, index) => {
    const angle = (index / spokes) * Math.PI * 2 - Math.PI / 2;
    return `M${x} ${y}L${(x + Math.cos(angle) * rim * 0.92).toFixed(1)} ${(y + Math.sin(angle) * rim * 0.92).toFixed(1)}`;
  }).join('');
  return (
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="#1b2025"/>` +
    `<circle cx="${x}" cy="${y}" r="${rim}" fill="#59636c"/>` +
    `<path d="${arms}" stroke="#d7dde2" stroke-width="${(50 / spokes).toFixed(1)}" stroke-linecap="round"/>` +
    `<circle cx="${x}" cy="${y}" r="${rim}" fill="none" stroke="#e4e8eb" stroke-width="3"/>` +
    `<circle cx="${x}" cy="${y}" r="${radius * 0.13}" fill="#8c959d"/>`
  );
}

export const GROUND = 290;

export function carSide(shape: CarShape, paint: string, style: number): string {
  const shades = paintShades(paint);
  const axle = GROUND - shape.radius;
  const arches = shape.wheels
    .map((x) => `<circle cx="${x}" cy="${axle}" r="${shape.radius + 7}" fill="#14181c"/>`)
    .join('');
  const [mirrorX, mirrorY] = shape.mirror;
  return (
    `<defs><clipPath id="shell"><path d="${shape.shell}"/></clipPath>` +
    `<linearGradient id="paint" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${shades.light}"/><stop offset=".42" stop-color="${shades.base}"/><stop offset="1" stop-color="${shades.shade}"/></linearGradient>` +
    `<linearGradient id="glass" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#4a5b69"/><stop offset="1" stop-color="#1f2a33"/></linearGradient></defs>` +
    `<ellipse cx="325" cy="${GROUND}" rx="252" ry="9" fill="#10161c" opacity=".28"/>` +
    `<path d="${shape.shell}" fill="url(#paint)"/>` +
    `<g clip-path="url(#shell)"><rect x="60" y="243" width="520" height="40" fill="${shades.deep}"/>` +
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

/** "sedan-side-b9322f-2a2d31-4": body, view, paint, seats and a number for the scene. */
export function carPicture(name: string): string | null {
  const match = /^([a-z]+)-([a-z]+)-([0-9a-f]{6})-([0-9a-f]{6})-(\d+)$/.exec(name);
  const shape = match && carShapes[match[1] as BodyName];
  if (!shape) return null;
  const scene = Number(match[5]);
  return svg(640, 360, ground(scene) + carSide(shape, match[3], scene));
}
