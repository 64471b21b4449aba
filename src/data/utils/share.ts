import { logCustomEvent } from '@/data/analytics';
import { logFailure } from '@/data/api/answers';
import { EVENT_NAMES } from '@/data/constants/analytics';
import { API, MAP_SEARCH_URL, WHATSAPP_CHAT_URL } from '@/data/constants/settings';
import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { textOf } from './values';
import { openUrl } from '@/platform/openUrl';
import { shareText } from '@/platform/share';

type Text = string | number | null | undefined;
type Opener = (url: string) => unknown;

/** The public web address of a page. */
export const createLink = (path: string, slug: Text) => `${API.UI_URL}${path}${slug}`;

const language = () => (store.getState().localization.isArabic ? 'ar' : 'en');

async function share(message: string) {
  try {
    if ((await shareText(message)) === 'copied') showToast(Strings.LINK_COPIED);
  } catch (error) {
    logFailure('share', error);
  }
}

/** Shares base, path and slug as one text; the event is logged whatever the user does with it. */
export async function sharePage(base: string, path: string, slug: Text) {
  const message = `${base}${path}${slug}`;
  await share(message);
  void logCustomEvent(EVENT_NAMES.share_url, { Url: message });
}

/** Shares a text with a link, which names the app's language unless told not to. */
export async function shareLink(prefix: string, link: string, isLanguageAdded = true) {
  const query = isLanguageAdded ? `${link.includes('?') ? '&' : '?'}lan=${language()}` : '';
  await share(`${prefix}${link}${query}`);
}

/** A device without an app for the address does nothing. */
async function open(url: string, opener: Opener) {
  try {
    await opener(url);
  } catch {
    // Nothing to tell the user.
  }
}

export function callNumber(number: Text, opener: Opener = openUrl) {
  if (textOf(number)) void open(`tel:${number}`, opener);
}

export const openWhatsApp = (number: Text, opener: Opener = openUrl) =>
  void open(`${WHATSAPP_CHAT_URL}${number}`, opener);

export const writeEmail = (address: Text, opener: Opener = openUrl) =>
  void open(`mailto:${address}?subject=Query`, opener);

/** The search address of a map embed's position; any other link as it is. */
export function getMapLink<Link extends string | null | undefined>(link: Link) {
  const [, longitude, latitude] = textOf(link).match(/!2d([\d.]+)!3d([\d.]+)/) ?? [];
  return latitude ? `${MAP_SEARCH_URL}?api=1&query=${latitude},${longitude}` : link;
}
