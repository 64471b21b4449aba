import { initFCM } from '@/data/api/services/account';
import { store } from '@/data/store';
import { arabic, english } from '@/data/store/localization';
import { setLanguage } from '@/data/strings';

/** Switches all texts and sides at once, and the language of the user's push messages. */
export function chooseLanguage(isArabic: boolean) {
  store.dispatch(isArabic ? arabic() : english());
  void initFCM({
    langIsArabic: isArabic,
    access_token: store.getState().loginReducer.loginUser?.access_token,
  });
  setLanguage(isArabic ? 'arabic' : 'english');
}
