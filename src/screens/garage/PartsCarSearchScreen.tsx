/*
 * Shows the garage page: banners and a tab bar above one of three bodies, which are the services
 * for the selected car, the car search form and the list of cars. `tab` picks the body, and the
 * bodies move between tabs through `showTab`. A single load of the garage serves both the services
 * and the cars tab, including their waiting and failure states. Adding a car happens in a modal
 * over the page, for signed-in users; others are led to the sign-in.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AddCarModal } from '@/components/garage/AddCarModal';
import { GarageCarForm, signInForGarage } from '@/components/garage/GarageCarForm';
import type { GarageForm } from '@/components/garage/garageForm';
import { SelectedCarBar } from '@/components/garage/SelectedCarBar';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { FoldingPage } from '@/components/layout/FoldingPage';
import { PageScroll } from '@/components/layout/PageScroll';
import { Screen } from '@/components/layout/Screen';
import { PageBanners } from '@/components/media/PageBanners';
import { ProfileTabBar } from '@/components/profile/ProfileTabBar';
import { useShownTab } from '@/components/profile/useShownTab';
import { loadGarage } from '@/data/api/services/loadGarage';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { GARAGE_TAB, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import type { ScreenProps } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';

import { GarageCarsTab } from './cars/GarageCarsTab';
import { forgetSelectedCar } from './garage';
import { CarServicesGrid } from './services/CarServicesGrid';

/** The user's cars, and what the app can do for the selected one. */
export function PartsCarSearchScreen({ route }: ScreenProps<'PartsCarSearch'>) {
  const styles = useStyles();
  const strings = useStrings();
  const userID = useAppSelector((state) => state.login.loginUser?.UserID);
  // While the garage loads and there are no banners yet, `PageBanners` gets undefined instead of
  // an empty list, which keeps waiting apart from having none.
  const banners = useAppSelector((state) => state.parts.BannerSliders) ?? [];
  // `||` turns a zero or empty `TabID` into undefined. The bar offers just services and cars; the
  // search body has no tab there and shows when `tab` is set to it, for instance through the
  // `onChangeTab` given to the cars tab.
  const [tab, showTab] = useShownTab(route.params, route.params?.TabID || undefined, GARAGE_TAB.cars);
  const [isAdding, setAdding] = useState(false);
  /** Kept here so that the search form survives switching tabs. */
  const [search, setSearch] = useState<GarageForm>();

  // A layout effect runs before the first paint, and here once per mount. In a plain effect, a car
  // selected on an earlier visit could show for a moment.
  useLayoutEffect(forgetSelectedCar, []);
  // The user's ID is part of the key, so a different user gets a different request. Signed out,
  // the ID is undefined, and the services grid is then told that nothing is loading.
  const garage = useAnswerFor(`user ${userID}`, () => loadGarage(STATIC_SCREEN_ID.MY_CAR));

  // The directories that open from here start with their own filters alone.
  const inFront = useIsScreenInFront();
  // Runs on the first show and on each return to the front, so filters set in one directory are
  // gone before the next one opens. Leaving the page resets nothing.
  useEffect(() => {
    if (inFront) resetFilters();
  }, [inFront]);

  return (
    <Screen
      title={strings.MY_CAR}
      isArrow
      hasCart
      isScrolling={false}
      overlay={<AddCarModal isVisible={isAdding} onClose={() => setAdding(false)} />}
    >
      <FoldingPage
        listKey={String(tab)}
        fold={<PageBanners banners={garage.isLoading && !banners.length ? undefined : banners} />}
        bar={
          <>
            <ProfileTabBar
              isWide
              tabs={[
                { tabID: GARAGE_TAB.services, name: strings.ROAD_ASSISTANT_SERVICES },
                { tabID: GARAGE_TAB.cars, name: strings.SHOWROOM_CARS },
              ]}
              tabID={tab}
              onChangeTab={showTab}
            />
            {tab === GARAGE_TAB.services && (
              <View style={styles.selected}>
                <SelectedCarBar />
                {garage.hasFailed && <FailedNotice onRetry={garage.retry} />}
              </View>
            )}
          </>
        }
        isScrolling
      >
        {(list) =>
          tab === GARAGE_TAB.services ? (
            <CarServicesGrid list={list} isLoading={!!userID && garage.isLoading} />
          ) : tab === GARAGE_TAB.search ? (
            <PageScroll
              automaticallyAdjustKeyboardInsets
              onScroll={list.onScroll}
              onContentSizeChange={list.onContentSizeChange}
              scrollEventThrottle={16}
              contentContainerStyle={[styles.search, { paddingBottom: grw(24) + list.endRoom }]}
            >
              <GarageCarForm
                draft={search}
                saveDraft={setSearch}
                onSearch={() => {
                  // Drops the kept draft, so the finished search does not fill the form when this
                  // tab opens again.
                  setSearch(undefined);
                  showTab(GARAGE_TAB.services);
                }}
              />
            </PageScroll>
          ) : (
            <GarageCarsTab
              list={list}
              garage={garage}
              onChangeTab={showTab}
              onAdd={() => (isSignedIn() ? setAdding(true) : signInForGarage())}
            />
          )
        }
      </FoldingPage>
    </Screen>
  );
}

/**
 * The padding of `search` holds for the top and sides; the bottom is overridden where it is used,
 * by 24 plus the list's `endRoom`.
 */
const useStyles = createStyles(() => ({
  selected: { paddingTop: grw(12) },
  search: { padding: grw(16) },
}));
