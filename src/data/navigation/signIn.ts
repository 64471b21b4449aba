import { CommonActions } from '@react-navigation/native';

import { navigate, navigationRef, type RouteName } from '.';
import { isSignIn, isTab } from './routes';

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
export function routesAfterSignIn(routes: Route[], { to, name, params, thenReplace }: SignInMove): Route[] {
  const asked = routes.findLastIndex((route) => !isSignIn(route.name));
  let below = routes.slice(0, asked + 1).filter((route) => route.name !== 'Splash');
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

/** Closes the sign-in screens, nested or not, and moves on in one step. */
export function leaveSignIn(move: SignInMove) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  // Left while its last answers were on the way: the user goes on elsewhere, signed in.
  if (!state.routes.some(({ name }) => isSignIn(name))) return;
  const routes = routesAfterSignIn(state.routes as Route[], move);
  navigationRef.dispatch({
    ...CommonActions.reset({ index: routes.length - 1, routes }),
    target: state.key,
  });
  if (move.to === 'back' && move.name && !move.thenReplace) navigate(move.name, move.params as undefined);
}

/** What a refused user was writing, by the first screen of each form. */
const KEPT_FORMS = [
  'EcoDetailForm',
  'GradixReport',
  'GradixCarDetail',
  'GradixWorkshop',
  'BookAnAppointment',
  'FinanceCustomerInformation',
  'SimpleFinance',
  'Insurance',
  'PartsCarSearch',
  'PartsMainCategories',
];

/**
 * Closes what a refused user had open: a page of theirs would only ask for the sign-in again.
 * A form being filled in stays open; true tells so.
 */
export function keepTabsUnderSignIn() {
  if (!navigationRef.isReady()) return false;
  const state = navigationRef.getRootState()!;
  const routes = state.routes as Route[];
  const top = routes[routes.length - 1];
  if (top.name !== 'AuthStack' || routes.length < 3) return false;
  if (routes.some(({ name }) => KEPT_FORMS.includes(name))) return true;
  navigationRef.dispatch({
    ...CommonActions.reset({ index: 1, routes: [routes[0], top] }),
    target: state.key,
  });
  return false;
}
