import { memo, useState, type ReactNode, type Ref } from 'react';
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
  /** Decides keyboard, signs and length. */
  kind?: Kind;
  /** In place of the kind's own. */
  autoComplete?: TextInputProps['autoComplete'];
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** A red mark before the label. */
  required?: boolean;
  disabled?: boolean;
  error?: FieldError;
  /** Stands under the field, in red while something is wrong. */
  hint?: string;
  /** A currency or measure after the value. */
  unit?: string;
  /** Stands in the empty field; the label is on the border then. */
  placeholder?: string;
  icon?: ReactNode;
  onPressIcon?: () => void;
  /** What a screen reader says for the icon. */
  iconLabel?: string;
  /** Tries what was typed, by a link beside it. */
  onApply?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A one-line field whose label moves from inside the box onto its top border. */
export const TextField = memo(function TextField({ kind = 'text', ...props }: TextFieldProps) {
  return kind === 'password' ? <Password {...props} /> : <Field {...props} kind={kind} />;
});

/** Hidden until its eye is pressed. */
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
  const { told, message } = useFieldMessage(error, props.hint);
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
        {/* The link stands at the right in both languages. */}
        {d.isArabic && applyLink}
        <TextInput
          {...input}
          {...told}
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
            // The label starts where reading does.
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
        {!isInside && <FieldLabel text={label} isStarred={required} />}
      </View>
      {message}
    </View>
  );
}
