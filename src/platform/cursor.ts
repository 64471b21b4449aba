import type { TextInput } from 'react-native';

import { endOfEdit } from './endOfEdit';

/** The cursor position after an edit. Phones report the selection too late, so it is inferred. */
export const cursorAfter = (_: TextInput | null, typed: string, previous: string) =>
  endOfEdit(typed, previous);

/** Puts the cursor into `text`, the field's value after filtering. */
export const placeCursor = (field: TextInput, place: number, _text: string) =>
  field.setSelection(place, place);
