/*
 * Draws a bottom dialog that asks for a time of day through two scrolling columns and an am/pm
 * pair. The chosen time lives in one 24-hour clock state; the columns and the two halves only show
 * parts of it, and a press on an option writes a whole new clock. The caller learns nothing of
 * these steps: only the confirm button turns the state into text with writeClock and hands it
 * over. Cancelling calls onClose without passing on the choice.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';

import { readClock, twoDigits, writeClock } from './clock';

type Props = {
  title: string;
  /** "21:05"; the clock starts now without it. */
  time: string | null | undefined;
  onConfirm: (time: string) => void;
  onClose: () => void;
};

/**
 * In the order of a clock face, so 12 stands first: it is the hour that opens each half of the
 * day.
 */
const HOURS = [12, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
const MINUTES = Array.from({ length: 60 }, (_, minute) => minute);

/** Asks for a time of day; shown while its caller draws it. */
export function TimePickerModal({ title, time, onConfirm, onClose }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Read once, on mounting. A later change of `time` does not move the clock, so a fresh start
  // needs a newly mounted dialog.
  const [clock, setClock] = useState(() => readClock(time));
  const { hour, minute } = clock;
  // The state keeps hours from 0 to 23. The column shows `hour % 12 || 12`, so 21 reads 9, and
  // both 0 and 12 read 12. On the way back `chosen % 12` makes 12 a 0 before the afternoon adds
  // its 12: 12 am is stored as 0, 12 pm as 12 and 9 pm as 21.
  const isAfternoon = hour >= 12;
  return (
    <ModalFrame isVisible onClose={onClose} position="bottom" title={title} isScrollable={false}>
      {/* A clock reads from the left in both languages. */}
      <View style={styles.clock}>
        <Column
          name={strings.HOUR}
          values={HOURS}
          value={hour % 12 || 12}
          onChange={(chosen) => setClock({ minute, hour: (chosen % 12) + (isAfternoon ? 12 : 0) })}
        />
        <AppText size={20} weight="bold">
          :
        </AppText>
        <Column
          name={strings.MINUTE}
          values={MINUTES}
          value={minute}
          onChange={(chosen) => setClock({ hour, minute: chosen })}
        />
        <View style={styles.halves}>
          {[false, true].map((half) => (
            <Option
              key={String(half)}
              text={half ? 'pm' : 'am'}
              isChosen={half === isAfternoon}
              onPress={() => setClock({ minute, hour: (hour % 12) + (half ? 12 : 0) })}
            />
          ))}
        </View>
      </View>
      <Row gap={12} style={styles.buttons}>
        <AppButton kind="quiet" label={strings.CANCEL} onPress={onClose} style={styles.button} />
        <AppButton
          kind="secondary"
          label={strings.CONFIRM}
          onPress={() => onConfirm(writeClock(clock))}
          style={styles.button}
        />
      </Row>
    </ModalFrame>
  );
}

/**
 * Height of one option. The column's height and its first scroll offset are multiples of it, so a
 * gap or padding between options would leave the chosen one out of place.
 */
const STEP = 44;
/**
 * Rows in view at once; an odd number leaves one row in the middle for the chosen value.
 */
const IN_SIGHT = 5;

type ColumnProps = { name: string; values: number[]; value: number; onChange: (value: number) => void };

function Column({ name, values, value, onChange }: ColumnProps) {
  const styles = useStyles();
  const list = useRef<ScrollView>(null);
  // The offset that puts the chosen value in the middle row: for minute 30 it is (30 - 2) * 44 =
  // 1232. The first two values give a negative offset, which Math.max raises to 0 when scrolling.
  // Kept from the first render, so pressing an option does not change it.
  const [first] = useState(() => (values.indexOf(value) - Math.floor(IN_SIGHT / 2)) * STEP);
  return (
    <ScrollView
      ref={list}
      onLayout={() => list.current?.scrollTo({ y: Math.max(0, first), animated: false })}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      style={styles.column}
      accessibilityRole="radiogroup"
    >
      {values.map((option) => (
        <Option
          key={option}
          text={twoDigits(option)}
          column={name}
          isChosen={option === value}
          onPress={() => onChange(option)}
        />
      ))}
    </ScrollView>
  );
}

type OptionProps = { text: string; column?: string; isChosen: boolean; onPress: () => void };

/**
 * Serves the columns and the am/pm pair alike. A column passes its name, which lets a screen
 * reader tell hour 05 from minute 05.
 */
function Option({ text, column, isChosen, onPress }: OptionProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityLabel={column && `${text}, ${column}`}
      aria-checked={isChosen}
      style={({ pressed }) => [styles.option, isChosen && styles.chosen, pressed && styles.pressed]}
    >
      <AppText
        size={18}
        weight={isChosen ? 'extraBold' : 'regular'}
        color={isChosen ? COLORS.PRIMARY_DARK : COLORS.GRAY}
      >
        {text}
      </AppText>
    </Pressable>
  );
}

const useStyles = createStyles(() => ({
  clock: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: grw(12) },
  column: { flexGrow: 0, width: grw(72), height: STEP * IN_SIGHT },
  halves: { width: grw(72), gap: grw(4) },
  option: { height: STEP, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  chosen: { backgroundColor: COLORS.PRIMARY_LIGHT },
  pressed: { opacity: 0.6 },
  buttons: { padding: grw(16) },
  button: { flex: 1 },
}));
