import type * as native from './cursor';

/** Fields of some types, as for e-mail, have no place to tell. */
export const cursorAfter: typeof native.cursorAfter = (field, typed) =>
  (field as unknown as HTMLInputElement | null)?.selectionStart ?? typed.length;

export const placeCursor: typeof native.placeCursor = (field, place) =>
  (field as unknown as HTMLInputElement).setSelectionRange(place, place);
