/*
 * Puts together the page of a company: a header that folds, the tabs, the cars or the About tab,
 * and the contact bar. The caller owns the tab, the cars and the search; this code only chooses
 * what to show for them. A failure before any profile has arrived takes the whole page. Otherwise
 * the header stays, and loading rows or a notice are supplied for when there is no list.
 */
import { lazy, Suspense, type ReactNode } from 'react';

import { createStyles } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { Screen } from '@/components/layout/Screen';
import { ProfileHeader, type ProfileHeaderProps } from '@/components/profile/ProfileHeader';
import { ProfileTabBar, type ProfileTab } from '@/components/profile/ProfileTabBar';
import type { ScreenID } from '@/data/constants';
import type { RouteName } from '@/data/navigation';
import type { CarAd, PublicProfile } from '@/data/types';

import { LoadingRows, NoResults } from '../results/ResultLooks';
import { CompanyCars } from './CompanyCars';
import { FoldingPage } from './FoldingPage';
import { ProfileContactBar } from './ProfileContactBar';
import type { usePagedSearch } from './usePagedSearch';

/**
 * `lazy` expects a module with a default export, so the named one is wrapped. It must stay outside
 * the component: created during a render, it would be a new type each time and remount the tab.
 */
const PublicProfileAboutTab = lazy(async () => ({
  default: (await import('./PublicProfileAboutTab')).PublicProfileAboutTab,
}));

type Props = {
  /** Selects what back clears, with `onLeave`. */
  backID: ScreenID;
  onLeave: () => void;
  /** The kind of company, and where a guest comes back to after the sign-in. */
  screenID: ScreenID;
  screenName: RouteName;
  header: ProfileHeaderProps;
  tabs: ProfileTab[];
  tabId: number;
  /** The last of the tabs. */
  aboutTabId: number;
  onChangeTab: (tabId: number) => void;
  /** Below the tabs, while they show cars. */
  bar?: ReactNode;
  /** Undefined until it has arrived. */
  profile?: Partial<PublicProfile>;
  cars: CarAd[];
  search: ReturnType<typeof usePagedSearch>;
  /** Cars are looked for in another way than by `search`. */
  isLooking?: boolean;
  /** Another list of cars starts at its top. */
  listKey?: string;
};

/** The public page of a company: its cars, what it tells about itself, and the ways to reach it. */
export function CompanyPage(props: Props) {
  const { header, profile, search, cars, tabId, aboutTabId, screenID, screenName } = props;
  const styles = useStyles();
  const isAbout = tabId === aboutTabId;
  // A search that failed before showing anything counts as waiting too, which is why the loading
  // rows below also ask for `failed`.
  const isWaiting = !search.isShown || props.isLooking;

  const frame = {
    title: shortTitle(header.firstName),
    isArrow: true,
    screenID: props.backID,
    onLeave: props.onLeave,
    isScrolling: false,
  };
  // With a profile at hand a failure does not end here: the header and the contact bar remain, and
  // the notice is left to the folding page.
  if (!profile && search.failed)
    return (
      <Screen {...frame} style={styles.notice}>
        {search.failed === 'missing' ? <RecordNotFoundText /> : <FailedNotice onRetry={search.refresh} />}
      </Screen>
    );
  // The list key changes with the tab, with the caller's key and when cars take the place of the
  // notice. On tab 1 without a caller's key it goes from "1 undefined true" while waiting to "1
  // undefined false" once there are cars.
  return (
    <Screen {...frame}>
      <FoldingPage
        listKey={`${tabId} ${props.listKey} ${isWaiting || !cars.length}`}
        fold={<ProfileHeader {...header} />}
        bar={
          <>
            <ProfileTabBar tabsArray={props.tabs} tabId={tabId} onChangeTab={props.onChangeTab} />
            {!isAbout && props.bar}
          </>
        }
        list={
          isAbout && profile
            ? (folding) => (
                <Suspense>
                  <PublicProfileAboutTab {...folding} profile={profile} />
                </Suspense>
              )
            : !isAbout && !isWaiting && cars.length
              ? (folding) => (
                  <CompanyCars
                    key={`${tabId} ${props.listKey}`}
                    {...folding}
                    cars={cars}
                    search={search}
                    screenID={screenID}
                    screenName={screenName}
                  />
                )
              : undefined
        }
      >
        {isWaiting && !search.failed ? (
          <LoadingRows hasBanner={false} />
        ) : (
          <NoResults hasFailed={!!search.failed} onRefresh={search.refresh} onRetry={search.refresh} />
        )}
      </FoldingPage>
      <ProfileContactBar profile={profile ?? {}} screenID={screenID} screenName={screenName} />
    </Screen>
  );
}

const LONGEST_TITLE = 28;

/**
 * A name of 28 characters stays whole; one of 29 is cut to 28 and three dots. Null and undefined
 * give an empty title.
 */
export const shortTitle = (name?: string | null) =>
  name && name.length > LONGEST_TITLE ? `${name.slice(0, LONGEST_TITLE)}...` : (name ?? '');

const useStyles = createStyles(() => ({
  notice: { justifyContent: 'center' },
}));
