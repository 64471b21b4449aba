/*
 * Draws a multi-line text box whose label serves as the placeholder while the field is empty and
 * unfocused, and moves to a separate label otherwise. The text belongs to the parent, which passes
 * `value` and receives edits through `onChangeText`; only the focus is held here. The error and
 * required state go through `useFieldMessage`, which supplies props for the input and the message
 * below the box.
 */
import { memo, useId, useState, type Ref } from 'react';
import { TextInput, View, type TextInputProps } from 'react-native';

import { COLORS } from '@/data/constants';

import {
  fieldBorder,
  FieldLabel,
  labelledBy,
  PlaceholderMark,
  useFieldMessage,
  useFieldStyles,
  type FieldError,
} from './FieldParts';

type NotesInputProps = Pick<TextInputProps, 'value' | 'onChangeText' | 'onBlur' | 'testID'> & {
  ref?: Ref<View>;
  label?: string;
  /** Shows a red asterisk before the label. */
  required?: boolean;
  error?: FieldError;
};

/** A multi-line field for notes and messages, with no limit and no filter. */
export const NotesInput = memo(function NotesInput({
  ref,
  label,
  required,
  value,
  error,
  ...props
}: NotesInputProps) {
  const s = useFieldStyles();
  const [hasFocus, setFocus] = useState(false);
  // With no focus, an undefined or empty value gives true and the label is the placeholder. Focus,
  // or a value such as "a", gives false and `FieldLabel` takes over, so the label never shows
  // twice.
  const isInside = !hasFocus && !value;
  const { told, message } = useFieldMessage({ error, required });
  const labelID = useId();
  return (
    <View ref={ref} style={s.frame}>
      <View
        style={[
          s.box,
          { height: 150 },
          hasFocus && { borderColor: COLORS.PRIMARY_DARK },
          error && fieldBorder(true),
        ]}
      >
        <TextInput
          onBlur={(event) => {
            // Without this reset, an empty field would keep its focus colour and its raised label
            // after the user leaves it.
            setFocus(false);
            props.onBlur?.(event);
          }}
          onFocus={() => setFocus(true)}
          {...labelledBy(labelID)}
          accessibilityLabel={label}
          {...told}
          allowFontScaling={false}
          multiline
          onChangeText={props.onChangeText}
          placeholder={isInside ? label : undefined}
          placeholderTextColor={COLORS.GRAY}
          style={[
            s.text,
            required && isInside && s.starred,
            { paddingVertical: 14, textAlignVertical: 'top' },
          ]}
          testID={props.testID}
          value={value}
        />
        {isInside ? (
          required && <PlaceholderMark top={14} />
        ) : (
          <FieldLabel id={labelID} text={label} isStarred={required} />
        )}
      </View>
      {message}
    </View>
  );
});
