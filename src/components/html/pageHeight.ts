/** The height in a message of the page; nothing when it says none. */
export function readHeight(message: string): number | undefined {
  try {
    const height: unknown = JSON.parse(message)?.height;
    return typeof height === 'number' && Number.isFinite(height) ? height : undefined;
  } catch {
    return undefined;
  }
}
