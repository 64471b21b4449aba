/*
 * Shows a warranty that was found, in two boxes: the car's details in columns, then the type and
 * length of the cover. All of it is worked out from `result` on each render. A missing detail
 * shows a dash, but a missing type becomes the general text for a car under warranty.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { arabicUnit } from '@/data/strings/arabicUnits';

import type { WarrantyCheckResult } from '../requests';

type Value = string | number | null | undefined;

/** The car that a VIN belongs to, and how it is covered. */
export function WarrantyResult({ result }: { result: WarrantyCheckResult }) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { GroupName, WarrantyType, WarrantyDuration } = result;
  // The group's column is left out when there is none, while the others stay and show a dash. That
  // makes three or four columns, which share the width equally. The cast marks the pair as a tuple
  // and not a plain array.
  const columns: [string, Value][] = [
    [strings.MAKE, result.Make],
    ...(GroupName ? [[strings.GROUP_NAME, GroupName] as [string, Value]] : []),
    [strings.MODEL, result.Model],
    [strings.YEAR, result.Year],
  ];
  // The replacement is a function so that the type is inserted as it stands. In a plain string,
  // `$&` would be read as a pattern and put "{type}" back into the text.
  const type = WarrantyType
    ? strings.WARRANTY_OF_TYPE.replace('{type}', () => WarrantyType)
    : strings.UNDER_WARRANTY;
  // The Arabic word for years depends on the number, and the duration may arrive as text, hence
  // `Number`. A missing duration does no harm here, because the markup then shows a dash and not
  // this word.
  const years = isArabic ? arabicUnit(Number(WarrantyDuration), 'year') : strings.SELECT_DURATION_YEARS;
  return (
    <View style={styles.result} testID="warranty">
      <Heading icon="carSide" text={strings.CAR_DETAIL} />
      <Row align="flex-start" style={styles.box}>
        {columns.map(([name, value]) => (
          <View key={name} style={styles.column}>
            <AppText size={12} align="center" color={COLORS.GRAY}>
              {name}
            </AppText>
            <AppText size={13} weight="bold" align="center">
              {value || '-'}
            </AppText>
          </View>
        ))}
      </Row>
      <Heading icon="shieldCheck" text={strings.WARRANTY_INFO} />
      <View style={[styles.box, styles.facts]}>
        <Fact name={strings.TYPE_TEXT} value={type} />
        <Fact
          name={strings.WARRANTY_DURATION}
          value={WarrantyDuration ? `${WarrantyDuration} ${years}` : '-'}
        />
      </View>
    </View>
  );
}

/**
 * This and `Fact` are constants defined below their use, which works because they are read at
 * render time, once the module has loaded.
 */
const Heading = ({ icon, text }: { icon: IconName; text: string }) => (
  <Row gap={8}>
    <Icon name={icon} size={22} color={COLORS.PRIMARY} />
    <AppText size={15} weight="extraBold" accessibilityRole="header">
      {text}
    </AppText>
  </Row>
);

const Fact = ({ name, value }: { name: string; value: string }) => (
  <View>
    <AppText size={12} color={COLORS.GRAY}>
      {name}
    </AppText>
    <AppText size={14} weight="bold">
      {value}
    </AppText>
  </View>
);

const useStyles = createStyles(() => ({
  result: { gap: grw(10), paddingTop: grw(12) },
  box: {
    marginBottom: grw(8),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  column: { flex: 1, gap: grw(6) },
  facts: { gap: grw(12) },
}));
