/*
 * Draws a rounded search box: an icon and a text field that fills the rest of the row. It keeps no
 * text of its own; the caller passes the value in and gets each edit through onChangeText.
 */
import { TextInput } from 'react-native';

import { createStyles, Row } from '@/components/base';
import { Icon } from '@/components/icons';
import { plainInput } from '@/components/inputs/FieldParts';
import { COLORS, FONTS, grw, MAX_LENGTH } from '@/data/constants';

type Props = {
  placeholder?: string;
  value?: string;
  onChangeText: (text: string) => void;
};

export function MakeSearchInput({ placeholder, value, onChangeText }: Props) {
  // The styles depend on direction, so text aligns and runs the way the current language reads.
  const s = useStyles();
  return (
    <Row style={s.box}>
      <Icon name="search" size={18} color={COLORS.GRAY} />
      <TextInput
        accessibilityLabel={placeholder}
        allowFontScaling={false}
        autoCorrect={false}
        maxLength={MAX_LENGTH.SEARCH_BAR}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={COLORS.BLACK_500}
        returnKeyType="search"
        style={s.text}
        value={value}
      />
    </Row>
  );
}

/**
 * The box has a fixed height, so the input gives up its own vertical padding and stretches over
 * the full 40, which makes the whole height touchable. A minimum width of 0 lets it shrink beside
 * the icon. plainInput is spread last, so its entries win over the same keys above.
 */
const useStyles = createStyles((d) => ({
  box: {
    height: grw(40),
    marginHorizontal: grw(12),
    marginVertical: 8,
    paddingHorizontal: grw(10),
    borderRadius: 12,
    backgroundColor: COLORS.TARV_LIGHT_GARY_F5F5,
  },
  text: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: grw(8),
    color: COLORS.BLACK,
    fontFamily: FONTS.AlmaraiRegular_400,
    fontSize: grw(14),
    textAlign: d.start,
    writingDirection: d.writingDirection,
    ...plainInput,
  },
}));
