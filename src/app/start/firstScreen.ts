import { whenIdle } from '@/platform/idle';
import { hidePageSplash } from '@/platform/page';

let tell = () => {};
/** Ends when the first screen is drawn. What it needs no answer for waits so long. */
export const firstScreen = new Promise<void>((resolve) => (tell = resolve));

export function showFirstScreen() {
  hidePageSplash();
  void whenIdle(500).then(tell);
}
