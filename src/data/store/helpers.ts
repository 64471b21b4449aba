import { original } from '@reduxjs/toolkit';

/** The state as it was before the action: its long lists are read and compared without a draft's proxies. */
export const before = <State extends object>(draft: State) => original<object>(draft) as State;

/** Names one field of a record, with a value that fits it. */
export type FieldChange<State, Name extends string = 'name', Value extends string = 'value'> = {
  [Field in keyof State]-?: Record<Name, Field> & Record<Value, State[Field]>;
}[keyof State];

/** What a slice holds in place of an answer that has not come yet. */
export const noAnswer = <Answer extends object>() => [] as unknown as Answer;
