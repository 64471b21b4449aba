import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
} from '@react-navigation/native';
import { useEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useWasEver } from '@/components/base';
import { COLORS } from '@/data/constants';
import { isOverFloor } from '@/data/navigation';
import { endProfileWait } from '@/data/navigation/drafts';
import { openPayload } from '@/data/navigation/openPayload';
import { isTab } from '@/data/navigation/routes';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { onUserLeft, usersLeft } from '@/data/userLeft';
import { afterPaint } from '@/platform/afterPaint';

import { BottomTabBar } from '../tabs/BottomTabBar';
import type { TabScreen } from '../tabs/tab';
import { ScreenFallbacks } from './ScreenFrame';

type TabsProps = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  TabNavigationState<ParamListBase>,
  object,
  { tabPress: { data: undefined; canPreventDefault: true } },
  unknown
> & { tabs: Record<string, TabScreen> };

/** Mounted when first shown, and then kept. */
function TabPage({ isFront, children }: { isFront: boolean; children: ReactNode }) {
  return (
    useWasEver(isFront) && (
      <View style={[StyleSheet.absoluteFill, !isFront && styles.hidden]} aria-hidden={!isFront}>
        {children}
      </View>
    )
  );
}

/**
 * The tabs side by side, with their bar. Back leads to the first one. Where a link or push message has brought
 * the tabs over a page, it leads to that page.
 */
function TabsView({ tabs, ...props }: TabsProps) {
  const [backBehavior] = useState(() => (isOverFloor() ? ('none' as const) : ('firstRoute' as const)));
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, {
    ...props,
    backBehavior,
  });
  const focused = state.routes[state.index];
  // Part of the pages' keys, so that every tab remounts for the next user.
  const userKey = useSyncExternalStore(onUserLeft, usersLeft, usersLeft);

  /** The tab that was pressed: its mark moves at once, its screen follows a frame later. */
  const [pressed, setPressed] = useState<string>();
  const callOff = useRef(() => {});
  function press(name: string) {
    callOff.current();
    setPressed(name);
    callOff.current = afterPaint(() => {
      setPressed(undefined);
      open(name);
    });
  }

  function open(name: string) {
    const target = state.routes.find((route) => route.name === name)!;
    const event = navigation.emit({ type: 'tabPress', target: target.key, canPreventDefault: true });
    if (target !== focused && !event.defaultPrevented) navigation.navigate(name, target.params);
    tabs[name].tab.onPress();
    endProfileWait();
  }

  return render(
    <View style={styles.page}>
      <View style={styles.page}>
        {state.routes.map((route) => (
          <TabPage key={`${route.key} ${userKey}`} isFront={route === focused}>
            {descriptors[route.key].render()}
          </TabPage>
        ))}
      </View>
      <BottomTabBar tabs={tabs} focused={pressed ?? focused.name} onPress={press} />
    </View>,
  );
}

const Tabs = createNavigatorFactory(TabsView)();

/**
 * A push message that came while the app started is opened over the tabs, once for each time they open. Tabs over
 * what a link has covered are no start.
 */
function useKeptMessage() {
  const last = useRef<object | null>(null);
  useEffect(() => {
    const { notification } = AppSession.getInstance();
    const isNew = notification !== last.current;
    last.current = notification;
    if (!notification || !isNew || isOverFloor()) return;
    const isOpened = notification.navAction === 'navigate' || notification.navAction === 'push';
    if (isOpened) openPayload({ ...notification, navAction: 'navigate' });
  });
}

/** The tab where a sign-in began, else the first. */
function initialTab() {
  const { currentScreenName } = store.getState().navigation;
  return currentScreenName && isTab(currentScreenName) ? currentScreenName : undefined;
}

/** The tabs in their order from the reading side. */
export const tabs = (pick: () => Record<string, TabScreen>) =>
  function BottomTabs() {
    const [screens] = useState(pick);
    const [initialRouteName] = useState(initialTab);
    useKeptMessage();
    return (
      <Tabs.Navigator
        tabs={screens}
        initialRouteName={initialRouteName}
        screenLayout={({ children }: { children: ReactNode }) => (
          <ScreenFallbacks>{children}</ScreenFallbacks>
        )}
      >
        {Object.entries(screens).map(([name, component]) => (
          <Tabs.Screen key={name} name={name} component={component} />
        ))}
      </Tabs.Navigator>
    );
  };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  // Hidden, but keeps its layout and scroll positions for the lists. Phones have no `visibility`.
  hidden: { opacity: 0, pointerEvents: 'none', visibility: 'hidden' } as ViewStyle,
});
