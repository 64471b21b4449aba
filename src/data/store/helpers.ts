import { original, type PayloadAction } from '@reduxjs/toolkit';

/** The state as it was before the action: its long lists are read and compared without a draft's proxies. */
export const before = <State extends object>(draft: State) => original<object>(draft) as State;

/** The reducer of an action that brings new values for some fields. */
export function replaceFields<State extends object>(
  state: State,
  { payload }: PayloadAction<Partial<State>>,
) {
  Object.assign(state, payload);
}

/** What a slice holds in place of an answer that has not come yet. */
export const noAnswer = <Answer extends object>() => [] as unknown as Answer;
