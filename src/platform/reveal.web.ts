/*
 * Leaves scrolling to the browser, so no page is registered and `reveal` ignores the dialog.
 */
import type * as native from './reveal';

/** The browser finds the scrolling page itself. */
export const revealIn: typeof native.revealIn = () => undefined;

/**
 * Asks for the focused element, which may be none.
 */
export const isTyping: typeof native.isTyping = () => !!document.activeElement?.matches('input, textarea');

export const reveal: typeof native.reveal = (view) =>
  (view as unknown as HTMLElement).scrollIntoView?.({ behavior: 'smooth', block: 'center' });
