import { CommonActions } from '@react-navigation/native';

import { navigate, navigationRef, type RouteName } from '.';
import { isSignIn, isTab, routeOf } from './routes';

/** Where a finished sign-in leads. */
export type SignInMove = {
  /** `replace`: a screen in place of the sign-in; `back`: to the screen that asked for it. */
  to: 'replace' | 'back';
  /** After `back`: a screen in place of the one that asked. */
  thenReplace?: boolean;
  name?: RouteName;
  params?: object;
};

type Route = { name: string; key?: string; params?: object };

/** The main stack after the move, as far as it does not return to an open screen. */
export function routesAfterSignIn(
  routes: Route[],
  { to, name, params, thenReplace }: SignInMove,
  isOther = false,
): Route[] {
  let below = routes.filter(
    (route) => !isSignIn(route.name) && route.name !== 'Splash' && !(isOther && routeOf(route.name)?.isOwn),
  );
  if (!below.length) below = [{ name: 'BottomTabs' }];
  const top = below[below.length - 1];

  if (to === 'back') {
    if (!thenReplace || !name) return below;
    // The tabs stay: all else lies over them.
    return [...(top.name === 'BottomTabs' ? below : below.slice(0, -1)), { name, params }];
  }
  if (!name || name === 'BottomTabs') return [{ name: 'BottomTabs' }];
  if (isTab(name)) return [{ name: 'BottomTabs', params: { screen: name } }];
  // The same screen lies below already: a fresh one takes its place and its parameters.
  if (top.name === name) return [...below.slice(0, -1), { name, params: params ?? top.params }];
  return [...below, { name, params }];
}

/** Whether a sign-in is in front. */
export const isSigningIn = () =>
  navigationRef.isReady() && isSignIn(navigationRef.getRootState()!.routes.at(-1)!.name);

/** Closes the sign-in screens, nested or not, and moves on in one step; `isOther`: another user than before. */
export function leaveSignIn(move: SignInMove, isOther?: boolean) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  // Left while its last answers were on the way: the user goes on elsewhere, signed in.
  if (!state.routes.some(({ name }) => isSignIn(name))) return;
  const routes = routesAfterSignIn(state.routes as Route[], move, isOther);
  navigationRef.dispatch({
    ...CommonActions.reset({ index: routes.length - 1, routes }),
    target: state.key,
  });
  if (move.to === 'back' && move.name && !move.thenReplace) navigate(move.name, move.params as undefined);
}
