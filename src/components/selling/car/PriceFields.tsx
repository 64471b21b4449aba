/*
 * Draws the price inputs of the car form, reading and writing their values through the form
 * handle. `isDutyPaid` decides the layout: when true there is one price, when false that field is
 * labelled as the on-road price and a second, duty-free one appears with its own currency.
 */
import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { TextField } from '@/components/inputs/TextField';
import { Segments } from '@/components/inputs/Segments';
import { TickRow } from '@/components/inputs/TickRow';
import type { AdMeta } from '@/data/types';
import { DINARS, DOLLARS } from '@/data/vehicle/carForm';

import { canHidePrice, type CarFormHandle } from './carRules';

/**
 * `hasDutyChoice` only shows or hides the switch. The fields below follow `isDutyPaid` even when
 * the switch is absent, so the form must hold a fitting value.
 */
type Props = {
  form: CarFormHandle;
  /** The car may also be sold duty free. */
  hasDutyChoice: boolean;
  /** A high price may be kept from the ad. */
  mayHide: boolean;
  /**
   * Compared with the price now in the form, so the tick row can come and go as the price changes.
   * `mayHide` has to be true as well.
   */
  hiddenFrom: AdMeta['HiddenPrice'];
  /** Shows the allowed price range as a hint, before any error. */
  isHinted?: boolean;
};

/** The asking price, with or without duty. */
export function PriceFields({ form, hasDutyChoice, mayHide, hiddenFrom, isHinted }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isDutyPaid, price, priceUnit } = form.values;
  // Spread into the field before `error` is set, so the text of the allowed range replaces
  // whatever error the form reports.
  const priceField = form.field('price');
  return (
    <>
      {hasDutyChoice && (
        <Segments
          isWide
          label={`${strings.DUTY_PAID} / ${strings.DUTY_FREE}`}
          value={isDutyPaid}
          options={[
            { value: true, text: strings.DUTY_PAID },
            { value: false, text: strings.DUTY_FREE },
          ]}
          onChange={(next) => form.set({ isDutyPaid: next })}
        />
      )}
      <TextField
        {...priceField}
        kind="wholeAmount"
        error={priceField.error && strings.PRICE_RANGE_5000_TO_300000}
        hint={isHinted ? strings.PRICE_RANGE_5000_TO_300000 : undefined}
        label={isDutyPaid ? strings.PRICE : strings.PRICE_ON_ROAD}
        unit={strings.JOD}
      />
      {mayHide && canHidePrice(price, hiddenFrom) && (
        <TickRow {...form.tick('isPriceHidden')} text={strings.HIDE_PRICE} />
      )}
      {!isDutyPaid && (
        <Row gap={8} align="flex-start">
          <View style={styles.field}>
            <TextField
              {...form.field('dutyFreePrice')}
              kind="wholeAmount"
              hint={
                priceUnit === DINARS
                  ? strings.CUSTOM_FREE_PRICE_SHOULD_NOT_LESS_THAN_5000_DNR
                  : strings.CUSTOM_FREE_PRICE_SHOULD_NOT_LESS_THAN_5000_DOLLAR
              }
              label={strings.PRICE_WITHOUT_CUSTOM}
            />
          </View>
          <Segments
            label={`${strings.JOD} / $`}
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
 * Lets the amount take the width that the currency switch leaves free.
 */
const useStyles = createStyles(() => ({ field: { flex: 1 } }));
