import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import type { PaymentMethod } from '@/data/types';

import { LOGOS, methodsWith, VENDORS } from './methods';

export function PaymentTabScreen({ route }: ScreenProps<'PaymentTabScreen'>) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Screen isArrow title={strings.PAYMENT_METHODS} style={styles.content}>
      <AppText size={14} weight="bold" align="center">
        {strings.CHOOSE_PAYMENT_METHOD}
      </AppText>
      {methodsWith(route.params?.yourBalance ?? 0).map((method) => (
        <Method key={method.vendorId} method={method} />
      ))}
    </Screen>
  );
}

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
      <AppText size={14} weight="bold">
        {credit === undefined ? name : `${name} ${credit} ${strings.JOD}`}
      </AppText>
      <Row gap={8}>
        {LOGOS[vendorId].map((logo) => (
          <View key={logo} style={styles.logo}>
            <Icon name={logo} size={18} color={COLORS.PRIMARY} />
          </View>
        ))}
        <Icon name="forward" size={18} color={COLORS.GRAY} />
      </Row>
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  content: { gap: grw(12), padding: grw(16) },
  method: {
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: grw(56),
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  logo: { padding: grw(6), borderRadius: grw(8), backgroundColor: COLORS.PRIMARY_LIGHT },
}));
