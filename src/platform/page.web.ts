export function setPageLanguage(language: 'ar' | 'en') {
  document.documentElement.lang = language;
}

/** The HTML page shows the splash itself until the first screen has rendered. */
export const hidePageSplash = () => document.getElementById('splash')?.remove();

/** Reloads the page when a new release has removed this one's files from the server. */
export async function replaceOldPage() {
  const answer = await fetch('/', { cache: 'no-store' }).catch(() => undefined);
  const newest = answer?.ok ? await answer.text() : undefined;
  const files = [...document.querySelectorAll('script[defer][src]')].map((script) =>
    script.getAttribute('src')!,
  );
  if (newest && files.some((file) => !newest.includes(file))) window.location.reload();
}

/** The language that was chosen on the HTML page before the app had started; returned only once. */
export function takeChosenLanguage() {
  const page = window as { chosenLanguage?: 'arabic' | 'english' };
  const chosen = page.chosenLanguage;
  delete page.chosenLanguage;
  return chosen;
}
