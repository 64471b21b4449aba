/** File signatures (magic bytes): a file's name or declared type can be wrong. */
const BEGINNINGS: [kind: 'picture' | 'document', beginning: RegExp][] = [
  // JPEG, PNG, GIF
  ['picture', /^(\xff\xd8\xff|\x89PNG|GIF8)/],
  ['picture', /^RIFF[^]{4}WEBP/],
  ['picture', /^[^]{4}ftyp(hei|hev|mif1|msf1|avif)/],
  // PDF, the newer and the older office files
  ['document', /^(%PDF|PK\x03\x04|\xd0\xcf\x11\xe0)/],
];

export function fileKind(base64: string) {
  try {
    const start = atob(base64.slice(0, 24));
    return BEGINNINGS.find(([, beginning]) => beginning.test(start))?.[0];
  } catch {
    return undefined;
  }
}
