import { startTransition, useEffect, useState } from 'react';

import { whenIdle } from '@/platform/idle';

/** Turns true once the app is idle after mounting: use it to defer content below the fold. */
export function useIsIdle() {
  const [hasTime, setHasTime] = useState(false);
  useEffect(() => {
    let isOver = false;
    void whenIdle(500).then(() => !isOver && startTransition(() => setHasTime(true)));
    return () => {
      isOver = true;
    };
  }, []);
  return hasTime;
}
