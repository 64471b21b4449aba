/*
 * Lets the user set a lower and an upper bound for year or price. YearSection and BudgetSection
 * read the bounds and options from the filters and give them to Range, which handles the fields
 * and the sheet. A choice travels back through onPick to the setter in the ranges module, whose
 * answer decides whether the sheet closes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { PickerField } from '@/components/inputs/PickerField';
import { PickerModal } from '@/components/pickers/PickerModal';
import { COLORS, grw, PICKER_ID, type PickerID } from '@/data/constants';
import { listsOf, useFilters, type BudgetStep, type YearOption } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import { groupThousands } from '@/data/utils/values';

import { setPriceBound, setYearBound } from '../ranges';
import type { SectionProps } from './types';

export function YearSection({ screenID }: SectionProps) {
  const strings = useStrings();
  const search = useFilters((filters) => filters.search);
  const { years } = useFilters((filters) => listsOf(screenID, filters));
  // Used while the screen has no years of its own. An empty list counts as none, and if these are
  // missing too the sheet gets an empty array.
  const startYears = useAppSelector((state) => state.meta.years);
  return (
    <Range<YearOption>
      span="1996 - 2025"
      from={search.MinYear}
      to={search.MaxYear}
      options={(years?.length ? years : startYears) ?? []}
      kinds={[PICKER_ID.YEAR, PICKER_ID.YEAR]}
      onPick={(isFrom, { YearCode }) => setYearBound(screenID, isFrom, YearCode)}
      refusal={strings.MIN_YEAR_LESS_THAN_MAX_YEAR}
    />
  );
}

export function BudgetSection({ screenID }: SectionProps) {
  const strings = useStrings();
  // The bounds are grouped for display alone; onPick passes on the chosen step itself, not this
  // text.
  const search = useFilters((filters) => filters.search);
  const { BudgetRange = [] } = useFilters((filters) => listsOf(screenID, filters));
  return (
    <Range<BudgetStep>
      span={`5,000 ${strings.JOD} -  250,000 ${strings.JOD}`}
      from={groupThousands(search.MinPrice)}
      to={groupThousands(search.MaxPrice)}
      options={BudgetRange}
      kinds={[PICKER_ID.MIN_PRICE, PICKER_ID.MAX_PRICE]}
      onPick={(isFrom, step) => setPriceBound(screenID, isFrom, step)}
      refusal={strings.MIN_PRICE_LESS_THAN_MAX_PRICE}
    />
  );
}

type RangeProps<Option> = {
  /** What the choices reach from and to. */
  span: string;
  from: number | string | null;
  to: number | string | null;
  options: Option[];
  /**
   * The first kind goes with the lower bound, the second with the upper. Years use the same kind
   * twice, prices need two.
   */
  kinds: [from: PickerID, to: PickerID];
  /** Returns false when the option conflicts with the other bound. */
  onPick: (isFrom: boolean, option: Option) => boolean;
  refusal: string;
};

/** A lower and an upper bound, each chosen from a sheet that stays open until the choice fits. */
function Range<Option>({ span, from, to, options, kinds, onPick, refusal }: RangeProps<Option>) {
  const strings = useStrings();
  const [isOpen, setOpen] = useState(false);
  // One sheet serves both fields, so this remembers which of them opened it. It may be out of date
  // while the sheet is closed, because each opening sets it again.
  const [isFrom, setFrom] = useState(true);
  const open = (next: boolean) => () => {
    setFrom(next);
    setOpen(true);
  };
  return (
    <View style={{ paddingHorizontal: grw(12) }}>
      <AppText size={13} color={COLORS.GRAY} style={{ marginBottom: 8 }}>
        {span}
      </AppText>
      <PickerField label={strings.FROM} text={from} onPress={open(true)} />
      <PickerField label={strings.TO} text={to} onPress={open(false)} />
      <PickerModal
        isVisible={isOpen}
        kind={kinds[isFrom ? 0 : 1]}
        options={options}
        onSelect={(option) => {
          // With 2018 as the upper year, picking 2020 as the lower one is a conflict: onPick
          // answers false, the toast explains why and the sheet stays open for another try.
          if (onPick(isFrom, option)) setOpen(false);
          else showToast(refusal);
        }}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}
