/** Where an edit ends: before the longest ending that both texts share. */
export function endOfEdit(typed: string, previous: string) {
  let same = 0;
  const most = Math.min(typed.length, previous.length);
  while (same < most && typed.at(-1 - same) === previous.at(-1 - same)) same++;
  return typed.length - same;
}
