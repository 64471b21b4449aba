/*
 * Shows a package's name, how many used cars, new cars and inspections are left of their limits,
 * its state and its last day. The text and colour of the state come from `packageState`, which
 * returns a string key that is looked up here in the current language.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import type { UserPackage } from '@/data/types';

import { Fact } from '../Fact';
import { packageState } from './packageState';

/** What is left of a showroom's package. */
export function PackageCard({ item }: { item: UserPackage }) {
  const styles = useStyles();
  const strings = useStrings();
  const state = packageState(item);
  // dayjs reads undefined as the current moment, so a missing date is replaced first; otherwise it
  // would pass for today. The row below is drawn for a valid date only.
  const expiry = dayjs(item.PkgExpiryDate ?? '');
  // Day, month and year keep this order inside Arabic text.
  const lastDay = `\u2066${expiry.format('DD-MM-YYYY')}\u2069`;
  // 3 left of 10 gives "3 / 10"; a missing number counts as 0.
  const share = (left?: number, limit?: number) => `${left ?? 0} / ${limit ?? 0}`;
  return (
    <View style={styles.card}>
      <Fact size={15} label={strings.PACKAGE_NAME} value={item.PackageName} />
      <Row justify="space-between" gap={8} wrap>
        <Fact label={strings.USED_CARS} value={share(item.UsedCarsLeft, item.UsedCarsLimit)} />
        <Fact label={strings.NEW_CARS} value={share(item.NewCarsLeft, item.NewCarsLimit)} />
      </Row>
      <Row justify="space-between" gap={8} wrap>
        <Fact label={strings.INSPECTED_CARS} value={share(item.InspectionsLeft, item.InspectionsLimit)} />
        <Fact label={strings.ACTIVE_STATUS} value={strings[state.text]} color={state.color} />
      </Row>
      {expiry.isValid() && <Fact label={strings.EXPIRATION_DATE} value={lastDay} />}
    </View>
  );
}

const useStyles = createStyles(() => ({
  card: {
    gap: grw(10),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
}));
