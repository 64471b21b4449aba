import { useEffect, useId, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import { fieldBorder, labelledBy, plainInput } from '@/components/inputs/FieldParts';
import { COLORS, FONTS, grw } from '@/data/constants';
import { toLatinDigits } from '@/data/utils/fieldRules';

const CODE_LENGTH = 6;
export const emptyCode = (): string[] => Array(CODE_LENGTH).fill('');

/**
 * The six digits after a text was put into one field, and the field to go to.
 * A whole code fills all fields, also when it was pasted after a digit that stood there or with words
 * around it; other texts of several digits change nothing.
 */
export function enterDigits(code: readonly string[], index: number, typed: string) {
  const digits = toLatinDigits(typed).replace(/\D/g, '').slice(-CODE_LENGTH);
  if (digits.length === CODE_LENGTH) return { code: [...digits], next: index };
  if (digits.length > 1) return undefined;
  const changed = code.map((digit, place) => (place === index ? digits : digit));
  return { code: changed, next: digits ? Math.min(index + 1, CODE_LENGTH - 1) : index };
}

type Props = {
  code: readonly string[];
  onChange: (code: string[]) => void;
  /** What a screen reader says, followed by the field's place. */
  label: string;
  /** The keyboard's own key to go on. */
  onSubmit?: () => void;
  /** The error: some fields are still empty, or the whole code is wrong. */
  fault?: 'gaps' | 'code';
};

/** Six fields for a confirmation code; when they are cleared, the first takes the focus. */
export function CodeFields({ code, onChange, label, onSubmit, fault }: Props) {
  const fields = useRef<(TextInput | null)[]>([]);
  const [focused, setFocused] = useState<number>();
  const labelID = useId();
  const isEmpty = code.every((digit) => !digit);

  useEffect(() => {
    if (isEmpty) fields.current[0]?.focus();
  }, [isEmpty]);

  function enter(index: number, typed: string) {
    const entered = enterDigits(code, index, typed);
    if (!entered) return;
    onChange(entered.code);
    if (entered.next !== index) fields.current[entered.next]?.focus();
  }

  const isWrong = (digit: string) => fault === 'code' || (fault === 'gaps' && !digit);

  return (
    <View nativeID={labelID} role="group" accessibilityLabel={label} style={styles.row}>
      {code.map((digit, index) => (
        <TextInput
          key={index}
          ref={(field) => {
            fields.current[index] = field;
          }}
          aria-invalid={isWrong(digit)}
          {...labelledBy(labelID)}
          accessibilityLabel={`${label} ${index + 1}`}
          allowFontScaling={false}
          autoComplete={Platform.OS === 'android' ? 'sms-otp' : 'one-time-code'}
          autoFocus={index === 0}
          keyboardType="number-pad"
          onChangeText={(typed) => enter(index, typed)}
          onFocus={() => setFocused(index)}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace' && !digit) fields.current[index - 1]?.focus();
          }}
          onSubmitEditing={onSubmit}
          placeholder="-"
          placeholderTextColor={COLORS.GRAY}
          selectTextOnFocus
          style={[styles.field, fieldBorder(isWrong(digit), focused === index)]}
          value={digit}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // A code reads from the left in both languages.
  row: { flexDirection: 'row', gap: 8 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 52,
    paddingHorizontal: 0,
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: 12,
    color: COLORS.BLACK,
    backgroundColor: COLORS.WHITE,
    fontFamily: FONTS.AlmaraiBold_700,
    fontSize: grw(18),
    textAlign: 'center',
    ...plainInput,
  },
});
