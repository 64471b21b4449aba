/*
 * Puts an input, passed in as children, beside a choice of two units. It keeps no state: the
 * parent gives the value and gets each press through onChange, also for the unit already chosen.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

import type { ProRequest } from './proRequest';

type Unit = ProRequest['mileageUnit'];
type Props = { value: Unit; onChange: (unit: Unit) => void; children: ReactNode };

/**
 * unit is the stored value, name the key of its label. as const keeps both literal, so they fit
 * Unit and the keys of strings.
 */
const UNITS = [
  { unit: 'KM', name: 'KM' },
  { unit: 'Miles', name: 'MILES' },
] as const;

/** A mileage with its unit beside it. */
export function UnitChoice({ value, onChange, children }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row gap={8} align="flex-start">
      <View style={styles.field}>{children}</View>
      <Row style={styles.units} accessibilityRole="radiogroup" accessibilityLabel={strings.MILAGE}>
        {UNITS.map(({ unit, name }) => (
          <Pressable
            key={unit}
            accessibilityRole="radio"
            aria-checked={value === unit}
            onPress={() => onChange(unit)}
            style={[styles.unit, value === unit && styles.chosen]}
          >
            <AppText weight="bold" color={value === unit ? COLORS.PRIMARY_DARK : COLORS.GRAY}>
              {strings[name]}
            </AppText>
          </Pressable>
        ))}
      </Row>
    </Row>
  );
}

/**
 * A unit fills the track exactly: 48 high, less 3 of padding above and below, leaves 42. Change
 * these three together.
 */
const useStyles = createStyles(() => ({
  field: { flex: 1 },
  // In line with the box of the field.
  units: {
    marginVertical: 8,
    height: 48,
    padding: 3,
    borderRadius: 12,
    backgroundColor: COLORS.DISABLE_BACKGROUND,
  },
  unit: {
    height: 42,
    minWidth: grw(52),
    paddingHorizontal: grw(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  chosen: { backgroundColor: COLORS.WHITE, borderWidth: 1, borderColor: COLORS.PRIMARY },
}));
