/*
 * Draws body types and colours as wrapping tiles that can be ticked, under a row that stands for
 * all of them. Both sections get their choices and actions from useChoices by filter name and
 * screen, and differ in how they draw one tile. Tiles supplies the shared frame: the row for all,
 * the scrolling and the text for an empty list.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { BodyTypeIcon, ColorCheckBadge } from '@/components/icons';
import { CheckBox } from '@/components/inputs/CheckBox';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { COLORS, grw } from '@/data/constants';
import { useChoices } from '@/data/filters';

import type { SectionProps } from './types';

/**
 * The children must be the mapped array itself. A second child beside the map would make React
 * pass an outer array of two, and the test for an empty list would no longer work.
 */
type TilesProps = { isAll: boolean; onAll?: () => void; children: ReactNode[] };

function Tiles({ isAll, onAll, children }: TilesProps) {
  const s = useStyles();
  const strings = useStrings();
  // With nothing to choose from, the row for all is left out too.
  if (!children.length) return <RecordNotFoundText />;
  return (
    <ScrollView>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={strings.ALL}
        aria-checked={isAll}
        onPress={onAll}
        style={s.all}
      >
        <CheckBox isChecked={isAll} size={grw(16)} fillColor={COLORS.PRIMARY} />
        <AppText size={14} color={COLORS.LIGHT_BLACK}>
          {strings.ALL}
        </AppText>
      </Pressable>
      <Row wrap align="flex-start" gap={8} style={s.tiles}>
        {children}
      </Row>
    </ScrollView>
  );
}

/**
 * A chosen body type is marked twice, by a red border and a red name. The id is turned into a
 * number for the icon, while choose gets it as it came.
 */
export function BodySection({ name, screenID }: SectionProps) {
  const s = useStyles();
  const { choices, isAll, choose, chooseAll } = useChoices(name, screenID);
  return (
    <Tiles isAll={isAll} onAll={chooseAll}>
      {choices.map((body) => (
        <Pressable
          key={body.id}
          accessibilityRole="checkbox"
          accessibilityLabel={body.name ?? undefined}
          aria-checked={body.isChosen}
          onPress={() => choose(body.id)}
          style={[s.body, body.isChosen && s.chosenBody]}
        >
          <BodyTypeIcon bodyTypeID={Number(body.id)} width={grw(64)} height={grw(24)} />
          <AppText
            size={12}
            weight="bold"
            align="center"
            color={body.isChosen ? COLORS.RED : COLORS.PRIMARY}
            numberOfLines={2}
            style={s.bodyName}
          >
            {body.name}
          </AppText>
        </Pressable>
      ))}
    </Tiles>
  );
}

/**
 * A swatch shows no text, so the accessibility label is the only place where the colour's name
 * appears. The check badge is drawn after the swatch and therefore lies on top of it.
 */
export function ColorSection({ name, screenID }: SectionProps) {
  const s = useStyles();
  const { choices, isAll, choose, chooseAll } = useChoices(name, screenID);
  return (
    <Tiles isAll={isAll} onAll={chooseAll}>
      {choices.map((color) => (
        <Pressable
          key={color.id}
          accessibilityRole="checkbox"
          accessibilityLabel={color.name ?? undefined}
          aria-checked={color.isChosen}
          onPress={() => choose(color.id)}
          style={s.swatchTouch}
        >
          <View style={[s.swatch, { backgroundColor: `#${color.option?.ColorCode}` }]} />
          {color.isChosen && <ColorCheckBadge style={s.badge} />}
        </Pressable>
      ))}
    </Tiles>
  );
}

/**
 * Two body tiles of 48 % take 96 % of the row, and the remaining 4 % has to hold the gap of 8: a
 * row of 300 leaves 12. The swatch is round because its radius of 20 is half its side of 40, so
 * change them together.
 */
const useStyles = createStyles((d) => ({
  all: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(10),
    height: 48,
    paddingHorizontal: grw(12),
  },
  tiles: { paddingHorizontal: grw(12), paddingBottom: grw(16) },
  body: {
    // Two share the width of a phone.
    width: '48%',
    maxWidth: grw(112),
    minHeight: grw(78),
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(4),
    borderRadius: 12,
    borderWidth: 1,
    borderColor: COLORS.GRAY,
  },
  chosenBody: { borderColor: COLORS.RED },
  bodyName: { width: grw(80) },
  swatchTouch: { padding: 2 },
  swatch: {
    width: grw(40),
    height: grw(40),
    borderRadius: grw(20),
    borderWidth: 1,
    borderColor: COLORS.GRAY_C3C4,
  },
  badge: { position: 'absolute', right: -3, bottom: -3 },
}));
