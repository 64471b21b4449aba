import { sanitizeHtml } from '@/components/html/sanitizeHtml';
import { parseHtml } from '@/platform/parseHtml';

/** A last line that holds nothing but a link, with the empty lines around it. */
const LAST_LINK =
  /(?:<p[^>]*>\s*(?:<br>)?\s*<\/p>)*(<p[^>]*><a [^>]*>[^<]+<\/a><\/p>)(?:<p[^>]*>\s*(?:<br>)?\s*<\/p>)*$/;

/** Splits an offer's HTML into its text and the closing link to where the offer is used. */
export function splitNextStep(html?: string | null) {
  const text = sanitizeHtml(html ?? '').trim();
  const match = LAST_LINK.exec(text);
  const [paragraph] = parseHtml(match?.[1] ?? '');
  const link = typeof paragraph === 'object' ? paragraph.children[0] : undefined;
  if (!match || typeof link !== 'object' || !link.attributes.href) return { text };
  return {
    text: text.slice(0, match.index),
    next: { address: link.attributes.href, label: String(link.children[0]).trim() },
  };
}
