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

/** False at app start, when there is no tap to give feedback for. */
let hasStarted = false;

/**
 * A screen whose code loads when it is first opened; a failed load starts again on retry. After a tap an
 * empty page renders first, then the screen. Avoids `Suspense`, which delays content that arrives right after
 * its fallback.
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
