/*
 * Draws the left column of the filter screen as a list of tabs. Which sections exist, what they
 * are called and what is chosen in them all follow from the screen ID and the current filters; the
 * selected section belongs to the parent and changes through onSelect. The column's own state is a
 * scroll position that it sets once, when the selected tab is first laid out.
 */
import { useRef } from 'react';
import { Pressable, ScrollView } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { keyboardScroll } from '@/components/layout/keyboardScroll';
import { COLORS, grw, type ScreenID } from '@/data/constants';
import { sectionCaption, sectionName, sectionsOf, useFilters, type FilterName } from '@/data/filters';
import { Circle, Svg } from '@/platform/svg';

const FilterRedDotIcon = () => (
  <Svg width={8} height={8} viewBox="0 0 8 8">
    <Circle cx={4} cy={4} r={4} fill="#FF0000" />
  </Svg>
);

type Props = { screenID?: ScreenID; selected: FilterName; onSelect: (section: FilterName) => void };

/** The sections of a list screen, each with what is chosen in it. */
export function SectionColumn({ screenID, selected, onSelect }: Props) {
  const s = useStyles();
  const strings = useStrings();
  // Takes the whole filters object, since a caption may depend on any part of it; each change of a
  // filter therefore refreshes the captions.
  const filters = useFilters((now) => now);
  const column = useRef<ScrollView>(null);
  // A ref rather than state, because noting that the column is placed needs no new render.
  const isPlaced = useRef(false);

  /** A section far down is in view when the screen opens on it. */
  function showFirst(top: number) {
    // Leaves 200 points of earlier sections visible above the tab: a tab at 500 scrolls to 300,
    // one at 120 stays at 0.
    if (!isPlaced.current) column.current?.scrollTo({ y: Math.max(0, top - 200), animated: false });
    // A tab tapped later gets the layout handler too; without this mark the column could jump
    // under the user's finger.
    isPlaced.current = true;
  }

  return (
    <ScrollView
      ref={column}
      {...keyboardScroll}
      accessibilityRole="tablist"
      style={s.column}
      showsVerticalScrollIndicator={false}
    >
      {sectionsOf(screenID).map((section) => {
        // An empty caption means nothing is chosen: the dot and the second line are left out, and
        // the spoken label is the name alone.
        const caption = sectionCaption(section, filters, screenID);
        const isSelected = section === selected;
        // Trimmed because the name is joined with the caption in the label, where a trailing space
        // would end up before the comma.
        const name = strings[sectionName(section, screenID)].trim();
        return (
          <Pressable
            key={section}
            accessibilityRole="tab"
            accessibilityLabel={[name, caption].filter(Boolean).join(', ')}
            aria-selected={isSelected}
            onPress={() => onSelect(section)}
            onLayout={isSelected ? (event) => showFirst(event.nativeEvent.layout.y) : undefined}
            style={({ pressed }) => [s.section, (isSelected || pressed) && s.selected]}
          >
            <Row gap={6}>
              {caption !== '' && <FilterRedDotIcon />}
              <AppText size={13} weight="bold" numberOfLines={2} style={s.name}>
                {name}
              </AppText>
            </Row>
            {caption !== '' && (
              <AppText size={12} color={COLORS.LIGHT_BLACK} numberOfLines={1}>
                {caption}
              </AppText>
            )}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The column keeps its width and leaves the rest to the options. flexShrink on the name makes a
 * long one wrap beside the dot instead of running out of the tab.
 */
const useStyles = createStyles(() => ({
  column: { width: grw(122), flexGrow: 0, flexShrink: 0, backgroundColor: COLORS.BLUE_GRAY_LIGHT },
  section: {
    minHeight: 56,
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: grw(10),
    paddingVertical: 6,
  },
  selected: { backgroundColor: COLORS.WHITE },
  name: { flexShrink: 1 },
}));
