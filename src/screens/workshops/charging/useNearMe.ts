import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { locate, type Position, type Refusal } from '@/platform/location';

/**
 * Gets the device's position, on demand or at once. `onSettled` receives it, or nothing when the user gave up
 * or there is none.
 */
export function useNearMe(isWantedAtOnce: boolean, onSettled: (position?: Position) => void) {
  const [isLocating, setLocating] = useState(isWantedAtOnce);
  const [refusal, setRefusal] = useState<Refusal>();
  const turn = useRef(0);

  function stop(position?: Position) {
    turn.current += 1;
    setLocating(false);
    onSettled(position);
  }
  async function look() {
    const mine = ++turn.current;
    const found = await locate();
    if (mine !== turn.current) return;
    stop(found.position);
    setRefusal(found.refusal);
  }
  function find() {
    setRefusal(undefined);
    setLocating(true);
    void look();
  }

  const start = useEffectEvent(() => void look());
  useEffect(() => {
    if (isWantedAtOnce) start();
    return () => void (turn.current += 1);
  }, [isWantedAtOnce]);

  return { isLocating, refusal, find, stop: () => stop(), forget: () => setRefusal(undefined) };
}
