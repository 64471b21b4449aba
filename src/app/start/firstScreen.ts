import { whenIdle } from '@/platform/idle';
import { hidePageSplash } from '@/platform/page';

let tell = () => {};
/** Resolves once the first screen has rendered. Work that this screen doesn't need waits for it. */
export const firstScreen = new Promise<void>((resolve) => (tell = resolve));

export function showFirstScreen() {
  hidePageSplash();
  void whenIdle(500).then(tell);
}
