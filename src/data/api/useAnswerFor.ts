import { useEffect, useEffectEvent, useState } from 'react';

import { useAfterSignIn } from '@/data/navigation/signInGate';

import { isRefusal } from './answers';
import type { RequestFailure } from './clients';

type Loaded<Answer> = {
  key?: string;
  userID?: number;
  isSettled?: boolean;
  answer?: Answer;
  failure?: RequestFailure;
};

/**
 * The answer for `key`; one for an earlier key is dropped, none is asked for without a key. One that hangs on
 * the user names them: whoever signs in instead gets an own one. Until then, and after a failure, the answer
 * that is there stays.
 */
export function useAnswerFor<Answer>(
  key: string | undefined,
  request: () => Promise<Answer | undefined>,
  userID?: number,
) {
  const [loaded, setLoaded] = useState<Loaded<Answer>>({});
  const known: Loaded<Answer> = loaded.key === key ? loaded : {};
  const isSettled = !!known.isSettled && (!userID || known.userID === userID);
  const ask = useEffectEvent(request);
  useEffect(() => {
    if (!key || isSettled) return;
    let isOutdated = false;
    const settle = (change: Partial<Loaded<Answer>>) =>
      isOutdated ||
      setLoaded((now) => ({
        answer: now.key === key ? now.answer : undefined,
        ...change,
        key,
        userID,
        isSettled: true,
      }));
    ask().then(
      (answer) => settle({ answer }),
      (failure) => settle({ failure }),
    );
    return () => void (isOutdated = true);
  }, [key, userID, isSettled]);

  const retry = () => setLoaded(({ key: of, answer }) => ({ key: of, answer }));
  useAfterSignIn(() => {
    if (isSettled && (!known.answer || known.failure)) retry();
  });
  const { answer, failure } = known;
  return {
    answer,
    failure: isSettled ? failure : undefined,
    hasFailed: isSettled && !!failure,
    /** It failed because the server has no answer for this key. */
    isRefused: isSettled && isRefusal(failure),
    isLoading: !!key && !isSettled,
    retry,
    /** Asks once more; what is there stays until then, and after a failure, which it throws. */
    async reload() {
      const newer = await request();
      if (newer)
        setLoaded((now) =>
          now.key && now.key !== key ? now : { key, userID, isSettled: true, answer: newer },
        );
    },
  };
}
