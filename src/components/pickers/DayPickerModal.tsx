/*
 * Shows a month's calendar in a bottom sheet and hands back the day that was confirmed. The chosen
 * day and the month on view are separate states: the arrows and the year list change only the
 * month, a tap on a day changes only the choice. With `latest` the month's name becomes a button
 * that swaps the days for a list of years, and picking a year leads back to the days. Nothing
 * reaches the caller before Confirm.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

import { addMonths, isSameDay, weeksOf } from './calendar';

type Props = {
  title: string;
  /** Today without it. */
  day: Date | null | undefined;
  /**
   * Gets a day only, never null. Confirming doesn't call `onClose` as well, so the caller must
   * stop drawing the picker itself.
   */
  onConfirm: (day: Date) => void;
  onClose: () => void;
  /** For days long past, such as birthdays: none after this one, and the year is chosen first. */
  latest?: Date;
};

/**
 * Sunday comes first, and the names stand over the columns by position alone, so the order must
 * match the weeks from `weeksOf`.
 */
const WEEKDAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

/** Asks for a day; shown while its caller draws it. The calendar is an English one in both languages. */
export function DayPickerModal({ title, day, onConfirm, onClose, latest }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Taken once, so the mark for today and the starting choice rest on the same moment however
  // often the picker renders.
  const [today] = useState(() => new Date());
  // With `latest` and no day, nothing is chosen and Confirm stays disabled until a day is tapped;
  // a birthday can't be confirmed as today by accident. Without `latest`, today can be confirmed
  // at once. The props are read only at mount, so a later `day` doesn't replace the choice.
  const [chosen, choose] = useState(day ?? (latest ? null : today));
  // Any date within the month serves, as only its month and year are shown. Paging away keeps the
  // choice, and Confirm returns it even when its month is out of view.
  const [month, setMonth] = useState(chosen ?? today);
  // Years come first only when there is no day yet. A known birthday opens on its own month
  // instead.
  const [isChoosingYear, setChoosingYear] = useState(!!latest && !day);
  // Used in both headings. It takes the free width itself only without `latest`; otherwise the
  // button around it carries that style.
  const monthName = (
    <AppText
      size={15}
      weight="bold"
      align="center"
      accessibilityLiveRegion="polite"
      style={!latest && styles.month}
    >
      {dayjs(month).format('MMMM YYYY')}
    </AppText>
  );
  // Confirm is also disabled while the years are shown, since no day can be seen then. Dates
  // missing from a week still get an empty cell, which keeps the others under their weekday. The
  // arrows have no limit; `latest` acts on the single days.
  return (
    <ModalFrame isVisible onClose={onClose} position="bottom" title={title}>
      <View style={styles.calendar}>
        <View style={[styles.week, styles.head]}>
          <IconButton
            icon="chevronLeft"
            label={strings.PREVIOUS}
            onPress={() => setMonth(addMonths(month, -1))}
          />
          {latest ? (
            <Pressable
              accessibilityRole="button"
              aria-expanded={isChoosingYear}
              onPress={() => setChoosingYear(!isChoosingYear)}
              style={({ pressed }) => [styles.month, styles.year, pressed && styles.pressed]}
            >
              {monthName}
              <Icon name={isChoosingYear ? 'chevronUp' : 'chevronDown'} size={16} color={COLORS.PRIMARY} />
            </Pressable>
          ) : (
            monthName
          )}
          <IconButton
            icon="chevronRight"
            label={strings.NEXT}
            onPress={() => setMonth(addMonths(month, 1))}
          />
        </View>
        {latest && isChoosingYear ? (
          <Years
            latest={latest.getFullYear()}
            chosen={month.getFullYear()}
            onChoose={(year) => {
              // The first of the month exists in every month. Keeping the day could spill over:
              // the 31st in a February would become a day in March. From March 2024, picking 1990
              // shows March 1990.
              setMonth(new Date(year, month.getMonth(), 1));
              setChoosingYear(false);
            }}
          />
        ) : (
          <>
            <View style={styles.week}>
              {WEEKDAYS.map((name) => (
                <AppText key={name} size={12} color={COLORS.GRAY} align="center" style={styles.place}>
                  {name}
                </AppText>
              ))}
            </View>
            {weeksOf(month).map((week, index) => (
              <View key={index} style={[styles.week, styles.days]}>
                {week.map((date, weekday) => (
                  <View key={weekday} style={styles.place}>
                    {date && (
                      <Day
                        date={date}
                        isChosen={isSameDay(date, chosen)}
                        isToday={isSameDay(date, today)}
                        disabled={!!latest && date > latest}
                        onPress={() => choose(date)}
                      />
                    )}
                  </View>
                ))}
              </View>
            ))}
          </>
        )}
      </View>
      <Row gap={12} style={styles.buttons}>
        <AppButton kind="quiet" label={strings.CANCEL} onPress={onClose} style={styles.button} />
        <AppButton
          kind="secondary"
          label={strings.CONFIRM}
          disabled={!chosen || isChoosingYear}
          onPress={() => chosen && onConfirm(chosen)}
          style={styles.button}
        />
      </Row>
    </ModalFrame>
  );
}

