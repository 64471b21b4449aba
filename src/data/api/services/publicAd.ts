/*
 * Loads a public ad, with one slot for an answer fetched in advance. `prefetchAd` fills the slot,
 * `prefetchedAd` looks into it without waiting, and `loadPublicAd` takes the answer out if the
 * path is the same. A failure comes back as a `Problem` in place of the ad, so callers must tell a
 * string from an object.
 */
import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { CAR_AD } from '@/data/api/sharedShapes';
import { withQuery } from '@/data/api/query';
import { store } from '@/data/store';
import type { PublicAd } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

/** A position in a sequence of ads that the user steps through; the first is its own base. */
export type AdPlace = { slug: string; base: string; index: number };

/** Why there is no ad to show. */
export type Problem = 'missing' | 'failed';

async function request(path: string): Promise<PublicAd | Problem> {
  // Stays for a 404 and for an answer without a `PostID`; another error, even one without a
  // response, turns it into 'failed'.
  let problem: Problem = 'missing';
  const ad = await answerOrNothing<PublicAd>(
    'loadPublicAd',
    () =>
      apiClient.get(path, {
        shape: {
          ModelColors: [{}],
          SlidersData: [{}],
          FinanceData: {},
          AppointmentDiscountObj: {},
          FinancePopUp: {},
          BoostAdDuration: [{}],
          BoostAdPopUp: {},
          GradixReport: {},
          AdUserProfile: {},
          RelatedAds: [CAR_AD],
          AdImages: [{}],
          Features: [{}],
          BoostAdRequest: {},
        },
      }),
    ({ response }) => {
      if (response?.status !== 404) problem = 'failed';
    },
  );
  return ad?.PostID ? ad : problem;
}

/**
 * The path is also the key of the prefetch. With the viewer in it, an ad fetched for a guest is
 * not used for a user who has signed in since.
 */
const pathOf = ({ slug, base, index }: AdPlace) =>
  withQuery('api/Post/GetPublicAd', {
    PostSlug: slug,
    ViewerID: store.getState().login.loginUser?.UserID ?? null,
    BasePostSlug: base,
    AdNavigationIndex: index,
  });

type Ahead = { path: string; answer: Promise<PublicAd | Problem>; arrived?: PublicAd | Problem };
let ahead: Ahead | undefined;
onUserLeft(() => (ahead = undefined));

/** Prefetches the ad of a page that is about to open. */
export function prefetchAd(slug: string) {
  const path = pathOf({ slug, base: slug, index: 1 });
  if (ahead?.path === path) return ahead.answer;
  const asked: Ahead = { path, answer: request(path) };
  // Written to `asked`, not to `ahead`: a late answer must not land on a newer prefetch.
  void asked.answer.then((answer) => (asked.arrived = answer));
  ahead = asked;
  return asked.answer;
}

/** The prefetched ad, if it has arrived already. */
export function prefetchedAd(slug: string) {
  if (ahead?.path !== pathOf({ slug, base: slug, index: 1 })) return undefined;
  return typeof ahead.arrived === 'object' ? ahead.arrived : undefined;
}

export function loadPublicAd(place: AdPlace) {
  const path = pathOf(place);
  const asked = ahead;
  // Emptied by every load, matching or not, so loading the same ad again sends a new request.
  ahead = undefined;
  return asked?.path === path ? asked.answer : request(path);
}
