import { apiClient, requestSignOut, type ApiOptions } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, logFailure, tellRefusal } from '@/data/api/answers';
import { forgetTries } from '@/data/api/sendOnce';
import { isCancelled } from '@/data/api/timeLimit';
import { changeSearch, resetFilters } from '@/data/filters/state';
import { navigate, type RouteName } from '@/data/navigation';
import { closePagesUnderSignIn, isSigningIn, leaveSignIn } from '@/data/navigation/signIn';
import { store, storeRestored } from '@/data/store';
import { setOwnProfile } from '@/data/store/ownProfile';
import { setPermissions } from '@/data/store/permissions';
import { logout, setLoginUser } from '@/data/store/login';
import { setCurrentScreen, setSellPackage } from '@/data/store/navigation';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { LoginUser, PrivateProfile, UserPermission } from '@/data/types';
import { loginSaved, storeLoginData } from '@/data/store/loginStorage';
import { forgetUserSlices } from '@/data/store/persistence';
import { signedInUser } from '@/data/store/signedInUser';
import { announceUserLeft, usersLeft } from '@/data/userLeft';
import { countTurnedHearts, forgetFavourites, markEverywhere, withHeartSince } from '@/data/utils/favourites';
import { restoreSavedUser } from '@/data/utils/savedLogin';
import { deviceModel, deviceName } from '@/platform/device';
import { askToNotify, getPushToken } from '@/platform/pushToken';
import { within } from '@/platform/within';

import { getNotifications } from './notifications';
import { requestOwnProfile, requestUserProfile } from './profileRequests';
import { doubtHeartsOf } from './search';
import { signInReturn, type ReturnTarget } from './signInReturn';

/** How long a sign-in or sign-out waits for the server, in milliseconds. */
const ANSWER_LIMIT = 5000;

/** Completes every sign-in: keeps the user, loads the profile and returns to where it was asked for. */
export async function signInWithVerifiedCode(user: LoginUser) {
  const { localization } = store.getState();
  try {
    keepUser(user);
    // After `keepUser`: where another user wanted to go is forgotten by now.
    const goOn = wayOn();
    void getNotifications(user.UserID, 1);
    void registerForPush({ langIsArabic: localization.isArabic, access_token: user.access_token });
    // The store has both as numbers.
    const { UserID, RoleID } = signedInUser()!;
    changeSearch({ CustomerID: UserID, RoleID });
    const hearts = countTurnedHearts();
    await within(
      ANSWER_LIMIT,
      getUserProfile(user).then((profile) => {
        doubtHeartsOf(profile?.FavoriteAds);
        // It may come late: a heart that was turned meanwhile stays.
        profile?.FavoriteAds?.forEach(({ PostID }) => {
          if (withHeartSince(hearts, { PostID, FavouritePostID: PostID }).FavouritePostID != null)
            markEverywhere(PostID, true);
        });
        return getUserPermissions(user.UserID);
      }),
    );
    await loginSaved();
    // The server refused the new token meanwhile: the sign-in screens stay.
    if (signedInUser()?.access_token !== user.access_token) return;

    goOn(user);
  } catch (error) {
    logFailure('signInWithVerifiedCode', error);
  }
}

/** Reads the pending target now, and returns the function that leaves the sign-in for it. */
function wayOn() {
  const { currentScreenName, routeParams } = store.getState().navigation;
  const target = currentScreenName as ReturnTarget | null;
  return ({ RoleID }: LoginUser) => {
    leaveSignIn(signInReturn(target, RoleID, routeParams ?? undefined));
    // The Sell tab forgets its package once it has shown it.
    if (target === 'Buy' || target === 'Home') {
      store.dispatch(setSellPackage(null));
    }
    store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null, routeParams: null }));
  };
}

/** Signs in the user of the last run. If the storage was slow and the sign-in is open already, it closes. */
export async function restoreSignIn() {
  await restoreSavedUser();
  const user = signedInUser();
  if (user && isSigningIn()) wayOn()(user);
  // The saved lists may be those of a user whose sign-in ended in the last run.
  if (!user) void storeRestored.then(forgetFavourites);
}

/** Signs the user in on the device. If what is open belongs to another user, that one is signed out first. */
export function keepUser(user: LoginUser) {
  const last = store.getState().login.loginUser?.UserID;
  if (last !== Number(user.UserID)) {
    if (last) {
      closePagesUnderSignIn();
      forgetUser();
      resetFilters();
    }
    // They outlive a sign-out and a restart, and the new user's may fail to load.
    store.dispatch(setPermissions([]));
  }
  store.dispatch(setLoginUser(user));
}

/** Ends the sign-in on the server and for the next start; false if a sign-in or sign-out came first. */
async function endSession() {
  const token = signedInUser()?.access_token;
  const atStart = usersLeft();
  // Before the signed-out screens show: a reload of those must not bring the user back.
  void storeLoginData(null);
  await within(ANSWER_LIMIT, answerOrNothing('signOutUser', requestSignOut));
  await loginSaved();
  const current = signedInUser()?.access_token;
  return usersLeft() === atStart && (!current || current === token);
}

