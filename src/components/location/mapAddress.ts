import { MAP_ORIGIN } from '@/data/constants';

const literal = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

// Matches only an element that is written on one line.
const EMBED = new RegExp(
  `<iframe[ \\t](?:[^<>\\n\\r]*?[ \\t])?src=(["'])(${literal(MAP_ORIGIN)}/maps/embed[^\\s"'<>]*)\\1[^<>\\n\\r]*>[^\\n\\r]*</iframe>`,
  'i',
);
const ADDRESS = new RegExp(`^${literal(MAP_ORIGIN)}/maps/embed(/v1/[a-z]+)?\\?[^\\s"'<>\\\\]+$`);

export const isMapAddress = (address: string) => ADDRESS.test(address);

/** What stands for these characters in an address. */
const ESCAPES: Record<string, string> = { '&amp;': '&', '&#39;': '%27', '&quot;': '%22' };

/**
 * The map's address inside a pasted embed code; nothing when it is no embed code of the map service.
 * Only this address is ever used: whatever else was pasted with it never reaches a page.
 */
export function mapAddress(embedCode?: string | null) {
  const address = EMBED.exec(embedCode ?? '')?.[2].replace(/&(amp|#39|quot);/g, (escape) => ESCAPES[escape]);
  return address && isMapAddress(address) ? address : undefined;
}
