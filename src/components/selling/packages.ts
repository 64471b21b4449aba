import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';

/** The packages that open with an intro. */
export const PACKAGES = {
  eco: {
    /** The `TypeID` for requesting its banner. */
    typeID: 2,
    form: 'EcoDetailForm',
    screenID: STATIC_SCREEN_ID.ECO_CAR_FORM,
    afterSignIn: 'Sell',
    isOpenTo: (role: number) => role !== ROLE_IDS.DEALERSHIP,
  },
  pro: {
    typeID: 1,
    form: 'ProCarForm',
    screenID: STATIC_SCREEN_ID.PRO_DESCRIPTION,
    afterSignIn: 'ProDescription',
    isOpenTo: (role: number) => role === ROLE_IDS.INDIVIDUAL,
  },
} as const;
export type PackageName = keyof typeof PACKAGES;

/** Opens the package's form; a guest signs in first, a role that has no such package goes home. */
export function startPackage(name: PackageName) {
  const { form, screenID, afterSignIn, isOpenTo } = PACKAGES[name];
  if (!isSignedIn()) return askToSignIn({ name: afterSignIn, screenID });
  const role = Number(store.getState().login.loginUser?.RoleID);
  navigate(isOpenTo(role) ? form : 'Home');
}
