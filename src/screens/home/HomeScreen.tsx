/*
 * Puts the home page together: the header, the scrolling sections, the arrow back to the top and
 * the dialogs. The sections get callbacks that scroll the page, hide the banner or name a dialog,
 * and that name travels down to `HomeDialogs`, which clears it again through `close`. Scroll
 * offsets go to `follow`, which passes them on to the sections and decides whether the arrow
 * shows.
 */
import { useRef, useState } from 'react';
import { RefreshControl, View, type ScrollView } from 'react-native';

import { createStyles } from '@/components/base';
import { ScrollToTopButton } from '@/components/buttons/ScrollToTopButton';
import { SearchHeaderBar } from '@/components/cars/SearchHeaderBar';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { Screen } from '@/components/layout/Screen';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grh, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { isOverFloor } from '@/data/navigation';

import { HomeDialogs, type OpenDialog } from './HomeDialogs';
import { PageSections, type SectionsRef } from './sections/PageSections';
import { useHomeSections } from './sections/useHomeSections';
import { refreshHome } from './start/refresh';
import { useHomeStart } from './start/useHomeStart';

/** How long the refresh control shows, whatever the server does. */
const REFRESHING = 800;

export function HomeScreen() {
  const styles = useStyles();
  const { top } = useSafeArea();
  const page = useRef<ScrollView>(null);
  const parts = useRef<SectionsRef>(null);
  // A ref, not state: it is read during scrolling, and a new height needs no render of its own.
  const contentHeight = useRef(0);
  const [isArrowShown, setArrowShown] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const [isBannerShown, setBannerShown] = useState(true);
  const [dialog, setDialog] = useState<OpenDialog>();

  function scrollTo(y: number) {
    page.current?.scrollTo({ y, animated: true });
    setArrowShown(false);
  }
  const settings = useHomeStart(() => scrollTo(0));

  const sections = useHomeSections({
    isBannerShown,
    closeBanner: () => setBannerShown(false),
    // The target is a fixed, scaled offset and is not measured from the layout, so it has to be
    // kept in step with the sections of the page.
    openCarFinder: () => scrollTo(grh(1000)),
    askCarStatus: () => setDialog('carStatus'),
    openElectricFinder() {
      // The finder starts from cleared filters; `HomeDialogs` clears them again when it closes.
      resetFilters();
      setDialog('electric');
    },
  });

  function refresh() {
    setRefreshing(true);
    // The timer alone ends the indicator; `refreshHome` is not awaited and may still be running by
    // then.
    setTimeout(() => setRefreshing(false), REFRESHING);
    // A banner that was closed comes back with a refresh.
    setBannerShown(true);
    void refreshHome();
  }

  function follow(y: number) {
    parts.current?.follow(y);
    const half = contentHeight.current / 2;
    // State is set just when the offset crosses the middle, so scrolling within one half causes no
    // render here. With content 3000 high the middle is 1500: at 1600 the arrow appears, at 1400
    // it goes, and at exactly 1500 it stays as it was.
    if (y > half !== isArrowShown && y !== half) setArrowShown(y > half);
  }

  return (
    <Screen
      // Below tabs that a link has opened, there is a page to return to.
      onBack={(leave) => (isOverFloor() ? leave() : setDialog('exit'))}
      header={
        <View style={{ paddingTop: top }}>
          <SearchHeaderBar screenID={STATIC_SCREEN_ID.HOMEPAGE} hasBell isAlerted={false} />
        </View>
      }
      scroll={{
        ref: page,
        testID: 'home',
        scrollEventThrottle: 64,
        onScroll: ({ nativeEvent }) => follow(nativeEvent.contentOffset.y),
        onContentSizeChange: (_, height) => {
          contentHeight.current = height;
        },
        refreshControl: (
          <RefreshControl refreshing={isRefreshing} onRefresh={refresh} colors={[COLORS.PRIMARY]} />
        ),
      }}
      style={styles.content}
      overlay={
        <>
          <ScrollToTopButton isVisible={isArrowShown} onPress={() => scrollTo(0)} />
          <HomeDialogs open={dialog} close={() => setDialog(undefined)} settings={settings} />
        </>
      }
    >
      <PageSections ref={parts} sections={sections} />
      <RefreshButton onRefresh={refresh} refreshing={isRefreshing} />
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  content: { paddingTop: grw(8) },
}));
