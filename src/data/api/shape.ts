type Plain = string | number | boolean | null | undefined;

/**
 * The records and lists that an answer's type names; all else in it are plain values. A list of records
 * is written `[{}]`, one of plain values `[]`, and what has no type of its own stays as it comes: `'any'`.
 */
export type Shape<Type> = unknown extends Type
  ? 'any'
  : [Type] extends [Plain]
    ? object
    : Exclude<Type, Plain> extends infer Value
      ? Value extends readonly (infer Entry)[]
        ? [Exclude<Entry, Plain>] extends [never]
          ? readonly []
          : readonly [Shape<Entry>]
        : string extends keyof Value
          ? 'any'
          : { readonly [Field in keyof Value as Structured<Value[Field], Field>]-?: Shape<Value[Field]> }
      : never;

type Structured<Value, Field> = [Exclude<Value, Plain>] extends [never] ? never : Field;

export type AnyShape = 'any' | readonly [] | readonly [AnyShape] | { readonly [field: string]: AnyShape };

type Fields = Record<string, unknown>;

const isObject = (value: unknown) => typeof value === 'object' && value !== null;
const isRecord = (value: unknown): value is Fields => isObject(value) && !Array.isArray(value);
const isList = (shape?: AnyShape): shape is readonly [] | readonly [AnyShape] => Array.isArray(shape);

const isEmpty = (value: unknown) => isRecord(value) && !Object.keys(value).length;

/** Whether an answer is the list or record that it should be; a record may also be missing. */
export const hasShape = (answer: unknown, shape: AnyShape = 'any') =>
  shape === 'any' || (isList(shape) ? Array.isArray(answer) : answer === null || isRecord(answer));

/**
 * Gives an answer the shape that its readers count on, in place: a list is a list without empty entries, a
 * record is one with something in it, and neither stands where a text or a number should.
 */
export function settle<Answer>(answer: Answer, shape: AnyShape = {}): Answer {
  if (shape === 'any' || !isObject(answer)) return answer;
  if (Array.isArray(answer)) settleList(answer, isList(shape) ? shape[0] : shape);
  else if (!isList(shape)) settleRecord(answer as Fields, shape);
  return answer;
}

function settleList(list: unknown[], shape?: AnyShape) {
  let kept = 0;
  for (const entry of list) {
    if (entry === null || (shape !== 'any' && isObject(entry) !== !!shape)) continue;
    list[kept++] = settle(entry, shape);
  }
  list.length = kept;
}

function settleRecord(record: Fields, shape: { readonly [field: string]: AnyShape }) {
  for (const field in record) {
    const value = record[field];
    const expected = shape[field];
    if (expected ? hasShape(value, expected) && !isEmpty(value) : !isObject(value)) settle(value, expected);
    else record[field] = isList(expected) ? [] : null;
  }
}
