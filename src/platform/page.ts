/** Only browsers show an address and a page. */
export const showAddress = (_path: string) => {};
export const setPageLanguage = (_language: 'ar' | 'en') => {};
export const hidePageSplash = () => {};
