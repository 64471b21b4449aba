import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import { useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useWasEver } from '@/components/base';
import { COLORS } from '@/data/constants';
import { afterPaint } from '@/platform/afterPaint';

import { ScreenFrame } from './ScreenFrame';
import type { StackProps } from './stack';

type NavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;

const PAGE = '[data-page]';

/** Renders the previous screen while a back button is still pressed: the release only removes the top one. */
function drawBelow({ target }: PointerEvent) {
  const button = (target as Element).closest('[data-leaves=screen]');
  let page = button?.closest<HTMLElement>(PAGE);
  while (page && !page.previousElementSibling) page = page.parentElement?.closest<HTMLElement>(PAGE);
  const below = page?.previousElementSibling as HTMLElement | undefined;
  if (!below) return;
  below.style.visibility = 'visible';
  const release = new AbortController();
  const leaveToStack = () => {
    release.abort();
    setTimeout(() => below.style.removeProperty('visibility'), 100);
  };
  for (const end of ['pointerup', 'pointercancel'])
    window.addEventListener(end, leaveToStack, { signal: release.signal });
}
window.addEventListener('pointerdown', drawBelow);

/** Renders nothing until it has been in front, and keeps its last children while it gets no new ones. */
function Page({ isFront, children }: { isFront: boolean; children: ReactNode }) {
  const isShown = useWasEver(isFront);
  const [kept, setKept] = useState(children);
  if (children && children !== kept) setKept(children);
  return isShown && (children || kept);
}

/**
 * Screens stay mounted once shown, so that going back finds them as they were left. The new top screen is
 * painted first; covered screens are hidden and closed ones unmounted after that frame.
 */
function WebStack(props: NavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const front = state.routes[state.index].key;
  const [settled, setSettled] = useState(front);
  useLayoutEffect(() => afterPaint(() => setSettled(front)), [front]);

  const open = state.routes.map(({ key }) => key);
  const drawn = open.includes(settled) ? open : [...open, settled];
  return render(
    <View style={styles.stack}>
      {drawn.map((key) => (
        <View
          key={key}
          {...{ dataSet: { page: '' } }}
          style={[styles.screen, key !== front && (key === settled ? styles.below : styles.covered)]}
          aria-hidden={key !== front}
        >
          <Page isFront={key === front}>{open.includes(key) && descriptors[key].render()}</Page>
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
  below: { zIndex: -1 },
  // Out of sight with its sizes and scroll positions.
  covered: { visibility: 'hidden' } as ViewStyle,
});
