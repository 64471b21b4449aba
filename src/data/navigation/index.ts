import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';

import { TAB_NAMES, type RouteName, type RouteParams, type TabName } from './routes';

export { TAB_NAMES, type RouteName, type RouteParams, type ScreenProps, type TabName } from './routes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Args<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

const isTab = (name: string): name is TabName => (TAB_NAMES as readonly string[]).includes(name);

/** The innermost focused route: a tab, or a screen inside a nested stack. */
export const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** The splash is never returned to: what opens over it takes its place. */
function leaveSplash(name: string, params?: object) {
  const state = navigationRef.getRootState();
  if (state?.routes.length !== 1 || state.routes[0].name !== 'Splash') return false;
  navigationRef.dispatch(StackActions.replace(name, params));
  return true;
}

function openTab(name: TabName, params?: object) {
  const target = { screen: name, params };
  if (leaveSplash('BottomTabs', target)) return;
  navigationRef.dispatch(CommonActions.navigate({ name: 'BottomTabs', params: target, pop: true }));
}

/**
 * Returns to the open screen of that name, closing those above it, or opens it.
 * Tabs open by their bare name from anywhere. Does nothing before the container is ready.
 */
export function navigate<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  if (isTab(name)) return openTab(name, params);
  navigationRef.dispatch(CommonActions.navigate({ name, params, pop: true }));
}

/** Opens one more screen of that name over the current one. */
export function push<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  if (isTab(name)) return openTab(name, params);
  navigationRef.dispatch(StackActions.push(name, params));
}

/** Puts a screen in place of the top one of the main stack (with all that is nested in it). */
export function replace<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  const action = isTab(name)
    ? StackActions.replace('BottomTabs', { screen: name, params })
    : StackActions.replace(name, params);
  navigationRef.dispatch({ ...action, source: state.routes[state.index].key, target: state.key });
}

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

export function goBack() {
  if (canGoBack()) navigationRef.goBack();
}

/** Leaves the top entry of the main stack at once, from however deep inside it. */
export function popRoot(count = 1) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  if (state.routes.length > 1) navigationRef.dispatch({ ...StackActions.pop(count), target: state.key });
}
