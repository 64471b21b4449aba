import { registerForPush } from '@/data/api/services/account';
import { store } from '@/data/store';
import { arabic, english } from '@/data/store/localization';
import { setLanguage } from '@/data/strings';
import { hideToast } from '@/data/toast';

/** The app's language, on the spot and for push messages too. */
export function chooseLanguage(isArabic: boolean) {
  store.dispatch(isArabic ? arabic() : english());
  const { loginUser } = store.getState().login;
  void registerForPush({ langIsArabic: isArabic, access_token: loginUser?.access_token });
  setLanguage(isArabic ? 'arabic' : 'english');
  // It is in the old language.
  hideToast();
}
