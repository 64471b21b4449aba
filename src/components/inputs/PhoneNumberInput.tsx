/*
 * Joins a country's flag and dialling code with the national number in one bordered row. The
 * content is built once and then wrapped either in a plain box or, when `onPress` is given, in a
 * button that covers the whole field. `useTyping` supplies the focus, the text and the input's
 * props, and the label moves between placeholder and border as focus and text change.
 * `DiallingCode` decides whether the code can be pressed, from its props and the number of
 * countries in the store.
 */
import { memo, useId, type Ref } from 'react';
import { Image } from 'expo-image';
import { Pressable, TextInput, View, type TextInputProps } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { plainOf } from '@/data/utils/values';

import { flagAddress, type Country } from './country';
import {
  Asterisk,
  fieldBorder,
  FieldLabel,
  labelledBy,
  leftToRight,
  PlaceholderMark,
  useFieldMessage,
  useFieldStyles,
  type FieldError,
} from './FieldParts';
import { useTyping } from './useTyping';

/**
 * `testID` goes to the text input while the field is enabled and to the outer button when
 * `onPress` is set; a disabled field without `onPress` passes it to neither.
 */
export type PhoneNumberInputProps = Pick<
  TextInputProps,
  'onChangeText' | 'returnKeyType' | 'onSubmitEditing' | 'onFocus' | 'onBlur' | 'testID'
> & {
  /**
   * Refers to the outer frame, which also holds the message, and not to the text input, so it
   * can't be used to focus the input.
   */
  ref?: Ref<View>;
  value: string;
  country?: Country | null;
  /** False hides flag and dialling code; a function runs when the dialling code is pressed. */
  showCountryPicker?: boolean | (() => void);
  required?: boolean;
  disabled?: boolean;
  error?: FieldError;
  /** For disabled fields that open a dialog. */
  onPress?: () => void;
};

/** A country's flag and dialling code, and the national number. */
export const PhoneNumberInput = memo(function PhoneNumberInput({
  ref,
  value,
  country,
  showCountryPicker,
  required,
  disabled = false,
  error,
  onPress,
  ...props
}: PhoneNumberInputProps) {
  const s = useFieldStyles();
  const styles = useStyles();
  const label = useStrings().PHONE_NUMBER;
  // The label's place follows the `text` returned here, while the disabled branch below shows
  // `value` directly.
  const { hasFocus, text, input } = useTyping('phone', value, props);
  const { told, message } = useFieldMessage({ error, required });
  const labelID = useId();
  // Shared by the placeholder, its asterisk and `FieldLabel`, so that exactly one form of the
  // label shows: no focus and no text puts it inside, focus or a single digit puts it on the
  // border.
  const isInside = !hasFocus && !text;

  // `showCountryPicker` is compared with false, so leaving it out still shows flag and code, as
  // true does. Only a function is passed on as a press handler. A disabled field draws plain text
  // instead of an input: the value in black, or the label in grey when there is no value.
  const content = (
    <>
      {showCountryPicker !== false && (
        <DiallingCode
          country={country}
          isEditable={!disabled}
          onPress={typeof showCountryPicker === 'function' ? showCountryPicker : undefined}
        />
      )}
      {disabled ? (
        <AppText
          size={14}
          color={value ? COLORS.BLACK : COLORS.GRAY}
          numberOfLines={1}
          style={[leftToRight, { flex: 1, paddingHorizontal: grw(12) }]}
        >
          {!value && required && <Asterisk size={14} />}
          {value || label}
        </AppText>
      ) : (
        <View style={styles.typing}>
          <TextInput
            {...input}
            {...told}
            {...labelledBy(labelID)}
            accessibilityLabel={label}
            autoComplete="tel-national"
            onSubmitEditing={props.onSubmitEditing}
            placeholder={isInside ? label : undefined}
            placeholderTextColor={COLORS.GRAY}
            returnKeyType={props.returnKeyType}
            // The placeholder follows the app's direction; digits are always left-aligned.
            style={[s.text, isInside ? required && s.starred : leftToRight]}
            testID={props.testID}
          />
          {required && isInside && <PlaceholderMark />}
        </View>
      )}
      {onPress && (
        <View style={s.end}>
          <Icon name="edit" size={18} color={COLORS.GRAY} />
        </View>
      )}
      {!isInside && <FieldLabel id={labelID} text={label} isStarred={required} />}
    </>
  );

  // Both wrappers below use this one array, so the field looks the same with and without
  // `onPress`. Later entries win, so the disabled style comes last and overrides the border style
  // where the two overlap.
  const boxStyle = [
    s.box,
    { flexDirection: 'row' } as const,
    fieldBorder(error, hasFocus),
    disabled && s.disabled,
  ];
  // The message stays outside the button, so pressing an error text doesn't run `onPress`.
  return (
    <View ref={ref} style={s.frame}>
      {onPress ? (
        // The whole field is one button; its children don't handle touches.
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[label, country?.CountryCode, value].filter(plainOf).join(' ')}
          onPress={onPress}
          style={boxStyle}
          testID={props.testID}
        >
          {content}
        </Pressable>
      ) : (
        <View style={boxStyle}>{content}</View>
      )}
      {message}
    </View>
  );
});

/**
 * A handler alone doesn't make the code a button: `isEditable` must also be true, and the store
 * must not hold exactly one country.
 */
type CodeProps = { country?: Country | null; isEditable: boolean; onPress?: () => void };

/** Flag and dialling code; a button where there are countries to choose from. */
function DiallingCode({ country, isEditable, onPress }: CodeProps) {
  const s = useFieldStyles();
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // While the list is undefined the comparison is `undefined === 1`, which is false, so the code
  // stays pressable until a list of exactly one country is there.
  const hasOneCountry = useAppSelector((state) => state.meta.tarvCountries?.length === 1);
  // Flag and code take the same background, so they change together when the field is disabled.
  const ground = isEditable ? styles.ground : s.disabled;
  const code = (
    <View style={[styles.code, ground]}>
      <AppText size={13} style={leftToRight}>
        {country?.CountryCode}
      </AppText>
    </View>
  );
  // The flag needs a `FlagUrl`, but the code's box is drawn even without a country. The flag lies
  // outside the button and its image has an empty label; the country is named in the button's
  // label instead, with the general word for country when there is no name.
  return (
    <>
      {country?.FlagUrl && (
        <View style={[styles.flag, ground]}>
          <Image
            accessibilityLabel=""
            source={flagAddress(country)}
            contentFit="cover"
            style={styles.picture}
          />
        </View>
      )}
      {onPress && isEditable && !hasOneCountry ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[
            localName(country?.CountryArabicName, country?.CountryName) || strings.COUNTRY,
            country?.CountryCode,
          ]
            .filter(plainOf)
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

/**
 * `codeArea` is at least 44 wide and 46 high, larger than the rounded box it centres, so the touch
 * target doesn't shrink to a short code. `typing` takes the rest of the row and stretches to its
 * height.
 */
const useStyles = createStyles((d) => ({
  typing: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  ground: { backgroundColor: COLORS.SMOKE_WHITE },
  flag: { marginLeft: grw(d.isArabic ? 10 : 12), padding: 4, borderRadius: 6 },
  picture: { width: 27, height: 18, borderRadius: 3 },
  codeArea: { minWidth: 44, height: 46, justifyContent: 'center', marginLeft: grw(6) },
  code: { paddingHorizontal: grw(8), paddingVertical: 5, borderRadius: 12, alignItems: 'center' },
}));
