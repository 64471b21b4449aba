import { useEffect, useEffectEvent, useRef } from 'react';

import type { ApiCallResult } from '@/data/api/answers';
import { useAnswerFor } from '@/data/api/useAnswerFor';

type Slot = { AppointmentSlotID: number };
type Choice<Time> = { slot: Time | null; choose: (slot: Time | null) => void };

/**
 * The times that a workshop has on a day, a form's need; `key` names all that they hang on. `retry` asks anew: the chosen
 * time then shows whether somebody else has taken it. `bookedSlotID` is chosen once, when the first times
 * arrive.
 */
export function useTimes<Time extends Slot>(
  key: string | undefined,
  request: () => Promise<ApiCallResult<Time[]>>,
  { slot, choose }: Choice<Time>,
  bookedSlotID?: number | null,
) {
  const { answer, failure, ...need } = useAnswerFor(key, async () => {
    const { data, error } = await request();
    if (error) throw error;
    return data ?? [];
  });

  const booked = useRef(bookedSlotID);
  const renewChoice = useEffectEvent(() => {
    if (!answer) return;
    const chosen = slot?.AppointmentSlotID ?? booked.current;
    booked.current = undefined;
    if (chosen) choose(answer.find((one) => one.AppointmentSlotID === chosen) ?? null);
  });
  useEffect(() => renewChoice(), [answer]);

  return {
    ...need,
    slots: answer ?? [],
    error: failure,
    fills: ['slot'] as const,
  };
}
