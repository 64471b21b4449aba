import type { ReactNode } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings, useLocalName } from '@/components/base';
import { BodyTypeIcon, ColorCheckBadge } from '@/components/icons';
import { CheckBox } from '@/components/inputs/CheckBox';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { COLORS, grw } from '@/data/constants';
import { isChecked, useFilterState } from '@/data/filters';

import {
  optionsOf,
  toggleAllColors,
  toggleAllObjectTypes,
  toggleColor,
  toggleObjectType,
  type ColorList,
} from '../rules/options';
import type { SectionProps } from './types';

type TilesProps = { isAll: boolean; onAll: () => void; children: ReactNode[] };

function Tiles({ isAll, onAll, children }: TilesProps) {
  const s = useStyles();
  const strings = useStrings();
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
        <CheckBox isDecoration isChecked={isAll} size={grw(16)} fillColor={COLORS.PRIMARY} />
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

export function BodyTypeSection({ screenID }: SectionProps) {
  const s = useStyles();
  const localName = useLocalName();
  const filters = useFilterState();
  const bodies = optionsOf('objectTypes', screenID, filters).filter((option) => option.ObjectName === 'Body');
  return (
    <Tiles isAll={filters.isAllBodyTypes} onAll={() => toggleAllObjectTypes(screenID, 'Body')}>
      {bodies.map((body) => {
        const isOn = isChecked(body);
        const name = localName(body.TypeArabicName, body.TypeName);
        return (
          <Pressable
            key={body.ObjectTypeID}
            accessibilityRole="checkbox"
            accessibilityLabel={name ?? undefined}
            aria-checked={isOn}
            onPress={() => toggleObjectType(screenID, 'Body', body)}
            style={[s.body, isOn && s.chosenBody]}
          >
            <BodyTypeIcon ObjectTypeID={Number(body.ObjectTypeID)} width={grw(64)} height={grw(24)} />
            <AppText
              size={12}
              weight="bold"
              align="center"
              color={isOn ? COLORS.RED : COLORS.PRIMARY}
              numberOfLines={2}
              style={s.bodyName}
            >
              {name}
            </AppText>
          </Pressable>
        );
      })}
    </Tiles>
  );
}

function ColorSection({ screenID, list }: SectionProps & { list: ColorList }) {
  const s = useStyles();
  const localName = useLocalName();
  const filters = useFilterState();
  const isAll = list === 'exteriorColors' ? filters.isAllExteriorColor : filters.isAllInteriorColor;
  return (
    <Tiles isAll={isAll} onAll={() => toggleAllColors(screenID, list)}>
      {optionsOf(list, screenID, filters).map((color) => (
        <Pressable
          key={color.ColorID}
          accessibilityRole="checkbox"
          accessibilityLabel={localName(color.ColorArabicName, color.ColorName)}
          aria-checked={isChecked(color)}
          onPress={() => toggleColor(screenID, list, color)}
          style={s.swatchTouch}
        >
          <View style={[s.swatch, { backgroundColor: `#${color.ColorCode}` }]} />
          {isChecked(color) && <ColorCheckBadge style={s.badge} />}
        </Pressable>
      ))}
    </Tiles>
  );
}

export const ExteriorColorSection = (props: SectionProps) => (
  <ColorSection {...props} list="exteriorColors" />
);
export const InteriorColorSection = (props: SectionProps) => (
  <ColorSection {...props} list="interiorColors" />
);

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
    width: grw(90),
    height: grw(78),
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
