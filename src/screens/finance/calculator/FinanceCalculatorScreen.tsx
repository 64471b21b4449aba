/*
 * Turns a salary, a first payment and a number of years into a car budget, then opens the list of
 * cars within reach. The form holds all four values: followBudget derives the budget from the
 * other three, and the screen only displays it. The button submits the form, with checkBudget as
 * its check and openAffordableCars as its action.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { PaybackDuration } from '@/components/finance/PaybackDuration';
import { SumBox } from '@/components/finance/SumBox';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw } from '@/data/constants';
import { missingFieldsToast, showToast } from '@/data/toast';

import { FinancingInfoIcon } from '../drawings';
import { checkBudget, followBudget, noBudget, openAffordableCars, type Budget } from './budget';

/**
 * noBudget starts at the same 7 years; a smaller number here would leave the form's first value
 * beyond the offered length.
 */
const LONGEST = 7;

/** Calculates which cars a salary can afford. */
export function FinanceCalculatorScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const form = useForm<Budget>({
    initial: noBudget,
    check: checkBudget,
    follow: followBudget,
    late: ['firstPayment'],
    // A missing salary or an empty or zero first payment counts as a missing field. What remains
    // is a first payment that was entered but is too low, such as 999, and this gets the note
    // about the minimum.
    onErrors: ({ salary }) =>
      salary || !Number(form.values.firstPayment)
        ? missingFieldsToast()
        : showToast(strings.FIRST_PAYMENT_NOTE),
    send: openAffordableCars,
  });
  const { years, budget } = form.values;
  const amount = { kind: 'amount', unit: strings.JOD } as const;
  return (
    <Screen
      title={strings.FINANCE}
      isArrow
      isNarrow
      style={styles.content}
      footer={<AppButton kind="main" label={strings.CHECK_CAR_WITH_THIS_BUDGET} onPress={form.submit} />}
    >
      <View>
        <AppText size={22} weight="extraBold" align="center">
          {strings.MY_BUDGET_CAR}
        </AppText>
        <AppText size={16} color={COLORS.GRAY} align="center">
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
        initialYears={years}
        length={LONGEST}
        onChange={(chosen) => form.set({ years: chosen })}
      />
      <SumBox
        caption={strings.YOUR_BUDGET}
        sum={budget}
        nothing={`0 ${strings.JOD}`}
        testID="budget"
        style={styles.budget}
      />
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  content: { paddingHorizontal: grw(16), paddingTop: grw(20), gap: grw(20) },
  budget: { minHeight: grw(120) },
}));
