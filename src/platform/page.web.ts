export function setPageLanguage(language: 'ar' | 'en') {
  document.documentElement.lang = language;
}

/** The page draws the splash itself until the first screen stands over it. */
export const hidePageSplash = () => document.getElementById('splash')?.remove();

/** A newer app takes the place of one whose files the server no longer has. */
export async function replaceOldPage() {
  const answer = await fetch('/', { cache: 'no-store' }).catch(() => undefined);
  const newest = answer?.ok ? await answer.text() : undefined;
  const files = [...document.querySelectorAll('script[defer][src]')].map((script) =>
    script.getAttribute('src')!,
  );
  if (newest && files.some((file) => !newest.includes(file))) window.location.reload();
}

/** The language that was chosen on the page before the app stood; told once. */
export function takeChosenLanguage() {
  const page = window as { chosenLanguage?: 'arabic' | 'english' };
  const chosen = page.chosenLanguage;
  delete page.chosenLanguage;
  return chosen;
}
