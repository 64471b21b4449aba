/*
 * Lets the user narrow the price in one of two ways: a lowest and highest price from a picker, or
 * a monthly payment typed in. The values live in the finder's store and change through `rules`;
 * this component keeps just which price is being picked. One picker serves both fields with the
 * same options, and `open` tells `choose` which of them the answer is for.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, Row, useDeferredCode, useStrings } from '@/components/base';
import { TextField } from '@/components/inputs/TextField';
import { PickerField } from '@/components/inputs/PickerField';
import { OrDivider } from '@/components/layout/OrDivider';
import { useCarFinder } from '@/data/carFinder';
import { grw, PICKER_ID } from '@/data/constants';
import type { BudgetStep } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';

import { chooseMaxPrice, chooseMinPrice, typeMonthlyPayment } from './rules';

const loadPicker = () => import('@/components/pickers/PickerModal');
const { MIN_PRICE, MAX_PRICE } = PICKER_ID;

export function CarFinderBudgetStep() {
  const styles = useStyles();
  const strings = useStrings();
  const steps = useAppSelector((state) => state.home.BudgetRange);
  // A payment other than 0 disables both price fields and blanks the highest price. A payment of 0
  // leaves them enabled but still shows as "0", because only null empties the text field.
  const { minPrice, maxPrice, payment, canType } = useCarFinder((finder) => finder);
  const [open, setOpen] = useState<typeof MIN_PRICE | typeof MAX_PRICE>();
  // Loading starts with the step and not with the first tap. If a field is tapped sooner, `open`
  // is already set and the picker appears once its code is there.
  const picker = useDeferredCode(loadPicker, true);

  function choose(step: BudgetStep) {
    // The rules can turn a price down; the picker then stays open so that another can be chosen.
    const isAccepted = open === MIN_PRICE ? chooseMinPrice(step) : chooseMaxPrice(step);
    if (isAccepted) setOpen(undefined);
  }

  return (
    <View style={styles.step}>
      <Row gap={12} align="flex-start">
        <PickerField
          label={strings.MIN_PRICE}
          text={minPrice}
          disabled={!!payment}
          onPress={() => setOpen(MIN_PRICE)}
          style={styles.half}
        />
        <PickerField
          label={strings.MAX_PRICE}
          text={payment ? null : maxPrice}
          disabled={!!payment}
          onPress={() => setOpen(MAX_PRICE)}
          style={styles.half}
        />
      </Row>
      <OrDivider />
      <TextField
        kind="wholeAmount"
        label={strings.MONTHLY_PAYMENT}
        value={payment === null ? '' : String(payment)}
        onChangeText={typeMonthlyPayment}
        disabled={!canType}
      />
      {picker && open && (
        <picker.PickerModal
          isVisible
          kind={open}
          options={steps}
          onSelect={choose}
          onClose={() => setOpen(undefined)}
        />
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({
  step: { paddingHorizontal: grw(16) },
  half: { flex: 1 },
}));
