import { useId, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useDirection } from '@/components/base';
import { COLORS, FONTS, grw } from '@/data/constants';

const FIELD_BORDER = COLORS.GRAY_C3C4;

/** For text boxes whose border shows the focus, in place of the browser's own ring. */
export const plainInput = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** The box, text and frame that all form fields share. */
export const useFieldStyles = createStyles((d) => ({
  /** Leaves room for the label that stands on the top border. */
  frame: { marginVertical: 8 },
  box: {
    flexDirection: d.row,
    alignItems: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderColor: FIELD_BORDER,
    borderRadius: 12,
    backgroundColor: COLORS.WHITE,
  },
  disabled: { backgroundColor: COLORS.FIELD },
  text: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: grw(12),
    paddingVertical: 0,
    color: COLORS.BLACK,
    fontFamily: FONTS.AlmaraiRegular_400,
    fontSize: Math.max(12, grw(14)),
    textAlign: d.start,
    writingDirection: d.writingDirection,
    ...plainInput,
  },
  starred: { [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(20) },
  shown: { flex: 1, minWidth: 0, alignItems: d.alignStart, paddingHorizontal: grw(12), paddingVertical: 8 },
  unit: { paddingHorizontal: grw(12) },
  end: { alignItems: 'center', justifyContent: 'center', minWidth: 44, minHeight: 44 },
}));

export const fieldBorder = (hasError: unknown, isFocused?: boolean) => ({
  borderColor: hasError ? COLORS.RED : isFocused ? COLORS.PRIMARY : FIELD_BORDER,
});

export const pressedField = { backgroundColor: COLORS.SMOKE_WHITE, borderColor: COLORS.PRIMARY };

/** The red mark before the name of a required field. */
export const Asterisk = ({ size }: { size: number }) => (
  <AppText size={size} color={COLORS.RED}>
    {'* '}
  </AppText>
);

/** Before the placeholder of a required field, whose text makes room by `starred`: a placeholder has one colour. */
export function PlaceholderMark({ top }: { top?: number }) {
  const { start } = useDirection();
  return (
    <View pointerEvents="none" aria-hidden style={{ position: 'absolute', top, [start]: grw(12) }}>
      <Asterisk size={14} />
    </View>
  );
}

/** The field's name on the top border of its box, where reading starts. */
export function FieldLabel(props: { text?: string; isStarred?: boolean }) {
  const { start } = useDirection();
  const inside = grw(9) - 1;
  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        // Enlarged text grows away from the value.
        bottom: '100%',
        marginBottom: -inside,
        [start]: grw(8),
        maxWidth: '92%',
        paddingHorizontal: grw(4),
      }}
    >
      {/* Opens the border behind the name; a disabled box keeps its grey below. */}
      <View
        style={{
          position: 'absolute',
          top: 0,
          left: 0,
          right: 0,
          bottom: inside,
          backgroundColor: COLORS.WHITE,
        }}
      />
      <AppText size={12} color={COLORS.GRAY} numberOfLines={1} style={{ lineHeight: Math.min(grw(18), 20) }}>
        {props.isStarred && <Asterisk size={12} />}
        {props.text}
      </AppText>
    </View>
  );
}

/** The line under a box: what is wrong, or a hint. Screen readers speak it when it appears. */
export function FieldMessage(props: { children: ReactNode; color?: string; id?: string }) {
  return (
    <AppText
      nativeID={props.id}
      size={12}
      color={props.color ?? COLORS.RED}
      accessibilityLiveRegion="polite"
      style={{ marginTop: 4, marginHorizontal: grw(4) }}
    >
      {props.children}
    </AppText>
  );
}

/** What is wrong with a field, in words; true stands for a red border alone. */
export type FieldError = string | boolean;

/** The line under a field, and what ties the field to it: browsers read these names, phones the hint. */
export function useFieldMessage(error?: FieldError, hint?: string) {
  const id = useId();
  const text = hint || (typeof error === 'string' ? error : undefined);
  return {
    told: {
      accessibilityHint: error ? text : undefined,
      'aria-invalid': !!error,
      'aria-describedby': error && text ? id : undefined,
    },
    message: !!text && (
      <FieldMessage id={id} color={error ? COLORS.RED : COLORS.GRAY}>
        {text}
      </FieldMessage>
    ),
  };
}

/** Phone numbers and passwords stand and read from the left in both languages. */
export const leftToRight = { textAlign: 'left', writingDirection: 'ltr' } as const;

/** A currency or distance unit after the value. */
export function Unit({ text }: { text?: string }) {
  const s = useFieldStyles();
  return text ? (
    <AppText size={12} color={COLORS.GRAY} style={s.unit}>
      {text}
    </AppText>
  ) : null;
}
