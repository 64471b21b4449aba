import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { loadPublicAd, prefetchedAd, type AdPlace, type Problem } from '@/data/api/services/publicAd';
import { currentRoute, navigate, type RouteParams } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { CarPageItem, PublicAd } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';
import { countTurnedHearts, withHeartSince } from '@/data/utils/favourites';

import { adOfItem, isOwner } from './carPage';

type Params = NonNullable<RouteParams['ViewCarDetail']>;

type Page = {
  /** The route's record, which says which ad is shown. */
  item?: CarPageItem;
  /** The ad's data so far. */
  ad?: PublicAd;
  /** `ad` is fully loaded. */
  isWhole: boolean;
  /** Sequence number of the response that is shown; 0 before the first. */
  answer: number;
  problem?: Problem;
  /** Reached by a step to the next or previous car. */
  isStep: boolean;
  /** The ads from which steps were taken. */
  bases: string[];
  /** A pending step: `bases` after it, and its response's sequence number. */
  stepping?: { bases: string[]; answer: number };
};

/** Cache of recently seen ads: going back shows them at once while they reload. */
const seen = new Map<string, PublicAd>();
/** Of the hearts turned so far, how many are older than the cache or another user's. */
let heartsBefore = countTurnedHearts();
onUserLeft(() => {
  seen.clear();
  heartsBefore = countTurnedHearts();
});
const REMEMBERED = 20;

function remember(ad: PublicAd) {
  if (!ad.PostSlug) return;
  seen.delete(ad.PostSlug);
  seen.set(ad.PostSlug, ad);
  if (seen.size > REMEMBERED) seen.delete(seen.keys().next().value!);
}

/** Unless the page goes back to it, an own ad may have been edited since: its list knows more. */
function recall(slug: string, isBack?: boolean) {
  const ad = seen.get(slug);
  return ad && (isBack || !isOwner(ad, store.getState().login.loginUser)) ? ad : undefined;
}

function open({ item, backHandler }: Params): Page {
  const page = { item, answer: 0, isStep: false, bases: [] };
  const slug = item?.PostSlug;
  if (!slug) return { ...page, isWhole: false, problem: 'missing' };
  const arrived = prefetchedAd(slug);
  if (arrived) return { ...page, ad: arrived, isWhole: true, answer: 1 };
  const before = recall(slug, backHandler);
  if (!before) return { ...page, ad: adOfItem(item), isWhole: false };
  // A list's item has a newer heart than the cached ad, and the number for calls about the price.
  const { FavouritePostID = before.FavouritePostID } = item;
  const sellerPhoneNumber = item.sellerPhoneNumber || before.sellerPhoneNumber;
  const ad = { ...before, FavouritePostID, sellerPhoneNumber, PreviousPostSlug: undefined };
  // Either may be older than the last tap on a heart.
  return { ...page, ad: withHeartsSince(heartsBefore, ad), isWhole: true };
}

/** Only lists know the number for calls about the price. */
function withListNumber(item: CarPageItem | undefined, ad: PublicAd): PublicAd {
  if (ad.sellerPhoneNumber || !item?.sellerPhoneNumber || item.PostID !== ad.PostID) return ad;
  return { ...ad, sellerPhoneNumber: item.sellerPhoneNumber };
}

/** The ad and its related cars with the hearts turned since its request, when there were `count` of them. */
function withHeartsSince(count: number, ad: PublicAd): PublicAd {
  if (count === countTurnedHearts()) return ad;
  const RelatedAds = ad.RelatedAds?.map((other) => withHeartSince(count, other));
  return { ...withHeartSince(count, ad), RelatedAds };
}

