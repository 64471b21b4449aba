import { useEffect, useEffectEvent, useState } from 'react';

import { useAfterSignIn } from '@/data/navigation/signInGate';

import { isRefusal } from './answers';

type Loaded<Answer> = {
  key?: string;
  answer?: Answer;
  hasFailed?: boolean;
  /** It failed because the server has no answer for this key. */
  isRefused?: boolean;
};

/** The answer for `key`; one for an earlier key is dropped, none is asked for without a key. */
export function useAnswerFor<Answer>(key: string | undefined, request: () => Promise<Answer | undefined>) {
  const [loaded, setLoaded] = useState<Loaded<Answer>>({});
  const isLoaded = loaded.key === key;
  const ask = useEffectEvent(request);
  useEffect(() => {
    if (!key || isLoaded) return;
    let isOutdated = false;
    ask().then(
      (answer) => isOutdated || setLoaded({ key, answer }),
      (failure) => isOutdated || setLoaded({ key, hasFailed: true, isRefused: isRefusal(failure) }),
    );
    return () => void (isOutdated = true);
  }, [key, isLoaded]);
  useAfterSignIn(() => {
    if (isLoaded && !loaded.answer) setLoaded({});
  });
  return {
    ...(isLoaded ? loaded : {}),
    isLoading: !!key && !isLoaded,
    retry: () => setLoaded({}),
    /** Asks once more; what is there stays until then, and after a failure, which it throws. */
    async reload() {
      const answer = await request();
      if (answer) setLoaded((now) => (now.key && now.key !== key ? now : { key, answer }));
    },
  };
}
