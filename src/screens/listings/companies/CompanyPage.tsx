/*
 * Builds a company's public page from what its parent supplies: a folding header, a tab bar, and
 * below it either the cars or the About tab. The parent owns the tab, the search and the cars;
 * this page only derives what to show. A search that fails before any profile has loaded replaces
 * the whole page with a notice, while a later failure is left to the car list. The contact buttons
 * stay below either tab.
 */
import { Suspense, type ReactNode } from 'react';

import { createStyles, useStrings } from '@/components/base';
import { ListViewCarCard } from '@/components/cars/ListViewCarCard';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { lazyPart } from '@/components/layout/lazyPart';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { Screen } from '@/components/layout/Screen';
import { ListNotice } from '@/components/lists/ListNotice';
import { PagedList } from '@/components/lists/PagedList';
import type { ShownSearch } from '@/components/lists/usePagedSearch';
import { ProfileHeader, type ProfileHeaderProps } from '@/components/profile/ProfileHeader';
import { ProfileTabBar, type ProfileTab } from '@/components/profile/ProfileTabBar';
import type { ScreenID } from '@/data/constants';
import type { RouteName } from '@/data/navigation';
import type { CarAd, PublicProfile } from '@/data/types';
import { toggleFavourite } from '@/data/utils/favourites';

import { LoadingCars } from '../results/LoadingCars';
import { FoldingPage } from '@/components/layout/FoldingPage';
import { textOf } from '@/data/utils/values';
import { ProfileContactBar } from './ProfileContactBar';

/**
 * Loaded on first use. `Suspense` has no fallback, so the tab's area is empty until the code
 * arrives.
 */
const PublicProfileAboutTab = lazyPart(
  async () => (await import('./PublicProfileAboutTab')).PublicProfileAboutTab,
);

type Props = {
  /** Selects what back clears, with `onLeave`. */
  backID: ScreenID;
  onLeave?: () => void;
  /** The kind of company, and where a guest comes back to after the sign-in. */
  screenID: ScreenID;
  screenName: RouteName;
  header: ProfileHeaderProps;
  tabs: ProfileTab[];
  tabID: number;
  /** The last of the tabs. */
  aboutTabID: number;
  onChangeTab: (tabID: number) => void;
  /** Below the tabs, while they show cars. */
  bar?: ReactNode;
  /** Undefined until it has loaded. */
  profile?: Partial<PublicProfile>;
  /**
   * Ignored on the About tab once the profile is there; until then that tab shows the car list's
   * branch as well.
   */
  cars: CarAd[];
  search: ShownSearch;
  /** Cars are looked for in another way than by `search`. */
  isLooking?: boolean;
  /** When it changes, the list starts at its top. */
  listKey?: string;
};

/** The public page of a company: its cars, its About tab and its contact buttons. */
export function CompanyPage(props: Props) {
  const { header, profile, search, cars, tabID, aboutTabID, screenID, screenName } = props;
  const styles = useStyles();
  const strings = useStrings();
  const isAbout = tabID === aboutTabID;
  // True only when cars are really on screen. It lets the page scroll on the car tabs and is part
  // of the folding page's key, for instance `2 undefined true` for tab 2 without a `listKey`. The
  // inner list's key leaves it out, so the arrival of cars does not by itself change that key.
  const hasCars = search.isShown && !props.isLooking && cars.length > 0;
  // The screen name goes along so that a guest can be brought back here after signing in.
  const onHeart = (ad: CarAd) => void toggleFavourite(ad, screenID, screenName);

  // Shared by the failure notice and the full page, so title and back behaviour are the same in
  // both.
  const frame = {
    title: shortTitle(header.firstName),
    isArrow: true,
    screenID: props.backID,
    onLeave: props.onLeave,
    isScrolling: false,
  };
  // `missing` means there is nothing to retry, so only other failures offer a new attempt.
  if (!profile && search.failed)
    return (
      <Screen {...frame} style={styles.notice}>
        {search.failed === 'missing' ? <RecordNotFoundText /> : <FailedNotice onRetry={search.refresh} />}
      </Screen>
    );
  // While `isLooking`, the list gets a copy of `search` that is neither shown nor failed, so the
  // result or failure of the ordinary search does not appear in place of the one under way.
  return (
    <Screen {...frame}>
      <FoldingPage
        listKey={`${tabID} ${props.listKey} ${hasCars}`}
        fold={<ProfileHeader {...header} />}
        bar={
          <>
            <ProfileTabBar tabs={props.tabs} tabID={tabID} onChangeTab={props.onChangeTab} />
            {!isAbout && props.bar}
          </>
        }
        isScrolling={isAbout ? !!profile : hasCars}
      >
        {(folding) =>
          isAbout && profile ? (
            <Suspense>
              <PublicProfileAboutTab {...folding} profile={profile} />
            </Suspense>
          ) : (
            <PagedList
              key={`${tabID} ${props.listKey}`}
              {...folding}
              search={props.isLooking ? { ...search, isShown: false, failed: undefined } : search}
              items={cars}
              keyOf={(ad) => ad.PostID}
              renderCard={(ad) => <ListViewCarCard ad={ad} screenID={screenID} onHeart={onHeart} />}
              outline={<LoadingCars />}
              empty={<ListNotice icon="carSide" text={strings.RECORD_NOT_FOUND} />}
            />
          )
        }
      </FoldingPage>
      <ProfileContactBar profile={profile ?? {}} screenID={screenID} screenName={screenName} />
    </Screen>
  );
}

/**
 * Counted without the dots: a name of 28 characters stays whole, one of 29 is cut to 28 and
 * becomes 31 long with them.
 */
const LONGEST_TITLE = 28;

function shortTitle(name?: string | null) {
  const title = textOf(name);
  return title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title;
}

/**
 * Centres the notice in the otherwise empty page.
 */
const useStyles = createStyles(() => ({
  notice: { justifyContent: 'center' },
}));