/** The shown ad: loading it, stepping to its neighbours and changing the page's copy of it. */
export function useCarPage(params: Params = {}) {
  const { item, isNext } = params;
  const inFront = useIsScreenInFront();
  const viewerID = useAppSelector((state) => state.login.loginUser?.UserID);
  const [page, setPage] = useState(() => open(params));
  const asked = useRef<{ place: AdPlace; viewerID?: number }>(undefined);
  const turns = useRef(0);
  const heartsSeen = useRef(countTurnedHearts());

  if (page.item !== item) {
    setPage(
      isNext && page.stepping
        ? {
            item,
            ad: item as PublicAd,
            isWhole: true,
            answer: page.stepping.answer,
            isStep: true,
            bases: page.stepping.bases,
          }
        : open(params),
    );
  }

  /** The response, unless a newer request has started since. */
  async function ask(place: AdPlace) {
    const turn = ++turns.current;
    asked.current = { place, viewerID };
    const hearts = countTurnedHearts();
    const answer = await loadPublicAd(place);
    if (turn !== turns.current) return undefined;
    return typeof answer === 'object' ? withListNumber(item, withHeartsSince(hearts, answer)) : answer;
  }

  function show(answer: PublicAd | Problem | undefined) {
    if (!answer) return;
    if (typeof answer === 'string')
      return setPage((now) =>
        now.answer || (now.isWhole && answer === 'failed') ? now : { ...now, problem: answer },
      );
    remember(answer);
    const name = turns.current;
    setPage((now) =>
      // Already rendered if the response arrived early.
      now.ad === answer && now.answer === name
        ? now
        : { ...now, ad: answer, isWhole: true, answer: name, problem: undefined },
    );
  }

  const reload = () => {
    const slug = item?.PostSlug;
    if (!slug) return;
    setPage((now) => ({ ...now, problem: undefined }));
    void ask({ slug, base: slug, index: 1 }).then(show);
  };

  const onShown = useEffectEvent(() => {
    const slug = item?.PostSlug;
    // A pending step goes on: a newer request would drop its answer.
    if (!slug || page.stepping) return;
    if (!page.isStep) void ask({ slug, base: slug, index: 1 }).then(show);
    // Another user has other favourites.
    else if (asked.current && asked.current.viewerID !== viewerID) void ask(asked.current.place).then(show);
  });
  // A stored sign-in can be read late: some ads are only for their owner.
  useEffect(() => {
    if (inFront) onShown();
  }, [inFront, item, viewerID]);

  // Hearts may have been turned on the pages that were opened from here.
  useEffect(() => {
    if (!inFront) return;
    const count = Math.max(heartsSeen.current, heartsBefore);
    setPage((now) => {
      const ad = now.ad && withHeartsSince(count, now.ad);
      return ad === now.ad ? now : { ...now, ad };
    });
    return () => {
      heartsSeen.current = countTurnedHearts();
    };
  }, [inFront]);

  // Ignore responses after unmount.
  useEffect(() => () => void turns.current++, []);

  async function step(slug: string, bases: string[]) {
    const { length } = bases;
    const base = length ? bases[length - 1] : slug;
    setPage((now) => ({ ...now, stepping: { bases, answer: turns.current + 1 } }));
    const from = currentRoute()?.key;
    const before = asked.current;
    const answer = await ask({ slug, base, index: length + 1 });
    if (!answer) return;
    if (typeof answer === 'string') showToast(Strings.SOMETHING_WENT_WRONG);
    // A late response must not close a screen that was opened over the page.
    if (typeof answer === 'string' || currentRoute()?.key !== from) {
      asked.current = before;
      return setPage((now) => ({ ...now, stepping: undefined }));
    }
    remember(answer);
    navigate('ViewCarDetail', { item: answer, isNext: true });
  }

  const { ad, bases } = page;
  const next = ad?.NextPostSlug;
  const previous = bases.at(-1) ?? ad?.PreviousPostSlug;
  return {
    ad,
    isWhole: page.isWhole && !page.stepping,
    answer: page.answer,
    problem: page.problem,
    isStepping: Boolean(page.stepping),
    reload,
    toNext: next && ad?.PostSlug ? () => step(next, [...bases, ad.PostSlug!]) : undefined,
    toPrevious: previous ? () => step(previous, bases.slice(0, -1)) : undefined,
    /** Changes the page's copy of the ad, if it is still the one shown. */
    change(PostID: number, changes: (ad: PublicAd) => Partial<PublicAd>) {
      setPage((now) => {
        if (now.ad?.PostID !== PostID) return now;
        const changed = { ...now.ad, ...changes(now.ad) };
        if (now.isWhole) remember(changed);
        return { ...now, ad: changed };
      });
    },
  };
}
