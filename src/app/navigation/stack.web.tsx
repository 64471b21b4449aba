import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { COLORS } from '@/data/constants';

import { ScreenFrame } from './ScreenFrame';
import type { StackProps } from './stack';
import { useShown } from './useShown';

type NavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;

/** Screens stay drawn once they were in front, so that going back finds them as they were left. */
function WebStack(props: NavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const isShown = useShown(state.routes[state.index].key);
  return render(
    <View style={styles.stack}>
      {state.routes.map((route, index) => (
        <View
          key={route.key}
          style={[styles.screen, index !== state.index && styles.covered]}
          aria-hidden={index !== state.index}
        >
          {isShown(route.key) && descriptors[route.key].render()}
        </View>
      ))}
    </View>,
  );
}

const Stack = createNavigatorFactory(WebStack)();

export function StackOf({ screens, initialParams }: StackProps) {
  return (
    <Stack.Navigator
      screenLayout={({ children }: { children: React.ReactNode }) => <ScreenFrame>{children}</ScreenFrame>}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} initialParams={initialParams} />
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1 },
  screen: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
  // Out of sight with its sizes and scroll positions.
  covered: { visibility: 'hidden' } as ViewStyle,
});
