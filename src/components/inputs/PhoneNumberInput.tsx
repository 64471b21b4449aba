import type { Ref } from 'react';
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

import { AppText, createStyles, useDirection, useStrings, useLocalName } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { toLatinDigits } from '@/data/utils/FilterCommonFunction';

import { flagAddress, type Country } from './country';
import { fieldBorder, FieldLabel, FieldMessage, phoneText, useFieldStyles } from './FieldParts';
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
  placeholder?: string;
  /** The form's focus flag for this field. */
  inputTextFocused?: boolean;
  placeholderLabel?: boolean;
  isShowAsterisk?: boolean;
  inputError?: boolean;
  inputErrorText?: string | null;
  customHelperText?: string;
  /** For read-only fields that open a dialog. */
  onPress?: () => void;
  screenID?: ScreenID;
  style?: StyleProp<ViewStyle>;
  heightStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

/** Blanks, hyphens and brackets of a pasted or filled-in number, and its direction marks. */
const SEPARATORS = /[\s()\-\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

/** A country's flag and dialling code, and the national number. */
export function PhoneNumberInput({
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
  const styles = useStyles();
  const d = useDirection();
  const localName = useLocalName();
  const strings = useStrings();
  const hasOneCountry = useAppSelector((state) => state.mobileMetaReducer.tarvCountries?.length === 1);
  const [isFocused, focusHandlers] = useFieldFocus(props.inputTextFocused, props);

  const name = strings.PHONE_NUMBER;
  const hasNumber = Boolean(props.value ?? props.defaultValue);
  const message = props.inputErrorText || strings.FIELD_REQUIRED;
  const openCountries = typeof showCountryPicker === 'function' ? showCountryPicker : undefined;
  const ground = editable ? styles.ground : s.disabled;

  const content = (
    <>
      {showCountryPicker !== false && (
        <>
          {country?.FlagUrl && (
            <View style={[styles.flag, ground]}>
              <Image source={flagAddress(country)} contentFit="cover" style={styles.picture} />
            </View>
          )}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={[
              localName(country?.CountryArabicName, country?.CountryName),
              country?.CountryCode,
            ]
              .filter(Boolean)
              .join(' ')}
            disabled={hasOneCountry || !editable || !openCountries}
            onPress={openCountries}
            style={styles.codeArea}
          >
            <View style={[styles.code, ground]}>
              <AppText size={13} style={phoneText}>
                {country?.CountryCode}
              </AppText>
            </View>
          </Pressable>
        </>
      )}
      <TextInput
        {...typingHints({
          keyboardType,
          secureTextEntry: props.secureTextEntry,
          autoComplete: 'tel-national',
        })}
        {...focusHandlers}
        accessibilityLabel={name}
        accessibilityHint={inputError ? message : undefined}
        defaultValue={props.defaultValue}
        editable={editable}
        maxLength={props.maxLength}
        onChangeText={(typed) => props.onChangeText?.(toLatinDigits(typed).replace(SEPARATORS, ''))}
        onSubmitEditing={props.onSubmitEditing}
        placeholder={isFocused ? undefined : name}
        placeholderTextColor={props.placeholderTextColor ?? COLORS.GRAY}
        pointerEvents={onPress && !editable ? 'none' : undefined}
        returnKeyType={props.returnKeyType}
        style={[s.text, phoneText, props.textStyles]}
        testID={props.testID}
        value={props.value}
      />
      {props.screenID === STATIC_SCREEN_ID.PRO_CAR_FORM && (
        <View style={s.end}>
          <Icon name="edit" size={18} color={COLORS.GRAY} />
        </View>
      )}
      {(isFocused || hasNumber || props.placeholderLabel) && (
        <FieldLabel text={name} isStarred={props.isShowAsterisk} side={d.start} />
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
        <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={onPress} style={boxStyle}>
          {content}
        </Pressable>
      ) : (
        <View style={boxStyle}>{content}</View>
      )}
      {props.customHelperText && (
        <FieldMessage side={d.start} color={COLORS.GRAY}>
          {props.customHelperText}
        </FieldMessage>
      )}
      {inputError && <FieldMessage side="right">{message}</FieldMessage>}
    </View>
  );
}

const useStyles = createStyles((d) => ({
  ground: { backgroundColor: COLORS.SMOKE_WHITE },
  flag: { marginLeft: grw(d.isArabic ? 10 : 12), padding: 4, borderRadius: 6 },
  picture: { width: 27, height: 18, borderRadius: 3 },
  codeArea: { minWidth: 44, height: 46, justifyContent: 'center', marginLeft: grw(6) },
  code: { paddingHorizontal: grw(8), paddingVertical: 5, borderRadius: 12, alignItems: 'center' },
}));
