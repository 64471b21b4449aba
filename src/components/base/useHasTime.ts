import { startTransition, useEffect, useState } from 'react';

import { whenIdle } from '@/platform/idle';

/** Turns true once the first look of a screen stands: what lies below it is drawn then. */
export function useHasTime() {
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
