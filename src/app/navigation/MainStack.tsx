import { useEffect } from 'react';

import { loadHome } from '@/data/api/services/loadHome';
import { store } from '@/data/store';
import { loadScreensWith } from '@/data/navigation/readyScreen';
import { routesWhere } from '@/data/navigation/routes';
import { useAppSelector } from '@/data/store/hooks';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import { signInRead } from '@/data/utils/savedLogin';
import { checkInternet } from '@/data/utils/values';
import { within } from '@/platform/within';

import { RESTORE_LIMIT } from '../splash/startSteps';
import { firstScreen } from '../start/firstScreen';
import { followLanguage } from '../start/language';
import { openMessages, showMessages } from '../start/messages';
import { mainScreens, preloadScreen } from './screens';
import { StackOf } from './stack';

async function warnWithoutNetwork() {
  const isConnected = await checkInternet().catch(() => true);
  if (!isConnected) showToast(Strings.CHECK_YOUR_INTERNET);
}

/** Home shows its cached responses first, and refreshes them once it has rendered. */
async function askForHome(userID: number | undefined) {
  const { HomeFirstData } = store.getState().home;
  const isCached = Object.keys(HomeFirstData ?? {}).length > 0;
  await (isCached ? firstScreen : within(RESTORE_LIMIT, signInRead));
  // If the user has changed meanwhile, it is asked for the new one.
  if (store.getState().login.loginUser?.UserID === userID) loadHome();
}

loadScreensWith(preloadScreen);

/** Preloads screens so that they open at once, the tabs even offline. The delay lets images load first. */
async function fetchAhead() {
  await firstScreen;
  setTimeout(() => routesWhere((route) => route.isFetchedAhead).forEach(preloadScreen), 3000);
}

/** All screens, and the steps of the start that come after the splash's own. */
export function MainStack() {
  const userID = useAppSelector((state) => state.login.loginUser?.UserID);
  const isArabic = useAppSelector((state) => state.localization.isArabic);

  useEffect(() => {
    showMessages();
    void fetchAhead();
  }, []);
  useEffect(() => void askForHome(userID), [userID]);
  useEffect(openMessages, [userID]);
  useEffect(() => {
    void warnWithoutNetwork();
    followLanguage(isArabic);
  }, [isArabic]);

  return <StackOf screens={mainScreens} fixed={['BottomTabs']} />;
}
