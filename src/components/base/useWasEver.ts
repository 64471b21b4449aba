import { useState } from 'react';

/** Whether something holds now or did before: what was never looked at need not be drawn. */
export function useWasEver(isNow: boolean) {
  const [was, setWas] = useState(isNow);
  if (isNow && !was) setWas(true);
  return was || isNow;
}
