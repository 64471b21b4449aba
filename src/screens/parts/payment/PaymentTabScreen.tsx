/*
 * Lists the ways to pay and opens the details of the one that is pressed. The balance comes in as
 * a route parameter and goes through methodsWith into the credit entry; each entry of that list
 * then becomes one Method row. A press hands the whole method object to PaymentDetails as its
 * vendor, not just the id.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import type { PaymentMethod } from '@/data/types';

import { MethodMarks } from './MethodMarks';
import { methodsWith, VENDORS } from './methods';

/**
 * A missing parameter object or balance counts as 0, so the credit row is drawn with a figure
 * either way.
 */
export function PaymentTabScreen({ route }: ScreenProps<'PaymentTabScreen'>) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Screen isArrow isNarrow title={strings.PAYMENT_METHODS} style={styles.content}>
      <AppText size={18} weight="extraBold" align="center" style={styles.heading}>
        {strings.CHOOSE_PAYMENT_METHOD}
      </AppText>
      {methodsWith(route.params?.yourBalance ?? 0).map((method) => (
        <Method key={method.vendorId} method={method} />
      ))}
    </Screen>
  );
}

/**
 * The credit row informs only: its id equals VENDORS.credit, which disables the press. The amount
 * is tested against undefined and not for truth, so a balance of 0 still prints, while the other
 * methods carry no credit and show just their name.
 */
function Method({ method }: { method: PaymentMethod }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const { vendorId, vendorNameAr, vendorNameEn, credit } = method;
  const name = localName(vendorNameAr, vendorNameEn);
  return (
    <Pressable
      disabled={vendorId === VENDORS.credit}
      onPress={() => navigate('PaymentDetails', { vendor: method })}
      accessibilityRole="button"
      style={({ pressed }) => [styles.method, pressed && { opacity: 0.6 }]}
    >
      <AppText size={16} weight="bold">
        {name}
        {credit !== undefined && (
          <AppText size={16} weight="extraBold" color={COLORS.PRIMARY}>
            {` ${credit} ${strings.JOD}`}
          </AppText>
        )}
      </AppText>
      <Row gap={8}>
        <MethodMarks vendorId={vendorId} size={36} />
        <Icon name="forward" size={18} color={COLORS.GRAY} />
      </Row>
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  content: { gap: grw(12), padding: grw(16) },
  heading: { marginVertical: grw(8) },
  method: {
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: grw(88),
    paddingHorizontal: grw(16),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
}));