type DayProps = { date: Date; isChosen: boolean; isToday: boolean; disabled: boolean; onPress: () => void };

/**
 * The visible text is just a number, so the label speaks the full date. Today's mark is a border
 * and the choice is a filled background, so one day can carry both.
 */
function Day({ date, isChosen, isToday, disabled, onPress }: DayProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="radio"
      accessibilityLabel={dayjs(date).format('dddd, MMMM D, YYYY')}
      aria-checked={isChosen}
      style={({ pressed }) => [
        styles.day,
        isToday && styles.today,
        isChosen && styles.chosen,
        pressed && styles.pressed,
        disabled && styles.off,
      ]}
    >
      <AppText
        size={14}
        weight={isChosen || isToday ? 'bold' : 'regular'}
        color={isChosen ? COLORS.WHITE : COLORS.BLACK}
      >
        {date.getDate()}
      </AppText>
    </Pressable>
  );
}

/**
 * Counts the years on offer, with the latest one included: from 2024 the list runs down to 1925.
 */
const LONGEST_LIFE = 100;

type YearsProps = { latest: number; chosen: number; onChoose: (year: number) => void };

/**
 * Newest first, four to a row at 25% each, so 100 years make 25 rows. The list scrolls by itself,
 * and `nestedScrollEnabled` lets it do so on Android inside another scrolling view. A year outside
 * the range simply leaves none marked.
 */
function Years({ latest, chosen, onChoose }: YearsProps) {
  const styles = useStyles();
  return (
    <ScrollView nestedScrollEnabled style={styles.years} contentContainerStyle={styles.yearRows}>
      {Array.from({ length: LONGEST_LIFE }, (_, index) => latest - index).map((year) => (
        <Pressable
          key={year}
          accessibilityRole="radio"
          aria-checked={year === chosen}
          onPress={() => onChoose(year)}
          style={({ pressed }) => [styles.oneYear, pressed && styles.pressed]}
        >
          <AppText size={15} align="center" weight={year === chosen ? 'bold' : 'regular'}>
            {year}
          </AppText>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The year list's height is the weekday line of 28 plus six weeks of 42, 280 in all. Six is the
 * most a month can touch: 31 days from a Saturday fill 1, then four full weeks, then 2. Change
 * `place`, `days` and `years` together, or the sheet jumps when the two views swap.
 */
const useStyles = createStyles(() => ({
  calendar: { paddingHorizontal: grw(16), width: '100%', maxWidth: 420, alignSelf: 'center' },
  // English reads from the left in both languages.
  week: { flexDirection: 'row', alignItems: 'center' },
  head: { minHeight: 44, paddingHorizontal: grw(8) },
  days: { height: 42 },
  month: { flex: 1 },
  year: { flexDirection: 'row', gap: grw(6), minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  // As high as the days.
  years: { height: 28 + 6 * 42 },
  yearRows: { flexDirection: 'row', flexWrap: 'wrap' },
  oneYear: { width: '25%', minHeight: 48, justifyContent: 'center' },
  place: { flex: 1, minHeight: 28, alignItems: 'center', justifyContent: 'center' },
  day: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  today: { borderColor: COLORS.PRIMARY },
  chosen: { backgroundColor: COLORS.PRIMARY },
  pressed: { opacity: 0.6 },
  off: { opacity: 0.3 },
  buttons: { padding: grw(16) },
  button: { flex: 1 },
}));
