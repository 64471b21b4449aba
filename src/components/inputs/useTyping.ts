import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { plainOf } from '@/data/utils/values';
import { cursorAfter, placeCursor } from '@/platform/cursor';

import { retype, ruleOf, type Kind } from './kinds';

type Typed = {
  text: string;
  /** The value that the form got for this text. */
  value: string;
  /** Set when the input was filtered: replacing the text makes the system lose the cursor. */
  cursor?: number;
};

type Handlers = Pick<TextInputProps, 'onChangeText' | 'onFocus' | 'onBlur'>;

/**
 * Shows the text as typed ("1,500.") while the field has the focus, and passes the cleaned value ("1500") to
 * the form at each keystroke. After a blur, or when the form changes the value, the form's value is shown.
 */
export function useTyping(kind: Kind, value: string, { onChangeText, onFocus, onBlur }: Handlers) {
  const field = useRef<TextInput>(null);
  const [hasFocus, setFocus] = useState(false);
  const [typed, setTyped] = useState<Typed>();
  const { keyboardType, autoComplete, autoCapitalize, autoCorrect, read } = ruleOf(kind);

  const text = typed?.value === value ? typed.text : String(plainOf(value) ?? '');

  useLayoutEffect(() => {
    if (field.current && typed?.cursor !== undefined && typed.text === text)
      placeCursor(field.current, typed.cursor, text);
  }, [typed, text]);

  function change(changed: string) {
    const next = retype(kind, changed, cursorAfter(field.current, changed, text), text);
    const nextValue = read(next.text);
    setTyped({
      text: next.text,
      value: nextValue,
      cursor: next.text === changed ? undefined : next.cursor,
    });
    if (nextValue !== value) onChangeText?.(nextValue);
  }

  return {
    hasFocus,
    text,
    input: {
      ref: field,
      value: text,
      onChangeText: change,
      onFocus: (event) => {
        setFocus(true);
        onFocus?.(event);
      },
      onBlur: (event) => {
        setFocus(false);
        setTyped(undefined);
        onBlur?.(event);
      },
      keyboardType,
      autoComplete,
      autoCapitalize,
      autoCorrect,
      allowFontScaling: false,
    } satisfies TextInputProps & { ref: unknown },
  };
}
