import { useEffect, useState } from 'react';

const endOf = (seconds: number) => Date.now() + seconds * 1000;

/** Seconds left and a restart function (same duration by default). Time in the background counts. */
export function useCountdown(seconds: number) {
  const [end, setEnd] = useState(() => endOf(seconds));
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    const timer = setInterval(() => {
      const next = Math.max(0, Math.round((end - Date.now()) / 1000));
      setLeft(next);
      if (next === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  function restart(from = seconds) {
    setEnd(endOf(from));
    setLeft(from);
  }
  return [left, restart] as const;
}
