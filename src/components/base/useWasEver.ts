import { useState } from 'react';

/** Whether a flag is or ever was true: what was never shown need not be rendered. */
export function useWasEver(isNow: boolean) {
  const [was, setWas] = useState(isNow);
  if (isNow && !was) setWas(true);
  return was || isNow;
}
