/*
 * Draws a one-line form field in one of two forms. A read-only field with `onPressIcon` becomes a
 * single button that shows its value as text; any other field is a `TextInput`, with an icon
 * button, a unit and a link to apply a promo code where asked for. Both forms share the box style
 * and the floating label, which are worked out before the choice. Typed text passes through
 * `typedText` before it reaches the caller.
 */
import { memo, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { AppText, useDirection, useStrings } from '@/components/base';
import { COLORS } from '@/data/constants';

import {
  Asterisk,
  fieldBorder,
  FieldLabel,
  FieldMessage,
  phoneText,
  PlaceholderMark,
  Unit,
  useFieldMessage,
  useFieldStyles,
} from './FieldParts';
import { typedText, typingHints, useFieldFocus } from './typing';

/**
 * The picked props are the ones a caller may set; another `TextInput` prop has to be added here
 * and also passed on below.
 */
export type LabeledTextInputProps = Pick<
  TextInputProps,
  | 'placeholderTextColor'
  | 'value'
  | 'defaultValue'
  | 'onChangeText'
  | 'maxLength'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
  | 'editable'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'testID'
> & {
  /**
   * Points to the outer frame, not to the `TextInput`, so it can serve to measure the field but
   * not to focus it.
   */
  ref?: Ref<View>;
  label?: string;
  /** The form's focus flag for this field. */
  inputTextFocused?: boolean;
  /** Shows the label also while the field is empty and not focused. */
  placeholderLabel?: boolean;
  isShowAsterisk?: boolean;
  /** For fields of two characters: "_ _" in place of the placeholder. */
  codePlaceholder?: boolean;
  icon?: ReactNode;
  /**
   * Called by the icon's own button, or by a press anywhere on the box when `editable` is false.
   */
  onPressIcon?: () => void;
  /** What a screen reader says for the icon. */
  iconLabel?: string;
  currencyUnit?: string;
  isPromoCode?: boolean;
  verifyPromoCode?: () => void;
  /** Keeps the text left-aligned in Arabic. */
  isPhoneNumber?: boolean;
  /** Red border and the message line. */
  inputError?: boolean;
  /** Red border alone. */
  showBorderError?: boolean;
  /** The message line as a hint. */
  showHelperText?: boolean;
  /**
   * Without a text, an empty one included, the line says that the field is required, also when it
   * is shown as a hint.
   */
  inputErrorText?: string | null;
  /**
   * Just greys the box. `editable` is what stops typing.
   */
  textBarDisabled?: boolean;
  /**
   * `style` goes to the outer frame, the next two to the box, where the later one wins, and
   * `textStyles` to the text.
   */
  style?: StyleProp<ViewStyle>;
  inputViewStyle?: StyleProp<ViewStyle>;
  textInputViewStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

/** A one-line field whose name moves from inside the box onto its top border. */
export const LabeledTextInput = memo(function LabeledTextInput({ ref, ...props }: LabeledTextInputProps) {
  // Renamed because the text serves as floating label, placeholder and spoken name, and `label` is
  // needed below for the finished element.
  const { label: placeholder, value, editable, onPressIcon } = props;
  const s = useFieldStyles();
  const d = useDirection();
  const strings = useStrings();
  const [isFocused, focusHandlers] = useFieldFocus(props.inputTextFocused, props);
  // A missing `editable` counts as editable here; the promo code link is stricter.
  const isReadOnly = editable === false;
  // `??` lets an empty `value` win over `defaultValue`, so a field that was cleared counts as
  // empty.
  const typed = value ?? props.defaultValue ?? '';
  // A password that cannot be changed stays hidden.
  const text = isReadOnly && props.secureTextEntry ? '•'.repeat(typed.length) : typed;
  // The star in the placeholder has the placeholder's colour and keeps the space;
  // `PlaceholderMark` lays the red one over it at the same inset.
  const name = props.isShowAsterisk ? `* ${placeholder}` : placeholder;
  const message = props.inputErrorText || strings.FIELD_REQUIRED;
  const { id, told } = useFieldMessage(!!props.inputError, message);
  // Later entries win, so the caller's styles come last. An icon stands at the left in Arabic and
  // at the right otherwise, and the padding changes on that side.
  const textStyle = [
    s.text,
    props.isPhoneNumber && phoneText,
    props.icon != null && (d.isArabic ? { paddingLeft: 16 } : { paddingRight: 16 }),
    props.textStyles,
  ];

  // Needs `editable` to be exactly true: with a code typed but `editable` left out, the field
  // takes text but shows no link. It disappears again when the text is emptied.
  const applyLink = props.isPromoCode && text !== '' && editable === true && (
    <Pressable accessibilityRole="button" onPress={props.verifyPromoCode} style={[s.end, s.unit]}>
      <AppText size={13} weight="bold" color={COLORS.RED}>
        {strings.APPLY}
      </AppText>
    </Pressable>
  );

  // An error beats focus: a focused field with `inputError` or `showBorderError` stays red. The
  // caller's box styles come last and can override both.
  const boxStyle = [
    s.box,
    fieldBorder(props.inputError || props.showBorderError, isFocused),
    props.textBarDisabled && s.disabled,
    props.inputViewStyle,
    props.textInputViewStyle,
  ];
  // While focused, the placeholder gives way to this label, so the name isn't shown twice. In the
  // button form, which has no focus handlers of its own, mainly a value or `placeholderLabel`
  // brings it up.
  const label = (isFocused || text !== '' || props.placeholderLabel) && (
    <FieldLabel text={placeholder} isStarred={props.isShowAsterisk} />
  );

  // A read-only field without `onPressIcon` still takes the second branch, as an input that can't
  // be edited. In the button form the icon is a plain `View`, since the whole box already handles
  // the press. The message line stands below either form, red for `inputError` and grey for a
  // hint; `showBorderError` alone doesn't bring it up.
  return (
    <View ref={ref} style={[s.frame, props.style]}>
      {isReadOnly && onPressIcon ? (
        // Date and time fields open their picker from anywhere on the field.
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[placeholder, text].filter(Boolean).join(', ')}
          onPress={onPressIcon}
          style={boxStyle}
          testID={props.testID}
        >
          <View style={s.shown}>
            <AppText
              size={14}
              color={text ? COLORS.BLACK : COLORS.GRAY}
              numberOfLines={1}
              style={[props.isPhoneNumber && phoneText, props.textStyles]}
            >
              {!text && props.isShowAsterisk && <Asterisk size={14} />}
              {text || placeholder}
            </AppText>
          </View>
          {props.icon != null && <View style={s.end}>{props.icon}</View>}
          <Unit text={props.currencyUnit} />
          {label}
        </Pressable>
      ) : (
        <View style={boxStyle}>
          {/* The link stands at the right in both languages. */}
          {d.isArabic && applyLink}
          <TextInput
            {...typingHints(props)}
            {...focusHandlers}
            accessibilityLabel={placeholder}
            {...told}
            defaultValue={props.defaultValue}
            editable={editable}
            maxLength={props.maxLength}
            onChangeText={(changed) => props.onChangeText?.(typedText(changed, props.keyboardType))}
            onSubmitEditing={props.onSubmitEditing}
            placeholder={props.codePlaceholder ? '  _ _  ' : isFocused ? undefined : name}
            placeholderTextColor={isReadOnly ? COLORS.GRAY : (props.placeholderTextColor ?? COLORS.GRAY)}
            returnKeyType={props.returnKeyType}
            style={textStyle}
            testID={props.testID}
            value={value}
          />
          {props.isShowAsterisk && !isFocused && text === '' && !props.isPhoneNumber && <PlaceholderMark />}
          {props.icon != null && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={props.iconLabel ?? placeholder}
              onPress={onPressIcon}
              style={s.end}
            >
              {props.icon}
            </Pressable>
          )}
          <Unit text={props.currencyUnit} />
          {!d.isArabic && applyLink}
          {label}
        </View>
      )}
      {(props.showHelperText || props.inputError) && (
        <FieldMessage id={id} color={props.inputError ? COLORS.RED : COLORS.GRAY}>
          {message}
        </FieldMessage>
      )}
    </View>
  );
});
