import {
  CommonActions,
  createNavigationContainerRef,
  findFocusedRoute,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';

import { startAdChain } from '@/data/utils/adChain';

import { takeDrafts } from './drafts';
import { isSignIn, isTab, routeOf, type RouteName, type RouteParams, type TabName } from './routes';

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

type Route = { name: string; key?: string; params?: object };

const openRoutes = (): readonly Route[] =>
  navigationRef.isReady() ? navigationRef.getRootState()!.routes : [];

/**
 * Keys of the pages that links and push messages have opened over others. Only going back leads below the
 * newest of them: a page further down belongs to something else that the user was doing.
 */
const floors = new Set<string>();
/** The place of the one that is being opened. */
let opening: number | undefined;
/** Whether the page in front was opened that way too, and gives way. */
let givesWay = false;

/** Where the newest floor begins in the main stack, with the tabs right below it; 0 if only tabs are below. */
function floorOf(routes: readonly Route[]) {
  let place = opening ?? routes.findLastIndex(({ key }) => key && floors.has(key));
  if (routes[place - 1]?.name === 'BottomTabs') place -= 1;
  return routes.slice(0, Math.max(place, 0)).some(({ name }) => name !== 'BottomTabs') ? place : 0;
}

const markFloor = (place: number) => void floors.add(openRoutes()[place].key!);

/**
 * Runs what a link or push message opens: it comes over the page in front and closes nothing. Only an ad or a
 * company that was opened this way gives its page to the next one, as pages would pile up with each message; not
 * to a link that stands on that page.
 */
export function openFloor<Result>(open: () => Result, isOnPage = false): Result {
  const before = openRoutes();
  const page = before.findLast(({ name }) => !isSignIn(name));
  const keepDrafts = takeDrafts();
  opening = before.length;
  givesWay = !isOnPage && floors.has(before.at(-1)?.key ?? '');
  let isLater = false;
  try {
    const result = open();
    isLater = result instanceof Promise;
    return result;
  } finally {
    opening = undefined;
    givesWay = false;
    const after = openRoutes();
    const isNew = after.length > before.length;
    // A sign-in that is open already serves the link too. A list that is still loading needs none.
    const isAsked = !isLater && isSignIn(after.at(-1)?.name ?? '');
    if (isNew || isAsked) markFloor(Math.min(before.length, after.length - 1));
    if (isNew && page?.key && page.name !== 'BottomTabs') keepDrafts(page.key);
  }
}

/** Whether back leads from here to what was open before a link or push message. */
export const isOverFloor = () => floorOf(openRoutes()) > 0;

/** Whether a link or push message has opened its page right over that screen. */
export function isUnderFloor(screen?: string) {
  const routes = openRoutes();
  return routes.some(
    (_, place) =>
      floors.has(routes[place + 1]?.key ?? '') &&
      findFocusedRoute({ routes: [routes[place]] })?.key === screen,
  );
}

/**
 * Returns to the open screen of that name, closing those above it, or opens it.
 * Tabs open by their bare name from anywhere. Does nothing before the container is ready.
 */
export function navigate<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const target = targetOf(name, params);
  if (isOnSplash()) return leaveSplash(target.name, target.params);
  const routes = openRoutes();
  const floor = floorOf(routes);
  const isIn = (part: readonly Route[]) => part.some((route) => route.name === target.name);
  const isBelow = isIn(routes.slice(0, floor)) && !isIn(routes.slice(floor));
  // Tabs close what is above them, here down to the floor.
  if (isBelow && target.name === 'BottomTabs') return void putAboveFloor(() => [target]);
  navigationRef.dispatch(CommonActions.navigate(target.name, target.params, { pop: !isBelow }));
}

/** Opens one more screen of that name over the current one; a tab opens as `navigate` does. */
export function push<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const slug = routeOf(name)?.page?.slug(params);
  if (isTab(name)) navigate(name, params as never);
  else if (isOnSplash()) leaveSplash(name, params);
  else if (givesWay && openRoutes().at(-1)?.name === name && slug) {
    // Back doesn't lead to the cars that the page has shown before.
    if (name === 'ViewCarDetail') startAdChain(slug);
    navigationRef.dispatch(CommonActions.navigate(name, params));
  } else navigationRef.dispatch(StackActions.push(name, params));
}

/** Replaces the top screen of the main stack, including any stack nested in it. */
export function replace<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  const target = targetOf(name, params);
  const action = StackActions.replace(target.name, target.params);
  const { key } = state.routes[state.index];
  navigationRef.dispatch({ ...action, source: key, target: state.key });
  if (floors.has(key)) markFloor(state.index);
}

/** Replaces the focused screen, in the innermost stack that has a route of that name. */
export function replaceTop<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/** Replaces the focused screen, or goes back to the target if that is open already. */
export function openInstead<Name extends RouteName>(...[name, params]: Args<Name>) {
  const routes = openRoutes();
  const isOpen = routes.slice(floorOf(routes)).some((route) => route.name === name);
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

/**
 * Removes the screens from `first` on, and the one that opened them unless it is the tabs; adds the target. If
 * that is open already, it takes its earlier place.
 */
export function routesAfterFlow(routes: Route[], first: RouteName, target: Route): Route[] {
  const start = routes.findIndex(({ name }) => name === first);
  const below = routes.slice(0, start < 0 ? -1 : start);
  const earlier = below.findIndex(({ name }) => name === target.name);
  if (earlier > 0) return [...below.slice(0, earlier), target];
  const top = below[below.length - 1];
  if (!top) return [{ name: 'BottomTabs' }, target];
  return [...(top.name === 'BottomTabs' ? below : below.slice(0, -1)), target];
}

/** Closes the multi-step flow that began with `first` and opens its result. */
export function finishFlow<Name extends RouteName>(first: RouteName, ...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  putAboveFloor((routes) => routesAfterFlow(routes, first, { name, params }));
}

/** Opens a new instance of a screen; an open one is closed first, with all screens above it. */
export function openAnew<Name extends RouteName>(...[name, params]: Args<Name>) {
  if (!navigationRef.isReady()) return;
  const open = openRoutes();
  const isOpen = open.slice(floorOf(open)).some((route) => route.name === name);
  if (!isOpen) return void navigationRef.dispatch(StackActions.push(name, params));
  putAboveFloor((routes) => [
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

/**
 * The same for what lies above the newest floor, which `change` sees as pages over the tabs. Returns whether
 * any of it is left.
 */
export function putAboveFloor(change: (routes: Route[]) => Route[]) {
  const floor = floorOf(openRoutes());
  const tabs = { name: 'BottomTabs' };
  putRoutes((routes) => {
    const above = routes.slice(floor);
    if (!floor || above[0]?.name === 'BottomTabs') return [...routes.slice(0, floor), ...change(above)];
    return [...routes.slice(0, floor), ...change([tabs, ...above]).filter((route) => route !== tabs)];
  });
  const isLeft = openRoutes().length > floor;
  if (floor && isLeft) markFloor(floor);
  return isLeft;
}
