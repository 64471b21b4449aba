/*
 * Shows a toast, opens the sign-in screens and records in the store where to go afterwards.
 */
import type { ScreenID } from '@/data/constants';
import { navigate, type RouteName } from '@/data/navigation';
import { store } from '@/data/store';
import { setCurrentScreen } from '@/data/store/NavReducer';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

/** Asks for a sign-in, which then leads on to the route. */
export function promptSignIn(routeName?: RouteName, screenID?: ScreenID, routeParams?: object) {
  CustomToast(Strings.PLEASE_LOGIN_TO_CONTINUE);
  navigate('AuthStack');
  // Without a route name the target is the tabs; a missing screen ID or params are stored as null.
  store.dispatch(
    setCurrentScreen({
      currentScreenID: screenID ?? null,
      currentScreenName: routeName ?? 'BottomTabs',
      routeParams: routeParams ?? null,
    }),
  );
}
