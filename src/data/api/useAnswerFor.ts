import { useEffect, useEffectEvent, useState } from 'react';

import { useAfterSignIn } from '@/data/navigation/signInGate';

import { isRefusal } from './answers';
import type { RequestFailure } from './clients';

type Loaded<Answer> = {
  key?: string;
  userID?: number;
  isSettled?: boolean;
  isRetried?: boolean;
  answer?: Answer;
  failure?: RequestFailure;
};

/**
 * Runs `request` whenever `key` changes, and drops a late answer for an earlier key; without a key nothing is
 * requested. A failed request is retried after a sign-in. Pass `userID` if the answer differs between a guest
 * and a user: it is then reloaded when the guest signs in. The previous answer stays during a reload, and
 * after one that fails.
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
        ...(now.key === key && { answer: now.answer, isRetried: now.isRetried }),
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

  const retry = () => setLoaded(({ key: of, answer }) => ({ key: of, answer, isRetried: true }));
  useAfterSignIn(() => {
    if (isSettled && (!known.answer || known.failure)) retry();
  });
  const { answer, failure } = known;
  return {
    answer,
    failure: isSettled ? failure : undefined,
    hasFailed: isSettled && !!failure,
    /** The server has nothing for this key, so a retry won't help. */
    isRefused: isSettled && isRefusal(failure),
    isLoading: !!key && !isSettled,
    /** It was asked for again. */
    isRetried: isSettled && !!known.isRetried,
    retry,
    /** For pull to refresh: reloads without showing `isLoading`, and throws if that fails. */
    async reload() {
      const newer = await request();
      if (newer)
        setLoaded((now) =>
          now.key && now.key !== key ? now : { key, userID, isSettled: true, answer: newer },
        );
    },
  };
}
