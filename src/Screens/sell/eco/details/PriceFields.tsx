/*
 * Draws the price inputs and writes what the user enters into the form owned by CarDetailsForm.
 * The duty switch and the checkbox for hiding the price are kept from individuals. Duty decides
 * the rest: with it unpaid, the first input asks for the price on the road, and a second one
 * appears for the price without customs, with a choice of currency.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { CheckBox } from '@/components/inputs/CheckBox';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { Segments } from '@/components/inputs/Segments';
import { COLORS, grw, MAX_LENGTH } from '@/data/constants';
import type { AdMeta } from '@/data/types';

import type { CarFormHandle } from './CarDetailsForm';
import { canHidePrice, DINARS, DOLLARS } from './carForm';

/**
 * hiddenFrom comes from the ad's meta data and is passed on to canHidePrice, which decides with
 * the current price whether the checkbox is shown.
 */
type Props = { form: CarFormHandle; isIndividual: boolean; hiddenFrom: AdMeta['HiddenPrice'] };

/** What the seller asks; companies also sell duty free and may hide a high price. */
export function PriceFields({ form, isIndividual, hiddenFrom }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // These come from the form and not from local state, so a rule of the form that changes one of
  // them shows here at once. priceUnit also picks the error text, which names its minimum in
  // dinars or in dollars.
  const { isDutyPaid, price, isPriceHidden, priceUnit } = form.values;
  return (
    <>
      {!isIndividual && (
        <Segments
          isWide
          label={strings.PRICE}
          value={isDutyPaid}
          options={[
            { value: true, text: strings.DUTY_PAID },
            { value: false, text: strings.DUTY_FREE },
          ]}
          onChange={(next) => form.set({ isDutyPaid: next })}
        />
      )}
      <LabeledTextInput
        {...form.field('price')}
        inputErrorText={strings.PRICE_RANGE_5000_TO_300000}
        placeholder={isDutyPaid ? strings.PRICE : strings.PRICE_ON_ROAD}
        keyboardType="number-pad"
        maxLength={MAX_LENGTH.PRICE}
        currencyUnit={strings.JOD}
      />
      {!isIndividual && canHidePrice(price, hiddenFrom) && (
        <Pressable
          accessibilityRole="checkbox"
          aria-checked={isPriceHidden}
          onPress={() => form.set({ isPriceHidden: !isPriceHidden })}
          style={styles.hide}
        >
          <CheckBox isDecoration isChecked={isPriceHidden} fillColor={COLORS.PRIMARY} />
          <AppText size={14}>{strings.HIDE_PRICE}</AppText>
        </Pressable>
      )}
      {!isDutyPaid && (
        <Row gap={8} align="flex-start">
          <View style={styles.field}>
            <LabeledTextInput
              {...form.field('dutyFreePrice')}
              showHelperText
              inputErrorText={
                priceUnit === DINARS
                  ? strings.CUSTOM_FREE_PRICE_SHOULD_NOT_LESS_THAN_5000_DNR
                  : strings.CUSTOM_FREE_PRICE_SHOULD_NOT_LESS_THAN_5000_DOLLAR
              }
              placeholder={strings.PRICE_WITHOUT_CUSTOM}
              keyboardType="number-pad"
              maxLength={MAX_LENGTH.PRICE}
            />
          </View>
          <Segments
            label={strings.PRICE_WITHOUT_CUSTOM}
            value={priceUnit}
            options={[
              { value: DINARS, text: strings.JOD },
              { value: DOLLARS, text: '$' },
            ]}
            onChange={(unit) => form.set({ priceUnit: unit })}
          />
        </Row>
      )}
    </>
  );
}

/**
 * The field takes the width that the currency switch leaves. The minimum height of 44 gives the
 * checkbox row a comfortable area to press, since the whole row is the button and the box is
 * decoration.
 */
const useStyles = createStyles((d) => ({
  field: { flex: 1 },
  hide: { flexDirection: d.row, alignItems: 'center', gap: grw(8), minHeight: 44 },
}));
