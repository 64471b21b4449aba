import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { store } from '@/data/store';
import type { PublicAd } from '@/data/types';

/** One place in a row of ads stepped through; the first has itself as base. */
export type AdPlace = { slug: string; base: string; index: number };

/** Why there is no ad to show. */
export type Problem = 'missing' | 'failed';

async function request(path: string): Promise<PublicAd | Problem> {
  let problem: Problem = 'missing';
  const ad = await answerOrNothing<PublicAd>(
    'loadPublicAd',
    () => apiClient.get(path),
    ({ response }) => {
      if (response?.status !== 404) problem = 'failed';
    },
  );
  return ad?.PostID ? ad : problem;
}

const pathOf = ({ slug, base, index }: AdPlace) =>
  withQuery('api/Post/GetPublicAd', {
    PostSlug: slug,
    ViewerID: store.getState().loginReducer.loginUser?.UserID ?? null,
    BasePostSlug: base,
    AdNavigationIndex: index,
  });

let ahead: { path: string; answer: Promise<PublicAd | Problem> } | undefined;

/** Asks for the ad of a page that is about to open, while its code arrives. */
export function askForAdAhead(slug: string) {
  const path = pathOf({ slug, base: slug, index: 1 });
  ahead = { path, answer: request(path) };
}

export function loadPublicAd(place: AdPlace) {
  const path = pathOf(place);
  const asked = ahead;
  ahead = undefined;
  return asked?.path === path ? asked.answer : request(path);
}
