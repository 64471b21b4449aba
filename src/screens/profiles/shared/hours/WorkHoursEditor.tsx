/*
 * Shows a company's week as small boxes and lets one day at a time be edited. The week belongs to
 * the caller: each change is merged by changeDay and handed up at once as a whole week, so Done
 * only closes the day and there is nothing to undo. Local state covers just which day is open and
 * which of its times is being picked.
 */
import { useState, type Ref } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { CheckBox } from '@/components/inputs/CheckBox';
import { FieldMessage } from '@/components/inputs/FieldParts';
import { TimePickerModal } from '@/components/pickers/TimePickerModal';
import { COLORS, grw } from '@/data/constants';
import type { OfficeHour } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { changeDay, shownHours, shownTime, type TimeField } from './workHours';

type Props = {
  workHours: OfficeHour[];
  isEditing: boolean;
  /** Gets the whole week. */
  onChange: (workHours: OfficeHour[]) => void;
  ref?: Ref<View>;
  /** What is wrong with the week. */
  error?: string;
};

/** A company's week; one day at a time is changed. */
export function WorkHoursEditor({ workHours, isEditing, onChange, ref, error }: Props) {
  // Days are identified by their Day name, here and as React key, so the names in a week must
  // differ.
  const [openDay, setOpenDay] = useState<string>();
  // Setting state while rendering makes React render again at once. The openDay test ends that
  // after one round. Without this line, the day left open would open again when editing resumes.
  if (!isEditing && openDay) setOpenDay(undefined);
  return (
    <View ref={ref}>
      <Row wrap gap={8} align="flex-start">
        {workHours.map((entry) =>
          isEditing && entry.Day === openDay ? (
            <OpenDay
              key={entry.Day}
              entry={entry}
              onChange={(change) => onChange(changeDay(workHours, entry.Day, change))}
              close={() => setOpenDay(undefined)}
            />
          ) : (
            <ClosedDay
              key={entry.Day}
              entry={entry}
              isEditing={isEditing}
              onPress={openDay ? undefined : () => setOpenDay(entry.Day)}
            />
          ),
        )}
      </Row>
      {error && <FieldMessage>{error}</FieldMessage>}
    </View>
  );
}

function DayName({ entry }: { entry: OfficeHour }) {
  const localName = useLocalName();
  return (
    <AppText size={12} weight="bold">
      {localName(entry.ArabicDay, entry.Day)}
    </AppText>
  );
}

type ClosedDayProps = { entry: OfficeHour; isEditing: boolean; onPress?: () => void };

/**
 * Pressable only while editing and with no other day open, as the parent then passes no onPress.
 * Day and hours are joined into one label, for example "Saturday: 08:00 am - 06:30 pm".
 */
function ClosedDay({ entry, isEditing, onPress }: ClosedDayProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const hours = shownHours(entry, strings);
  return (
    <Pressable
      disabled={!isEditing || !onPress}
      onPress={onPress}
      accessibilityRole={isEditing ? 'button' : undefined}
      accessibilityLabel={`${localName(entry.ArabicDay, entry.Day)}: ${hours}`}
      style={({ pressed }) => [styles.day, isEditing && styles.open, pressed && styles.pressed]}
    >
      <DayName entry={entry} />
      <AppText size={12} color={COLORS.LIGHT_BLACK} style={styles.clock}>
        {hours}
      </AppText>
    </Pressable>
  );
}

type OpenDayProps = {
  entry: OfficeHour;
  onChange: (change: Partial<OfficeHour>) => void;
  close: () => void;
};

/**
 * The editable form of a day. It keeps no draft of the times: what it shows is always the entry
 * from the caller.
 */
function OpenDay({ entry, onChange, close }: OpenDayProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Names the time being picked, and doubles as the switch that shows the picker.
  const [picking, setPicking] = useState<TimeField>();
  const isOpened = isFlagSet(entry.IsOpened);
  const names = { StartTime: strings.START_TIME, EndTime: strings.END_TIME };

  // Builds the button for either time. On a day off it still shows the time, greyed and disabled.
  // A time that is missing reads --:-- on screen.
  const time = (field: TimeField) => (
    <Pressable
      disabled={!isOpened}
      onPress={() => setPicking(field)}
      accessibilityRole="button"
      accessibilityLabel={`${names[field]}: ${shownTime(entry[field])}`}
      style={({ pressed }) => [styles.time, !isOpened && styles.closed, pressed && styles.pressed]}
    >
      <AppText
        size={14}
        weight="bold"
        align="center"
        color={isOpened ? COLORS.PRIMARY : COLORS.GRAY}
        style={styles.clock}
      >
        {shownTime(entry[field]) || '--:--'}
      </AppText>
    </Pressable>
  );
  // The box is ticked when the day is off, the reverse of IsOpened. A press sends only the flag,
  // so the times survive a day off and return when the day is opened again.
  return (
    <View style={[styles.day, styles.open, styles.wide]}>
      <DayName entry={entry} />
      <Row gap={8}>
        {time('StartTime')}
        <AppText>-</AppText>
        {time('EndTime')}
        <Pressable
          onPress={() => onChange({ IsOpened: !isOpened })}
          accessibilityRole="checkbox"
          aria-checked={!isOpened}
          accessibilityLabel={strings.OFF}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Row gap={8} style={styles.off}>
            <CheckBox isChecked={!isOpened} size={20} fillColor={COLORS.PRIMARY} />
            <AppText size={12}>{strings.OFF}</AppText>
          </Row>
        </Pressable>
        <IconButton icon="check" label={strings.DONE} color={COLORS.PRIMARY} onPress={close} />
      </Row>
      {picking && (
        <TimePickerModal
          title={`${localName(entry.ArabicDay, entry.Day)}: ${names[picking]}`}
          time={entry[picking]}
          onConfirm={(chosen) => {
            // Sends just the picked field, such as StartTime "21:05", and then closes the picker.
            onChange({ [picking]: chosen });
            setPicking(undefined);
          }}
          onClose={() => setPicking(undefined)}
        />
      )}
    </View>
  );
}

/**
 * Two closed days at 48.5% share a row and leave 3% for the gap between them; the open day takes a
 * full row. open comes after day in the style lists, so its border colour wins.
 */
const useStyles = createStyles(() => ({
  day: {
    width: '48.5%',
    gap: grw(2),
    paddingVertical: grw(8),
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: 12,
  },
  open: { borderColor: COLORS.PRIMARY },
  wide: { width: '100%' },
  time: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: 10,
  },
  closed: { backgroundColor: COLORS.FIELD },
  off: { minHeight: 44 },
  // The clock reads from the left in both languages.
  clock: { writingDirection: 'ltr' },
  pressed: { opacity: 0.6 },
}));
