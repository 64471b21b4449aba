import { memo, type Ref } from 'react';
import {
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { COLORS } from '@/data/constants';

import { fieldBorder, FieldLabel, useFieldStyles } from './FieldParts';
import { useFieldFocus } from './typing';

type NotesInputProps = Pick<TextInputProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'testID'> & {
  ref?: Ref<View>;
  label?: string;
  /** The form's focus flag for this field. */
  inputTextFocused?: boolean;
  inputError?: boolean;
  /** Spoken by screen readers; the border alone shows it. */
  inputErrorText?: string;
  style?: StyleProp<ViewStyle>;
  inputViewStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

/** The box for notes and messages of any length. */
export const NotesInput = memo(function NotesInput({
  ref,
  label: placeholder,
  value,
  ...props
}: NotesInputProps) {
  const s = useFieldStyles();
  const [isFocused, focusHandlers] = useFieldFocus(props.inputTextFocused, props);
  return (
    <View ref={ref} style={[s.frame, props.style]}>
      <View
        style={[
          s.box,
          { height: 150 },
          isFocused && { borderColor: COLORS.PRIMARY_DARK },
          props.inputError && fieldBorder(true),
          props.inputViewStyle,
        ]}
      >
        <TextInput
          {...focusHandlers}
          accessibilityLabel={placeholder}
          accessibilityHint={props.inputError ? props.inputErrorText : undefined}
          {...{ 'aria-invalid': props.inputError }}
          allowFontScaling={false}
          multiline
          onChangeText={props.onChangeText}
          placeholder={isFocused ? undefined : placeholder}
          placeholderTextColor={COLORS.GRAY}
          style={[s.text, { paddingVertical: 14, textAlignVertical: 'top' }, props.textStyles]}
          testID={props.testID}
          value={value}
        />
        {(isFocused || Boolean(value)) && <FieldLabel text={placeholder} />}
      </View>
    </View>
  );
});
