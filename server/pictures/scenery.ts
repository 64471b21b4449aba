const skies = [
  ['#cfdfe8', '#eef3f6', '#b9c1c8'],
  ['#e9dfd0', '#f7f2ea', '#c9bba6'],
  ['#d3e3dd', '#f0f5f2', '#b5c2bb'],
  ['#dcdcea', '#f3f3f8', '#bcbecb'],
];
const horizons = [
  // Hills of Amman with their stone houses
  '<g fill="#fff" opacity=".55"><path d="M0 232V176h46v-22h52v30h38v-44h60v52h44v-34h64v42h50v-62h46v48h56v-28h58v40h44v-24h82v58z"/></g>',
  // Desert rocks
  '<g fill="#c79f78" opacity=".38"><path d="M0 232l50-64 34-6 44 70zM120 232l70-98 46-8 30 40 44-12 52 78zM430 232l58-80 40-2 50 46 62-20v56z"/></g>',
  // Trees of a park
  '<g fill="#7fa08c" opacity=".42"><circle cx="60" cy="196" r="42"/><circle cx="130" cy="204" r="34"/><circle cx="440" cy="200" r="38"/><circle cx="520" cy="190" r="46"/><circle cx="600" cy="204" r="36"/><rect y="218" width="640" height="16"/></g>',
  // A showroom wall
  '<g fill="#fff" opacity=".5"><rect x="36" y="84" width="172" height="120" rx="4"/><rect x="234" y="84" width="172" height="120" rx="4"/><rect x="432" y="84" width="172" height="120" rx="4"/></g>',
];

/** A quiet ground for a car: sky, something far away, and the road. */
export function ground(scene: number): string {
  const [top, bottom, road] = skies[scene % skies.length];
  return (
    `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>` +
    `<rect y="-60" width="640" height="420" fill="url(#sky)"/>${horizons[scene % horizons.length]}` +
    `<rect y="232" width="640" height="188" fill="${road}"/>`
  );
}
