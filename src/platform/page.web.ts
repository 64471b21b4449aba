export function setPageLanguage(language: 'ar' | 'en') {
  document.documentElement.lang = language;
}

/** The page draws the splash itself until the first screen stands over it. */
export const hidePageSplash = () => document.getElementById('splash')?.remove();
