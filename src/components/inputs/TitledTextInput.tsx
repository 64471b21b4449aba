/*
 * Draws a one-line text field whose title is the placeholder while the field is empty and a label
 * once it has text or focus. The caller owns the value: each keystroke passes through `typedText`
 * to `onChangeText`, and the text shown changes only when a new `value` comes back. Focus and the
 * password's visibility are the only state kept here. The error state is worked out at each render
 * and decides the message and, with `borderError`, the border.
 */
import { memo, useState, type Ref } from 'react';
import {
  Pressable,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useStrings } from '@/components/base';
import { EyeIcon } from '@/components/icons';
import { COLORS, FONTS, grw } from '@/data/constants';

import {
  fieldBorder,
  FieldLabel,
  FieldMessage,
  PlaceholderMark,
  Unit,
  useFieldMessage,
  useFieldStyles,
} from './FieldParts';
import { typedText, typingHints } from './typing';

export type TitledTextInputProps = Pick<
  TextInputProps,
  | 'onChangeText'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'maxLength'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'testID'
> & {
  /**
   * Points at the outer frame, which also holds the error message, and not at the text input.
   */
  ref?: Ref<View>;
  label?: string;
  /**
   * Null and undefined are shown as an empty text and count as empty; a single space counts as
   * filled.
   */
  value?: string | null;
  /**
   * Stars the title, but raises no error until `isRequiredActive` is set too.
   */
  required?: boolean;
  /** The form has tried to send: a required empty field shows its error. */
  isRequiredActive?: boolean;
  /** Lets the error state turn the border red. */
  borderError?: boolean;
  /**
   * A text here switches the error state on; an empty string counts as no error.
   */
  error?: string | null;
  /**
   * Reddens the border by itself, without `borderError`.
   */
  inputError?: boolean;
  /**
   * Takes precedence over `error` as the message, but doesn't switch the error state on.
   */
  inputErrorText?: string;
  /**
   * Also keeps a password hidden and takes its eye button away.
   */
  disabled?: boolean;
  onBlur?: () => void;
  unit?: string;
  /**
   * Keeps the font of the shared text style and draws the required mark at 14 instead of 12.
   */
  regularFontFamily?: boolean;
  /** Shows the title also while the field is empty and not focused. */
  placeholderLabel?: boolean;
  placeholderLabelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The one-line field of the finance and account forms. */
export const TitledTextInput = memo(function TitledTextInput({
  ref,
  label: title = '',
  value,
  required = false,
  secureTextEntry = false,
  disabled = false,
  ...props
}: TitledTextInputProps) {
  const s = useFieldStyles();
  const strings = useStrings();
  // `secureTextEntry` gives the first state only; after that the eye button alone changes it.
  const [isHidden, setIsHidden] = useState(secureTextEntry);
  const [hasFocus, setHasFocus] = useState(false);

  const isEmpty = value == null || value === '';
  // With `required`, `isRequiredActive` and the value "", this is true; after one typed character
  // it is false again, unless `error` or `inputError` is set.
  const hasError =
    Boolean(props.inputError || props.error) || Boolean(props.isRequiredActive && required && isEmpty);
  const message = props.inputErrorText || props.error || strings.FIELD_REQUIRED;
  // `told` goes to the input and `id` to the message, so both must come from this one call.
  const { id, told } = useFieldMessage(hasError, message);

  return (
    <View ref={ref} style={s.frame}>
      <View
        style={[
          s.box,
          fieldBorder(props.inputError || (hasError && props.borderError), hasFocus),
          disabled && s.disabled,
          props.style,
        ]}
      >
        <TextInput
          {...typingHints({ ...props, secureTextEntry: isHidden || (secureTextEntry && disabled) })}
          accessibilityLabel={title}
          {...told}
          editable={!disabled}
          maxLength={props.maxLength}
          onBlur={() => {
            // The field's own flag is cleared first; the caller's handler then runs without the
            // event.
            setHasFocus(false);
            props.onBlur?.();
          }}
          onChangeText={(typed) => props.onChangeText?.(typedText(typed, props.keyboardType))}
          onFocus={() => setHasFocus(true)}
          onSubmitEditing={props.onSubmitEditing}
          placeholder={required ? `* ${title}` : title}
          placeholderTextColor={COLORS.GRAY}
          returnKeyType={props.returnKeyType}
          style={[
            s.text,
            !props.regularFontFamily && { fontFamily: FONTS.AlmaraiBold_700, fontSize: grw(12) },
            disabled && { color: COLORS.GRAY },
          ]}
          testID={props.testID}
          value={value ?? ''}
        />
        {required && isEmpty && <PlaceholderMark size={props.regularFontFamily ? 14 : 12} />}
        <Unit text={props.unit} />
        {secureTextEntry && !disabled && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={isHidden ? strings.SHOW_PASSWORD : strings.HIDE_PASSWORD}
            onPress={() => setIsHidden(!isHidden)}
            style={s.end}
          >
            <EyeIcon width={20} height={20} fill={COLORS.GRAY} />
          </Pressable>
        )}
        {(!isEmpty || hasFocus || props.placeholderLabel) && (
          <FieldLabel text={title} isStarred={required} style={props.placeholderLabelStyle} />
        )}
      </View>
      {hasError && <FieldMessage id={id}>{message}</FieldMessage>}
    </View>
  );
});
