/*
 * Holds what the menu offers and what each entry does when pressed. The lists are built once, when
 * the module loads, so whatever can change later, such as the language or the signed-in user, is
 * read inside `open`. Many entries clear filters or other kept data around `navigate`, so that a
 * screen does not begin with what an earlier visit left. Entries that need a user go through
 * `openSignedIn`.
 */
import type { IconName } from '@/components/icons/glyphs';
import { loadHomeFirst } from '@/data/api/services/loadHome';
import { GARAGE_TAB, SERVICE_CENTRE_TAB, STATIC_SCREEN_ID } from '@/data/constants/ids';
import { API } from '@/data/constants/settings';
import { resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { openOwnProfile } from '@/data/navigation/ownProfile';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { resetComparison } from '@/data/store/comparison';
import { setOpensFilters } from '@/data/store/links';
import { clearInsuranceCar } from '@/data/store/insuranceCar';
import { Strings, type StringKey } from '@/data/strings';
import { chooseLanguage } from '@/data/utils/chooseLanguage';

/**
 * `label` is a key into the texts, not a text itself. The screen also uses it as the React key and
 * in the test ID, so it must be unique within its group.
 */
type MenuEntry = { label: StringKey; icon: IconName; open: () => void };

/**
 * A function, not a constant: the language can change while the app runs, and this reads the
 * current one on each call.
 */
const isArabic = () => store.getState().localization.isArabic;

/** A directory opened from here lists everything and offers its filters at once. */
const freshDirectory =
  (route: 'Dealership' | 'ChargingStations' | 'Workshops' | 'RoadAssistance' | 'CarComparison') => () => {
    navigate(route);
    store.dispatch(setOpensFilters(true));
    resetFilters();
  };

/** Opens a screen that needs a user; after a sign-in the app comes back to it. */
function openSignedIn<Name extends 'PartsMainCategories' | 'PartsCarSearch'>(
  name: Name,
  params?: { TabID: number },
) {
  // The cast only satisfies the types, as `navigate` is called with one of two names; the real
  // `name` is still passed. A guest's `name` and `params` go into the sign-in request, so the
  // target is not lost.
  if (isSignedIn()) navigate(name as 'PartsCarSearch', params);
  else askToSignIn({ name, params });
}

/** Each inner list is one bordered group. */
export const services: MenuEntry[][] = [
  [
    {
      label: 'INSURANCE',
      icon: 'shieldCheck',
      // Drops the car kept in the store before the insurance screen opens.
      open() {
        store.dispatch(clearInsuranceCar());
        navigate('Insurance');
      },
    },
    {
      label: 'FINANCING',
      icon: 'bank',
      // Filters and the finance form kept in the session are both cleared first, so the form does
      // not open with earlier input.
      open() {
        resetFilters();
        AppSession.getInstance().setFinanceFormData(null);
        navigate('Finance');
      },
    },
    { label: 'ARTICLES', icon: 'newspaper', open: () => navigate('Articles') },
    {
      label: 'CHECK_WARRANTY',
      icon: 'badgeCheck',
      // The slug is read on the press, since `meta` may still change after this list has been
      // built.
      open() {
        const ProfileSlug = store.getState().meta.BrevaneProfileSlug;
        navigate('BrevaneDetail', { obj: { ProfileSlug, TabID: SERVICE_CENTRE_TAB.warranty } });
      },
    },
  ],
  [
    { label: 'DEALERSHIPS', icon: 'building', open: freshDirectory('Dealership') },
    {
      label: 'SHOW_ROOMS',
      icon: 'carSide',
      open() {
        navigate('ShowRoom');
        resetFilters();
      },
    },
    {
      label: 'FREEZONE',
      icon: 'globe',
      // Passes a screen ID to the reset, unlike the other entries.
      open() {
        resetFilters(STATIC_SCREEN_ID.FREEZONE);
        navigate('FreeZone');
      },
    },
  ],
  [
    { label: 'CHARGING_LOCATIONS', icon: 'plug', open: freshDirectory('ChargingStations') },
    { label: 'WORKSHOPS', icon: 'wrench', open: freshDirectory('Workshops') },
    { label: 'ROAD_ASSISTANCE', icon: 'truck', open: freshDirectory('RoadAssistance') },
  ],
  [
    {
      label: 'PARTS',
      icon: 'engine',
      open() {
        resetFilters();
        openSignedIn('PartsMainCategories');
      },
    },
    {
      label: 'MY_CAR',
      icon: 'car',
      open() {
        openSignedIn('PartsCarSearch', { TabID: GARAGE_TAB.services });
        resetFilters();
      },
    },
    {
      label: 'COMPARE',
      icon: 'compare',
      // `freshDirectory` returns a handler, hence the second pair of parentheses that runs it
      // right away. The comparison is emptied before its screen opens.
      open() {
        store.dispatch(resetComparison());
        freshDirectory('CarComparison')();
      },
    },
  ],
];

/**
 * Builds an entry for a web page shown inside the app; all of them share the route `AboutUs` and
 * differ in address and title.
 */
const page = (label: StringKey, icon: IconName, path: string): MenuEntry => ({
  label,
  icon,
  // With the path `faqs-mobile` and English, the address ends in `public/faqs-mobile?lan=en`.
  // Address and title are put together on the press, so they match the language of that moment.
  open: () =>
    navigate('AboutUs', {
      url: `${API.UI_URL}public/${path}?lan=${isArabic() ? 'ar' : 'en'}`,
      title: Strings[label],
    }),
});

export const information: MenuEntry[] = [
  page('ABOUT_US', 'info', 'about-us-mobile'),
  { label: 'CONTACT_US', icon: 'message', open: () => navigate('ContactUs') },
  page('FAQS', 'help', 'faqs-mobile'),
  page('PRIVACY_POLICY', 'lock', 'privacy-policy-mobile'),
  page('TERMS_AND_CONDITION', 'document', 'terms-conditions-mobile'),
];

/**
 * The language is chosen before Home is loaded again, so that the request comes after the change.
 * Nothing waits for that load: Home opens while it is still running.
 */
export function switchLanguage() {
  chooseLanguage(!isArabic());
  resetFilters();
  navigate('Home');
  void loadHomeFirst();
}

/** After the sign-in the own profile opens. */
export const signIn = () =>
  askToSignIn({ name: 'DrawerMenu', screenID: STATIC_SCREEN_ID.PRIVATE_PROFILE_ID, why: null });

/**
 * Decides on the press, so one handler serves guests and users.
 */
export const openProfile = () => (isSignedIn() ? openOwnProfile() : signIn());

/** The number at its end shows which server the app uses. */
export function versionText(version: Record<'appVersion' | 'buildVersion', string>, server: string) {
  // The first match counts: an address with both `beta` and `qa` gives 2, one with neither gives
  // 12. For version 5.2.0 and build 310 the latter reads `5.2.0-310-12`.
  const environment = server.includes('beta') ? 2 : server.includes('qa') ? 17 : 12;
  const text = `${version.appVersion}-${version.buildVersion}-${environment}`;
  // Reads from the left among Arabic words too.
  return `\u2066${text}\u2069`;
}
