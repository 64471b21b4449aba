/*
 * Lays out the given days two to a row, each with its name and hours, and marks the box of today.
 * The days keep the caller's order, and openingHours words their times.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { openingHours, type OpeningDay } from './openingHours';

/**
 * In the order of getDay(), where Sunday is 0. The names are compared with a day's English `Day`,
 * so they must not be translated.
 */
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** Opening hours by weekday, in two columns; today is highlighted. */
export function OpeningDays({ days }: { days: OpeningDay[] }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Read from the phone's clock at each render; after midnight the mark moves with the next one.
  const today = WEEKDAYS[new Date().getDay()];
  return (
    <Row wrap align="stretch" style={styles.days}>
      {days.map((day) => (
        <View key={day.Day} style={styles.place}>
          <View style={[styles.day, day.Day === today && styles.today]}>
            <AppText size={12} weight="bold">
              {localName(day.ArabicDay, day.Day)}
            </AppText>
            <AppText size={12} color={COLORS.LIGHT_BLACK} style={styles.clock}>
              {openingHours(day, strings).replace('  ', ' ')}
            </AppText>
          </View>
        </View>
      ))}
    </Row>
  );
}

/**
 * Each place pads its box by grw(4), which leaves twice that between boxes; the negative margin
 * takes the padding back at the outer edges.
 */
const useStyles = createStyles(() => ({
  days: { margin: -grw(4) },
  place: { width: '50%', padding: grw(4) },
  day: {
    paddingVertical: grw(8),
    paddingHorizontal: grw(12),
    gap: grw(2),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  today: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  // The clock reads from the left in both languages.
  clock: { writingDirection: 'ltr' },
}));
