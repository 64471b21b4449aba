/**
 * Listens in the capture phase, so `work` runs before the touched element's handlers, until the
 * returned function is called.
 */
const KINDS = ['pointerdown', 'keydown'];

export function onNextTouch(work: () => void) {
  KINDS.forEach((kind) => window.addEventListener(kind, work, true));
  return () => KINDS.forEach((kind) => window.removeEventListener(kind, work, true));
}
