/** Only browsers have a page around the app. */
export const setPageLanguage = (_language: 'ar' | 'en') => {};
export const hidePageSplash = () => {};
/** Browsers only: reloads the page when a new release has removed this one's files from the server. */
export const replaceOldPage = () => {};
/** The language that was chosen on the HTML page before the app had started. */
export const takeChosenLanguage = (): 'arabic' | 'english' | undefined => undefined;
