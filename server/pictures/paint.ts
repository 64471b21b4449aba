/** Mixes two colours written as six digits; share is the part of the second. */
export function mix(first: string, second: string, share: number): string {
  const part = (color: string, index: number) => parseInt(color.slice(index * 2, index * 2 + 2), 16);
  return [0, 1, 2]
    .map((index) => Math.round(part(first, index) * (1 - share) + part(second, index) * share))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('');
}

/** The shades that one paint needs: light above, dark below. */
export function paintShades(paint: string) {
  return {
    base: `#${paint}`,
    light: `#${mix(paint, 'ffffff', 0.28)}`,
    shade: `#${mix(paint, '10161c', 0.2)}`,
    deep: `#${mix(paint, '10161c', 0.38)}`,
    line: `#${mix(paint, '10161c', 0.5)}`,
  };
}

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

export const escapeText = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign]!);

/** A photo is 4 by 3: it shows more above and below a scene of 640 by 360. */
export const photo = (scene: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="480" viewBox="0 -60 640 480">${scene}</svg>`;
