import { navigate, navigationRef, openFloor, push, putAboveFloor, putRoutes, type RouteName } from '.';
import { isSignIn, isTab } from './routes';

/** Where a finished sign-in leads. */
export type SignInMove = {
  /** `replace`: `name` takes the sign-in's place. `back`: returns to the screen below, then opens `name`. */
  to: 'replace' | 'back';
  /** With `back`: `name` replaces the screen below instead of opening over it. */
  thenReplace?: boolean;
  name?: RouteName;
  params?: object;
};

type Route = { name: string; key?: string; params?: object };

/** The main stack once the sign-in is closed; `leaveSignIn` opens the `name` of a `back` afterwards. */
export function routesAfterSignIn(routes: Route[], { to, name, params, thenReplace }: SignInMove): Route[] {
  let below = routes.filter((route) => !isSignIn(route.name) && route.name !== 'Splash');
  if (!below.length) below = [{ name: 'BottomTabs' }];
  const top = below[below.length - 1];

  if (to === 'back') {
    if (!thenReplace || !name) return below;
    // The tabs are never replaced.
    return [...(top.name === 'BottomTabs' ? below : below.slice(0, -1)), { name, params }];
  }
  if (!name || name === 'BottomTabs') return [{ name: 'BottomTabs' }];
  if (isTab(name)) return [{ name: 'BottomTabs', params: { screen: name } }];
  // Already open below: a new instance replaces it and inherits its parameters.
  if (top.name === name) return [...below.slice(0, -1), { name, params: params ?? top.params }];
  return [...below, { name, params }];
}

/** Whether a sign-in is in front. */
export const isSigningIn = () =>
  navigationRef.isReady() && isSignIn(navigationRef.getRootState()!.routes.at(-1)!.name);

/** Leaves only the tabs and the sign-in screens open. */
export function closePagesUnderSignIn() {
  if (!navigationRef.isReady()) return;
  putRoutes((routes) => [
    routes.find(({ name }) => name === 'BottomTabs') ?? { name: 'BottomTabs' },
    ...routes.filter(({ name }) => isSignIn(name)),
  ]);
}

const isSignInOpen = () => navigationRef.getRootState()!.routes.some(({ name }) => isSignIn(name));

/** Closes all sign-in screens and opens the target. */
export function leaveSignIn(move: SignInMove) {
  if (!navigationRef.isReady()) return;
  // The user closed the sign-in while the profile was loading, and stays where they went.
  if (!isSignInOpen()) return;
  const isLeft = putAboveFloor((routes) => routesAfterSignIn(routes, move));
  // Those below what a link has opened are over too.
  if (isSignInOpen()) putRoutes((routes) => routes.filter(({ name }) => !isSignIn(name)));
  const { to, name, params, thenReplace } = move;
  if (to !== 'back' || !name || thenReplace) return;
  // The sign-in itself was what the link had opened.
  if (isLeft) navigate(name, params as undefined);
  else openFloor(() => push(name, params as undefined));
}
