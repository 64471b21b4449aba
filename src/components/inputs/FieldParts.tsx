import { useId, type ReactNode } from 'react';
import { Platform, View } from 'react-native';

import { AppText, createStyles, useDirection, useStrings } from '@/components/base';
import { COLORS, FONTS, grw } from '@/data/constants';

const FIELD_BORDER = COLORS.GRAY_C3C4;

/** Removes the browser's focus ring, for inputs whose border shows the focus. */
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

/** The red asterisk before the label of a required field. */
export const Asterisk = ({ size }: { size: number }) => (
  <AppText size={size} color={COLORS.RED}>
    {'* '}
  </AppText>
);

/** The asterisk of an empty field: an overlay, since a placeholder has one colour. `starred` makes room for it. */
export function PlaceholderMark({ top }: { top?: number }) {
  const { start } = useDirection();
  return (
    <View pointerEvents="none" aria-hidden style={{ position: 'absolute', top, [start]: grw(12) }}>
      <Asterisk size={14} />
    </View>
  );
}

/**
 * Android reads a filled text field by another view's text, not by its own label.
 * The id must stay: Android crashes when it is taken back.
 */
export const labelledBy = (id: string) => Platform.OS === 'android' && { accessibilityLabelledBy: id };

/** The floating label on the field's top border. */
export function FieldLabel(props: { id?: string; text?: string; isStarred?: boolean }) {
  const { start } = useDirection();
  const inside = grw(9) - 1;
  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        // With a larger system font the label grows upwards, away from the value.
        bottom: '100%',
        marginBottom: -inside,
        [start]: grw(8),
        maxWidth: '92%',
        paddingHorizontal: grw(4),
      }}
    >
      {/* Hides the border behind the label, but not the grey of a disabled field below it. */}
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
      <AppText
        nativeID={props.id}
        size={12}
        color={COLORS.GRAY}
        numberOfLines={1}
        style={{ lineHeight: Math.min(grw(18), 20) }}
      >
        {props.isStarred && <Asterisk size={12} />}
        {props.text}
      </AppText>
    </View>
  );
}

/** The error or hint under a field. Screen readers announce it when it appears. */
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

/** An error message, or `true` for a red border without a message. */
export type FieldError = string | boolean;

type FieldState = {
  error?: FieldError;
  /** Shown in place of the error's own text. */
  hint?: string;
  required?: boolean;
};

/**
 * A field's message, and the accessibility props that link its input to it: ARIA in browsers, a hint on phones.
 * They tell what is wrong, or else that the field is required.
 */
export function useFieldMessage({ error, hint, required }: FieldState) {
  const id = useId();
  const { MANDATORY } = useStrings();
  const shown = hint || (typeof error === 'string' ? error : undefined);
  const fault = error ? shown : undefined;
  const unseen = !fault && required ? MANDATORY : undefined;
  const told = fault ?? unseen;
  return {
    told: {
      accessibilityHint: told,
      'aria-invalid': !!error,
      'aria-describedby': told && id,
    },
    message: (
      <>
        {!!shown && (
          <FieldMessage id={unseen ? undefined : id} color={error ? COLORS.RED : COLORS.GRAY}>
            {shown}
          </FieldMessage>
        )}
        {unseen && Platform.OS === 'web' && (
          <View nativeID={id} style={{ display: 'none' }}>
            <AppText>{unseen}</AppText>
          </View>
        )}
      </>
    ),
  };
}

/** Phone numbers and passwords are left-aligned and left-to-right in both languages. */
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
