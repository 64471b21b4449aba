import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import { openingHours, type OpeningDay } from './openingHours';

/** The days of a week with their opening hours, two beside each other. */
export function OpeningDays({ days }: { days: OpeningDay[] }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  return (
    <Row wrap justify="center" style={styles.days}>
      {days.map((day) => (
        <View key={day.Day} style={styles.day}>
          <AppText size={12} weight="bold" align="center">
            {localName(day.ArabicDay, day.Day)}
          </AppText>
          <View style={styles.hours}>
            <AppText size={12} align="center" numberOfLines={1} style={styles.clock}>
              {openingHours(day, strings)}
            </AppText>
          </View>
        </View>
      ))}
    </Row>
  );
}

const useStyles = createStyles(() => ({
  days: { marginHorizontal: -grw(4) },
  day: { width: '50%', padding: grw(4), gap: grw(4) },
  hours: {
    paddingVertical: grw(10),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.SMOKE_WHITE,
  },
  // The clock reads from the left in both languages.
  clock: { writingDirection: 'ltr' },
}));
