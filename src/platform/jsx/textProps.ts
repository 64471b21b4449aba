/** Properties that Android casts to a string: it throws on anything else. */
const TEXT_PROPS = ['accessibilityLabel', 'aria-label', 'accessibilityHint', 'aria-valuetext'];

/** A sentence built from a malformed response, with an object in place of a string, has this marker in it. */
export const withoutRecords = (text: string) => text.replaceAll('[object Object]', '');

/**
 * The server sends a name of digits alone as a number (a model named 208), whatever its type says.
 * In these properties a number becomes its text, and a record or a list becomes nothing.
 */
export function withTextProps<Props>(props: Props): Props {
  let checked = props as Record<string, unknown> | null | undefined;
  for (const name of TEXT_PROPS) {
    const value = checked?.[name];
    if (value == null) continue;
    const isText = typeof value === 'string' || typeof value === 'number';
    const text = isText ? withoutRecords(String(value)) : undefined;
    if (text !== value) checked = { ...checked, [name]: text };
  }
  return checked as Props;
}
