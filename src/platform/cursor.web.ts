import type * as native from './cursor';
import { endOfEdit } from './endOfEdit';

/** An input of type "email" doesn't report its selection. */
export const cursorAfter: typeof native.cursorAfter = (field, typed, previous) =>
  (field as unknown as HTMLInputElement | null)?.selectionStart ?? endOfEdit(typed, previous);

export const placeCursor: typeof native.placeCursor = (field, place, text) => {
  const input = field as unknown as HTMLInputElement;
  // React takes a refused key back only after the event, which would move the cursor to the end.
  if (input.value !== text) input.value = text;
  // `setSelectionRange` throws on an input of type "email".
  const { type } = input;
  if (type === 'email') input.type = 'text';
  input.setSelectionRange(place, place);
  if (type === 'email') input.type = type;
};
