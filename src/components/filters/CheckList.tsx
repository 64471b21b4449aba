/*
 * Draws long lists of check boxes, with headings, indents and carets, so that a tap answers
 * quickly. Rows added or removed by a tap are rendered later than the change to the rows already
 * there, and memoized items get callbacks that stay the same between renders. An item passes its
 * key to such a callback, which finds the newest row with that key and calls its onPress. Keys
 * therefore have to be unique in a list, headings included.
 */
import { Image } from 'expo-image';
import { memo, useDeferredValue, useEffect, useRef, useState, type ReactNode } from 'react';
import { FlatList, Pressable, View } from 'react-native';

import { AppText, createStyles, useOptimisticValue, useStrings } from '@/components/base';
import { CaretDownIcon, CaretUpIcon } from '@/components/icons';
import { CheckBox } from '@/components/inputs/CheckBox';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { COLORS, grw } from '@/data/constants';

type Heading = { key: string; heading: string };

export type CheckRow = {
  key: string;
  name?: string | null;
  isChecked: boolean;
  onPress: () => void;
  /** Indent level: 0 to 3. */
  level?: number;
  isBold?: boolean;
  /** Address of a picture before the name, and its size in design pixels. */
  picture?: string;
  /**
   * In design pixels; 20 when left out.
   */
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

type CheckListProps = {
  rows: CheckListRow[];
  /** The list starts with this row at its top. */
  startAt?: string;
  /** Leaves the wider margin of a sheet beside the rows. */
  isInSheet?: boolean;
};

/**
 * Both take a row's key: press goes to the row's onPress, open to its caret's.
 */
type Handlers = { press: (key: string) => void; open: (key: string) => void };

/** Stable callbacks, so that a tap re-renders only the rows that changed. */
function useHandlers(rows: CheckListRow[]): Handlers {
  const latest = useRef(rows);
  // Without dependencies, so it runs after each render and the callbacks below see the rows of the
  // last one.
  useEffect(() => {
    latest.current = rows;
  });
  // State rather than useMemo, as React keeps state for as long as the component is mounted. The
  // functions are made once and read the rows through the ref.
  const [handlers] = useState(() => {
    // The cast holds because headings are drawn without these callbacks, so only keys of check
    // rows get here.
    const find = (key: string) => latest.current.find((row) => row.key === key) as CheckRow | undefined;
    return {
      press: (key: string) => find(key)?.onPress(),
      open: (key: string) => find(key)?.caret?.onPress(),
    };
  });
  return handlers;
}

/** Added and removed rows render later than the others: a tap first changes its own check box. */
function useStayingFirst(rows: CheckListRow[]) {
  // Lags behind rows for one render after a change, then catches up in a render that can be
  // interrupted.
  const drawn = useDeferredValue(rows);
  if (drawn === rows) return rows;
  const newest = new Map(rows.map((row) => [row.key, row]));
  // Say A and B are drawn and a tap on A checks it and adds A1. This first gives the checked A and
  // B, and A1 follows with the deferred render. A row that was removed has no newer version and
  // stays as it was until then.
  return drawn.map((row) => newest.get(row.key) ?? row);
}

/** Options with check boxes, in any number of levels. */
export function CheckList({ rows: newest, startAt, isInSheet }: CheckListProps) {
  const rows = useStayingFirst(newest);
  // Takes the newest rows, not the drawn ones. A tap on a row that is still drawn but already
  // removed finds nothing and does nothing.
  const handlers = useHandlers(newest);
  // -1 when there is no such row. That and 0 both leave the list at its top, so only a higher
  // index is passed on.
  const start = startAt ? rows.findIndex((row) => row.key === startAt) : -1;
  return (
    <FlatList
      data={rows}
      keyExtractor={(row) => row.key}
      renderItem={({ item }) => {
        if ('heading' in item) return <HeadingRow heading={item.heading} />;
        // onPress and caret stay out of what the item gets: callers may make them anew on each
        // render, and that would defeat the memo. Only the caret's isOpen goes through.
        const { key, onPress, caret, ...look } = item;
        return <CheckListItem {...look} {...handlers} id={key} isOpen={caret?.isOpen} />;
      }}
      getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
      initialScrollIndex={start > 0 ? start : undefined}
      initialNumToRender={16}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListEmptyComponent={NothingHere}
      style={{ flex: 1 }}
      contentContainerStyle={isInSheet && { paddingHorizontal: grw(4) }}
    />
  );
}

const NothingHere = () => <RecordNotFoundText />;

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

/**
 * The row's key travels as id, because React keeps a prop named key to itself.
 */
type ItemProps = Omit<CheckRow, 'key' | 'onPress' | 'caret'> &
  Handlers & {
    id: string;
    /** Undefined without a caret. */
    isOpen?: boolean;
  };

/**
 * Compares props one by one, so a drawing that is a new element on each render makes its row
 * render each time.
 */
const CheckListItem = memo(function CheckListItem({ id, name, level = 0, ...row }: ItemProps) {
  const s = useStyles();
  // The box and aria-checked both follow this value and not the row's own, so they can't disagree
  // after a tap.
  const [isChecked, answer] = useOptimisticValue(row.isChecked);
  const size = grw(row.pictureSize ?? 20);
  return (
    <View style={s.row}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={name ?? undefined}
        aria-checked={isChecked}
        onPress={() => answer(!isChecked, () => row.press(id))}
        style={({ pressed }) => [s.choice, s[`level${level as 0}`], pressed && s.pressed]}
      >
        <CheckBox isChecked={isChecked} size={grw(16)} fillColor={COLORS.PRIMARY} />
        {row.drawing}
        {row.picture && (
          <Image
            accessibilityLabel=""
            source={row.picture}
            contentFit="contain"
            style={{ width: size, height: size }}
          />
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
      {row.isOpen !== undefined && <Caret isOpen={row.isOpen} name={name} onPress={() => row.open(id)} />}
    </View>
  );
});

type CaretProps = { isOpen: boolean; name?: string | null; onPress: () => void };

function Caret({ isOpen, onPress, name }: CaretProps) {
  const s = useStyles();
  const strings = useStrings();
  const Icon = isOpen ? CaretUpIcon : CaretDownIcon;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${isOpen ? strings.HIDE : strings.MORE} ${name}`}
      aria-expanded={isOpen}
      onPress={onPress}
      style={({ pressed }) => [s.caret, pressed && s.pressed]}
    >
      <Icon />
    </Pressable>
  );
}

const useStyles = createStyles((d) => {
  // Level 2 gives 12 + 18 * 2 = 48 design pixels, on the right in Arabic. The padding of one side
  // wins over paddingHorizontal in choice, so the other side keeps its 12.
  const inside = (level: number) => ({ [d.isArabic ? 'paddingRight' : 'paddingLeft']: grw(12 + 18 * level) });
  // row and heading both have to be ROW high, as the list works out positions from it: index 10 is
  // taken to start at 480.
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
    pressed: { backgroundColor: COLORS.PRIMARY_LIGHT },
    name: { flex: 1 },
    caret: { width: 48, alignItems: 'center', justifyContent: 'center' },
    heading: { height: ROW, justifyContent: 'flex-end', paddingBottom: 8, paddingHorizontal: grw(12) },
  };
});