/** Signs out on the server and, whatever it says, on the device. */
export async function signOutUser(target: RouteName = 'BottomTabs') {
  if (!(await endSession())) return;
  // Also those below a second set of tabs, which a link opens.
  closePagesUnderSignIn();
  navigate(target);
  // At once: the screen that opens must not ask with the ended sign-in.
  forgetUser();
  resetFilters();
}

/** Asks the main server anything that needs the token: if that has expired, the 401 ends the sign-in. */
export const checkSignIn = () =>
  answerOrNothing('checkSignIn', () => requestPermissions(signedInUser()?.UserID));

/** After a 401: drops the token, but keeps the user for the open pages. False if it came too late. */
export async function endSignIn() {
  const isEnded = await endSession();
  if (isEnded) store.dispatch(setLoginUser({ ...signedInUser(), access_token: undefined }));
  return isEnded;
}

/** Forgets a user whose sign-in has expired, once they go on as a guest. */
export function forgetEndedUser() {
  const { loginUser } = store.getState().login;
  if (loginUser?.UserID && !loginUser.access_token) forgetUser();
}

/** Leaves nothing of the user: store, drafts, caches, the state of the tabs, and answers still to come. */
function forgetUser() {
  store.dispatch(logout());
  store.dispatch(forgetUserSlices());
  forgetFavourites();
  forgetTries();
  changeSearch({ CustomerID: null, RoleID: null });
  announceUserLeft();
}

// Push registration

/** Registers the device for the user's push messages, in the app's language. */
export async function registerForPush({
  langIsArabic,
  access_token = '',
}: {
  langIsArabic: boolean;
  access_token?: string | null;
}) {
  if (!access_token) return;
  try {
    const FCMToken = await getPushToken();
    if (!FCMToken) return;
    void registerFcmTokenOnServer({
      FCMToken,
      Language: langIsArabic ? 'ar' : 'en',
      access_token,
      DeviceName: deviceName(),
      DeviceModel: deviceModel(),
    });
    await askToNotify();
  } catch (error) {
    logFailure('registerForPush', error);
  }
}

const registerFcmTokenOnServer = ({
  access_token,
  ...device
}: {
  FCMToken: string;
  Language: 'ar' | 'en';
  access_token: string;
  DeviceName: string;
  DeviceModel: string;
}) =>
  answerOrNothing('registerFcmTokenOnServer', () =>
    apiClient.post('api/Account/SaveFCMToken', device, {
      headers: { Authorization: `Bearer ${access_token}` },
    }),
  );

// Profile

export async function getUserProfile({ UserID }: LoginUser) {
  const profile = await answerOrNothing('getUserProfile', () => requestUserProfile(Number(UserID)));
  if (!profile) return undefined;
  store.dispatch(setOwnProfile(profile));
  return profile;
}

const requestPermissions = (UserID: number | undefined) =>
  apiClient.get<UserPermission[]>(withQuery('api/Account/GetUserPermissions', { UserID }), { shape: [{}] });

export async function getUserPermissions(UserID: number | undefined) {
  const permissions = await answerOrNothing('getUserPermissions', () => requestPermissions(UserID));
  if (permissions) store.dispatch(setPermissions(permissions));
}

/**
 * Loads the own profile again and takes the user's names and number from it. `isQuiet`: a failure needs no word
 * while there is an older profile to show.
 */
export async function getPrivateProfile(isQuiet = false): Promise<void> {
  if (!signedInUser()) return;
  const before = store.getState().ownProfile.data;
  const profile = await answerOrNothing<PrivateProfile>('getPrivateProfile', requestOwnProfile, () => {
    if (!isQuiet || !Object.keys(before ?? {}).length) showToast(Strings.SOMETHING_WENT_WRONG);
  });
  const current = signedInUser();
  // An empty response must not replace the profile.
  if (!Object.keys(profile ?? {}).length || !current) return;
  // Something of it was changed meanwhile: the answer may be older than that.
  if (store.getState().ownProfile.data !== before) return getPrivateProfile(isQuiet);
  const { PhoneNumber, CompanyName, FirstName, LastName } = profile!;
  store.dispatch(setOwnProfile(profile!));
  store.dispatch(
    setLoginUser({ ...current, PhoneNumber, CompanyName, FirstName, LastName, userName: CompanyName }),
  );
}

/** Starts the password recovery by number or, without one, by e-mail address; tells whether a code is sent. */
export async function requestPasswordReset(
  email: string | null | undefined,
  phoneNumber?: string | null,
  options?: ApiOptions,
) {
  const Id = await answerOrNothing<string | number>(
    'requestPasswordReset',
    () =>
      apiClient.get(
        withQuery('api/Account/ForgotPassword', {
          UserName: phoneNumber ? `+962${phoneNumber}` : (email ?? ''),
          Type: 1,
          Language: 'en',
        }),
        options,
      ),
    (failure) => !isCancelled(failure) && tellRefusal(failure, Strings.ACCOUNT_IS_NOT_FOUND),
  );
  if (Id) navigate('OtpAuthentication', { typedValue: { phoneNumber, email, Id } });
  return !!Id;
}
