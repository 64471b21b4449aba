import { memo, type Ref } from 'react';
import { Image } from 'expo-image';
import {
  Pressable,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { AppText, createStyles, useStrings, useLocalName } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { toLatinDigits } from '@/data/utils/fieldRules';

import { flagAddress, type Country } from './country';
import {
  fieldBorder,
  FieldLabel,
  FieldMessage,
  phoneText,
  useFieldMessage,
  useFieldStyles,
} from './FieldParts';
import { typingHints, useFieldFocus } from './typing';

export type PhoneNumberInputProps = Pick<
  TextInputProps,
  | 'value'
  | 'defaultValue'
  | 'onChangeText'
  | 'maxLength'
  | 'keyboardType'
  | 'editable'
  | 'placeholderTextColor'
  | 'secureTextEntry'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
  | 'testID'
> & {
  ref?: Ref<View>;
  country?: Country | null;
  /** False hides flag and dialling code; a function runs when the dialling code is pressed. */
  showCountryPicker?: boolean | (() => void);
  /** Accepted from callers, never shown: the field is always named "Phone number". */
  label?: string;
  /** The form's focus flag for this field. */
  inputTextFocused?: boolean;
  placeholderLabel?: boolean;
  isShowAsterisk?: boolean;
  inputError?: boolean;
  inputErrorText?: string | null;
  customHelperText?: string;
  /** For read-only fields that open a dialog. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  heightStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

/** Blanks, hyphens and brackets of a pasted or filled-in number, and its direction marks. */
const SEPARATORS = /[\s()\-\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

/** A country's flag and dialling code, and the national number. */
export const PhoneNumberInput = memo(function PhoneNumberInput({
  ref,
  country,
  showCountryPicker,
  keyboardType = 'phone-pad',
  editable = true,
  inputError,
  onPress,
  ...props
}: PhoneNumberInputProps) {
  const s = useFieldStyles();
  const strings = useStrings();
  const [isFocused, focusHandlers] = useFieldFocus(props.inputTextFocused, props);

  const name = strings.PHONE_NUMBER;
  const shownName = props.isShowAsterisk ? `* ${name}` : name;
  const number = props.value ?? props.defaultValue ?? '';
  const message = props.inputErrorText || strings.FIELD_REQUIRED;
  const { id, told } = useFieldMessage(!!inputError, message);
  /** One button: nothing inside takes a touch of its own. */
  const isButton = !!onPress && !editable;

  const content = (
    <>
      {showCountryPicker !== false && (
        <DiallingCode
          country={country}
          isEditable={editable}
          onPress={typeof showCountryPicker === 'function' ? showCountryPicker : undefined}
        />
      )}
      {!editable ? (
        <AppText
          size={14}
          color={number ? COLORS.BLACK : COLORS.GRAY}
          numberOfLines={1}
          style={[phoneText, { flex: 1, paddingHorizontal: grw(12) }, props.textStyles]}
        >
          {number || shownName}
        </AppText>
      ) : (
        <TextInput
          {...typingHints({
            keyboardType,
            secureTextEntry: props.secureTextEntry,
            autoComplete: 'tel-national',
          })}
          {...focusHandlers}
          {...told}
          accessibilityLabel={name}
          defaultValue={props.defaultValue}
          editable={editable}
          maxLength={props.maxLength}
          onChangeText={(typed) => props.onChangeText?.(toLatinDigits(typed).replace(SEPARATORS, ''))}
          onSubmitEditing={props.onSubmitEditing}
          placeholder={isFocused ? undefined : shownName}
          placeholderTextColor={props.placeholderTextColor ?? COLORS.GRAY}
          returnKeyType={props.returnKeyType}
          // The field's name starts where reading does, digits at the left.
          style={[s.text, (isFocused || !!number) && phoneText, props.textStyles]}
          testID={props.testID}
          value={props.value}
        />
      )}
      {isButton && (
        <View style={s.end}>
          <Icon name="edit" size={18} color={COLORS.GRAY} />
        </View>
      )}
      {(isFocused || !!number || props.placeholderLabel) && (
        <FieldLabel text={name} isStarred={props.isShowAsterisk} />
      )}
    </>
  );

  const boxStyle = [
    s.box,
    { flexDirection: 'row' } as const,
    fieldBorder(inputError, isFocused),
    !editable && s.disabled,
    props.heightStyle,
  ];
  return (
    <View ref={ref} style={[s.frame, props.style]}>
      {onPress ? (
        <Pressable
          accessibilityRole={isButton ? 'button' : undefined}
          accessibilityLabel={[name, country?.CountryCode, number].filter(Boolean).join(' ')}
          onPress={onPress}
          style={boxStyle}
          testID={isButton ? props.testID : undefined}
        >
          {content}
        </Pressable>
      ) : (
        <View style={boxStyle}>{content}</View>
      )}
      {props.customHelperText && <FieldMessage color={COLORS.GRAY}>{props.customHelperText}</FieldMessage>}
      {inputError && <FieldMessage id={id}>{message}</FieldMessage>}
    </View>
  );
});

type CodeProps = { country?: Country | null; isEditable: boolean; onPress?: () => void };

/** Flag and dialling code; a button where there are countries to choose from. */
function DiallingCode({ country, isEditable, onPress }: CodeProps) {
  const s = useFieldStyles();
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const hasOneCountry = useAppSelector((state) => state.mobileMetaReducer.tarvCountries?.length === 1);
  const ground = isEditable ? styles.ground : s.disabled;
  const code = (
    <View style={[styles.code, ground]}>
      <AppText size={13} style={phoneText}>
        {country?.CountryCode}
      </AppText>
    </View>
  );
  return (
    <>
      {country?.FlagUrl && (
        <View style={[styles.flag, ground]}>
          <Image source={flagAddress(country)} contentFit="cover" style={styles.picture} />
        </View>
      )}
      {onPress && isEditable && !hasOneCountry ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[
            localName(country?.CountryArabicName, country?.CountryName) || strings.COUNTRY,
            country?.CountryCode,
          ]
            .filter(Boolean)
            .join(' ')}
          onPress={onPress}
          style={styles.codeArea}
        >
          {code}
        </Pressable>
      ) : (
        <View style={styles.codeArea}>{code}</View>
      )}
    </>
  );
}

const useStyles = createStyles((d) => ({
  ground: { backgroundColor: COLORS.SMOKE_WHITE },
  flag: { marginLeft: grw(d.isArabic ? 10 : 12), padding: 4, borderRadius: 6 },
  picture: { width: 27, height: 18, borderRadius: 3 },
  codeArea: { minWidth: 44, height: 46, justifyContent: 'center', marginLeft: grw(6) },
  code: { paddingHorizontal: grw(8), paddingVertical: 5, borderRadius: 12, alignItems: 'center' },
}));
