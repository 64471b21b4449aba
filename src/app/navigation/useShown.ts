import { useState } from 'react';

/** Tells which routes were in front at least once: the others need not be drawn yet. */
export function useShown(focusedKey: string) {
  const [shown, setShown] = useState([focusedKey]);
  if (!shown.includes(focusedKey)) setShown([...shown, focusedKey]);
  return (key: string) => shown.includes(key) || key === focusedKey;
}
