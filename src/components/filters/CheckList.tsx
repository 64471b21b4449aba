import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { FlatList, Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { CaretDownIcon, CaretUpIcon } from '@/components/icons';
import { CheckBox } from '@/components/inputs/CheckBox';
import { RecordNotFoundText } from '@/components/layout';
import { COLORS, grw } from '@/data/constants';

type Heading = { key: string; heading: string };

export type CheckRow = {
  key: string;
  name?: string | null;
  isChecked: boolean;
  onPress: () => void;
  /** How far the row stands inside the one above it: 0 to 3. */
  level?: number;
  isBold?: boolean;
  /** Address of a picture before the name, and its size in design pixels. */
  picture?: string;
  pictureSize?: number;
  /** A drawing before the name. */
  drawing?: ReactNode;
  /** A number at the row's end. */
  count?: number;
  /** Shows or hides what belongs to the row. */
  caret?: { isOpen: boolean; onPress: () => void };
};
export type CheckListRow = CheckRow | Heading;

/** All rows are equally high: lists of thousands scroll and jump without measuring. */
const ROW = 48;

export type CheckListProps = {
  rows: CheckListRow[];
  /** The list starts with this row at its top. */
  startAt?: string;
  footer?: ReactNode;
};

/** Options with check boxes, in any number of levels. */
export function CheckList({ rows, startAt, footer }: CheckListProps) {
  const start = startAt ? rows.findIndex((row) => row.key === startAt) : -1;
  return (
    <FlatList
      data={rows}
      keyExtractor={(row) => row.key}
      renderItem={({ item }) =>
        'heading' in item ? <HeadingRow heading={item.heading} /> : <CheckListItem {...item} />
      }
      getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
      initialScrollIndex={start > 0 ? start : undefined}
      initialNumToRender={16}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListEmptyComponent={footer ? undefined : NothingHere}
      ListFooterComponent={footer ? <>{footer}</> : undefined}
      style={{ flex: 1 }}
    />
  );
}

const NothingHere = () => <RecordNotFoundText style={{ marginTop: grw(32) }} />;

function HeadingRow({ heading }: { heading: string }) {
  const s = useStyles();
  return (
    <View style={s.heading}>
      <AppText size={14} weight="extraBold" accessibilityRole="header">
        {heading}
      </AppText>
    </View>
  );
}

function CheckListItem({ name, isChecked, onPress, level = 0, caret, ...row }: CheckRow) {
  const s = useStyles();
  const size = grw(row.pictureSize ?? 20);
  return (
    <View style={s.row}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={name ?? undefined}
        accessibilityState={{ checked: isChecked }}
        onPress={onPress}
        style={({ pressed }) => [s.choice, s[`level${level as 0}`], pressed && s.pressed]}
      >
        <CheckBox isDecoration isChecked={isChecked} size={grw(16)} fillColor={COLORS.PRIMARY_NEW} />
        {row.drawing}
        {row.picture && (
          <Image source={row.picture} contentFit="contain" style={{ width: size, height: size }} />
        )}
        <AppText
          size={level ? 13 : 14}
          weight={row.isBold ? 'bold' : 'regular'}
          color={COLORS.LIGHT_BLACK}
          numberOfLines={2}
          style={s.name}
        >
          {name}
        </AppText>
        {row.count !== undefined && (
          <AppText size={12} color={COLORS.GRAY}>
            {row.count}
          </AppText>
        )}
      </Pressable>
      {caret && <Caret {...caret} name={name} />}
    </View>
  );
}

function Caret({ isOpen, onPress, name }: NonNullable<CheckRow['caret']> & { name?: string | null }) {
  const s = useStyles();
  const strings = useStrings();
  const Icon = isOpen ? CaretUpIcon : CaretDownIcon;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${isOpen ? strings.HIDE : strings.MORE} ${name}`}
      accessibilityState={{ expanded: isOpen }}
      onPress={onPress}
      style={({ pressed }) => [s.caret, pressed && s.pressed]}
    >
      <Icon />
    </Pressable>
  );
}

const useStyles = createStyles((d) => {
  const inside = (level: number) => ({ [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(12 + 18 * level) });
  return {
    row: { flexDirection: d.row, height: ROW },
    choice: {
      flex: 1,
      minWidth: 0,
      flexDirection: d.row,
      alignItems: 'center',
      gap: grw(10),
      paddingHorizontal: grw(12),
    },
    level0: {},
    level1: inside(1),
    level2: inside(2),
    level3: inside(3),
    pressed: { backgroundColor: COLORS.SECONDARY_LIGHT },
    name: { flex: 1 },
    caret: { width: 48, alignItems: 'center', justifyContent: 'center' },
    heading: { height: ROW, justifyContent: 'flex-end', paddingBottom: 8, paddingHorizontal: grw(12) },
  };
});
