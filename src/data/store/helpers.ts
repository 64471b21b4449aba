import { original, type PayloadAction } from '@reduxjs/toolkit';

/** The state before the action: long lists are faster to read and compare without Immer's proxies. */
export const before = <State extends object>(draft: State) => original<object>(draft) as State;

/** A reducer that overwrites some fields with the action's values. */
export function replaceFields<State extends object>(
  state: State,
  { payload }: PayloadAction<Partial<State>>,
) {
  Object.assign(state, payload);
}

/** A slice's placeholder for a response that has not arrived yet. */
export const noAnswer = <Answer extends object>() => [] as unknown as Answer;
