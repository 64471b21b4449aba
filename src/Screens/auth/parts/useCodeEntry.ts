import { useState } from 'react';

import { emptyCode } from '@/components/verification/CodeFields';

import { useCountdown } from './useCountdown';

/** The six digits of a code, and the seconds until another one may be asked for. */
export function useCodeEntry(seconds: number) {
  const [digits, setDigits] = useState(emptyCode);
  /** Counts the times that the code is entered from the start. */
  const [round, setRound] = useState(0);
  const [isChecked, setChecked] = useState(false);
  const [secondsLeft, restartCountdown] = useCountdown(seconds);
  return {
    digits,
    setDigits,
    round,
    code: digits.join(''),
    isComplete: !digits.includes(''),
    isChecked,
    check: () => setChecked(true),
    clear() {
      setDigits(emptyCode());
      setRound((last) => last + 1);
      setChecked(false);
    },
    secondsLeft,
    restartCountdown,
  };
}

export type CodeEntry = ReturnType<typeof useCodeEntry>;
