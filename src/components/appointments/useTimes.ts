import { useEffect, useEffectEvent, useRef } from 'react';

import type { ApiCallResult } from '@/data/api/answers';
import { useAnswerFor } from '@/data/api/useAnswerFor';

type Slot = { AppointmentSlotID: number };
type Choice<Time> = { slot: Time | null; choose: (slot: Time | null) => void };

/**
 * Loads a workshop's time slots on a day for a form; `key` covers all they depend on. `retry` reloads them,
 * which shows whether the chosen slot was taken meanwhile. `bookedSlotID` is selected once, when the first
 * slots arrive.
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
