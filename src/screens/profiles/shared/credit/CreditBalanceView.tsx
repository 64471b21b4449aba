/*
 * Shows the balance left for boosting ads, with a button that opens a popup about adding more. A
 * missing amount is shown as 0, so the line is never blank. The balance comes from the caller and
 * isn't changed here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LowCreditPopup } from '@/components/cars/LowCreditPopup';
import { COLORS, grw } from '@/data/constants';
import { groupThousands } from '@/data/utils/values';

/** What is left for boosting ads; more of it is asked for by phone. */
export function CreditBalanceView({ creditAmount }: { creditAmount?: number | null }) {
  const styles = useStyles();
  const strings = useStrings();
  // The popup is mounted only while this is true, so it starts anew at each opening; its own
  // onClose sets this back.
  const [isAsking, setAsking] = useState(false);
  return (
    <View style={styles.content}>
      <Row justify="space-between" gap={8} style={styles.box}>
        <AppText size={14}>{`${strings.BOOST_REMAINING_BALANCE}:`}</AppText>
        <AppText size={22} weight="extraBold" color={COLORS.GREEN}>
          {`${groupThousands(creditAmount || 0)} ${strings.JOD}`}
        </AppText>
      </Row>
      <AppButton kind="main" label={strings.BOOST_ADD_CREDIT} onPress={() => setAsking(true)} />
      {isAsking && <LowCreditPopup onClose={() => setAsking(false)} title={strings.ADD_BALANCE} />}
    </View>
  );
}

const useStyles = createStyles(() => ({
  content: { gap: grw(16), paddingVertical: grw(16) },
  box: { padding: grw(16), borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(12) },
}));
