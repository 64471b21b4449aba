import { memo, type Ref } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { ChevronDownIcon } from '@/components/icons';

import {
  Asterisk,
  fieldBorder,
  FieldLabel,
  FieldMessage,
  pressedField,
  useFieldMessage,
  useFieldStyles,
} from './FieldParts';

type DropdownFieldProps = {
  ref?: Ref<View>;
  value?: string | number | null;
  placeholder?: string;
  onPress?: () => void;
  required?: boolean;
  /** False hides the red marks and the message line. */
  isShowSterik?: boolean;
  /** Hides the red mark after the name inside the box. */
  hidePlaceHolderAsterisk?: boolean;
  /** Keeps the title on the border also while nothing is chosen. */
  titleFixed?: boolean;
  error?: boolean;
  errorText?: string;
  inputError?: boolean;
  inputErrorText?: string;
  /** The form has tried to send: a required empty field shows its error. */
  isRequiredActive?: boolean;
  /** Lets the error state turn the border red. */
  borderError?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The select-style field of the finance and account forms. */
export const DropdownField = memo(function DropdownField({
  ref,
  value = '',
  placeholder,
  required,
  isShowSterik = true,
  isRequiredActive = false,
  disabled = false,
  ...props
}: DropdownFieldProps) {
  const s = useFieldStyles();
  const strings = useStrings();
  const isEmpty = value == null || value === '';
  const isStarred = Boolean(required && isShowSterik);
  const hasError = Boolean(props.inputError || props.error || (isRequiredActive && required && isEmpty));
  // After a try to send, a chosen value has nothing left to complain about.
  const message = props.inputErrorText
    ? props.inputErrorText
    : isRequiredActive
      ? isEmpty && strings.FIELD_REQUIRED
      : (props.errorText ?? strings.FIELD_REQUIRED);
  const { id, told } = useFieldMessage(hasError, message || undefined);

  return (
    <View ref={ref} style={[s.frame, props.style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[placeholder, value].filter(Boolean).join(', ')}
        aria-disabled={disabled}
        {...told}
        disabled={disabled}
        onPress={props.onPress}
        style={({ pressed }) => [
          s.box,
          fieldBorder(props.inputError || (hasError && props.borderError)),
          disabled && s.disabled,
          pressed && pressedField,
          props.containerStyle,
        ]}
        testID={props.testID}
      >
        <View style={s.shown}>
          <AppText size={14} numberOfLines={1}>
            {isEmpty && isStarred && !props.hidePlaceHolderAsterisk && <Asterisk size={14} />}
            {isEmpty ? placeholder : value}
          </AppText>
        </View>
        <View style={s.end}>
          <ChevronDownIcon />
        </View>
        {(props.titleFixed || !isEmpty) && <FieldLabel text={placeholder} isStarred={isStarred} />}
      </Pressable>
      {hasError && isShowSterik && message && <FieldMessage id={id}>{message}</FieldMessage>}
    </View>
  );
});
