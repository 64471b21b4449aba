/*
 * Draws the finder for electric cars and keeps its number of matches up to date. All marks live in
 * one `choice` object made by `freshChoice`; a tap replaces it with a copy in which one of the
 * three lists has changed. Each new object starts a count, whose result appears on the button.
 * Pressing the button hands the same object to `browseElectric`, along with the function that
 * closes the modal.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { SideStrip } from '@/components/layout/SideStrip';
import { COLORS, grw } from '@/data/constants';
import { isChecked } from '@/data/filters';
import { arabicUnit } from '@/data/strings/arabicUnits';

import { browseElectric, countElectric, freshChoice, pickMany, pickOne, type Choice } from './choice';

type Props = { isVisible: boolean; onClose: () => void };

/** Finds an electric car by budget, daily range and size. */
export function ElectricCarsModal({ isVisible, onClose }: Props) {
  const strings = useStrings();
  const styles = useStyles();
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} title={strings.ELECTRIC_CARS} style={styles.around}>
      <Finder onClose={onClose} />
    </ModalFrame>
  );
}

/** Its state resets each time the finder opens. */
function Finder({ onClose }: Pick<Props, 'onClose'>) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const isArabic = useIsArabic();
  // `freshChoice` is passed, not called, so the lists are copied from the store on mount and not
  // on each render.
  const [choice, setChoice] = useState(freshChoice);
  // Undefined until the first response, and the button then leaves the number out. A count of 0 is
  // still shown, because the label drops undefined parts and not falsy ones. While a newer count
  // is under way the earlier number stays.
  const [count, setCount] = useState<number>();
  const { budgets, ranges, sizes } = choice;

  // Holds the choice whose count is awaited, compared by identity. If a budget is tapped and then
  // a range before the first answer is in, this already points to the second object, so the first
  // answer is ignored even if it comes last.
  const latest = useRef<Choice>(undefined);
  // Runs on mount too, so the number for an unmarked choice is requested without a tap.
  useEffect(() => {
    latest.current = choice;
    // Drop a stale response for an earlier choice.
    void countElectric(choice).then((found) => latest.current === choice && setCount(found));
    // Once the finder is gone no choice equals undefined, so a late response sets no state.
    return () => {
      latest.current = undefined;
    };
  }, [choice]);

  return (
    <View style={styles.body}>
      <Group title={strings.BUDGET}>
        <Row gap={8} align="stretch">
          {budgets.map((budget) => (
            <Option
              key={budget.id}
              name={localName(budget.BudgetNameAr, budget.BudgetName)}
              isMarked={isChecked(budget)}
              onPress={() => setChoice({ ...choice, budgets: pickOne(budgets, budget.id) })}
            />
          ))}
        </Row>
      </Group>
      <Group title={strings.RANGE_PER_DAY}>
        <Row gap={8} align="stretch">
          {ranges.map((range) => (
            <Option
              key={range.id}
              name={localName(range.RangeNameAr, range.RangeName)}
              isMarked={isChecked(range)}
              onPress={() => setChoice({ ...choice, ranges: pickOne(ranges, range.id) })}
            />
          ))}
        </Row>
      </Group>
      <Group title={strings.CAR_SIZE}>
        <SideStrip contentContainerStyle={styles.sizes} style={styles.strip}>
          {sizes.map((size) => (
            <Option
              key={size.id}
              name={localName(size.TypeArabicName, size.TypeName)}
              isMarked={isChecked(size)}
              onPress={() => setChoice({ ...choice, sizes: pickMany(sizes, size.id) })}
              isLow
            />
          ))}
        </SideStrip>
      </Group>
      <AppButton
        kind="main"
        label={[strings.BROWSE, count, isArabic ? arabicUnit(count ?? 1, 'car') : strings.CARS_COUNTED]
          .filter((part) => part !== undefined)
          .join(' ')}
        onPress={() => browseElectric(choice, onClose)}
        style={styles.browse}
        textStyle={{ fontSize: grw(15) }}
        testID="browse-electric"
      />
    </View>
  );
}

/**
 * The title has the header role, so that screen readers announce it as a heading for the options
 * below it.
 */
function Group({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <AppText size={14} weight="bold" style={styles.title} accessibilityRole="header">
        {title}
      </AppText>
      {children}
    </View>
  );
}

type OptionProps = { name: string; isMarked: boolean; onPress: () => void; isLow?: boolean };

/**
 * Keeps no state: the caller works out `isMarked` and decides whether a tap affects the other
 * options. The checkbox role suits the budgets and ranges too, although one at most is marked
 * there, since a tap on the marked one clears it.
 */
function Option({ name, isMarked, onPress, isLow }: OptionProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={isMarked}
      style={({ pressed }) => [
        styles.option,
        isLow ? styles.low : styles.high,
        isMarked && styles.marked,
        pressed && styles.pressed,
      ]}
    >
      <AppText size={12} weight={isMarked ? 'bold' : 'regular'} align="center" numberOfLines={2}>
        {name}
      </AppText>
    </Pressable>
  );
}

/**
 * The strip's margin of -16 cancels the body's padding of 16, and `sizes` puts 16 back inside the
 * scrolling content: the first size lines up with the other groups, yet the row can scroll right
 * up to the edges. High options share the width of their row through `flex`; low ones sit in a
 * scrolling strip and so need a minimum width instead. The button's height follows the screen but
 * does not fall below 44.
 */
const useStyles = createStyles(() => ({
  around: { paddingHorizontal: grw(20) },
  body: { gap: grw(20), paddingHorizontal: grw(16), paddingBottom: grw(20) },
  group: { gap: grw(12) },
  title: { paddingBottom: grw(8), borderBottomWidth: 1, borderColor: COLORS.LINE },
  // To the card's edges.
  strip: { marginHorizontal: -grw(16) },
  sizes: { gap: grw(8), paddingHorizontal: grw(16) },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: grw(6),
    borderWidth: 1,
    borderColor: COLORS.GRAY,
    borderRadius: grw(12),
  },
  high: { flex: 1, minHeight: grw(63) },
  low: { minWidth: grw(85), height: grw(46) },
  marked: { borderColor: COLORS.RED, backgroundColor: '#FFF5F5' },
  pressed: { opacity: 0.7 },
  browse: { alignSelf: 'center', width: '100%', maxWidth: grw(320), height: Math.max(44, grw(48)) },
}));
