/*
 * A field showing the selected section, and a list of sections that opens in a modal layer beneath
 * it. `useAnchor` ties the two together: it supplies the ref for the field, the place from which
 * the list gets its position, and the open state with its two switches. The selection itself
 * belongs to the parent, which receives the chosen item through `onSelect` and passes it back as
 * `selected`.
 */
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { useAnchor } from '@/components/dialogs/useAnchor';
import { Icon } from '@/components/icons';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw, hp } from '@/data/constants';

import type { ReportSectionItem } from './sections';

type ReportSectionDropdownProps = {
  sections: ReportSectionItem[];
  /** Shown in the closed field. */
  selected: ReportSectionItem;
  onSelect: (item: ReportSectionItem) => void;
};

/** In percent of the window. */
const LIST_HEIGHT = 47;

/** Chooses a section of the report from a list right under the field. */
export function ReportSectionDropdown(props: ReportSectionDropdownProps) {
  const { sections, selected, onSelect } = props;
  const styles = useStyles();
  const strings = useStrings();
  // `field` must stay attached to the pressable below, since the list is positioned from `place`.
  const { field, place, isOpen, open, close } = useAnchor();
  const { bottom } = useSafeArea();
  // Under a field that stands low, the list moves up until it fits.
  const top = Math.min(place.top + place.height, hp(100 - LIST_HEIGHT) - bottom);

  // Closes the list on every choice, including the section already selected, which is reported to
  // the parent like any other.
  const choose = (item: ReportSectionItem) => {
    close();
    onSelect(item);
  };

  // The list is drawn in the modal layer rather than next to the field, so `left` and `top` are
  // set from the field's measured place instead of following from the layout. The backdrop closes
  // it without a choice.
  return (
    <>
      <Pressable
        ref={field}
        onPress={open}
        accessibilityRole="button"
        aria-expanded={isOpen}
        accessibilityLabel={selected.name}
        testID="report-section"
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <Icon name={selected.icon} size={20} color={COLORS.WHITE} />
        <AppText size={14} weight="bold" color={COLORS.WHITE} numberOfLines={1} style={styles.name}>
          {selected.name}
        </AppText>
        <Icon
          name="chevronDown"
          size={18}
          color={COLORS.WHITE}
          style={isOpen && { transform: [{ rotate: '180deg' }] }}
        />
      </Pressable>
      <ModalLayer
        isVisible={isOpen}
        onClose={close}
        closeOnBackdrop
        backdropColor="rgba(0,0,0,0.3)"
        label={strings.TARV_INSPECTION_REPORT}
      >
        <View style={[styles.list, { left: place.left, top }]}>
          <ScrollView bounces={false} contentContainerStyle={styles.rows}>
            {sections.map((item) => (
              <Pressable
                key={item.id}
                onPress={() => choose(item)}
                accessibilityRole="button"
                style={({ pressed }) => pressed && styles.pressedRow}
              >
                <Row gap={10} style={styles.row}>
                  <Icon name={item.icon} size={20} color={COLORS.PRIMARY} />
                  <AppText size={14} weight="bold" style={styles.name}>
                    {item.name}
                  </AppText>
                </Row>
              </Pressable>
            ))}
          </ScrollView>
        </View>
      </ModalLayer>
    </>
  );
}

/**
 * The list has the same width as the field, so with a shared left edge the two line up. Its
 * greatest height uses the same `LIST_HEIGHT` as the calculation of `top`. In a window 800 high
 * with a bottom inset of 34, `top` is at most 424 - 34 = 390, and 390 plus the height of 376 ends
 * at 766, just above the inset. Changing one without the other would break that fit.
 */
const useStyles = createStyles((d) => ({
  field: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(8),
    width: grw(216),
    minHeight: grw(44),
    paddingHorizontal: grw(12),
    borderRadius: grw(12),
    backgroundColor: COLORS.BLACK_162,
  },
  pressed: { opacity: 0.8 },
  name: { flex: 1 },
  list: {
    position: 'absolute',
    width: grw(216),
    // The first row that doesn't fit is cut in half, to hint that the list scrolls.
    maxHeight: hp(LIST_HEIGHT),
    borderRadius: grw(12),
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  rows: { paddingBottom: grw(32) },
  pressedRow: { backgroundColor: COLORS.FIELD },
  row: {
    minHeight: grw(44),
    paddingHorizontal: grw(12),
    borderBottomWidth: 1,
    borderColor: COLORS.LINE,
  },
}));
