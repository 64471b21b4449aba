/*
 * Collects the price, first payment and duration, and shows the estimated monthly payment that
 * follows from them. The rules come from bankRules: the current values go in, and the bank's
 * terms, the longest duration and the estimate come out on each render. Edits go back through the
 * form. The bank decides which extra questions appear, and the estimate stays blank until the
 * price reaches LEAST_PRICE.
 */
import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { PaybackDuration } from '@/components/finance/PaybackDuration';
import { SumBox } from '@/components/finance/SumBox';
import { OccupationField, SalaryTransferField } from '@/components/finance/WorkFields';
import type { Form } from '@/components/forms/useForm';
import { Segments } from '@/components/inputs/Segments';
import { TextField } from '@/components/inputs/TextField';
import { grw } from '@/data/constants';

import type { Application } from './application';
import {
  BANK,
  estimatedPayment,
  followFigures,
  LEAST_PRICE,
  longestPayback,
  NO_SALARY_TRANSFER,
  termsFor,
} from './bankRules';

type Props = { form: Form<Application>; isPriceFixed?: boolean };

/** What is financed, for how long, and what it costs a month. */
export function FinancingFields({ form, isPriceFixed }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const { values } = form;
  // For Capital, isToBank is asked only after the applicant has chosen to go without a salary
  // transfer; otherwise its stored value stays out of sight.
  const { bankID, transfer, isForClient, duration, isToBank } = values;
  const terms = termsFor(values);
  // This is both the slider's length and part of its key. When the limit changes, the slider
  // starts afresh from the current duration instead of keeping its old position.
  const longest = longestPayback(values);
  const price = form.field('price');
  const firstPayment = form.field('firstPayment');
  const warning = localName(terms?.FirstPaymentWarningAr, terms?.FirstPaymentWarningEn);
  const hint = localName(terms?.FirstPaymentHintAr, terms?.FirstPaymentHintEn);
  // Safwa shows its warning text. Other banks show the hint, or the warning if the hint is empty.
  // The text replaces the field's own message only when the first payment is out of range.
  const range = bankID === BANK.SAFWA ? warning : hint || warning;
  // Spread before the field's own props in both money fields, so the form's props win where they
  // overlap.
  const amount = { kind: 'wholeAmount', unit: strings.JOD } as const;
  return (
    <>
      {bankID === BANK.CAPITAL && <SalaryTransferField form={form} />}
      {bankID === BANK.CAPITAL && transfer?.id === NO_SALARY_TRANSFER && (
        <>
          <AppText size={14}>{strings.WOULD_YOU_LIKE_TO_TRANSFER_CAPITAL_BANK}</AppText>
          <Segments
            label={strings.WOULD_YOU_LIKE_TO_TRANSFER_CAPITAL_BANK}
            value={isToBank}
            options={[
              { value: true, text: strings.YES },
              { value: false, text: strings.NO },
            ]}
            onChange={(chosen) => form.set({ isToBank: chosen })}
            isWide
          />
        </>
      )}
      {bankID === BANK.ARAB && <OccupationField form={form} />}
      <TextField
        label={strings.CAR_PRICE}
        disabled={isPriceFixed}
        {...amount}
        {...price}
        onBlur={() => {
          // The onBlur given here overrides the one spread from price, so that one has to be
          // called by hand or the form would miss the blur.
          price.onBlur?.();
          // The empty change asks for the figures to be worked out again from the current values
          // once typing has ended, not at each keystroke.
          form.set(followFigures({}, values));
        }}
      />
      <TextField
        label={strings.FIRST_PAYMENT}
        {...amount}
        {...firstPayment}
        error={(form.errors.firstPayment === 'FIRST_PAYMENT_OUT_OF_RANGE' && range) || firstPayment.error}
      />
      <PaybackDuration
        // The slider is uncontrolled: remount it when the terms change.
        key={`${longest} ${isForClient}`}
        label={strings.PLEASE_SELECT_PAYBACK_DURATION}
        years={duration}
        initialYears={duration}
        length={longest}
        onChange={(years) => form.set({ duration: years })}
      />
      <SumBox
        caption={strings.ESTIMATED_MONTHLY_PAYMENT}
        sum={Number(values.price) >= LEAST_PRICE ? estimatedPayment(values) : undefined}
        testID="estimate"
        style={styles.estimate}
      />
    </>
  );
}

const useStyles = createStyles(() => ({
  estimate: { marginTop: grw(8), marginBottom: grw(8) },
}));
