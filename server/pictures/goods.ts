/*
 * Turns the name of a car part into a small standalone SVG picture. A table holds the inner shapes
 * of each drawing as a plain string, without the outer tag or a background; partPicture looks the
 * name up, lays a white square beneath the shapes and has svg add the frame. The shapes are
 * written for a square of 200 by 200 units, so a new one must fit those coordinates to show whole.
 * The route code reaches this lookup through its parts folder with the .svg ending already cut
 * off: parts/tyre.svg arrives here as tyre.
 */
import { svg } from './paint';

/** Car parts and tyres on white. */
const goods: Record<string, string> = {
  filter:
    '<rect x="56" y="44" width="88" height="116" rx="12" fill="#e3a32c"/><rect x="48" y="34" width="104" height="24" rx="8" fill="#3b4650"/><path d="M70 74v70M88 74v70M106 74v70M124 74v70" stroke="#b97f17" stroke-width="6"/>',
  pads: '<path d="M34 70h132l-12 62H46z" fill="#3b4650"/><path d="M48 82h104l-8 38H56z" fill="#8c959d"/><path d="M100 82v38" stroke="#3b4650" stroke-width="6"/>',
  disc: '<circle cx="100" cy="100" r="72" fill="#b9c1c8"/><circle cx="100" cy="100" r="72" fill="none" stroke="#8c959d" stroke-width="6"/><circle cx="100" cy="100" r="34" fill="#8c959d"/><circle cx="100" cy="100" r="14" fill="#fff"/><g fill="#59636c"><circle cx="100" cy="50" r="5"/><circle cx="148" cy="85" r="5"/><circle cx="130" cy="142" r="5"/><circle cx="70" cy="142" r="5"/><circle cx="52" cy="85" r="5"/></g>',
  battery:
    '<rect x="34" y="62" width="132" height="92" rx="8" fill="#1f3a5f"/><rect x="34" y="62" width="132" height="24" rx="8" fill="#2f6296"/><rect x="50" y="48" width="24" height="16" fill="#c8282d"/><rect x="126" y="48" width="24" height="16" fill="#3b4650"/><path d="M54 118h22M65 107v22M124 118h22" stroke="#fff" stroke-width="6"/>',
  bulb: '<circle cx="100" cy="80" r="42" fill="#fbf3d4" stroke="#d8c98d" stroke-width="5"/><rect x="82" y="118" width="36" height="38" rx="5" fill="#8c959d"/><path d="M86 84l14 14 14-14" fill="none" stroke="#d9722e" stroke-width="5"/>',
  shock:
    '<path d="M100 26v30M100 146v30" stroke="#3b4650" stroke-width="12"/><rect x="78" y="54" width="44" height="94" rx="8" fill="#3b4650"/><path d="M70 64h60M70 82h60M70 100h60M70 118h60M70 136h60" stroke="#d9722e" stroke-width="9" stroke-linecap="round"/>',
  link: '<path d="M54 146L146 54" stroke="#59636c" stroke-width="16" stroke-linecap="round"/><circle cx="54" cy="146" r="22" fill="#3b4650"/><circle cx="146" cy="54" r="22" fill="#3b4650"/><circle cx="54" cy="146" r="8" fill="#b9c1c8"/><circle cx="146" cy="54" r="8" fill="#b9c1c8"/>',
  tyre: '<circle cx="100" cy="100" r="74" fill="#1b2025"/><circle cx="100" cy="100" r="66" fill="none" stroke="#3b4650" stroke-width="5" stroke-dasharray="9 7"/><circle cx="100" cy="100" r="42" fill="#fff" stroke="#3b4650" stroke-width="4"/>',
  panel:
    '<path d="M34 128c4-44 34-66 78-66h54v66h-26a30 30 0 0 0-60 0z" fill="#8c959d" stroke="#59636c" stroke-width="5" stroke-linejoin="round"/><path d="M92 74c-24 2-38 14-44 34" fill="none" stroke="#d7dde2" stroke-width="6" stroke-linecap="round"/>',
  bumper:
    '<path d="M26 76c20-14 128-14 148 0l6 34c-2 16-14 26-30 28H50c-16-2-28-12-30-28z" fill="#8c959d" stroke="#59636c" stroke-width="5" stroke-linejoin="round"/><rect x="70" y="96" width="60" height="22" rx="8" fill="#3b4650"/><path d="M34 104h20l-4 14H38zM166 104h-20l4 14h12z" fill="#59636c"/><path d="M38 84c24-8 100-8 124 0" fill="none" stroke="#d7dde2" stroke-width="5" stroke-linecap="round"/>',
  lamp: '<path d="M28 118c14-34 52-54 106-54l38 8-6 46c-30 18-96 20-138 0z" fill="#eef3f6" stroke="#59636c" stroke-width="6" stroke-linejoin="round"/><circle cx="96" cy="100" r="18" fill="#fff" stroke="#8c959d" stroke-width="6"/><circle cx="138" cy="94" r="18" fill="#fbf3d4" stroke="#8c959d" stroke-width="6"/>',
  door: '<path d="M40 166V98l42-56h74l8 56-6 68z" fill="#8c959d" stroke="#59636c" stroke-width="5" stroke-linejoin="round"/><path d="M58 96l32-42h56l5 42z" fill="#dcebf0" stroke="#59636c" stroke-width="4" stroke-linejoin="round"/><path d="M128 114h20" stroke="#3b4650" stroke-width="7" stroke-linecap="round"/>',
  glass:
    '<path d="M48 64c32-10 72-10 104 0l24 68c-44 14-108 14-152 0z" fill="#dcebf0" stroke="#59636c" stroke-width="6" stroke-linejoin="round"/><path d="M74 78l-18 40M96 76l-12 28" stroke="#fff" stroke-width="7" stroke-linecap="round"/>',
  hood: '<path d="M34 146c4-50 20-84 36-92 20-6 40-6 60 0 16 8 32 42 36 92-40-12-92-12-132 0z" fill="#8c959d" stroke="#59636c" stroke-width="5" stroke-linejoin="round"/><path d="M82 66l-14 62M118 66l14 62" stroke="#d7dde2" stroke-width="5" stroke-linecap="round"/>',
  small:
    '<path d="M52 128l18-48h60l18 48z" fill="#8c959d" stroke="#59636c" stroke-width="5" stroke-linejoin="round"/><circle cx="76" cy="114" r="7" fill="#fff"/><circle cx="124" cy="114" r="7" fill="#fff"/>',
};

/**
 * Tests the lookup first, so a name that finds nothing gives null, which the route code turns into
 * a not-found error instead of an empty white square. The white rectangle has to come before the
 * shapes, because SVG paints later elements over earlier ones and it would otherwise hide the
 * part. Its colour matters too: the hub of disc and the middle of tyre are filled with #fff and
 * look like holes only while the backing is the same white. For tyre that means a dark circle of
 * radius 74 with a white one of radius 42 inside.
 */
export const partPicture = (name: string) =>
  goods[name] ? svg(200, 200, `<rect width="200" height="200" fill="#fff"/>${goods[name]}`) : null;
