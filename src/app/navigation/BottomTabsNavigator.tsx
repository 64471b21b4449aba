import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
} from '@react-navigation/native';
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { COLORS } from '@/data/constants';
import { TAB_NAMES, type TabName } from '@/data/navigation';

import { BottomTabBar } from '../tabs/BottomTabBar';
import { tabScreens } from './tabScreens';

type TabsProps = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  TabNavigationState<ParamListBase>,
  object,
  { tabPress: { data: undefined; canPreventDefault: true } },
  unknown
>;

/** A tab is drawn when it is first shown and then kept. */
function TabsView(props: TabsProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, {
    ...props,
    backBehavior: 'firstRoute',
  });
  const focused = state.routes[state.index];
  const [shown, setShown] = useState([focused.key]);
  if (!shown.includes(focused.key)) setShown([...shown, focused.key]);
  return render(
    <View style={styles.page}>
      <View style={styles.page}>
        {state.routes
          .filter((route) => shown.includes(route.key))
          .map((route) => (
            <View key={route.key} style={[styles.tab, route !== focused && styles.hidden]}>
              <Suspense fallback={null}>{descriptors[route.key].render()}</Suspense>
            </View>
          ))}
      </View>
      <BottomTabBar
        focused={focused.name as TabName}
        onPress={(name) => {
          const target = state.routes.find((route) => route.name === name)!;
          const event = navigation.emit({ type: 'tabPress', target: target.key, canPreventDefault: true });
          if (target !== focused && !event.defaultPrevented) navigation.navigate(name, target.params);
        }}
      />
    </View>,
  );
}

const Tabs = createNavigatorFactory(TabsView)();

export function BottomTabsNavigator() {
  return (
    <Tabs.Navigator>
      {TAB_NAMES.map((name) => (
        <Tabs.Screen key={name} name={name} component={tabScreens[name] as React.ComponentType} />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  tab: { ...StyleSheet.absoluteFill },
  hidden: { display: 'none' },
});
