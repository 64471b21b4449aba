import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { PaybackDuration } from '@/components/finance/PaybackDuration';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw } from '@/data/constants';
import { CustomToast, missingFieldsToast } from '@/data/toast';
import { formatLocale } from '@/data/utils/values';

import { FinancingInfoIcon } from '../drawings';
import { checkBudget, followBudget, noBudget, openAffordableCars, type Budget } from './budget';

const LONGEST = 7;

/** Which cars a salary can carry. */
export function FinanceCalculatorScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const form = useForm<Budget>({
    initial: noBudget,
    check: checkBudget,
    follow: followBudget,
    late: ['firstPayment'],
    onErrors: ({ salary }) =>
      salary || !Number(form.values.firstPayment)
        ? missingFieldsToast()
        : CustomToast(strings.FIRST_PAYMENT_NOTE),
    send: openAffordableCars,
  });
  const { years, budget } = form.values;
  const amount = { kind: 'amount', unit: strings.JOD } as const;
  return (
    <Screen title={strings.FINANCE} isArrow style={styles.content}>
      <View>
        <AppText size={18} weight="extraBold" align="center">
          {strings.MY_BUDGET_CAR}
        </AppText>
        <AppText size={14} color={COLORS.GRAY} align="center">
          {strings.CALCULATION_HELP}
        </AppText>
      </View>
      <Row gap={8}>
        <FinancingInfoIcon width={grw(42)} height={grw(34)} />
        <AppText size={16} weight="extraBold">
          {strings.FINANCING_INFORMATION}
        </AppText>
      </Row>
      <View>
        <TextField label={strings.MONTHLY_SALARY} {...amount} {...form.field('salary')} />
        <TextField label={strings.FIRST_PAYMENT} {...amount} {...form.field('firstPayment')} />
      </View>
      <PaybackDuration
        label={strings.PLEASE_SELECT_PAYBACK_DURATION}
        years={years}
        selectedYear={years}
        length={LONGEST}
        sendYear={(chosen) => form.set({ years: chosen })}
      />
      <View style={styles.budget} accessibilityLiveRegion="polite" testID="budget">
        <AppText size={13} color={COLORS.GRAY}>
          {strings._YOUR_BUDGET}
        </AppText>
        <AppText size={26} weight="extraBold" color={COLORS.PRIMARY_DARK} align="center">
          {`${formatLocale(budget)} ${strings.JOD}`}
        </AppText>
      </View>
      <AppButton kind="main" label={strings.CHECK_CAR_WITH_THIS_BUDGET} onPress={form.submit} />
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  content: { paddingHorizontal: grw(16), paddingTop: grw(16), gap: grw(16) },
  budget: {
    alignItems: 'center',
    padding: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
