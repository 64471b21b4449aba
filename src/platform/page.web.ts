/** The page's address follows the screen, for a reload and for copying. */
export const showAddress = (path: string) => window.history.replaceState(window.history.state, '', path);

export function setPageLanguage(language: 'ar' | 'en') {
  document.documentElement.lang = language;
}

/** The page draws the splash itself until the first screen stands over it. */
export const hidePageSplash = () => document.getElementById('splash')?.remove();
