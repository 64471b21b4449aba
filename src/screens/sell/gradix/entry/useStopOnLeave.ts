import { useEffect, useEffectEvent } from 'react';

import type { Form } from '@/components/forms/useForm';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';

/** A user who has left meanwhile must not be navigated back. */
export function useStopOnLeave(form: Pick<Form<object>, 'stop'>) {
  const isInFront = useIsScreenInFront();
  const stop = useEffectEvent(() => form.stop());
  useEffect(() => {
    if (!isInFront) stop();
  }, [isInFront]);
}
