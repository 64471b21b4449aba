import { lazy, useLayoutEffect, useState, type ComponentType, type ReactNode } from 'react';

import { hidePageSplash } from '@/platform/page';

type Screen<Props> = (props: Props) => ReactNode;
type Load<Props> = () => Promise<Screen<Props>>;

export type LazyScreen<Props> = Screen<Props> & {
  /** Fetches the code ahead, so that the screen opens at once. */
  preload: () => void;
};

const RENEW_AFTER = 300;

/** A screen whose code is fetched when it is first opened. Fetching that failed starts anew at the next try. */
export function lazyScreen<Props extends object>(load: Load<Props>): LazyScreen<Props> {
  let request: Promise<{ default: Screen<Props> }> | undefined;
  const fetchOnce = () => {
    request ??= load().then(
      (loaded) => {
        // Opened from now on, it is drawn without a moment of loading.
        current.Screen = loaded;
        return { default: loaded };
      },
      (error) => {
        request = undefined;
        // Not at once: React draws a failed screen a second time before it gives up on it.
        setTimeout(() => (current.Screen = lazy(fetchOnce)), RENEW_AFTER);
        throw error;
      },
    );
    return request;
  };
  const current: { Screen: ComponentType<Props> } = { Screen: lazy(fetchOnce) };

  function ScreenWhenLoaded(props: Props) {
    const [Screen] = useState(() => current.Screen);
    // Runs once the code has arrived and the screen stands.
    useLayoutEffect(hidePageSplash, []);
    return <Screen {...props} />;
  }
  return Object.assign(ScreenWhenLoaded, { preload: () => void fetchOnce().catch(() => {}) });
}
