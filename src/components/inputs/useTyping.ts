import { plainOf } from '@/data/utils/values';

import { useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { cursorAfter, placeCursor } from '@/platform/cursor';

import { retype, ruleOf, type Kind } from './kinds';

type Typed = {
  text: string;
  /** What the form got of it. */
  value: string;
  /** Given where the text isn't what was typed: the system has lost the place. */
  cursor?: number;
};

type Handlers = Pick<TextInputProps, 'onChangeText' | 'onFocus' | 'onBlur'>;

/**
 * Keeps the text as typed while the field has the focus, and gives the form at each key what its kind
 * makes of it. A field that is left, or changed by the form, shows what the form holds.
 */
export function useTyping(kind: Kind, value: string, { onChangeText, onFocus, onBlur }: Handlers) {
  const field = useRef<TextInput>(null);
  const [hasFocus, setFocus] = useState(false);
  const [typed, setTyped] = useState<Typed>();
  const { keyboardType, autoComplete, autoCapitalize, autoCorrect, read } = ruleOf(kind);

  const text = typed?.value === value ? typed.text : (plainOf(value) ?? '');

  useLayoutEffect(() => {
    if (field.current && typed?.cursor !== undefined) placeCursor(field.current, typed.cursor);
  }, [typed]);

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
