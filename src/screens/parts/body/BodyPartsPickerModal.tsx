/*
 * Lets the user pick damaged parts of one area in a full-size dialog. The parent owns the open
 * area and the chosen parts; every press on a row goes up through one callback, and the new state
 * comes back as props. Only the search text is kept here. A second column appears once the area
 * has variants to offer.
 */
import { useState } from 'react';
import { ActivityIndicator, FlatList, Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { COLORS, grw } from '@/data/constants';
import type { DamagePointPart } from '@/data/types';
import { bodyPartName } from '@/data/utils/values';

import { isTicked, search } from './choice';
import type { OpenArea } from './useDamagedParts';

type Props = {
  area: OpenArea;
  /**
   * Used for the ticks and to enable the button at the foot. Parts are selected as they are
   * pressed, so that button only closes the dialog.
   */
  chosen: DamagePointPart[];
  onSelect: (part: DamagePointPart) => void;
  onClose: () => void;
};

/** The parts of one area, and beside them the variants of one part. */
export function BodyPartsPickerModal({ area, chosen, onSelect, onClose }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Filters the first column only; the variants beside it stay complete. The text lives as long as
  // the dialog is mounted, so opening another area after closing starts with an empty search.
  const [query, setQuery] = useState('');
  // While options is empty the second column isn't rendered and the first takes the whole width.
  // Otherwise both share it equally, and main supplies the heading of the second.
  const { point, parts, main, options, asked } = area;
  // One row builder serves both columns. A sub-part is never shown as open, even if its id equals
  // that of the main part. Busy is decided by identity, so asked has to be the very object in the
  // list; a copy with the same id would show no spinner.
  const row = (part: DamagePointPart) => (
    <PartChoice
      part={part}
      isChecked={isTicked(part, chosen)}
      isOpen={part.AutomotivePartID === main?.AutomotivePartID && !part.IsSubPart}
      isBusy={part === asked}
      onPress={() => onSelect(part)}
    />
  );
  return (
    <ModalFrame
      isVisible
      position="full"
      isScrollable={false}
      title={localName(point.PointNameArabic, point.PointName) ?? strings.BODY_PARTS}
      onClose={onClose}
    >
      <Row align="stretch" gap={12} style={styles.columns}>
        <View style={styles.column}>
          <SearchField placeholder={strings.SEARCH} value={query} onChangeText={setQuery} />
          <Parts parts={search(parts, query)} row={row} />
        </View>
        {options.length > 0 && (
          <View style={styles.column}>
            <View style={styles.title}>
              <AppText size={14} weight="extraBold" numberOfLines={2} accessibilityRole="header">
                {localName(main?.Name1, main?.Name1English)}
              </AppText>
            </View>
            <Parts parts={options} row={row} />
          </View>
        )}
      </Row>
      <View style={styles.foot}>
        <AppButton kind="secondary" label={strings.ADD_PARTS} disabled={!chosen.length} onPress={onClose} />
      </View>
    </ModalFrame>
  );
}

/**
 * The row is passed in as a function, so this list needs to know nothing of ticks or open parts.
 */
type PartsProps = { parts: DamagePointPart[]; row: (part: DamagePointPart) => React.JSX.Element };

/**
 * The inline renderItem is a new function at each render. That makes FlatList redraw its rows when
 * a tick changes while the array of parts stays the same; a memoised one would need extraData for
 * this.
 */
function Parts({ parts, row }: PartsProps) {
  const styles = useStyles();
  return (
    <FlatList
      data={parts}
      keyExtractor={(part) => String(part.AutomotivePartID)}
      renderItem={({ item }) => row(item)}
      {...keyboardScroll}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

type ChoiceProps = {
  part: DamagePointPart;
  isChecked: boolean;
  /** Its variants are shown. */
  isOpen: boolean;
  /**
   * The spinner takes the place of the count and the chevron.
   */
  isBusy: boolean;
  onPress: () => void;
};

/**
 * A part with variants acts as a button that expands, any other as a checkbox, and each reports
 * only the state that fits its role. With an OptionCount of 3 the row shows 3 and a chevron; with
 * 0 or none it shows just the name and, when checked, the tick.
 */
function PartChoice({ part, isChecked, isOpen, isBusy, onPress }: ChoiceProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  // Checked and open rows share the same colours; the tick icon tells them apart.
  const isMarked = isChecked || isOpen;
  const color = isMarked ? COLORS.WHITE : COLORS.BLACK;
  // Turned into a boolean because it also guards JSX: a bare 0 would be rendered as text outside a
  // text element, which React Native doesn't allow.
  const hasKinds = !!part.OptionCount;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole={hasKinds ? 'button' : 'checkbox'}
      aria-checked={hasKinds ? undefined : isChecked}
      aria-expanded={hasKinds ? isOpen : undefined}
      aria-busy={isBusy}
      style={({ pressed }) => [styles.part, isMarked && styles.marked, pressed && { opacity: 0.7 }]}
    >
      {isChecked && <Icon name="check" size={16} color={color} />}
      <AppText size={13} color={color} style={styles.name}>
        {bodyPartName(part)}
      </AppText>
      {isBusy ? (
        <ActivityIndicator size="small" color={color} />
      ) : (
        hasKinds && (
          <Row gap={4}>
            <AppText size={13} color={color}>
              {part.OptionCount}
            </AppText>
            <Icon name={isArabic ? 'chevronLeft' : 'chevronRight'} size={14} color={color} />
          </Row>
        )
      )}
    </Pressable>
  );
}

/**
 * The name takes the free width, which pushes the count or spinner to the row's end. Touch targets
 * keep a minimum height of 48 whatever the scale.
 */
const useStyles = createStyles((d) => ({
  columns: { flex: 1, paddingHorizontal: grw(16) },
  column: { flex: 1 },
  title: { minHeight: 44, justifyContent: 'center' },
  list: { gap: grw(8), paddingVertical: grw(12) },
  part: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(6),
    minHeight: 48,
    paddingHorizontal: grw(10),
    paddingVertical: grw(10),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  marked: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY },
  name: { flex: 1 },
  foot: {
    paddingHorizontal: grw(16),
    paddingVertical: grw(10),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
}));
