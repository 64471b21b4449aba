import type { PostHog } from 'posthog-react-native';

import { ANALYTICS_HOST, ANALYTICS_KEY } from '@/data/constants/settings';
import { EVENT_NAMES } from '@/data/constants/analytics';
import { signedInUser } from '@/data/store/signedInUser';
import { whenIdle } from '@/platform/idle';

type EventName = (typeof EVENT_NAMES)[keyof typeof EVENT_NAMES];
type AnalyticsEventParams = Partial<
  Record<'UserID' | 'PhoneNumber' | 'PostID' | 'ScreenName' | 'Url' | 'BankID', string>
>;

let service: Promise<PostHog | undefined> | undefined;

/** Large. The setting is read in place: a build without it leaves the library out. */
const library = () =>
  process.env.EXPO_PUBLIC_ANALYTICS_KEY ? import('posthog-react-native') : Promise.resolve(undefined);

async function load() {
  await whenIdle();
  const Service = (await library())?.default;
  return (
    Service &&
    new Service(ANALYTICS_KEY, {
      host: ANALYTICS_HOST || undefined,
      // Nothing but the app's own events.
      captureAppLifecycleEvents: false,
      disableRemoteConfig: true,
      disableSurveys: true,
      preloadFeatureFlags: false,
    })
  );
}

/** Without a key nothing is loaded or sent. */
async function send(name: string, params: Record<string, string>) {
  if (!ANALYTICS_KEY) return;
  const timestamp = new Date();
  (await (service ??= load()))?.capture(name, params, { timestamp });
}

/** The analytics services behind one interface. */
export const analytics = {
  logEvent: (name: string, params: AnalyticsEventParams) => send(name, params),
  logScreenView: (screen: { screen_name: string; screen_class: string }) =>
    send('$screen', { ...screen, $screen_name: screen.screen_name }),
  /** The screen to which the user's behaviour belongs from now on. */
  async setCurrentScreenName(name: string) {
    if (ANALYTICS_KEY) await (await (service ??= load()))?.register({ current_screen: name });
  },
};

const PUBLIC_USER = 'Public User';

/** Logs an event with the signed-in user. Fire and forget: failures are swallowed. */
export async function logCustomEvent(name: EventName, params: AnalyticsEventParams = {}) {
  const { UserID, PhoneNumber } = signedInUser() ?? {};
  const user = {
    UserID: UserID ? String(UserID) : PUBLIC_USER,
    PhoneNumber: PhoneNumber || PUBLIC_USER,
  };
  await analytics.logEvent(name, { ...user, ...params }).catch(() => {});
}

export async function logScreenView(name: unknown) {
  await analytics.logScreenView({ screen_name: String(name), screen_class: 'Tarv App' }).catch(() => {});
}
