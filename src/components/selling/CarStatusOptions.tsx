/*
 * Draws three radio tiles, side by side or as a list, and opens the matching form when one is
 * pressed. The selection comes in from outside and no state is kept here; a press reports the
 * choice and then navigates. Picture, outline and target come from one table, the label from
 * another, both keyed by the same ids.
 */
import { Pressable, View } from 'react-native';

import { createStyles, MarkedText, useStrings } from '@/components/base';
import { Artwork, IMAGES, type ArtworkName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';
import type { StringKey } from '@/data/strings';

import { ServiceName } from './ServiceName';

export type CarStatus = 1 | 2 | 3;

export type CarStatusOptionsProps = {
  /**
   * Without it no tile is marked, though each can still be pressed.
   */
  selected?: CarStatus;
  onSelect?: (option: CarStatus) => void;
  /** Below each other at full width, as on a page. */
  isList?: boolean;
};

/**
 * `outline` colours the border only while the option is selected.
 */
type Option = { id: CarStatus; picture: ArtworkName; outline: string; open: () => void };

/**
 * The tiles appear in this order. `open` wraps the navigation in a function, so it runs on a press
 * and not when the module loads.
 */
const OPTIONS: Option[] = [
  { id: 1, picture: IMAGES.GRADIX_4, outline: COLORS.RED, open: () => navigate('GradixReport') },
  { id: 2, picture: IMAGES.AI_4, outline: COLORS.AI_COLOR_DARK, open: () => navigate('EcoDescription') },
  {
    id: 3,
    picture: IMAGES.NEW_CAR,
    outline: COLORS.GRAY,
    // Opens the same screen as the first option; only this parameter tells the two apart.
    open: () => navigate('GradixReport', { IsUsed: false }),
  },
];

/** The three ways in which a showroom lists a car, each leading to its form. */
export function CarStatusOptions({ selected, onSelect, isList }: CarStatusOptionsProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="radiogroup" style={isList ? styles.list : styles.row}>
      {OPTIONS.map(({ id, picture, outline, open }) => (
        <Pressable
          key={id}
          accessibilityRole="radio"
          aria-checked={id === selected}
          testID={`car-status-${id}`}
          onPress={() => {
            // The opener is told first, so it can hide its dialog before the form opens.
            onSelect?.(id);
            open();
          }}
          style={({ pressed }) => [
            styles.option,
            isList ? styles.wide : styles.narrow,
            id === selected && { borderColor: outline },
            pressed && styles.pressed,
          ]}
        >
          <View style={[styles.picture, isList && styles.besideText]}>
            <Artwork name={picture} width="100%" />
          </View>
          <Label id={id} isList={isList} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The type demands a label for each status, so a new status won't compile without one.
 */
const LABELS: Record<CarStatus, StringKey> = { 1: 'HAS_REPORT', 2: 'HAS_NO_REPORT', 3: 'BRAND_NEW_CAR' };

function Label({ id, isList }: { id: CarStatus; isList?: boolean }) {
  // Shared by the sentence and the service name inside it, so both keep one size.
  const size = isList ? 16 : 12;
  const strings = useStrings();
  return (
    <MarkedText
      size={size}
      weight="bold"
      align={isList ? undefined : 'center'}
      color={COLORS.LIGHT_BLACK}
      mark={{ color: COLORS.RED }}
      slots={{ service: <ServiceName size={size} /> }}
      style={{ flexShrink: 1 }}
    >
      {strings[LABELS[id]]}
    </MarkedText>
  );
}

/**
 * An unselected option has a transparent border of the same width, so selecting it changes a
 * colour and moves nothing.
 */
const useStyles = createStyles((d) => ({
  row: { flexDirection: d.row, gap: grw(8) },
  list: { gap: grw(12) },
  option: {
    alignItems: 'center',
    gap: grw(8),
    paddingHorizontal: grw(6),
    paddingVertical: grw(10),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: grw(12),
    backgroundColor: COLORS.SMOKE_WHITE,
  },
  narrow: { flex: 1 },
  wide: { flexDirection: d.row, gap: grw(16), padding: grw(16) },
  pressed: { opacity: 0.7 },
  picture: { width: '100%', aspectRatio: 160 / 110 },
  besideText: { width: grw(140) },
}));
