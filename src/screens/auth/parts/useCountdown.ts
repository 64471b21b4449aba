import { useEffect, useState } from 'react';

const endOf = (seconds: number) => Date.now() + seconds * 1000;

/** Whole seconds left, and a way to start again, by default with as many. Time spent outside of the app counts. */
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
