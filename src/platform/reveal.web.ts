import type { reveal as native } from './reveal';

/** The browser finds the scrolling page itself. */
export const reveal: typeof native = (view) =>
  (view as unknown as HTMLElement).scrollIntoView?.({ behavior: 'smooth', block: 'center' });
