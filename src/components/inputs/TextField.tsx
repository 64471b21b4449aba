import { memo, useId, useState, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { AppText, useDirection, useStrings } from '@/components/base';
import { EyeOffIcon, Icon } from '@/components/icons';
import { COLORS } from '@/data/constants';

import {
  fieldBorder,
  FieldLabel,
  labelledBy,
  leftToRight,
  PlaceholderMark,
  Unit,
  useFieldMessage,
  useFieldStyles,
  type FieldError,
} from './FieldParts';
import { ruleOf, type Kind } from './kinds';
import { useTyping } from './useTyping';

export type TextFieldProps = Pick<
  TextInputProps,
  'onChangeText' | 'onFocus' | 'onBlur' | 'onSubmitEditing' | 'returnKeyType' | 'testID'
> & {
  ref?: Ref<View>;
  label: string;
  value: string | null | undefined;
  /** Decides the keyboard, the allowed characters and the maximum length. */
  kind?: Kind;
  /** These two override the kind's defaults. */
  autoComplete?: TextInputProps['autoComplete'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** Shows a red asterisk before the label. */
  required?: boolean;
  disabled?: boolean;
  error?: FieldError;
  /** Shown under the field; red while there is an error. */
  hint?: string;
  /** A currency or unit after the value. */
  unit?: string;
  /** With a placeholder, the label always floats on the border. */
  placeholder?: string;
  icon?: ReactNode;
  onPressIcon?: () => void;
  /** The icon's label for screen readers. */
  iconLabel?: string;
  /** Adds an "Apply" link inside the field, as for a promo code. */
  onApply?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A one-line field whose label moves from inside the box onto its top border. */
export const TextField = memo(function TextField({ kind = 'text', ...props }: TextFieldProps) {
  return kind === 'password' ? <Password {...props} /> : <Field {...props} kind={kind} />;
});

/** A password field with a show/hide toggle. */
function Password(props: TextFieldProps) {
  const strings = useStrings();
  const [isHidden, setHidden] = useState(true);
  return (
    <Field
      {...props}
      kind="password"
      isHidden={isHidden}
      icon={isHidden ? <Icon name="eye" size={20} color={COLORS.GRAY} /> : <EyeOffIcon />}
      iconLabel={isHidden ? strings.SHOW_PASSWORD : strings.HIDE_PASSWORD}
      onPressIcon={() => setHidden(!isHidden)}
    />
  );
}

type FieldProps = TextFieldProps & { kind: Kind; isHidden?: boolean };

function Field({ ref, label, kind, required, disabled, error, ...props }: FieldProps) {
  const s = useFieldStyles();
  const d = useDirection();
  const strings = useStrings();
  const { hasFocus, text, input } = useTyping(kind, props.value ?? '', props);
  const { told, message } = useFieldMessage({ error, hint: props.hint, required });
  const labelID = useId();
  const isInside = !hasFocus && !text && props.placeholder === undefined;

  const applyLink = props.onApply && !!text && !disabled && (
    <Pressable accessibilityRole="button" onPress={props.onApply} style={[s.end, s.unit]}>
      <AppText size={13} weight="bold" color={COLORS.RED}>
        {strings.APPLY}
      </AppText>
    </Pressable>
  );

  return (
    <View ref={ref} style={[s.frame, props.style]}>
      <View style={[s.box, fieldBorder(error, hasFocus), disabled && s.disabled]}>
        {/* The link is on the right in both languages. */}
        {d.isArabic && applyLink}
        <TextInput
          {...input}
          {...told}
          {...labelledBy(labelID)}
          accessibilityLabel={label}
          autoCapitalize={props.autoCapitalize ?? input.autoCapitalize}
          autoComplete={props.autoComplete ?? input.autoComplete}
          editable={!disabled}
          onSubmitEditing={props.onSubmitEditing}
          placeholder={isInside ? label : props.placeholder}
          placeholderTextColor={COLORS.GRAY}
          returnKeyType={props.returnKeyType}
          secureTextEntry={props.isHidden}
          style={[
            s.text,
            required && isInside && s.starred,
            // While the field is empty, its placeholder follows the app's direction.
            (hasFocus || !!text) && ruleOf(kind).isLeftToRight && leftToRight,
            disabled && { color: COLORS.GRAY },
          ]}
          testID={props.testID}
        />
        {required && isInside && <PlaceholderMark />}
        {props.icon != null && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={props.iconLabel ?? label}
            onPress={props.onPressIcon}
            style={s.end}
          >
            {props.icon}
          </Pressable>
        )}
        <Unit text={props.unit} />
        {!d.isArabic && applyLink}
        {!isInside && <FieldLabel id={labelID} text={label} isStarred={required} />}
      </View>
      {message}
    </View>
  );
}
