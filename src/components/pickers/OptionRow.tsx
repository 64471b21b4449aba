/*
 * Draws one option of a picker list and tells the list how high it will be. What a row looks like
 * comes from `kinds`: the picker's id gives the look and the logo field, and the option gives its
 * text, series heading and availability. `rowHeight` and the styles share the same two constants,
 * because the list places its rows by these sums and never by what was drawn.
 */
import { Image } from 'expo-image';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useDirection, useStrings } from '@/components/base';
import { BodyTypeIcon } from '@/components/icons/BodyTypeIcon';
import { CheckBox } from '@/components/inputs/CheckBox';
import { ColorSwatch } from '@/components/inputs/ColorSwatch';
import { API, COLORS, grw, PICKER_ID, type PickerID } from '@/data/constants';

import { isUnavailable, kindOf, optionText, seriesOf, type OptionRecord } from './kinds';

/** Rows have fixed heights, so that lists of thousands scroll and jump without measuring. */
const ROW = 52;
const HEADING = 32;
/**
 * Only whether there is a heading matters here, so the language is fixed to false. The test is the
 * same as in the row itself; if they differed, later offsets would be wrong. A row with a heading
 * takes 84, so the next two start at 84 and 136.
 */
export const rowHeight = (option: OptionRecord, id: PickerID) =>
  seriesOf(option, id, false).heading === undefined ? ROW : ROW + HEADING;

type Props = { option: OptionRecord; id: PickerID; onPress: () => void };

export function OptionRow({ option, id, onPress }: Props) {
  const s = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const { look, logo } = kindOf(id);
  const { heading, isSubModel } = seriesOf(option, id, isArabic);
  // Disables the press, colours the name red and adds a note to it, so the state doesn't rest on
  // colour alone.
  const isOff = isUnavailable(option, id);
  const name = optionText(option, id, isArabic);
  // Stays undefined for looks without a box, so that no checked state is announced. With a box, a
  // missing `IsChecked` counts as unticked.
  const isTicked = look === 'check' ? Boolean(option.IsChecked) : undefined;
  // `logo` is the name of a field, not a path. A kind without one, or an option whose field is
  // null, gets no image.
  const logoPath = logo && (option[logo] as string | null | undefined);

  // The heading lies outside the pressable part, so tapping it chooses nothing. For a swatch the
  // option is itself the colour, used both as the fill and as the spoken label.
  return (
    <>
      {heading !== undefined && (
        <View style={s.heading}>
          <AppText size={13} color={COLORS.PRIMARY_DARK} numberOfLines={1}>
            {heading}
          </AppText>
        </View>
      )}
      <Pressable
        accessibilityRole={look === 'check' ? 'checkbox' : 'button'}
        accessibilityLabel={look === 'swatch' ? String(option) : undefined}
        aria-checked={isTicked}
        aria-disabled={isOff}
        disabled={isOff}
        onPress={onPress}
        style={({ pressed }) => [s.row, pressed && s.pressed]}
      >
        {look === 'check' && <CheckBox isChecked={isTicked} fillColor={COLORS.PRIMARY} />}
        {look === 'swatch' && <View style={[s.swatch, { backgroundColor: String(option) }]} />}
        {logoPath && (
          <Image
            accessibilityLabel=""
            source={API.GRADIX_BASE_URL + logoPath}
            contentFit="contain"
            style={s.logo}
          />
        )}
        {look === 'body' && <BodyTypeIcon bodyTypeID={option.ObjectTypeID as number} />}
        <AppText
          size={14}
          color={isOff ? COLORS.RED : id === PICKER_ID.APPOINTMENT_TIME ? COLORS.GRAY : COLORS.BLACK}
          numberOfLines={2}
          style={[s.name, { marginHorizontal: isSubModel ? 10 : 5 }]}
        >
          {isOff ? `${name} (${strings.NOT_AVAILABLE})` : name}
        </AppText>
        {typeof option.hint === 'string' && (
          <AppText size={12} color={COLORS.GRAY}>
            {option.hint}
          </AppText>
        )}
        {look === 'color' && <ColorSwatch code={option.ColorCode as string | null} />}
      </Pressable>
    </>
  );
}

/**
 * The bottom line counts within the row's 52, as React Native includes borders in a height. The
 * name is cut at two lines to stay inside it. The heading's extra 5 matches the name's usual
 * margin.
 */
const useStyles = createStyles((d) => ({
  row: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(8),
    height: ROW,
    paddingHorizontal: grw(16),
    borderBottomWidth: 1,
    borderColor: COLORS.LINE_LIGHT,
  },
  pressed: { backgroundColor: COLORS.PRIMARY_LIGHT },
  heading: {
    height: HEADING,
    justifyContent: 'flex-end',
    paddingBottom: 4,
    paddingHorizontal: grw(16) + 5,
  },
  name: { flex: 1 },
  logo: { width: grw(32), height: grw(32) },
  swatch: {
    width: 32,
    height: 32,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    boxShadow: '0 1px 3px rgba(0,0,0,0.15)',
  },
}));
