/*
 * Holds the suggestions for the text asked last, along with whether that request failed. A
 * question goes out at once through `ask` or after a quiet pause through `askSoon`, and both share
 * one timer and one remembered question. That question decides which answer may change the state,
 * so `stop` drops a pending timer and a running request alike.
 */
import { useEffect, useRef, useState } from 'react';

import { getSuggestions } from '@/data/api/services/search';

import type { Suggestion } from './liveSearch';

type Question = { text: string; answer: Promise<Suggestion[] | undefined> };

/** Debounce time in milliseconds. */
const QUIET = 200;

/** The server's suggestions for a typed text. Responses to older requests are ignored. */
export function useSuggestions() {
  const [suggestions, setSuggestions] = useState<Suggestion[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef<Question>(undefined);

  function stop() {
    clearTimeout(timer.current);
    latest.current = undefined;
  }
  // `stop` touches only refs, so the one from the first render still works at unmount.
  useEffect(() => stop, []);

  /** Resolves to nothing when the request failed or is stale. */
  function ask(text: string) {
    clearTimeout(timer.current);
    // Repeating the text shares the running or finished request instead of sending another.
    if (latest.current?.text === text) return latest.current.answer;
    setHasFailed(false);
    const question: Question = {
      text,
      answer: getSuggestions(text).then((found) => {
        // Typing "kia" and then "fiat" makes "fiat" the latest, so a late "kia" answer changes
        // nothing.
        if (latest.current !== question) return undefined;
        const isAnswer = Array.isArray(found);
        setSuggestions(isAnswer ? found : []);
        setHasFailed(!isAnswer);
        if (isAnswer) return found;
        // Forgetting the failed question lets the same text be asked again.
        latest.current = undefined;
      }),
    };
    latest.current = question;
    return question.answer;
  }

  return {
    suggestions,
    hasFailed,
    ask,
    askSoon(text: string) {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void ask(text), QUIET);
    },
    stop,
  };
}
