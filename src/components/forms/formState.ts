import type { View } from 'react-native';

import type { StringKey } from '@/data/strings';

/** What is wrong, by field: the first one is scrolled to, so name them in the order of the screen. */
export type Errors<Values> = { [Field in keyof Values]?: StringKey };

export type FormRules<Values> = {
  /** What a change takes along: cleaned texts, and fields that hung on the old value. */
  follow?: (change: Partial<Values>, before: Values) => Partial<Values>;
  /** Keeps what was typed so far. */
  saveDraft?: (values: Values) => void;
};

type State<Values> = {
  values: Values;
  /** A try to send has shown what is wrong. */
  isTried: boolean;
  isBusy: boolean;
  /** It is to be sent once the answers that it needs are there. */
  isWaiting: boolean;
  /** What follows a send, as soon as the page is in front. */
  next?: (values: Values) => void;
  /** Fields that were left as they stand. */
  left: Partial<Record<keyof Values, true>>;
  /** What the server refused; gone once the field changes. */
  refused: Errors<Values>;
};

const start = { isTried: false, isBusy: false, isWaiting: false, next: undefined, left: {}, refused: {} };

/** Holds a form outside of React: its functions stay the same, and always know the newest values. */
export function createFormState<Values extends object>(initial: Values) {
  let state: State<Values> = { ...start, values: initial };
  let rules: FormRules<Values> = {};
  const listeners = new Set<() => void>();
  /** Ends the questions that still wait for an answer. */
  const questions = new Set<() => void>();
  /** What a person has entered since the last action began. */
  const entered = new Set<keyof Values>();
  const views = new Map<keyof Values, View>();
  const handlers = new Map<
    keyof Values,
    { ref: (view: View | null) => void; change: (value: any) => void; toggle: () => void; leave: () => void }
  >();

  function update(change: Partial<State<Values>>) {
    state = { ...state, ...change };
    listeners.forEach((listener) => listener());
  }

  function set(change: Partial<Values>) {
    const all = { ...change, ...rules.follow?.(change, state.values) };
    const refused = { ...state.refused };
    const left = { ...state.left };
    for (const field in all) {
      delete refused[field];
      if (all[field] !== state.values[field]) delete left[field];
    }
    update({ values: { ...state.values, ...all }, left, refused });
    rules.saveDraft?.(state.values);
  }

  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }

  /** What a person types or ticks. While the form waits to be sent, they press again when they are done. */
  function enter<Field extends keyof Values>(field: Field, value: Values[Field]) {
    if (state.isWaiting) update({ isWaiting: false, isBusy: false });
    entered.add(field);
    set({ [field]: value } as unknown as Partial<Values>);
  }

  function ask<Answer>(
    fields: readonly (keyof Values)[],
    request: (values: Values, signal: AbortSignal) => Promise<Answer>,
    settle?: (answer: Answer) => Partial<Values> | void,
  ) {
    const asked = state.values;
    const question = new AbortController();
    const { signal } = question;
    return new Promise<void>((resolve, reject) => {
      function end() {
        stop();
        questions.delete(end);
        question.abort();
        resolve();
      }
      const isSame = (field: string) => state.values[field as keyof Values] === asked[field as keyof Values];
      const stop = subscribe(() => fields.some((field) => state.values[field] !== asked[field]) && end());
      questions.add(end);
      request(asked, signal).then(
        (answer) => {
          if (signal.aborted) return;
          stop();
          const change = Object.entries(settle?.(answer) ?? {}).filter(([field]) => isSame(field));
          if (change.length) set(Object.fromEntries(change) as Partial<Values>);
          end();
        },
        (failure) => {
          if (signal.aborted) return;
          reject(failure);
          end();
        },
      );
    });
  }

  return {
    get: () => state,
    subscribe,
    ask,
    /** An action begins: it is told what it refuses, except in fields where something else is entered by then. */
    begin() {
      entered.clear();
      update({ isBusy: true, refused: {} });
    },
    refuse(refused: Errors<Values>) {
      const standing = Object.entries(refused).filter(([field]) => !entered.has(field as keyof Values));
      update({ refused: Object.fromEntries(standing) as Errors<Values> });
      return state.refused;
    },
    /** Late answers change nothing. */
    dropQuestions: () => questions.forEach((end) => end()),
    /** Begins anew. */
    reset: (values: Values) => update({ ...start, values, isBusy: state.isBusy }),
    update,
    set,
    setRules: (next: FormRules<Values>) => void (rules = next),
    viewOf: (field: keyof Values) => views.get(field),
    /** The same functions for a field at each drawing: unchanged inputs aren't drawn again. */
    handlersOf<Field extends keyof Values>(field: Field) {
      const known = handlers.get(field);
      if (known) return known;
      const made = {
        ref: (view: View | null) => void (view ? views.set(field, view) : views.delete(field)),
        change: (value: Values[Field]) => enter(field, value),
        leave: () => update({ left: { ...state.left, [field]: true } }),
        toggle: () => enter(field, !state.values[field] as Values[Field]),
      };
      handlers.set(field, made);
      return made;
    },
  };
}
