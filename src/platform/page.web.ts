export function setPageLanguage(language: 'ar' | 'en') {
  document.documentElement.lang = language;
}

/** The page draws the splash itself until the first screen stands over it. */
export const hidePageSplash = () => document.getElementById('splash')?.remove();

/** The language that was chosen on the page before the app stood; told once. */
export function takeChosenLanguage() {
  const page = window as { chosenLanguage?: 'arabic' | 'english' };
  const chosen = page.chosenLanguage;
  delete page.chosenLanguage;
  return chosen;
}
