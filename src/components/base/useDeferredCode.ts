import { useEffect, useState } from 'react';

import { whenIdle } from '@/platform/idle';

const RETRY_AFTER = 3000;

/**
 * Code that the first look of a screen does without: fetched once there is time for it, or at once when
 * `isNeeded`. A failed fetch is tried again. Give it a function that stays the same.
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
