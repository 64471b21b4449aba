import type { TextInput } from 'react-native';

/** Where the cursor stands after a change. Phones tell it too late: it stands before what stayed the same. */
export function cursorAfter(_: TextInput | null, typed: string, previous: string) {
  let same = 0;
  const most = Math.min(typed.length, previous.length);
  while (same < most && typed.at(-1 - same) === previous.at(-1 - same)) same++;
  return typed.length - same;
}

export const placeCursor = (field: TextInput, place: number) => field.setSelection(place, place);
