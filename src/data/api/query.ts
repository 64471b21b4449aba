type QueryValue = string | number | boolean | null | undefined;

/**
 * Appends a query to a path; the one place where values are percent-encoded.
 * The server reads the texts "null" and "undefined" as "not given".
 */
export function withQuery(path: string, values: Record<string, QueryValue>) {
  const pairs = Object.entries(values).map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return pairs.length ? `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}` : path;
}
