import { setLanguage } from '@/data/strings';
import { setPageLanguage } from '@/platform/page';

/** Texts outside of components, and the page's own language in a browser, follow the app's. */
export function followLanguage(isArabic: boolean) {
  setLanguage(isArabic ? 'arabic' : 'english');
  setPageLanguage(isArabic ? 'ar' : 'en');
}
