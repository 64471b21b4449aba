/*
 * Turns a pending target and the user's role into the navigation move that ends a sign-in. Targets
 * that depend on the role, or that aren't routes, are settled in the switch; the rest follow the
 * `afterSignIn` value of their route.
 */
import { PROFILE_TAB, ROLE_IDS } from '@/data/constants/ids';
import type { RouteName } from '@/data/navigation';
import { routeOf } from '@/data/navigation/routes';
import type { SignInMove } from '@/data/navigation/signIn';

/** Where the user wanted to go before signing in: a route, the own profile, or back to what is open. */
export type ReturnTarget = RouteName | 'DrawerMenu' | 'Here';

type OwnProfile = 'IndividualProfile' | 'ShowroomPrivateProfile' | 'DealershipPrivateProfile';

/** The own profile's screen by role. */
export const OWN_PROFILES: Record<number, OwnProfile | undefined> = {
  [ROLE_IDS.INDIVIDUAL]: 'IndividualProfile',
  [ROLE_IDS.SHOWROOM]: 'ShowroomPrivateProfile',
  [ROLE_IDS.DEALERSHIP]: 'DealershipPrivateProfile',
};

/** How a finished sign-in goes on to the pending target. */
export function signInReturn(
  target: ReturnTarget | null | undefined,
  RoleID: unknown,
  params?: object,
): SignInMove {
  // The comparisons below are strict, so a role that came as text must become a number first. An
  // undefined role becomes NaN, which matches no case, so 'DrawerMenu' then falls back to the
  // dealership profile.
  const role = Number(RoleID);
  switch (target) {
    case null:
    case undefined:
      return { to: 'replace', name: 'BottomTabs' };
    case 'DrawerMenu':
      return { to: 'replace', name: OWN_PROFILES[role] ?? 'DealershipPrivateProfile' };
    case 'Here':
      return { to: 'back' };
    case 'ProDescription':
      return role === ROLE_IDS.INDIVIDUAL
        ? { to: 'back', thenReplace: true, name: target }
        : { to: 'back', name: 'Sell' };
    case 'GradixWorkshop':
      return role === ROLE_IDS.SHOWROOM
        ? {
            to: 'back',
            thenReplace: true,
            name: 'ShowroomPrivateProfile',
            params: { TabID: PROFILE_TAB.inspected },
          }
        : { to: 'back', name: target, params };
    // Only a showroom's params are passed on; other roles get the same move without them.
    case 'GradixReport':
      return { to: 'back', name: target, params: role === ROLE_IDS.SHOWROOM ? params : undefined };
  }
  // Without an `afterSignIn` value the target replaces the sign-in and `params` are dropped.
  const way = routeOf(target)?.afterSignIn;
  if (way === 'back') return { to: 'back' };
  return way ? { to: 'back', name: target, params } : { to: 'replace', name: target };
}
