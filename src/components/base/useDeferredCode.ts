import { useEffect, useState } from 'react';

import { whenIdle } from '@/platform/idle';

const RETRY_AFTER = 3000;

/**
 * Lazy-loads code that a screen's first render doesn't need: when the app is idle, or at once when
 * `isNeeded`. A failed load is retried. `load` must be a stable function.
 */
export function useDeferredCode<Code extends object>(load: () => Promise<Code>, isNeeded = false) {
  const [code, setCode] = useState<Code>();
  const isThere = !!code;
  useEffect(() => {
    if (isThere) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const fetch = () =>
      void load().then(
        (loaded) => !isOver && setCode(loaded),
        () => !isOver && (timer = setTimeout(fetch, RETRY_AFTER)),
      );
    if (isNeeded) fetch();
    else void whenIdle().then(() => !isOver && fetch());
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [load, isNeeded, isThere]);
  return code;
}
