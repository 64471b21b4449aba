/** Only browsers have a page around the app. */
export const setPageLanguage = (_language: 'ar' | 'en') => {};
export const hidePageSplash = () => {};
/** A newer app takes the place of one whose files the server no longer has. */
export const replaceOldPage = () => {};
/** The language that was chosen on the page before the app stood. */
export const takeChosenLanguage = (): 'arabic' | 'english' | undefined => undefined;
