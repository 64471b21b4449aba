/** Names one field of a record, with a value that fits it. */
export type FieldChange<State, Name extends string = 'name', Value extends string = 'value'> = {
  [Field in keyof State]-?: Record<Name, Field> & Record<Value, State[Field]>;
}[keyof State];

/** What a slice holds in place of an answer that has not come yet. */
export const noAnswer = <Answer extends object>() => [] as unknown as Answer;
