/*
 * Draws a car seen from the front or from behind, from a small table of measurements for each
 * body. Both views begin with trunk, which lays down the shadow, tyres, cabin and shell, and then
 * add their own lights, trim and number plate on top. Nearly everything is measured from the car's
 * left edge and its shoulder, with the right half found by reflection about the middle of a
 * 640-wide picture.
 */
import type { BodyName } from '../data/options';
import { lettering } from './lettering';
import { paintShades } from './paint';

/** Half widths and the roof's height of a car seen from its ends, on the ground at y 290. */
const sizes: Record<BodyName, { wide: number; roof: number; top: number; shoulder: number; tyre: number }> = {
  sedan: { wide: 122, roof: 74, top: 130, shoulder: 186, tyre: 46 },
  coupe: { wide: 126, roof: 72, top: 140, shoulder: 192, tyre: 48 },
  hatchback: { wide: 114, roof: 78, top: 126, shoulder: 184, tyre: 44 },
  wagon: { wide: 122, roof: 80, top: 126, shoulder: 186, tyre: 46 },
  crossover: { wide: 124, roof: 82, top: 112, shoulder: 176, tyre: 54 },
  suv: { wide: 130, roof: 92, top: 96, shoulder: 168, tyre: 60 },
  pickup: { wide: 130, roof: 88, top: 100, shoulder: 170, tyre: 60 },
  van: { wide: 124, roof: 96, top: 78, shoulder: 168, tyre: 48 },
  convertible: { wide: 126, roof: 76, top: 152, shoulder: 194, tyre: 48 },
};
/**
 * The axis of symmetry: the counterpart of any x is MIDDLE * 2 - x, so 198 pairs with 442.
 */
const MIDDLE = 320;
/**
 * The lower edge of the body. It lies 20 above the ground at 290, and the tyres show in that gap.
 */
const FLOOR = 270;

/**
 * Takes markup for the left half and repeats it reversed. Do not pass text, which would read
 * backwards, or elements with ids, which would then occur twice.
 */
const mirrored = (path: string) => `${path}<g transform="translate(${MIDDLE * 2} 0) scale(-1 1)">${path}</g>`;

/** What front and rear share: tyres, cabin with its glass, body. */
function trunk(body: BodyName, paint: string, isRear: boolean): string {
  const { wide, roof, top, shoulder, tyre } = sizes[body];
  const shades = paintShades(paint);
  // For a sedan the body runs from 320 - 122 = 198 to 442, and the cabin's roof is narrower,
  // starting from 320 - 74 = 246.
  const left = MIDDLE - wide;
  const cabinLeft = MIDDLE - roof;
  const open = body === 'convertible';
  const glassTop = top + 11;
  // The glass reaches slightly below the shoulder, where the shell drawn later covers its edge.
  const glassFoot = shoulder + (isRear ? 4 : 2);
  // One closed outline with the right side written as reflected coordinates, so a change to a
  // number on the left needs the same change on the right.
  const cabin =
    `M${left + 16} ${shoulder + 6} L${cabinLeft - 4} ${top + 14} Q${cabinLeft + 4} ${top} ${cabinLeft + 28} ${top - 3}` +
    ` L${MIDDLE * 2 - cabinLeft - 28} ${top - 3} Q${MIDDLE * 2 - cabinLeft - 4} ${top} ${MIDDLE * 2 - cabinLeft + 4} ${top + 14} L${MIDDLE * 2 - left - 16} ${shoulder + 6} Z`;
  const glass = `M${left + 32} ${glassFoot} L${cabinLeft + 8} ${glassTop + 8} Q${cabinLeft + 12} ${glassTop} ${cabinLeft + 24} ${glassTop} L${MIDDLE * 2 - cabinLeft - 24} ${glassTop} Q${MIDDLE * 2 - cabinLeft - 12} ${glassTop} ${MIDDLE * 2 - cabinLeft - 8} ${glassTop + 8} L${MIDDLE * 2 - left - 32} ${glassFoot} Z`;
  const shell =
    `M${left} ${shoulder + 34} Q${left + 2} ${shoulder + 4} ${left + 26} ${shoulder} L${MIDDLE * 2 - left - 26} ${shoulder}` +
    ` Q${MIDDLE * 2 - left - 2} ${shoulder + 4} ${MIDDLE * 2 - left} ${shoulder + 34} L${MIDDLE * 2 - left - 3} ${FLOOR - 10} Q${MIDDLE * 2 - left - 6} ${FLOOR} ${MIDDLE * 2 - left - 16} ${FLOOR} L${left + 16} ${FLOOR} Q${left + 6} ${FLOOR} ${left + 3} ${FLOOR - 10} Z`;
  // Used for convertibles only. The shell is painted later and starts at the shoulder, so the
  // upper 26 units of each seat stay visible.
  const seats = `<g fill="#2b3238"><rect x="${MIDDLE - 58}" y="${shoulder - 26}" width="40" height="40" rx="12"/><rect x="${MIDDLE + 18}" y="${shoulder - 26}" width="40" height="40" rx="12"/></g>`;
  // The shell comes last so that it hides the tops of the tyres and the foot of the cabin. A
  // convertible from behind shows just its seats. From the front it has an unfilled windscreen
  // frame, half-transparent glass and then the seats. The gradient ids are fixed, so two of these
  // drawings with different paints cannot share one SVG.
  return (
    `<defs><linearGradient id="paint" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${shades.light}"/><stop offset=".5" stop-color="${shades.base}"/><stop offset="1" stop-color="${shades.shade}"/></linearGradient>` +
    '<linearGradient id="glass" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#5b6d7b"/><stop offset="1" stop-color="#1f2a33"/></linearGradient></defs>' +
    `<ellipse cx="${MIDDLE}" cy="290" rx="${wide + 14}" ry="8" fill="#10161c" opacity=".28"/>` +
    mirrored(`<rect x="${left + 4}" y="${290 - tyre}" width="34" height="${tyre}" rx="8" fill="#1b2025"/>`) +
    (open && isRear
      ? seats
      : `<path d="${cabin}" fill="${open ? 'none' : 'url(#paint)'}" stroke="${open ? '#2b3238' : 'none'}" stroke-width="7"/>`) +
    (open && isRear ? '' : `<path d="${glass}" fill="url(#glass)" opacity="${open ? 0.55 : 1}"/>`) +
    (open && !isRear ? seats : '') +
    (isRear
      ? ''
      : mirrored(
          `<rect x="${left - 16}" y="${shoulder - 10}" width="28" height="18" rx="8" fill="${shades.shade}"/>`,
        )) +
    `<path d="${shell}" fill="url(#paint)"/>`
  );
}

