import { restoreSignIn } from '@/data/api/services/account';
import { leaveSplash } from '@/data/api/services/home';
import { API } from '@/data/constants/settings';
import { readyScreen } from '@/data/navigation/readyScreen';
import { routesWhere } from '@/data/navigation/routes';
import { store } from '@/data/store';
import { setGridViews } from '@/data/store/carResults';
import { onLink, startLink } from '@/platform/links';
import { storage } from '@/platform/storage';
import { within } from '@/platform/within';

/** A storage that does not answer must not hold the app back. */
export const RESTORE_LIMIT = 2000;

const readLogin = () => within(RESTORE_LIMIT, restoreSignIn());
const readLink = () => startLink(API.UI_URL).catch(() => null);
let linkListener: ReturnType<typeof onLink> | undefined;
let ahead: { signedIn: ReturnType<typeof readLogin>; link: ReturnType<typeof readLink> } | undefined;

/** Preloads the linked screen's code along with the link router's, and requests a linked car ad at once. */
async function prepareLink(link: string, signedIn: Promise<unknown>) {
  routesWhere(({ page }) => page && link.includes(page.path)).forEach(readyScreen);
  const { askAhead } = await import('@/data/links');
  await signedIn;
  void askAhead(link);
}

/** Without a link, all but the first start end on Home. */
async function prepareHome() {
  if (await storage.getItem('tutorialBit')) readyScreen('Home');
}

/** Reads what the splash waits for, and fetches what comes after it, while the app is drawn for the first time. */
export function prepareStart() {
  const { signedIn, link } = (ahead = { signedIn: readLogin(), link: readLink() });
  void link.then((address) => (address ? prepareLink(address, signedIn) : prepareHome())).catch(() => {});
  // One that is tapped before the splash is drawn takes the start link's place.
  linkListener = onLink((later) => void (ahead = { signedIn, link: Promise.resolve(later) }));
}

async function openLink(link: string, isStartLink: boolean) {
  const { openAppLink } = await import('@/data/links');
  const { adChain } = store.getState().navigation;
  return openAppLink(link, isStartLink, adChain, false);
}

/** For the life of the process: links also arrive long after the splash. */
function followLinks() {
  // Android mounts the app again in the same process when it recreates the activity.
  linkListener?.remove();
  linkListener = onLink((link) => void openLink(link, false));
}

/** From the splash to the first screen: the start link's, the tutorial or the tabs. */
export function runStartSteps() {
  // The lists open as lists, whatever they showed before.
  store.dispatch(setGridViews({ BuyGridView: false, freeZoneGridView: false }));
  const signedIn = ahead?.signedIn ?? readLogin();
  followLinks();
  void (ahead?.link ?? readLink()).then(async (link) => {
    if (!link) return leaveSplash();
    // Some links lead a signed-in user elsewhere.
    await signedIn;
    // Without its code a link opens nothing, but the app goes on.
    await openLink(link, true).catch(leaveSplash);
  });
  ahead = undefined;
}
