import { useState } from 'react';

import { afterPaint } from '@/platform/afterPaint';
import { onNextTouch } from '@/platform/nextTouch';

/**
 * A value that turns at the touch itself. The work it stands for follows once that is drawn, at the latest
 * when the next touch comes; then the true value holds again.
 */
export function useAnswerFirst<Value>(value: Value) {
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
