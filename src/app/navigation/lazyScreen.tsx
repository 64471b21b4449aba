import { useDeferredValue, useLayoutEffect, useState, type ReactNode } from 'react';

import { MissingCode } from '../ErrorBoundary';
import { showFirstScreen } from '../start/firstScreen';
import { LoadingScreen } from './LoadingScreen';

type Screen<Props> = (props: Props) => ReactNode;
type Load<Props> = () => Promise<Screen<Props>>;

export type LazyScreen<Props> = Screen<Props> & {
  /** Fetches the code ahead, so that the screen opens at once. */
  preload: () => Promise<void>;
};

/** At the start nothing stands on the screen that a tap could have changed. */
let hasStarted = false;

/**
 * A screen whose code is fetched when it is first opened. Fetching that failed starts anew when the screen
 * is tried again. A tap is answered by its empty page, and the screen follows at once. It waits without `Suspense`, which holds back what comes right after its fallback.
 */
export function lazyScreen<Props extends object>(load: Load<Props>): LazyScreen<Props> {
  const current: { Screen?: Screen<Props>; request?: Promise<void> } = {};
  const fetchOnce = () =>
    (current.request ??= load().then(
      (loaded) => void (current.Screen = loaded),
      (error) => {
        current.request = undefined;
        throw error;
      },
    ));

  function ScreenWhenLoaded(props: Props) {
    const [Screen, setScreen] = useState(() => current.Screen);
    const [failure, setFailure] = useState<MissingCode>();
    const hasTime = useDeferredValue(true, !hasStarted);
    useLayoutEffect(() => {
      if (Screen) {
        hasStarted = true;
        return showFirstScreen();
      }
      let isOver = false;
      fetchOnce().then(
        () => !isOver && setScreen(() => current.Screen),
        (error) => !isOver && setFailure(new MissingCode(String(error))),
      );
      return () => {
        isOver = true;
      };
    }, [Screen]);
    if (failure) throw failure;
    return Screen && hasTime ? <Screen {...props} /> : <LoadingScreen />;
  }
  return Object.assign(ScreenWhenLoaded, { preload: () => fetchOnce().catch(() => {}) });
}
