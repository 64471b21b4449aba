/*
 * Shows one showroom's page with its cars, its details and a search within it. The outer component
 * puts the filters of the screen below aside and clears them before it lets the inner one mount,
 * which then creates its own paged search. Results go through a store slot that other showroom
 * pages use too, so a page key tells whose answer it holds. Leaving gives the former filters back
 * through `leaveShowroom`.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { useDirection, useStrings } from '@/components/base';
import { cityOf } from '@/components/dealers/DealerCard';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { hasFiltersOf, loadShowroomMeta } from '@/data/api/services/filterLists';
import { SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import { forgetAside, resetFilters, setAside, useFilters } from '@/data/filters';
import type { ScreenProps } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { setShowroomPage } from '@/data/store/showroomPage';

import { CompanyPage } from '../companies/CompanyPage';
import { useOwnAnswer } from '../companies/useOwnAnswer';
import { createShowroomCars, leaveShowroom } from './showroomCars';
import { ShowroomSearch } from './ShowroomSearch';

const CARS = 1;
const ABOUT = 2;

type Props = ScreenProps<'ShowroomScreen'>;

/**
 * Remounts when it is opened again for another showroom. Each begins without filters, and is drawn once those of
 * the list below are put aside.
 */
export function ShowroomScreen({ route }: Props) {
  const { key } = route;
  const slug = route.params.obj.item.ProfileSlug;
  const [begun, setBegun] = useState<typeof slug>();
  // Must stay above the reset: layout effects run in the order they are written, and setting aside
  // after it would keep the cleared filters instead of those of the list below. It depends on the
  // route key alone, so a change of showroom on the same route sets nothing aside again.
  useLayoutEffect(() => {
    setAside(key);
    return () => forgetAside(key);
  }, [key]);
  useLayoutEffect(() => {
    resetFilters(STATIC_SCREEN_ID.SH_PUBLIC_PROFILE);
    // eslint-disable-next-line react-hooks/set-state-in-effect -- Before the first paint.
    setBegun(slug);
  }, [slug]);
  // After a change of slug, `begun` still names the former showroom for one render, so nothing is
  // drawn until the reset has run. The key then gives the new showroom fresh state: tab, search
  // and text.
  return begun === slug && <Showroom key={slug} route={route} />;
}

function Showroom({ route }: Props) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const { item } = route.params.obj;
  const slug = item.ProfileSlug ?? '';
  // Both parts are needed: the route key separates two open pages of the same showroom, the slug
  // two showrooms shown in turn on the same route.
  const pageKey = `${route.key} ${slug}`;
  // Created once per mount, since the search keeps its own progress. A new slug needs no handling
  // here, because it remounts the component.
  const [cars] = useState(() => createShowroomCars(slug, pageKey));
  const search = usePagedSearch(cars, { followOn: [useFilters((filters) => filters.turn)] });
  useShowroomFilters(slug);

  const held = useAppSelector((state) => state.showroomPage);
  // The callback writes this page's answer back to the shared slot. `pageKey` travels inside
  // `publicProfile`, which marks the slot as this page's again.
  const own = useOwnAnswer(held, held.publicProfile.pageKey === pageKey, (mine) =>
    store.dispatch(
      setShowroomPage({ ...mine.publicProfile, UserAds: mine.UserAds, AdsCount: mine.AdsCount }),
    ),
  );
  const [tabID, setTabID] = useState(CARS);
  const [isLooking, setIsLooking] = useState(false);

  const profile = own?.publicProfile;
  // Until the profile arrives, the item that the route brought fills the header. It has no
  // separate cover, so its picture serves as one and the round picture waits for the profile.
  const known = profile ?? item;
  const count = own?.AdsCount;
  return (
    <CompanyPage
      backID={STATIC_SCREEN_ID.SH_PUBLIC_PROFILE}
      onLeave={() => leaveShowroom(route.key)}
      screenID={STATIC_SCREEN_ID.SHOWROOM_SCREEN}
      screenName="ShowRoom"
      header={{
        firstName: known.CompanyName,
        cityName: cityOf(known, isArabic),
        cover: profile ? profile.DealerCoverImageEncryptedName : item.EncryptedName,
        picture: profile?.EncryptedName,
        totalAds: count ?? item.TotalAds,
        isVerified: known.IsAccountLabelVerified,
        baseURL: SHARE_ICON_URL.SHOWROOM,
        slug: known.ProfileSlug || slug,
      }}
      tabs={[
        { tabID: CARS, name: strings.SHOWROOM_CARS, count },
        { tabID: ABOUT, name: strings.ABOUT },
      ]}
      tabID={tabID}
      aboutTabID={ABOUT}
      onChangeTab={setTabID}
      bar={
        <ShowroomSearch
          refresh={search.refresh}
          onLook={setIsLooking}
          search={async () => {
            // Failure is read from the state of the search once it has ended, before the cars are
            // looked at, so that an error is not taken for an empty result.
            await cars.search();
            if (cars.getState().failed) return undefined;
            return Boolean(store.getState().showroomPage.UserAds?.length);
          }}
        />
      }
      profile={profile}
      cars={own?.UserAds ?? []}
      search={search}
      isLooking={isLooking}
    />
  );
}

/** Another showroom's page, opened over this one, brings its own lists. */
function useShowroomFilters(slug: string) {
  const inFront = useIsScreenInFront();
  const isLoaded = useRef(false);
  useEffect(() => {
    // The first time in front loads the lists even if those held are this showroom's. On a later
    // return they are loaded only if another showroom has replaced them. The flag is set as
    // loading starts, not when it succeeds.
    if (!inFront || (isLoaded.current && hasFiltersOf(slug))) return;
    isLoaded.current = true;
    void loadShowroomMeta(slug);
  }, [inFront, slug]);
}
