import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';

import { isTab, type RouteName, type RouteParams, type TabName } from './routes';

export type { RouteName, RouteParams, ScreenProps, TabName } from './routes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Args<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** The innermost focused route: a tab, or a screen inside a nested stack. */
export const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

const isOnSplash = () => {
  const routes = navigationRef.getRootState()?.routes;
  return routes?.length === 1 && routes[0].name === 'Splash';
};

/** Replaces the splash with the tabs and opens the target over them, so back never shows the splash. */
function leaveSplash(name: string, params?: object) {
  const target = { name, params };
  const routes =
    name === 'BottomTabs' || name === 'TutorialStack' ? [target] : [{ name: 'BottomTabs' }, target];
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

const inTabs = (screen: TabName, params?: object) => ({ name: 'BottomTabs', params: { screen, params } });

const targetOf = (name: RouteName, params?: object) =>
  isTab(name) ? inTabs(name, params) : { name, params };

/**
 * Returns to the open screen of that name, closing those above it, or opens it.
 * Tabs open by their bare name from anywhere. Does nothing before the container is ready.
 */
export function navigate<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const target = targetOf(name, params);
  if (isOnSplash()) leaveSplash(target.name, target.params);
  else navigationRef.dispatch(CommonActions.navigate(target.name, target.params, { pop: true }));
}

/** Opens one more screen of that name over the current one; a tab opens as `navigate` does. */
export function push<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  if (isTab(name)) navigate(name, params as never);
  else if (isOnSplash()) leaveSplash(name, params);
  else navigationRef.dispatch(StackActions.push(name, params));
}

/** Replaces the top screen of the main stack, including any stack nested in it. */
export function replace<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  const target = targetOf(name, params);
  const action = StackActions.replace(target.name, target.params);
  navigationRef.dispatch({ ...action, source: state.routes[state.index].key, target: state.key });
}

/** Replaces the focused screen, in the innermost stack that has a route of that name. */
export function replaceTop<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/** Replaces the focused screen, or goes back to the target if that is open already. */
export function openInstead<Name extends RouteName>(...[name, params]: Args<Name>) {
  const isOpen = navigationRef.getRootState()?.routes.some((route) => route.name === name);
  const inFront = currentRoute()?.name ?? '';
  const open = isOpen || isTab(name) || isTab(inFront) ? navigate : replace;
  open(name, params as never);
}

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

/** Goes back one screen, or to Home if there is none. */
export function goBack() {
  if (canGoBack()) navigationRef.goBack();
  else navigate('Home');
}

type Route = { name: string; params?: object };

/** Removes the screens from `first` on, and the one that opened them unless it is the tabs; adds the target. */
export function routesAfterFlow(routes: Route[], first: RouteName, target: Route): Route[] {
  const start = routes.findIndex(({ name }) => name === first);
  const below = routes.slice(0, start < 0 ? -1 : start);
  const top = below[below.length - 1];
  if (!top) return [{ name: 'BottomTabs' }, target];
  return [...(top.name === 'BottomTabs' ? below : below.slice(0, -1)), target];
}

/** Closes the multi-step flow that began with `first` and opens its result. */
export function finishFlow<Name extends RouteName>(first: RouteName, ...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  putRoutes((routes) => routesAfterFlow(routes, first, { name, params }));
}

/** Opens a new instance of a screen; an open one is closed first, with all screens above it. */
export function openAnew<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const isOpen = navigationRef.getRootState()!.routes.some((route) => route.name === name);
  if (!isOpen) return void navigationRef.dispatch(StackActions.push(name, params));
  putRoutes((routes) => [
    ...routes.slice(
      0,
      routes.findIndex((route) => route.name === name),
    ),
    { name, params },
  ]);
}

/** Rewrites the main stack in one step; routes that keep their `key` keep their state. */
export function putRoutes(change: (routes: Route[]) => Route[]) {
  const state = navigationRef.getRootState()!;
  const routes = change(state.routes as Route[]);
  navigationRef.dispatch({
    ...CommonActions.reset({ index: routes.length - 1, routes }),
    target: state.key,
  });
}

/** Pops screens off the main stack, even while a nested stack has the focus. */
export function popRoot(count = 1) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  if (state.routes.length > 1) navigationRef.dispatch({ ...StackActions.pop(count), target: state.key });
}
