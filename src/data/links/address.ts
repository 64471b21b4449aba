import { API, OWN_WEB_ORIGINS } from '@/data/constants/settings';
import { plainOf, textOf } from '@/data/utils/values';

/** One pair of a query: a name and its values; none when the pair has no "=". */
export type FilterEntry = { name: string; values?: string[] };

/** Scheme and host of a link, without "www."; the app's own scheme stands for the site's. */
export function linkOrigin(link: string) {
  const appHost = /^tarvapp:\/\/([^/?#]+)/i.exec(link)?.[1];
  const site = appHost && /^http:/i.test(API.UI_URL) ? 'http://' : 'https://';
  if (!appHost && /^tarvapp:\/\//i.test(link)) return link;
  const [, scheme = site, host] = /^(https?:\/\/)?([^/?#]*)/i.exec(appHost ?? link)!;
  return `${scheme}${host}`.toLowerCase().replace('://www.', '://');
}

export const isSiteLink = (link: string) => linkOrigin(link) === linkOrigin(API.UI_URL);

export const isOwnWebLink = (link: string) =>
  OWN_WEB_ORIGINS.some((origin) => linkOrigin(origin) === linkOrigin(link));

/** The text between the first "?" and a second one. */
export const queryOf = (text?: string | null) => textOf(text).split('?')[1] ?? '';

export const beforeQuery = (text?: string | null) => plainOf(text)?.toString().split('?')[0];

export const parseQuery = (query: string): FilterEntry[] =>
  query
    ? query.split('&').map((pair) => {
        const [name, value] = pair.split('=');
        return { name, values: value?.split(',') };
      })
    : [];

/** Joins the values of pairs with the same name, in order of appearance. */
export function mergePairs(entries: FilterEntry[]) {
  const merged = new Map<string, FilterEntry>();
  for (const { name, values } of entries) {
    const known = merged.get(name);
    if (!known) merged.set(name, { name, values: values && [...values] });
    else if (known.values && values) for (const value of values) known.values.push(value);
  }
  return [...merged.values()];
}

export function decodeText(text?: string) {
  if (text === undefined) return undefined;
  try {
    return decodeURIComponent(text);
  } catch {
    // Invalid percent-encoding: use the raw text.
    return text;
  }
}
