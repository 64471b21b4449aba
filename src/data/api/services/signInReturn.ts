import { ROLE_IDS } from '@/data/constants/ids';
import type { RouteName } from '@/data/navigation';
import type { SignInMove } from '@/data/navigation/signIn';

/** Where the user wanted to go before signing in: a route, or one of the two marks. */
export type ReturnTarget = RouteName | 'DrawerMenu' | 'Appointment';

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
  const role = Number(RoleID);
  switch (target) {
    case null:
    case undefined:
      return { to: 'replace', name: 'BottomTabs' };
    case 'DrawerMenu':
      return { to: 'replace', name: OWN_PROFILES[role] ?? 'DealershipPrivateProfile' };
    case 'ShowRoom':
    case 'Dealership':
    case 'ViewCarDetail':
    case 'ContactUs':
    case 'Appointment':
    case 'EcoOptionsForm':
    case 'Insurance':
    case 'GradixCarNotes':
      return { to: 'back' };
    case 'ProDescription':
      return role === ROLE_IDS.INDIVIDUAL
        ? { to: 'back', thenReplace: true, name: target }
        : { to: 'back', name: 'Sell' };
    case 'BrevaneDetail':
    case 'SimpleFinance':
    case 'FinanceCustomerInformation':
    case 'PartsCarSearch':
      return { to: 'back', name: target, params };
    case 'GradixWorkshop':
      return role === ROLE_IDS.SHOWROOM
        ? { to: 'back', thenReplace: true, name: 'ShowroomPrivateProfile', params: { TabID: 6 } }
        : { to: 'back', name: target, params };
    case 'GradixReport':
      return { to: 'back', name: target, params: role === ROLE_IDS.SHOWROOM ? params : undefined };
    default:
      return { to: 'replace', name: target };
  }
}
