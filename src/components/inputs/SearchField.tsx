/*
 * Draws a search box with an optional icon before the text and optional buttons after it, and
 * passes each edit on with `withoutInvisibleMarks` applied. The text stays with the caller; only
 * the focus is held here, to colour the border.
 */
import { useState, type ReactNode, type Ref } from 'react';
import { TextInput, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { createStyles, Row } from '@/components/base';
import { COLORS, FONTS, grw, MAX_LENGTH } from '@/data/constants';
import { withoutInvisibleMarks } from '@/data/utils/fieldRules';

import { plainInput } from './FieldParts';

type Props = Omit<TextInputProps, 'style' | 'children'> & {
  /**
   * Goes to the text input itself and not to the box, so a caller can focus or blur the field
   * through it.
   */
  ref?: Ref<TextInput>;
  /** Before the text. */
  icon?: ReactNode;
  /** After the text: buttons. */
  children?: ReactNode;
  /** The style of the box, not of the text. */
  style?: StyleProp<ViewStyle>;
};

/** A search box; its border shows the focus. */
export function SearchField({ ref, icon, children, style, onChangeText, onFocus, onBlur, ...input }: Props) {
  // Settings such as `maxLength` and `returnKeyType` stand before the spread `input`, so a
  // caller's prop replaces them. The three handlers are taken out of the props and called from
  // wrappers set after it, so a caller can add to the focus tracking but not switch it off.
  const s = useStyles();
  const [hasFocus, setFocus] = useState(false);
  return (
    // Claims the touch: a surrounding sheet would otherwise dismiss the keyboard.
    <Row onStartShouldSetResponder={() => true} style={[s.box, style, hasFocus && s.focused]}>
      {icon}
      <TextInput
        accessibilityLabel={input.placeholder?.trim()}
        allowFontScaling={false}
        autoCorrect={false}
        maxLength={MAX_LENGTH.SEARCH_BAR}
        placeholderTextColor={COLORS.GRAY}
        returnKeyType="search"
        enterKeyHint="search"
        {...input}
        ref={ref}
        onChangeText={(text) => onChangeText?.(withoutInvisibleMarks(text))}
        onFocus={(event) => {
          setFocus(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          // Runs before the caller's handler, so the border is reset whatever that handler does.
          setFocus(false);
          onBlur?.(event);
        }}
        style={[s.text, icon != null && s.afterIcon]}
      />
      {children}
    </Row>
  );
}

/**
 * The box keeps a transparent border of width 1, so focusing changes only the colour and the
 * content doesn't shift. `minWidth: 0` lets the text shrink to leave room for the icon and the
 * buttons.
 */
const useStyles = createStyles((d) => ({
  box: {
    minHeight: 44,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: COLORS.FIELD,
  },
  focused: { borderColor: COLORS.PRIMARY },
  text: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: grw(12),
    color: COLORS.BLACK,
    fontFamily: FONTS.AlmaraiRegular_400,
    fontSize: grw(14),
    textAlign: d.start,
    writingDirection: d.writingDirection,
    ...plainInput,
  },
  afterIcon: { paddingHorizontal: grw(8) },
}));
