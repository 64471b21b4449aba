type Plain = string | number | boolean | null | undefined;

/**
 * The lists and records that the app reads in a response. Write `{}` for a record, `[{}]` for a list of
 * records, `[]` for a list of plain values, and `'any'` for a value that is not checked. In `[{}, null]` null
 * stays: it doesn't mean an empty list.
 */
export type Shape<Type> = unknown extends Type
  ? 'any'
  : [Type] extends [Plain]
    ? object
    : Exclude<Type, Plain> extends infer Value
      ? Value extends readonly (infer Entry)[]
        ? [Exclude<Entry, Plain>] extends [never]
          ? readonly []
          : readonly [Shape<Entry>] | readonly [Shape<Entry>, null]
        : string extends keyof Value
          ? 'any'
          : { readonly [Field in keyof Value as Structured<Value[Field], Field>]-?: Shape<Value[Field]> }
      : never;

type Structured<Value, Field> = [Exclude<Value, Plain>] extends [never] ? never : Field;

type ListShape = readonly [] | readonly [AnyShape] | readonly [AnyShape, null];
type RecordShape = { readonly [field: string]: AnyShape };
export type AnyShape = 'any' | ListShape | RecordShape;

type Fields = Record<string, unknown>;

const isObject = (value: unknown) => typeof value === 'object' && value !== null;
const isRecord = (value: unknown): value is Fields => isObject(value) && !Array.isArray(value);
const isList = (shape: AnyShape): shape is ListShape => Array.isArray(shape);

const isEmpty = (value: unknown) => isRecord(value) && !Object.keys(value).length;

/** Whether a value is the list or record that its shape expects. Null passes for a record. */
export const hasShape = (answer: unknown, shape: AnyShape = 'any') =>
  shape === 'any' || (isList(shape) ? Array.isArray(answer) : answer === null || isRecord(answer));

/**
 * Repairs, in place, the lists and records that the shape names: an invalid list becomes `[]`, an invalid
 * list entry is dropped, and an invalid or empty record becomes null.
 *
 * Everything else stays exactly as it came, because requests send parts of answers back to the server.
 * So a field typed as text can still hold a record: `AppText`, `localName` and `textOf` guard against that.
 */
export function settle<Answer>(answer: Answer, shape: AnyShape = 'any'): Answer {
  if (shape === 'any') return answer;
  if (isList(shape)) {
    if (Array.isArray(answer)) settleList(answer, shape[0]);
  } else if (isRecord(answer)) settleRecord(answer, shape);
  return answer;
}

function settleList(list: unknown[], entryShape?: AnyShape) {
  if (entryShape === 'any') return;
  let kept = 0;
  for (const entry of list) {
    const isValid = entry !== null && (entryShape ? hasShape(entry, entryShape) : !isObject(entry));
    if (isValid) list[kept++] = settle(entry, entryShape);
  }
  list.length = kept;
}

function settleRecord(record: Fields, shape: RecordShape) {
  for (const field in shape) {
    const value = record[field];
    const expected = shape[field];
    if (value === undefined || expected === 'any') continue;
    if (value === null && isList(expected) && expected.length === 2) continue;
    if (hasShape(value, expected) && !isEmpty(value)) settle(value, expected);
    else record[field] = isList(expected) ? [] : null;
  }
}
