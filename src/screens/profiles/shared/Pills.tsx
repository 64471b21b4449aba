/*
 * Draws a strip of tabs for switching between the parts of a page. The chosen value belongs to the
 * caller, and a press only reports through onChange. Each pill records its place when it is laid
 * out, and the place of the chosen one goes to SideStrip as inSight.
 */
import { useState } from 'react';
import { Pressable, type LayoutRectangle } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { COLORS, grw } from '@/data/constants';

type Props<Value> = {
  value: Value;
  /**
   * The value is also the React key and the key of the stored place, so it has to be unique. A
   * count of 3 adds ' (3)' to the text; 0 and undefined both add nothing.
   */
  options: { value: Value; text: string; count?: number }[];
  onChange: (value: Value) => void;
};

/** Parts of a tab, with the number of entries in each. */
export function Pills<Value extends number | string>({ value, options, onChange }: Props<Value>) {
  const styles = useStyles();
  // Empty until the first layout, so inSight starts as undefined. Several pills can report in one
  // batch, which is why each update builds on the latest state: spreading a stale object would
  // drop the places of the others.
  const [places, setPlaces] = useState<Partial<Record<number | string, LayoutRectangle>>>({});
  return (
    <SideStrip
      inSight={places[value]}
      style={styles.row}
      contentContainerStyle={styles.strip}
      accessibilityRole="tablist"
    >
      {options.map((option) => {
        const isChosen = option.value === value;
        return (
          <Pressable
            key={option.value}
            onPress={() => onChange(option.value)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPlaces((known) => ({ ...known, [option.value]: layout }))
            }
            accessibilityRole="tab"
            aria-selected={isChosen}
            style={({ pressed }) => [styles.pill, isChosen && styles.chosen, pressed && styles.pressed]}
          >
            <AppText
              size={13}
              weight={isChosen ? 'bold' : 'regular'}
              color={isChosen ? COLORS.WHITE : COLORS.PRIMARY}
              numberOfLines={1}
            >
              {option.count ? `${option.text} (${option.count})` : option.text}
            </AppText>
          </Pressable>
        );
      })}
    </SideStrip>
  );
}

const useStyles = createStyles(() => ({
  row: { flexGrow: 0 },
  strip: { gap: grw(4), paddingHorizontal: grw(16), paddingVertical: grw(8) },
  pill: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: grw(12),
    borderRadius: grw(12),
  },
  chosen: { backgroundColor: COLORS.PRIMARY },
  pressed: { opacity: 0.7 },
}));
