/** Only browsers have a page around the app. */
export const setPageLanguage = (_language: 'ar' | 'en') => {};
export const hidePageSplash = () => {};
