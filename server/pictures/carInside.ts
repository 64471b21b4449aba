/*
 * Draws the close views of a car: the dashboard, the front seats and a single wheel. The first two
 * are coloured by the trim and the last by the paint. Each returns bare SVG content for the caller
 * to frame, layered from the background forwards. The backdrops run from y -60 to 420, so a
 * replacement must cover that range too.
 */
import { mix, paintShades } from './paint';
import { wheel } from './wheel';

/** The dashboard from the back seat: wheel on the left, a screen in the middle. */
export function dashboard(trim: string, scene: number): string {
  // The mixed colour comes back without a #, so one is added here. The shades from paintShades are
  // used as they are.
  const soft = `#${mix(trim, '2a2d31', 0.55)}`;
  const seat = paintShades(trim);
  // The road and sky are painted first and the dashboard covers their lower part, with seats and
  // steering wheel nearest. The scene number only changes the screen: odd scenes get one 150 wide,
  // even ones 118.
  return (
    '<rect y="-60" width="640" height="480" fill="#1f2429"/><path d="M70 30H570L612 176H28Z" fill="#cfdfe8"/><path d="M70 30H570L590 100H50Z" fill="#e4edf2"/><path d="M36 150L160 118l90 20 120-30 130 26 108 16 4 26H28Z" fill="#a9bcae"/>' +
    '<rect x="278" y="34" width="84" height="24" rx="9" fill="#14181c"/>' +
    `<path d="M0 172Q320 138 640 172V262H0Z" fill="${soft}"/><path d="M0 172Q320 138 640 172V186Q320 152 0 186Z" fill="#fff" opacity=".1"/><rect y="250" width="640" height="170" fill="#191d21"/>` +
    `<rect x="266" y="160" width="${scene % 2 ? 150 : 118}" height="78" rx="8" fill="#0e1114"/><path d="M278 222l26-34 18 18 22-28 26 44z" fill="#2f6296"/><circle cx="290" cy="180" r="6" fill="#e3b430"/>` +
    '<g fill="#0e1114"><rect x="208" y="178" width="44" height="26" rx="6"/><rect x="470" y="180" width="72" height="26" rx="6"/></g><path d="M212 186h36M212 195h36M474 188h64M474 197h64" stroke="#59636c" stroke-width="2"/>' +
    '<rect x="286" y="262" width="70" height="170" rx="14" fill="#2b3238"/><rect x="308" y="274" width="26" height="44" rx="12" fill="#8c959d"/>' +
    `<path d="M0 300Q70 270 176 300L216 420H0ZM640 300Q570 270 470 300L430 420H640Z" fill="${seat.base}"/>` +
    '<circle cx="132" cy="222" r="76" fill="none" stroke="#0e1114" stroke-width="17"/><circle cx="132" cy="222" r="76" fill="none" stroke="#3b4650" stroke-width="3"/><path d="M58 222H206M132 226V296" stroke="#0e1114" stroke-width="17"/><circle cx="132" cy="224" r="25" fill="#2b3238"/><circle cx="132" cy="224" r="9" fill="#8c959d"/>'
  );
}

export function frontSeats(trim: string): string {
  const shades = paintShades(trim);
  // A seat is drawn around x 90. Placed at 86 and 374, the two are centred on 176 and 464, equally
  // far from the middle at 320.
  const seat = (x: number) =>
    `<g transform="translate(${x} 0)"><rect x="52" y="38" width="76" height="52" rx="20" fill="${shades.base}"/><path d="M76 88v14M104 88v14" stroke="#8c959d" stroke-width="6"/>` +
    `<path d="M30 122Q34 98 60 98H120Q146 98 150 122L162 258H18Z" fill="${shades.shade}"/><path d="M52 120Q90 108 128 120L136 250H44Z" fill="${shades.base}"/>` +
    `<path d="M50 150H130M47 180H133M45 210H135" stroke="${shades.deep}" stroke-width="2.5" opacity=".6"/><path d="M8 262Q90 238 172 262L184 334H-4Z" fill="${shades.light}"/><path d="M40 268Q90 254 140 268L148 334H32Z" fill="${shades.base}"/></g>`;
  // The console comes after the seats and fills 288 to 352, which leaves 18 units free to the seat
  // cushion on either side.
  return (
    '<rect y="-60" width="640" height="480" fill="#2a3036"/><path d="M40 -20H600V96Q320 70 40 96Z" fill="#cfdfe8"/><path d="M40 60L180 40 300 62 430 36 600 58V96Q320 70 40 96Z" fill="#a9bcae"/><rect y="318" width="640" height="102" fill="#15191d"/>' +
    `${seat(86)}${seat(374)}<rect x="288" y="196" width="64" height="150" rx="14" fill="#191d21"/><circle cx="320" cy="226" r="15" fill="#0b0d0f"/><circle cx="320" cy="266" r="15" fill="#0b0d0f"/>`
  );
}

/** One wheel under its arch, close enough to judge the tyre. */
export function wheelCloseUp(paint: string, style: number): string {
  const shades = paintShades(paint);
  // The arch is a half circle of radius 192 around 320, 236, so its top is at 44. The body outline
  // follows the same arc from right to left, which is why its sweep flag is 0 where the others
  // have 1. The wheel is added last and spans y 44 to 328, ending in the shadow.
  return (
    '<rect y="-60" width="640" height="480" fill="#b9c1c8"/><rect y="300" width="640" height="120" fill="#8c959d"/>' +
    '<path d="M128 236A192 192 0 0 1 512 236Z" fill="#14181c"/>' +
    `<path d="M0 -60H640V236H512A192 192 0 0 0 128 236H0Z" fill="${shades.base}"/><path d="M0 -60H640V44Q320 76 0 44Z" fill="${shades.light}" opacity=".6"/>` +
    `<path d="M0 150H128M512 150H640" stroke="${shades.line}" stroke-width="3" opacity=".5"/><path d="M128 236A192 192 0 0 1 512 236" fill="none" stroke="${shades.deep}" stroke-width="10"/>` +
    `<ellipse cx="320" cy="322" rx="170" ry="12" fill="#10161c" opacity=".35"/>${wheel(320, 186, 142, style)}`
  );
}
