import { useState } from 'react';

import { afterPaint } from '@/platform/afterPaint';
import { onNextTouch } from '@/platform/nextTouch';

/**
 * An optimistic value that changes on touch. The real work runs once that is painted, at the latest on the
 * next touch; then the real value applies again.
 */
export function useOptimisticValue<Value>(value: Value) {
  const [early, setEarly] = useState<{ value: Value }>();
  function answer(next: Value, work: () => void) {
    setEarly({ value: next });
    const finish = () => {
      callOff();
      stopWaiting();
      work();
      setEarly(undefined);
    };
    const callOff = afterPaint(finish);
    const stopWaiting = onNextTouch(finish);
  }
  return [early ? early.value : value, answer] as const;
}