/**
 * The number on the plate is worked out from the scene, so the same name always gives the same
 * plate: 4 becomes 24-36492.
 */
const plate = (y: number, number: number) =>
  `<rect x="${MIDDLE - 34}" y="${y}" width="68" height="17" rx="3" fill="#fff" stroke="#59636c"/>` +
  lettering(`${20 + (number % 9)}-${31000 + number * 1373}`, {
    x: MIDDLE,
    y: y + 13,
    size: 12,
    fill: '#1b2025',
    anchor: 'middle',
  });

export function carFront(body: BodyName, paint: string, style: number): string {
  const { wide, shoulder } = sizes[body];
  const shades = paintShades(paint);
  const left = MIDDLE - wide;
  const lights = shoulder + 22;
  // All four grilles are built and the remainder of style picks one: 4 takes the first, and 7
  // takes the last, which is just a thin line. The style must be a whole number from zero up, or
  // nothing is found.
  const grilles = [
    `<rect x="${MIDDLE - 46}" y="${lights + 2}" width="92" height="22" rx="8" fill="#1b2025"/><path d="M${MIDDLE - 40} ${lights + 9}h80M${MIDDLE - 40} ${lights + 17}h80" stroke="#8c959d" stroke-width="2"/>`,
    `<path d="M${MIDDLE - 50} ${lights + 8}Q${MIDDLE} ${lights - 4} ${MIDDLE + 50} ${lights + 8}L${MIDDLE + 40} ${lights + 24}H${MIDDLE - 40}Z" fill="#1b2025" stroke="#b9c1c8" stroke-width="2.5"/>`,
    `<path d="M${MIDDLE - 52} ${lights + 2}H${MIDDLE + 52}L${MIDDLE + 38} ${lights + 26}H${MIDDLE - 38}Z" fill="#1b2025"/><path d="M${MIDDLE - 30} ${lights + 4}v20M${MIDDLE - 15} ${lights + 4}v20M${MIDDLE} ${lights + 4}v20M${MIDDLE + 15} ${lights + 4}v20M${MIDDLE + 30} ${lights + 4}v20" stroke="#59636c" stroke-width="3"/>`,
    `<path d="M${MIDDLE - 44} ${lights + 18}H${MIDDLE + 44}" stroke="${shades.line}" stroke-width="2"/>`,
  ];
  // The trunk has to come first, since its shell would cover the details. The plate is last
  // because it overlaps the upper edge of the dark lower opening: it starts at 236, the opening at
  // 244.
  return (
    trunk(body, paint, false) +
    `<path d="M${left + 30} ${shoulder + 16}Q${MIDDLE} ${shoulder + 6} ${MIDDLE * 2 - left - 30} ${shoulder + 16}" fill="none" stroke="${shades.line}" stroke-width="1.6" opacity=".5"/>` +
    mirrored(
      `<path d="M${left + 6} ${lights - 4}L${left + 58} ${lights + 4}L${left + 50} ${lights + 18}L${left + 8} ${lights + 12}Z" fill="#fbf3d4" stroke="#59636c" stroke-width="1.5"/>`,
    ) +
    grilles[style % grilles.length] +
    `<path d="M${left + 30} ${FLOOR - 26}H${MIDDLE * 2 - left - 30}L${MIDDLE * 2 - left - 44} ${FLOOR - 6}H${left + 44}Z" fill="#1b2025"/>` +
    plate(FLOOR - 34, style)
  );
}

export function carRear(body: BodyName, paint: string, style: number): string {
  const { wide, shoulder } = sizes[body];
  const shades = paintShades(paint);
  const left = MIDDLE - wide;
  // The rear lights sit 10 units higher than the front ones, and the plate hangs from the same
  // height between them.
  const lights = shoulder + 12;
  // The bumper is inset by 22 on both sides, which is why its width loses 44: for a sedan it runs
  // from 220 to 420.
  return (
    trunk(body, paint, true) +
    `<path d="M${left + 34} ${shoulder + 4}V${FLOOR - 36}H${MIDDLE * 2 - left - 34}V${shoulder + 4}" fill="none" stroke="${shades.line}" stroke-width="1.6" opacity=".45"/>` +
    mirrored(
      `<path d="M${left + 3} ${lights}H${left + 54}L${left + 44} ${lights + 16}H${left + 2}Z" fill="#c8282d"/><path d="M${left + 8} ${lights + 11}H${left + 40}" stroke="#f3a6a2" stroke-width="2"/>`,
    ) +
    plate(lights + 6, style) +
    `<rect x="${left + 22}" y="${FLOOR - 22}" width="${wide * 2 - 44}" height="16" rx="6" fill="#1b2025"/>`
  );
}
