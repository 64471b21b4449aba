import type { View } from 'react-native';

import type { StringKey } from '@/data/strings';

/** Validation errors by field. The form scrolls to the first, so list them in the order of the screen. */
export type Errors<Values> = { [Field in keyof Values]?: StringKey };

export type FormRules<Values> = {
  /** Further changes that a change causes, such as clearing the fields that depend on it. */
  follow?: (change: Partial<Values>, before: Values) => Partial<Values>;
  /** Called after each change, to store a draft. */
  saveDraft?: (values: Values) => void;
};

type State<Values> = {
  values: Values;
  /** A submit has failed validation: all errors are shown from now on. */
  isTried: boolean;
  isBusy: boolean;
  /** Submit was pressed, but the requests in `needs` are still loading. */
  isWaiting: boolean;
  /** The callback that `send` returned; it runs as soon as the screen is in front. */
  next?: (values: Values) => void;
  /** Fields that were blurred and haven't changed since. */
  left: Partial<Record<keyof Values, true>>;
  /** Errors from the server; each is cleared when its field changes. */
  refused: Errors<Values>;
};

const start = { isTried: false, isBusy: false, isWaiting: false, next: undefined, left: {}, refused: {} };

/** A form's store, outside of React: its functions are stable and always see the latest values. */
export function createFormState<Values extends object>(initial: Values) {
  let state: State<Values> = { ...start, values: initial };
  let id = Symbol('form');
  let rules: FormRules<Values> = {};
  const listeners = new Set<() => void>();
  /** A cancel function for each pending `ask`. */
  const questions = new Set<() => void>();
  /** The fields that the user has edited since the last action began. */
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

  /** An edit by the user. It cancels a submit that is still waiting, so that no half-typed value is sent. */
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
    id: () => id,
    subscribe,
    ask,
    /** Starts an action. `refuse` later shows its errors, except for fields that were edited meanwhile. */
    begin() {
      entered.clear();
      update({ isBusy: true, refused: {} });
    },
    refuse(refused: Errors<Values>) {
      const standing = Object.entries(refused).filter(([field]) => !entered.has(field as keyof Values));
      update({ refused: Object.fromEntries(standing) as Errors<Values> });
      return state.refused;
    },
    /** Cancels every pending `ask`; their responses are ignored. */
    dropQuestions: () => questions.forEach((end) => end()),
    /** Replaces the values and clears all errors. What is sent from now on corrects no earlier request. */
    reset(values: Values) {
      id = Symbol('form');
      update({ ...start, values, isBusy: state.isBusy });
    },
    update,
    set,
    setRules: (next: FormRules<Values>) => void (rules = next),
    viewOf: (field: keyof Values) => views.get(field),
    /** Stable handlers for each field, so that memoised inputs don't re-render. */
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
