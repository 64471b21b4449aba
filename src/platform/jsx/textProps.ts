/** Properties that Android casts to a string: it throws on anything else. */
const TEXT_PROPS = ['accessibilityLabel', 'aria-label', 'accessibilityHint', 'aria-valuetext'];

/**
 * The server sends a name of digits alone as a number (a model named 208), whatever its type says.
 * In these properties a number becomes its text, and a record or a list becomes nothing.
 */
export function withTextProps<Props>(props: Props): Props {
  let checked = props as Record<string, unknown> | null | undefined;
  for (const name of TEXT_PROPS) {
    const value = checked?.[name];
    if (value != null && typeof value !== 'string')
      checked = { ...checked, [name]: typeof value === 'number' ? String(value) : undefined };
  }
  return checked as Props;
}
